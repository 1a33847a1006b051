import { ECopy } from '#src/Const/ECopy';
import { Module } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import type { IT_instanceTower } from '#tables';
import { onceInGame } from '../Common/opening/onceInGame';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { Entries } from '../Common/prices/Entries';
import { coverWhile } from '../Common/touch/coverWhile';
import { addTab } from '../CommonBg/addTab';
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
  readonly entries = new Entries(ECopy.Dungeons, this.info, () => ask(10190011, { id: 0 }));
  readonly run = new TowerRun();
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

  /** The floors of a tier, from 1 on. */
  floorsOf(tier: number): IT_instanceTower[] {
    return [...m.st.table.cfg_instanceTower.rows.values()].filter(
      ({ instance_tier }) => instance_tier === tier,
    );
  }

  /** Offers one more entry; true when it was bought. */
  popupBuyDialog(): Promise<boolean> {
    return this.entries.offer();
  }

  /** Leads into a climb of a tier, or on with the open one. */
  async enter(tier: number): Promise<Answer<unknown>> {
    const answer = await coverWhile(this.run.enter(tier, this.entries.begin()));
    void this.info.load();
    if (answer.ok) void this.climb.go();
    return answer;
  }

  async send_Inspire(kind: number): Promise<void> {
    const answer = await this.run.inspire(kind);
    explain(answer);
    const { battle, several } = this.run;
    const { diamond_inspire, gold_inspire } = battle;
    if (answer.ok) m.bossCommon_m.updateInspire(diamond_inspire, ECopy.Dungeons, gold_inspire, several);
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
      if (tier !== undefined) onceInGame(async () => explain(await this.enter(tier)), this);
    });
  }
}

declare global {
  interface Registry {
    dungons: DungeonsModule;
  }
}
