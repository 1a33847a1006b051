import { Ladder } from '../Common/growth/Ladder';
import type { ConfigTables } from '../Store/ConfigTables';

/** How a bloodline grows, for the whole squad. */
export const bloodLadder = new Ladder('cfg_bloodstrengthen', {
  gives: (row) => row.attributes,
  price: (now) => now?.cost,
  ends: (now, next) => now.blood_id !== next.blood_id,
});

/** The rows with which the bloodlines begin, asleep. */
export function sleepingBloodlines(tables: ConfigTables): number[] {
  const rows = [...tables.table.cfg_bloodstrengthen.rows.values()];
  return rows.filter(({ rank }) => rank === 0).map(({ id }) => id);
}
