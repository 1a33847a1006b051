import type { InspireSetting } from '#src/Const/vip';

/**
 * Buys the inspires that a VIP wants for each fight, one after the other, less those that it `has`; a refusal ends it.
 * `kind` 1 is for diamonds, 2 for gold.
 */
export async function inspireAll(
  setting: InspireSetting | undefined,
  buy: (kind: number) => Promise<{ readonly ok: boolean }>,
  has = { diamond_inspire: 0, gold_inspire: 0 },
): Promise<void> {
  if (!setting?.isAutoAction) return;
  const { countGold, countDiamonds } = setting;
  const missing = (wanted: number, held: number, kind: number): number[] =>
    Array<number>(Math.max(0, wanted - held)).fill(kind);
  const kinds = [
    ...missing(countGold, has.gold_inspire, 2),
    ...missing(countDiamonds, has.diamond_inspire, 1),
  ];
  for (const kind of kinds) if (!(await buy(kind)).ok) return;
}
