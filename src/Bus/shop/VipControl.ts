import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { ViewName } from '#src/Const/ViewName';
import { Toast } from '#src/core/utils/Toast';
import { Module } from '#src/Torv/TorvCore/Module';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { TabViewType } from '../const/TabViewType';
import type { EVipFunction, OnVipSetting } from '../const/vip';
import { factorIn } from './factorIn';
import { Privileges } from './Privileges';
import { VipChangeTip } from './UI/VipChangeTip';
import { VipFuntionTip } from './UI/VipFuntionTip';

const viewId = 390102;
const mainButton = 800;

/** The player's VIP grade, what it allows, and what he has chosen of that. */
export class VipControl extends Module {
  static readonly _name = 'vip';
  readonly privileges = new Privileges();
  /** Rows of `cfg_inspire` for the instances in which fighters can be encouraged. */
  readonly copyIdToInspireIdMap: ReadonlyMap<ECopy, number> = new Map([
    [ECopy.Dungeons, 1],
    [ECopy.WorldBoss, 3],
    [ECopy.RedJungle, 4],
    [ECopy.NeutralBoss, 5],
    [ECopy.GuildBoss, 6],
    [ECopy.DungeonsExp, 7],
    [ECopy.Hangouts, 8],
  ]);
  /** Grades whose gift has been bought. */
  hasGifts: readonly number[] = [];
  /** Fights for stages follow one another until the player steps in or loses. */
  isAutoBattle = false;
  redDot = false;
  private vip_grade = 0;
  private vip_exp = 0;
  private readonly times = new Map<ECopy, number>();
  private readonly inspires = new Map<ECopy, boolean>();

  /** Whether the player has come as far as where VIP grades count. */
  get isOpen(): boolean {
    return m.YMain.get_is_open(viewId);
  }

  get vipGrade(): number {
    return this.vip_grade;
  }
  set_vipGrade(grade: number): void {
    this.vip_grade = grade;
  }

  get vipExp(): number {
    return this.vip_exp;
  }
  set_vipExp(exp: number): void {
    this.vip_exp = exp;
  }

  // What grades allow
  readonly hasVipFunc = (copyId: ECopy, func?: EVipFunction) => this.privileges.has(copyId, func);
  readonly getAutoVipLv = () => this.privileges.autoGrade;
  readonly getMaxTimesChallenge = (copyId: ECopy) => this.privileges.mostTimes(copyId);
  readonly getTimesChallengeVipLv = (copyId: ECopy) => this.privileges.timesGrade(copyId);

  /** Entries that a grade, by default the player's, uses at once; 0 when it doesn't. */
  getCurTimesChallenge(copyId: ECopy, vipLv = 0): number {
    return factorIn(m.st.getVipLVData(vipLv || this.vip_grade), copyId);
  }

  /** Entries that the player can buy in a day. */
  getBuyNum(copyId: ECopy): number {
    return m.st.getCopyOneData(copyId)?.challenge_buy?.[this.vip_grade]?.[1] ?? 0;
  }

  // What the player has chosen, until the client restarts
  /** Entries that one fight uses; 0 when that is off. */
  getTimesChallengeStatus(copyId: ECopy): number {
    return this.times.get(copyId) ?? 0;
  }
  setTimesChallengeStatus(copyId: ECopy, times: number): void {
    this.times.set(copyId, times);
  }

  getAutoInspireStatus(copyId: ECopy): boolean | undefined {
    return this.inspires.get(copyId);
  }
  setAutoInspireStatus(copyId: ECopy, isOn: boolean): void {
    this.inspires.set(copyId, isOn);
  }

  showRedot(): boolean {
    return this.redDot;
  }

  /** Whether a grade has something to take: its gift, or else an item that brings experience. */
  checkLvDot(level: number): boolean {
    if (this.hasGifts.includes(level) || level > this.vip_grade) return false;
    const [, , price] = m.st.getVipLVData(level)?.gift_item ?? [];
    return price === undefined ? this.checkHasExpDan() : m.YMain.Diamond >= price;
  }

  checkHasExpDan(): boolean {
    const items = m.st.getVipLVData(this.vip_grade)?.experience_item ?? [];
    return items.some(([item = 0]) => (m.bag_m.getNumByTabId(item) ?? 0) > 0);
  }

  upDateVipRedDot(): void {
    this.redDot = [...m.st.getAllVipLVData().values()].some(({ lvl }) => this.checkLvDot(lvl));
    m.common_tab.refreshETabViewBtns();
    m.main_m.updateBtnById(mainButton);
  }

  openVipView(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Vip, ViewName.VIP_SHOP_VIEW);
  }

  /** Celebrates a grade that the player has just reached. */
  showRise(grade: number): Promise<void> {
    return openWith(VipChangeTip, grade);
  }

  /** Lets the player choose for a kind of instance; `cb` hears of each setting that he confirms. */
  async openVipFuntion(copyId: ECopy, cb: OnVipSetting): Promise<void> {
    if (this.isOpen) await openWith(VipFuntionTip, { copyId, cb });
    else Toast.Show(m.st.getLanguage(Language.SHOP_FUNC_OPEN_TIPS));
  }
}

declare global {
  interface Registry {
    vip: VipControl;
  }
}
