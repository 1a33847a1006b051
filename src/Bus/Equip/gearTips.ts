import { equipItemType } from '#src/Const/equipItemType';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import { closing } from '../Common/goods/detailTips';
import type { TipAction } from '../tip/view/DetailsView';

/** What can be done with a piece in its tip. */
export enum equipFuncBtn {
  none = 0,
  /** It is worn. */
  wear = 1,
  /** It lies in the bag. */
  unwear = 2,
  /** The player has none: where there is one. */
  access = 6,
}

/** Tells about a piece that nobody wears, with the way to put it on the shown hero. */
export async function openPieceTip(uid: number, itemId: number, buttons: equipFuncBtn): Promise<void> {
  const detail = await m.tip_m.showDetail();
  const isThere = Boolean(uid);
  const hasAccess = buttons === equipFuncBtn.access;
  const tip = await (isThere ? detail?.bag(itemId, uid) : detail?.items(itemId, undefined, hasAccess));
  const wear: TipAction = ['穿戴', () => m.equip_m.wearInEquip(uid)];
  if (buttons === equipFuncBtn.unwear) tip?.comp_BtnArray(closing([wear]));
}

/** Tells about what a hero wears in a slot, with what can be done there. */
export async function openSlotTip(pos: number, hid: number): Promise<void> {
  const worn = m.role_m.getRoleEquipBySlot(hid, pos);
  if (!worn) return;
  const detail = await m.tip_m.showDetail();
  const tip = await detail?.equip(worn.item_id, hid);
  tip?.comp_BtnArray(closing(actionsFor(pos, hid)));
}

function actionsFor(pos: number, hid: number): TipAction[] {
  const worn = m.role_m.getRoleEquipBySlot(hid, pos)?.id ?? 0;
  const isOver = m.bag_m.isOverTime(worn);
  const actions: TipAction[] = isOver
    ? [['续费', () => m.equip_m.openRenewView(worn, hid, pos)]]
    : [['替换', () => m.equip_m.ShowSelEquip(pos)]];
  const isRefining = m.uiMgr.isShowing('MechaMainView');
  if (pos !== equipItemType.pets && m.YMain.get_is_open(UIViewOpenID.UI_MECHA) && !isRefining) {
    actions.push(['精炼', () => m.mecha.showMechaMainView(hid)]);
  }
  if (![equipItemType.pets, equipItemType.armor].includes(pos) && m.YMain.get_is_open(UIViewOpenID.FORGE)) {
    actions.push(['锻造', () => m.forge.showPanel()]);
  }
  return [...actions, ['卸下', () => m.equip_m.unWear(pos, hid)]];
}
