import type { Pairs } from '#src/Its/Goods';
import type { IT_energystoneConbination } from '#tables';

/** Elements of energy stones, by their `type`. */
export const energy_type: Readonly<Record<number, string>> = {
  1: '火焰能量石',
  2: '寒冰能量石',
  3: '融合能量石',
};

/** Tiers of a set: how many of its stones each needs, and what it gives. */
export function getESCombinAllAttr(set: number | undefined): [needed: number, attributes: Pairs][] {
  const row = m.st.table.cfg_energystoneConbination.rows.get(String(set));
  return row ? tiersOf(row) : [];
}

export function tiersOf(row: IT_energystoneConbination): [needed: number, attributes: Pairs][] {
  const tiers: [number | undefined, Pairs | undefined][] = [
    [row.num_1, row.attribute_1],
    [row.num_2, row.attribute_2],
    [row.num_3, row.attribute_3],
    [row.num_4, row.attribute_4],
  ];
  return tiers.flatMap(([needed, attributes = []]) => (needed ? [[needed, attributes]] : []));
}
