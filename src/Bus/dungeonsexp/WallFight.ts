import { General } from '#src/Const/General';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { FightTrip } from '../Common/fights/FightTrip';
import { inspireAll } from '../Common/fights/inspireAll';
import { loadViews } from '../Common/fights/loadViews';
import { coverWhile } from '../Common/touch/coverWhile';
import { inspireRow } from './DungeonsExpConst';
import { DungeonsExpBattle } from './view/DungeonsExpBattle';
import { DungeonsExpPopup } from './view/DungeonsExpPopup';

/** ms from the last blow to the result. */
const moment = 1000;
const views = [DungeonsExpBattle, DungeonsExpPopup];

/** The fight at the wall: waves against the clock, until the time is up or the squad has fallen. */
export class WallFight {
  private readonly latest = new Latest();
  private readonly trip = new FightTrip({
    views,
    start: (isOn, leave) => this.start(isOn, leave),
    stop: () => this.stop(),
    home: () => m.main_m.showMainScene(),
  });

  /** Whether its files are there; asked before the night costs an entry. */
  canBegin(): Promise<boolean> {
    return loadViews(views);
  }

  go(): Promise<boolean> {
    return this.trip.go();
  }

  end(): Promise<void> {
    return this.trip.end();
  }

  /** Makes the squad stronger from the next wave on. */
  encourage(): void {
    m.battle_m.brushFight.inspire(m.st.getInspireData(inspireRow)?.property ?? []);
    if (m.uiMgr.isShowing(DungeonsExpBattle)) m.uiMgr.getUI(DungeonsExpBattle)?.showInspires();
  }

  /** Stops the fight, has it settled, and shows what it has come to; once. */
  async finish(): Promise<void> {
    const { dungeons_exp_m, battle_m, uiMgr, bossCommon_m, common_tips } = m;
    const { night } = dungeons_exp_m;
    if (!this.trip.isAway || !night) return;
    const isWaiting = this.latest.begin();
    uiMgr.getUI(DungeonsExpBattle)?.stop();
    battle_m.brushFight.stopFight();
    bossCommon_m.closeDialogs();
    common_tips.hideTipsDialog();
    await Promise.all([coverWhile(dungeons_exp_m.settle(night)), pause(moment)]);
    if (isWaiting()) await uiMgr.showUI(DungeonsExpPopup);
  }

  private async start(isOn: () => boolean, leave: () => void): Promise<boolean> {
    const { battle_m, dungeons_exp_m, st, uiMgr, YMain } = m;
    const layer = dungeons_exp_m.night?.layer;
    if (!layer) return false;
    leave();
    const waves = layer.afk_monster.map(([, monster, count]) => [monster, count] as const);
    const isReady = await battle_m.brushFight.init(
      waves,
      layer.map_afk,
      (shares) => YMain.set_hp_perc(shares),
      st.generalCfg(General.nextWave),
    );
    if (!isReady || !isOn()) return false;
    const { diamond_inspire, gold_inspire, entries } = dungeons_exp_m;
    // those of a night that has broken off
    for (let left = diamond_inspire + gold_inspire; left > 0; left--) this.encourage();
    const has = { diamond_inspire, gold_inspire };
    await coverWhile(inspireAll(entries.autoInspire, (kind) => dungeons_exp_m.send_Inspire(kind), has));
    await uiMgr.showUI(DungeonsExpBattle);
    void this.hold(this.latest.begin(), layer.challenge_time);
    return true;
  }

  private async hold(isOn: () => boolean, seconds: number): Promise<void> {
    const view = m.uiMgr.getUI(DungeonsExpBattle);
    await view?.getReady();
    if (!isOn()) return;
    await Promise.race([m.battle_m.brushFight.start(), view?.startClock(seconds)]);
    if (isOn()) await this.finish();
  }

  private async stop(): Promise<void> {
    this.latest.end();
    m.battle_m.brushFight.stopFight();
    m.battle_m.brushFight.exitFight();
    m.YMain.resetHp();
  }
}
