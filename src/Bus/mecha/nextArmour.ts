import type { IT_compound } from '#tables';
import type { Lookups } from '../Store/Lookups';

/** The best recipe that armour goes into, for a hero of a level: the next tier, else a better quality of the same. */
export const nextArmour = (st: Lookups, item: number, level: number): IT_compound | undefined =>
  [...st.table.cfg_compound.rows.values()].findLast(
    ({ item_id, equipments = [] }) =>
      equipments.flat().includes(item) && (st.getEquipItem(item_id)?.equip_lvl ?? 0) <= level,
  );
