import { CustomEventType } from '#src/Const/CustomEventType';
import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import type { EVipFunction, OnVipSetting } from '#src/Const/vip';
import { Toast } from '#src/core/utils/Toast';
import { Module } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import type { ReplyOf } from '#src/Torv/TorvCore/Net/INet';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { onceOpen } from '../Common/opening/onceOpen';
import { openingOf } from '../Common/opening/viewRows';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { factorIn } from './factorIn';
import { Privileges } from './Privileges';
import { VipChangeTip } from './UI/VipChangeTip';
import { VipFuntionTip } from './UI/VipFuntionTip';
import { VipUIView } from './UI/VipUIView';

const viewId = 390102;
const mainButton = 800;

/** The player's VIP grade, what it allows, and what he has chosen of that. */
export class VipControl extends Module {
  static readonly _name = 'vip';
  readonly privileges = new Privileges();
  /** Tells of another grade, more experience, or a gift that was bought. */
  readonly changed = new Signal('changed');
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
  private vip_grade = 0;
  private vip_exp = 0;
  private readonly times = new Map<ECopy, number>();
  private readonly inspires = new Map<ECopy, boolean>();

  override afterStart(): void {
    onceOpen(viewId, this.open, this);
    // its button shows the grade from the first payment on
    watchDot(mainButton, this.changed, m.YMain.coinItemChange, m.bag_m.item_num_change);
  }

  /** From before the login on: a grade can rise before its page has opened. */
  reciveVipLvChange(): void {
    hear(10440001, (push) => {
      const { vip_grade } = this;
      this.learn(push);
      if (push.level !== vip_grade) m.gEventMgr.event(CustomEventType.VIP_GRADE_CHANGE, push.level);
      if (push.level > vip_grade) void openWith(VipChangeTip, push.level);
    });
  }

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

  // What waits for the player

  showRedot(): boolean {
    return this.isOpen && [...m.st.getAllVipLVData().values()].some(({ lvl }) => this.checkLvDot(lvl));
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

  // What the player does

  /** Buys the gift of a grade. */
  requestVipGift(level: number): Promise<Answer<unknown>> {
    return ask(10440002, { level }, (told) => this.learn(told));
  }

  /** Uses items that bring experience: one, or all of them. */
  requestUseeXPDan(goods_id: number, isAll: boolean): Promise<Answer<unknown>> {
    return ask(10440003, { type: Number(isAll), goods_id }, (told) => this.learn(told));
  }

  requestVipLvData(): Promise<Answer<unknown>> {
    return ask(10440001, { id: 0 }, (told) => this.learn(told));
  }

  /** With a grade it shows that one's privileges. */
  async openVipView(level?: number): Promise<void> {
    await m.common_tab.showETabViewByType(TabViewType.Vip, VipUIView._name);
    if (level) m.uiMgr.updateUI(VipUIView, level);
  }

  /** Lets the player choose for a kind of instance; `cb` hears of each setting that he confirms. */
  async openVipFuntion(copyId: ECopy, cb: OnVipSetting): Promise<void> {
    if (this.isOpen) await openWith(VipFuntionTip, { copyId, cb });
    else {
      const opening = openingOf(m.st.getUIViewItem(viewId));
      Toast.Show(m.st.getLanguage(Language.SHOP_FUNC_OPEN_TIPS) + opening);
    }
  }

  private open(): void {
    addTab(TabViewType.Vip, VipUIView, 'VIP', 'uiRes/main-view/vip.png', {
      isShowDot: () => this.showRedot(),
    });
    void this.requestVipLvData();
  }

  private learn({ level, exp, gift_list }: Partial<ReplyOf<10440001>>): void {
    this.vip_grade = level ?? this.vip_grade;
    this.vip_exp = exp ?? this.vip_exp;
    this.hasGifts = gift_list ?? this.hasGifts;
    this.changed.dispatch();
  }
}

declare global {
  interface Registry {
    vip: VipControl;
  }
}
