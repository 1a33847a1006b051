import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import type { IT_item } from '#tables';
import { type Head, inQuality } from '../view/TipParts';
import { entryOf } from './text';

/** What stands at the head of an item's tip; equipment names its slot, and the level that it needs. */
export function itemHead({ id, name, rare, src: icon }: IT_item): Head {
  const head = { rare, icon, name: inQuality(name, rare) };
  const equipment = m.st.getEquipItem(id);
  if (!equipment) return head;
  const { parts, equip_lvl } = equipment;
  const level = m.st.GetRoleRankData(equip_lvl);
  const text = format(m.st.getLanguage(Language.EQU_EQUIPNOTICE), level?.name ?? '', level?.rank_lvl ?? '');
  const isReached = m.role_m.tallestLevel >= equip_lvl;
  return {
    ...head,
    type: entryOf(Language.EQU_PARTS, parts),
    condition: { text, color: isReached ? '#FFFFFF' : '#FD3F3F' },
  };
}
