import { ECopy } from '#src/Const/ECopy';
import { LOGIN_END_EVENT } from '#src/Const/playerEvents';
import { Module } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import type { IT_instanceTower } from '#tables';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { buyEntry } from '../Common/prices/buyEntry';
import { addTab } from '../CommonBg/addTab';
import type { InspireSetting, TimesSetting } from '../const/vip';
import { Climb } from './Climb';
import { TowerRun } from './TowerRun';
import { DungeonsMain } from './view/DungeonsMain';

/** Its page in `cfg_uiview`, and its button on the main screen. */
const [view, button] = [391802, 313];

/** The high-rise: a climb floor by floor, with what is left of the squad. */
export class DungeonsModule extends Module {
  static readonly _name = 'dungons';
  /** Entries of the day, and the highest floor of each tier. */
  readonly info = new Held(10190001, { id: 0 });
  readonly run = new TowerRun();
  /** What VIPs have chosen for their climbs. */
  autoInspire: InspireSetting | undefined;
  timesChanges: TimesSetting | undefined;
  private readonly climb = new Climb(this.run);

  override afterStart(): void {
    const isShowDot = (): boolean => this.displayRedDot();
    const icon = 'uiRes/main-view/icon_sys_patajingyan.png';
    onceOpen(
      view,
      () => {
        addTab(DungeonsMain._name, DungeonsMain, '变种危楼', icon, { isShowDot });
        watchDot(button, this.info.changed);
      },
      this,
    );
    m.bossCommon_m.serve(ECopy.Dungeons, { inspire: (kind) => this.send_Inspire(kind) });
  }

  showPanel(): Promise<void> {
    return m.common_tab.showETabViewByType(DungeonsMain._name);
  }

  hidePanel(): void {
    m.common_tab.hideETabView();
  }

  displayRedDot(): boolean {
    return (this.info.known()?.challenge_num ?? 0) > 0;
  }

  get challenge() {
    const { challenge_num = 0, challenge_total = 0, buy_num = 0, buy_total = 0 } = this.info.value ?? {};
    return { challenge_num, challenge_total, buy_num, buy_total };
  }

  /** Entries that the next climb uses: as many as the VIP grade allows, if the player wants that, and he has left. */
  get several(): number {
    const { isAutoAction = false, percent = 1 } = this.timesChanges ?? {};
    return isAutoAction ? Math.max(1, Math.min(percent, this.challenge.challenge_num)) : 1;
  }

  /** The floors of a tier, from 1 on. */
  floorsOf(tier: number): IT_instanceTower[] {
    return [...m.st.table.cfg_instanceTower.rows.values()].filter(
      ({ instance_tier }) => instance_tier === tier,
    );
  }

  /** Offers one more entry; true when it was bought. `isEntering`: the player wanted to go in. */
  async popupBuyDialog(isEntering = false): Promise<boolean> {
    const { buy_num, buy_total } = this.challenge;
    return buyEntry(ECopy.Dungeons, { buy_num, buy_total }, () => this.send_BuyChallenge(), isEntering);
  }

  async send_BuyChallenge(): Promise<Answer<unknown>> {
    const answer = await ask(10190011, { id: 0 });
    const { value } = this.info;
    // the purchases are as they were before
    if (answer.ok && value) {
      const { challenge_num, challenge_total, buy_num, buy_total } = answer.data;
      this.info.set(
        Object.assign(value, { challenge_num, challenge_total, buy_num: buy_num + 1, buy_total }),
      );
    } else void this.info.load();
    return answer;
  }

  /** Leads into a climb of a tier, or on with the open one. */
  async enter(tier: number): Promise<Answer<unknown>> {
    const answer = await this.run.enter(tier, this.several);
    void this.info.load();
    if (answer.ok) void this.climb.go();
    return answer;
  }

  async send_Inspire(kind: number): Promise<void> {
    const answer = await this.run.inspire(kind);
    explain(answer);
    const { diamond_inspire, gold_inspire } = this.run.battle;
    if (answer.ok) m.bossCommon_m.updateInspire(diamond_inspire, ECopy.Dungeons, gold_inspire);
  }

  /** Ends the climb before it is over, and shows what it has come to. */
  leave(): void {
    this.climb.finish();
  }

  /** Closes the result: back to the main scene. */
  goBack(): Promise<void> {
    return this.climb.end();
  }

  /** Leads back into a climb that a lost connection has broken off. */
  receive_Disconnect(): void {
    hear(10190010, ({ instance_id }) => {
      const tier = m.st.table.cfg_instanceTower.rows.get(String(instance_id))?.instance_tier;
      if (tier === undefined) return;
      const goOn = async () => explain(await this.enter(tier));
      if (m.YMain.isLoginEnd) void goOn();
      else m.gEventMgr.once(LOGIN_END_EVENT, goOn, this);
    });
  }
}

declare global {
  interface Registry {
    dungons: DungeonsModule;
  }
}
