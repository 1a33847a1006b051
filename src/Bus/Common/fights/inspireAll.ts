import type { InspireSetting } from '../../const/vip';

/** Buys the inspires that a VIP wants for each fight, one after the other; a refusal ends it. `kind` 1 is for diamonds, 2 for gold. */
export async function inspireAll(
  setting: InspireSetting | undefined,
  buy: (kind: number) => Promise<{ readonly ok: boolean }>,
): Promise<void> {
  if (!setting?.isAutoAction) return;
  const { countGold, countDiamonds } = setting;
  const kinds = [...Array<number>(countGold).fill(2), ...Array<number>(countDiamonds).fill(1)];
  for (const kind of kinds) if (!(await buy(kind)).ok) return;
}
