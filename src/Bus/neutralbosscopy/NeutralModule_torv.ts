import { realClock } from '#engine';
import { ECopy } from '#src/Const/ECopy';
import { Toast } from '#src/core/utils/Toast';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { bossCopyType } from '../BossCommon/BossCommonModule';
import { Lookout } from '../BossCommon/contest/Lookout';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { inspireRow, ticket } from './NeutralConst';
import { NeutralFight } from './NeutralFight';
import { NeutralModel } from './NeutralModel';
import type { Race } from './Race';
import { NeutralCopySelectView } from './view/NeutralCopySelectView';

/** Its page in `cfg_uiview`, and its button on the main screen. */
const [view, button] = [391801, 303];
/** ms until the player reads what an inspire has cost, and ms between two that are bought by themselves. */
const [costDelay, pace] = [300, 1000];

/** Neutral bosses: whoever hurts them most gets most. */
export class NeutralModule extends NeutralModel implements AppModule {
  static readonly _name = 'neutral_m';
  readonly fight = new NeutralFight(() => this.goHome());
  readonly lookout = new Lookout(() => this.list.load());
  private stopHearing = (): void => {};

  start(): void {}

  afterStart(): void {
    const isShowDot = (): boolean => this.showRedDot();
    const icon = 'uiRes/common-tabs-icon/icon_sys_zhongliboss.png';
    onceOpen(
      view,
      () => {
        addTab(bossCopyType, NeutralCopySelectView, '战力训练', icon, { isShowDot });
        watchDot(button, this.list.changed);
        this.list.changed.add(this.awaitEntry, this);
      },
      this,
    );
    m.bossCommon_m.serve(ECopy.NeutralBoss, { inspire: () => this.inspire() });
  }

  /** Hears after the login which followed bosses are back. */
  receiveBossRebirth(): void {
    this.stopHearing();
    this.stopHearing = hear(10180007, ({ fuben_id, fuben_type }) => {
      const goTo = () => this.showCopySelectViewBycopyId(fuben_id);
      void m.bossCommon_m.addOneBossRelifeUI(fuben_id, fuben_type, goTo);
    });
  }

  showCopySelectView(): Promise<void> {
    return m.common_tab.showETabViewByType(bossCopyType, NeutralCopySelectView._name);
  }

  /** Opens the list with the row in which a boss stands. */
  async showCopySelectViewBycopyId(copy: number): Promise<void> {
    await this.showCopySelectView();
    const selectCopyId = this.rowOf(copy);
    if (m.uiMgr.isShowing(NeutralCopySelectView)) m.uiMgr.updateUI(NeutralCopySelectView, { selectCopyId });
  }

  /** The first boss of the row, by which the list knows it. */
  private rowOf(copy: number): number {
    const levelOf = (id: number) => m.st.getNeutralCopyItem(id)?.instance_lv;
    const all = this.list.value?.boss_msg_list ?? [];
    return all.find(({ id }) => levelOf(id) === levelOf(copy))?.id ?? copy;
  }

  showRedDot(): boolean {
    return (this.list.known()?.surplus_num ?? 0) > 0;
  }

  /** Leads into the fight; who has been there in the boss's present life needs no entry. */
  async challenge(copy: number): Promise<Answer<unknown> | undefined> {
    const answer = await this.fight.enter(copy, this.entries.begin() > 1);
    if (answer?.ok) void this.encourage();
    return answer;
  }

  /** Offers one more entry, for a ticket if there is one, or for diamonds. */
  async popupBuyDialog(): Promise<void> {
    const answer = await this.list.load();
    explain(answer);
    if (!answer.ok) return;
    const { surplus_num, total_num } = answer.data;
    if (surplus_num >= total_num) tell('挑战次数已满, 无需购买');
    else if (m.bag_m.checkItemExitByTabId(ticket)) this.offerTicket();
    else await this.offerEntry();
  }

  /** Opens what sells inspires. */
  showInspire(): Promise<void> {
    const { inspires, several } = this.fight.race;
    return m.bossCommon_m.showInspire(inspires, ECopy.NeutralBoss, 0, several);
  }

  /** The dot tells of an entry that has come back, also while no page asks. */
  private awaitEntry(): void {
    const { list } = this;
    const { surplus_time = 0 } = list.value ?? {};
    if (surplus_time > 0) realClock.once(1000 * surplus_time, list, list.load);
  }

  private offerTicket(): void {
    void m.common_tips.showTipsDialog({
      title: '温馨提示',
      content: '是否消耗挑战券，增加挑战次数？',
      sureBtn: { btnName: '确定', cb: () => void this.useTicket() },
      cancelBtn: { btnName: '取消', cb: () => void this.offerEntry() },
    });
  }

  private async useTicket(): Promise<void> {
    const [stack] = m.bag_m.getItemIdsByTabId(ticket) ?? [];
    if (stack === undefined) return;
    const { ok } = await m.bag_m.model.usePropProto(stack, 1);
    if (ok) Toast.Show('挑战券使用成功！');
    await this.list.load();
  }

  private async offerEntry(): Promise<void> {
    if (await this.entries.offer()) Toast.Show('购买成功！');
  }

  /** Buys an inspire for the present fight. */
  private async inspire(): Promise<Answer<unknown>> {
    const { race } = this.fight;
    const answer = await ask(10180004, { fuben_id: race.copy });
    explain(answer);
    // one may have been sold without an answer, and the next costs more
    if (answer.timedOut) await this.countInspires(race);
    if (!answer.ok) return answer;
    const { inspire } = answer.data;
    this.noteInspires(race, inspire);
    Toast.Show('鼓舞成功！');
    const [, price = 0] = m.st.getInspireData(inspireRow)?.inspire1?.[inspire - 1] ?? [];
    const cost = price * race.several;
    realClock.once(costDelay, this, () => Toast.Show(`消耗钻石${cost}`));
    return answer;
  }

  /** Learns what was bought before, and buys what the player has set for his VIP grade, as long as he is there. */
  private async encourage(): Promise<void> {
    const { fight } = this;
    const { race } = fight;
    const isThere = (): boolean => fight.isOn && fight.race === race;
    await this.countInspires(race);
    const { isAutoAction = false, percent = 0 } = this.entries.autoInspire ?? {};
    for (let left = isAutoAction ? percent : 0; left > 0; left--) {
      await pause(pace, realClock);
      if (!isThere() || !(await this.inspire()).ok) return;
    }
  }

  private async countInspires(race: Race): Promise<void> {
    const answer = await ask(10180003, { fuben_id: race.copy });
    if (answer.ok) this.noteInspires(race, answer.data.inspire);
  }

  /** The next one costs more, as often as the fight has taken entries. */
  private noteInspires(race: Race, inspires: number): void {
    const { fight } = this;
    race.inspires = inspires;
    race.changed.dispatch();
    if (!fight.isOn || race !== fight.race) return;
    m.bossCommon_m.updateInspire(inspires, ECopy.NeutralBoss, 0, race.several);
  }

  private async goHome(): Promise<void> {
    await m.main_m.showMainScene();
    await this.showCopySelectViewBycopyId(this.fight.race.copy);
  }
}

declare global {
  interface Registry {
    neutral_m: NeutralModule;
  }
}
