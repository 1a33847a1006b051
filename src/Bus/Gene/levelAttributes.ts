import type { Attributes } from '../Common/growth/Ladder';
import type { ConfigTables } from '../Store/ConfigTables';
import { geneBonds, geneLevels } from './geneLadders';

/** What `skill` of a bond says when it doubles what the levels of its gene give. */
const double = 1_000_000;

/** What a gene's level gives in a slot; `bond` is the row of how close that is to its genes. */
export function levelAttributes(tables: ConfigTables, level: number, bond: number): Attributes {
  const more = 1 + (geneBonds.at(tables, bond).now?.skill ?? 0) / double;
  return geneLevels.at(tables, level).gives.map(([id, value]) => [id, Math.round(more * value)]);
}
