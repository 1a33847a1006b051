import { topVipGrade } from '#src/Const/vip';
import { Toast } from '#src/core/utils/Toast';
import { TabViewType } from '../../const/TabViewType';

/** They would lie over the page that the player is led to. */
const quickBattleDialogs = ['BattleQuickDialog', 'BattleAcountDialog'];

export const goldNotEough = (): void => offerRecharge('金币不足，是否前往充值', '确认');
export const honerNotEough = (): void => offerRecharge('荣誉值不足，是否前往充值', '确认');
export const dimondNotEnough = (): void => offerRecharge('钻石不足,是否前往充值', '确定');

/** The next VIP grade, which `vip` names, allows more purchases. */
export function BattleQuickBuy(vip: number): void {
  const content = `购买次数已达上限，升级到VIP${vip}可获取更多的购买次数，是否前往查看`;
  ask(content, '确定', () => {
    for (const dialog of quickBattleDialogs) m.uiMgr.sigUICache.get(dialog)?.onHide();
    m.main_m.onVipBtnClick();
  });
}

/** Leads to where the player reads of a higher VIP grade; without one, or before that page opens, he reads `tips`. */
export function CheckHadNextVIP(tips: string, next = m.vip.vipGrade + 1): void {
  if (next <= topVipGrade && m.common_tab.tabViewConfigMap.has(TabViewType.Vip)) BattleQuickBuy(next);
  else Toast.Show(tips);
}

function offerRecharge(content: string, btnName: string): void {
  ask(content, btnName, () => void m.shop.showReChargeView());
}

function ask(content: string, btnName: string, cb: () => void): void {
  void m.common_tips.showTipsDialog({ title: '提示', content, sureBtn: { btnName, cb }, cancelBtn: {} });
}
