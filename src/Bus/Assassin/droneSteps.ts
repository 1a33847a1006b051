import type { Pairs } from '#src/Its/Goods';
import type { IT_uavstrength } from '#tables';
import { Ladder } from '../Common/growth/Ladder';
import type { ConfigTables } from '../Store/ConfigTables';

/** Boxes that go into one step. */
export const mostBoxes = 5;

/** How a drone grows, for the whole squad. Boxes pay for its steps, and its kit where a rank begins. */
export const droneLadder = new Ladder('cfg_uavstrength', {
  gives: ({ attributes }) => attributes,
  price: () => [],
  ends: (now, next) => now.uav_id !== next.uav_id,
});

/** All steps of a drone, from the one in its kit on. */
export const stepsOf = ({ table }: ConfigTables, drone: number): IT_uavstrength[] =>
  [...table.cfg_uavstrength.rows.values()].filter(({ uav_id }) => uav_id === drone);

/** The step at which a drone has a rank and a level. */
export const stepOf = (tables: ConfigTables, drone: number, rank: number, level: number) =>
  stepsOf(tables, drone).findLast(({ lv, rank: its }) => lv === rank && its === level);

/** By how many percent a box makes a step surer, which is certain with `limit` of luck. */
export function luckOf(ores: Pairs, box: number, limit = 1): number {
  const [, luck = 0] = ores.findLast(([id, luck]) => id === box && luck !== 0) ?? [];
  return Math.floor((luck * 100) / (limit || 1));
}
