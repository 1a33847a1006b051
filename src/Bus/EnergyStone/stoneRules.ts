import type { Pairs } from '#src/Its/Goods';
import { tiersOf } from '../Common/goods/energyStones';
import { Ladder } from '../Common/growth/Ladder';
import type { ConfigTables, Id } from '../Store/ConfigTables';

/** The kind of stone that each hole takes, from the first hole on. */
const parts = [3, 1, 1, 1, 1, 1, 1, 2, 2, 2] as const;
export const holeCount = parts.length;
export const partOf = (hole: number): number | undefined => parts[hole - 1];

/** An open hole; without a stone its `item_id` is 0. Its level is one more than `strong_lv`. */
interface Hole {
  readonly hole_id: number;
  readonly item_id: number;
  readonly strong_lv: number;
}

/** A tier of a set that a hero wears. */
interface Combination {
  readonly combination_id: number;
  readonly combination_lvl: number;
}

/** What a hero has in his holes, as messages tell it. */
export interface Worn {
  readonly stone_list: readonly Hole[];
  readonly combination_info: readonly Combination[];
}

/** Levels of the holes, which are the same for all stones. */
export const stoneLadder = new Ladder('cfg_energystoneStrengthen', {
  gives: (row) => row.attribute,
  price: (now) => now?.cost,
});

export const stoneRow = ({ table }: ConfigTables, item: Id) => table.cfg_energystone.rows.get(String(item));

/** What one more hole costs; nothing when all are open. */
export const holePrice = ({ table }: ConfigTables, open: number): Pairs | undefined =>
  open < holeCount ? table.cfg_energystoneUnlock.rows.get(String(open - 1))?.unlock_cost : undefined;

/** What the next level of a hole costs; nothing when it is empty, or its stone bears no more. */
export function levelPrice(tables: ConfigTables, { item_id, strong_lv }: Hole): Pairs | undefined {
  const { next, price } = stoneLadder.at(tables, strong_lv + 1);
  return next && strong_lv + 1 < (stoneRow(tables, item_id)?.lv_limit ?? 0) ? price : undefined;
}

/** Tells which stones may go into a hole: none of a subclass that the hero wears already in holes of the kind. */
export function fitsHole(
  tables: ConfigTables,
  holes: readonly Hole[],
  hole: number,
): (item: number) => boolean {
  const worn = new Set(
    holes.flatMap(({ item_id }) => {
      const row = stoneRow(tables, item_id);
      return row?.part === partOf(hole) ? row?.subclass : [];
    }),
  );
  return (item) => {
    const row = stoneRow(tables, item);
    return row !== undefined && row.part === partOf(hole) && !worn.has(row.subclass);
  };
}

/** The sets of which a hero wears enough for a tier. */
export function setsOf({ table }: ConfigTables, items: readonly number[]): Combination[] {
  return [...table.cfg_energystoneConbination.rows.values()].flatMap((row) => {
    const worn = items.filter((item) => row.energystone_id.includes(item)).length;
    const combination_lvl = tiersOf(row).findLastIndex(([needed]) => worn >= needed) + 1;
    return combination_lvl > 0 ? { combination_id: row.id, combination_lvl } : [];
  });
}

/** All that a hero has by his stones: from the sets, then from stone after stone with the level of its hole. */
export function stoneGains(tables: ConfigTables, { stone_list, combination_info }: Worn): Pairs {
  const bySets = combination_info.flatMap(({ combination_id, combination_lvl }) => {
    const row = tables.table.cfg_energystoneConbination.rows.get(String(combination_id));
    const [, attributes = []] = (row && tiersOf(row)[combination_lvl - 1]) ?? [];
    return attributes;
  });
  const byStones = stone_list.flatMap(({ item_id, strong_lv }) => {
    const row = stoneRow(tables, item_id);
    return row ? [...row.energystone_attribute, ...stoneLadder.at(tables, strong_lv + 1).gives] : [];
  });
  return [...bySets, ...byStones];
}
