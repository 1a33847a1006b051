import { rareFrameSrc } from '#src/Const/rareFrameSrc';

/** Rows of the strengthening table count the levels of one kind in the last three digits. */
export const levelOf = (strengthening: number): number => strengthening % 1000;

/** What a slot of a hero shows: the piece in it, or a plus. */
export function slotRecord(pos: number, hid: number) {
  const worn = m.role_m.getRoleEquipBySlot(hid, pos);
  const dot = m.equip_m.hadBetterEquip(pos, hid) !== 0;
  if (!worn) return { add: true, dot };
  const { rare = 1, src = 'uiRes/headicon/head_icon.png' } = m.st.GetItemData(worn.item_id) ?? {};
  const grey = m.bag_m.isOverTime(worn.id);
  const level = levelOf(worn.strg_num);
  return {
    frame: { skin: rareFrameSrc[rare] ?? '', grey },
    skin: { skin: src, grey },
    strg_num: level ? `+${level}` : '',
    lab_bg: grey,
    dot,
  };
}
