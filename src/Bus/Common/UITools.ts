import { Label, type Node, type RichText, set } from '#engine';
import { ColorGroup } from '#src/Const/Colors';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import * as detailTips from './goods/detailTips';
import { canPay, owned } from './prices/purse';
import * as shortage from './prices/shortage';
import { buildSystemChatMsg } from './talk/buildSystemChatMsg';
import * as maskWords from './talk/maskWords';

/** Small things that many screens do, for callers outside: new code takes the functions behind them. */
export class UITools {
  static readonly isCostMaterialEnough = canPay;

  static readonly openItemsTip = detailTips.openItemsTip;
  static readonly openSkillTip = detailTips.openSkillTip;
  static readonly openGenesTip = detailTips.openGenesTip;

  static readonly goldNotEough = shortage.goldNotEough;
  static readonly dimondNotEnough = shortage.dimondNotEnough;
  static readonly honerNotEough = shortage.honerNotEough;
  static readonly BattleQuickBuy = shortage.BattleQuickBuy;
  static readonly CheckHadNextVIP = shortage.CheckHadNextVIP;

  static readonly chatCheckMaskWord = maskWords.chatCheckMaskWord;
  static readonly inputCheckMaskWord = maskWords.inputCheckMaskWord;
  static readonly buildSystemChatMsg = buildSystemChatMsg;

  static isGradleReachToNeed(needRoleNum: number, needLevel: number): boolean {
    return m.YMain.isLimit(needLevel, needRoleNum) ?? false;
  }

  /** 0 without heroes. */
  static getTheMaxRoleLv(): number {
    return UITools.getMaxGrade() ?? 0;
  }

  static getMaxGrade(): number | undefined {
    return m.role_m.getRolesMap() && m.role_m.tallestLevel;
  }

  static checkHasHeroJob(classId: number): boolean {
    return m.role_m.ifHadRoleId(classId) ?? false;
  }

  static isItemEnough(id: number, need: number): boolean {
    return owned(id) >= need;
  }

  static getNumberBit(value: number): number {
    return String(value).length;
  }

  static formatToTenThousand(value: number): string {
    return value > 100_000 ? `${Math.round(value / 10_000)}万` : String(value);
  }

  /** The VIP page; it shows the player's own grade. */
  static showVIPUiView(_grade?: number): void {
    m.main_m.onVipBtnClick();
  }

  /** Calls with the seconds left, from one less than `total` down to 0. It ends with the caller's timers. */
  static countTime(caller: object, total: number, callback: (left: number) => void): void {
    if (total <= 0) return;
    DateUtil.countdown(caller, total, (left) => {
      if (left < total) callback(left);
    });
  }

  static setDefultStyle(text: RichText): RichText {
    set(text.style, { fontSize: 26, family: 'MicrosoftYaHei', color: ColorGroup.COLOR_WHITE });
    return text;
  }

  static getLabel(): Label {
    return set(new Label(), { fontSize: 26, font: 'SimHei' });
  }

  /** Writes a title and lines below it into a box that has a "title" and a "group". */
  static boxLayout(
    box: Node,
    { title, chilren }: { title: string; chilren: readonly { text: string; color: string }[] },
  ): Node {
    const head = box.getChildByName('title');
    if (!(head instanceof Label)) return box;
    head.text = title;
    chilren.forEach(({ text, color }, index) => {
      const label = UITools.getLabel();
      const y = index * 1.5 * label.fontSize;
      box.getChildByName('group')?.addChild(set(label, { text, color, y }));
    });
    box.height = head.height + head.y + chilren.length * 1.5 * head.fontSize + 20;
    return box;
  }

  /** Leaves the open page for another view, which recharging comes back to. */
  static openView(id: number): void {
    if (id === UIViewOpenID.CHARGE) void m.shop.showReChargeView();
    else m.main_m.openViewById(id, () => m.common_tab.hideETabView());
  }
}
