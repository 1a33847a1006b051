import { Ladder } from '../Common/growth/Ladder';
import type { ConfigTables } from '../Store/ConfigTables';

/** How the places of a hero are strengthened: whatever he wears there has it. */
export const forgeLadder = new Ladder('cfg_itemequipstrengthen', {
  gives: (row) => row.attribute,
  price: (now) => now?.item,
  ends: (now, next) => now.type !== next.type,
});

/** The row with which a place begins; 0 for one that can't be strengthened. */
export function firstRow(tables: ConfigTables, pos: number): number {
  const rows = [...tables.table.cfg_itemequipstrengthen.rows.values()];
  return rows.find(({ parts }) => parts.includes(pos))?.id ?? 0;
}
