import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { FightTrip } from '../Common/fights/FightTrip';
import { inspireAll } from '../Common/fights/inspireAll';
import { playOut } from '../Common/fights/playOut';
import { coverWhile } from '../Common/touch/coverWhile';
import type { TowerRun } from './TowerRun';
import { DungeonsBattle } from './view/DungeonsBattle';
import { DungeonsPopup, popupKind } from './view/DungeonsPopup';

/** ms from the last blow to what the floor has brought, and from there to the next floor. */
const [moment, stairs] = [2000, 1000];

/** The way up: report, countdown, fight, stars, and the next floor, until the server ends it or the player turns back. */
export class Climb {
  private readonly latest = new Latest();
  private readonly trip = new FightTrip({
    views: [DungeonsBattle, DungeonsPopup],
    start: (isOn, leave) => this.start(isOn, leave),
    stop: () => this.stop(),
    home: () => m.main_m.showMainScene(),
  });

  constructor(private readonly run: TowerRun) {}

  go(): Promise<boolean> {
    return this.trip.go();
  }

  end(): Promise<void> {
    return this.trip.end();
  }

  /** Shows what the climb has come to, once; the last fight goes on behind it. */
  finish(): void {
    if (!this.trip.isAway || !this.run.isOpen) return;
    this.latest.end();
    this.run.turnBack();
    void this.run.exit();
    m.uiMgr.getUI(DungeonsBattle)?.stop();
    m.bossCommon_m.closeDialogs();
    // whatever closes it leads home
    void openWith(DungeonsPopup, popupKind.victory, () => void this.trip.end());
  }

  private async start(isOn: () => boolean, leave: () => void): Promise<boolean> {
    const { run } = this;
    const isClimbing = this.latest.begin();
    // one that goes on has them already
    if (run.inspireNum === 0) {
      await coverWhile(inspireAll(m.dungons.entries.autoInspire, (kind) => run.inspire(kind)));
    }
    const report = await coverWhile(run.fight());
    explain(report);
    if (!report.ok || !isOn()) return false;
    leave();
    if (!(await this.setUp(true)) || !isOn()) return false;
    await m.uiMgr.showUI(DungeonsBattle);
    void this.climb(isClimbing);
    return true;
  }

  /** What a refusal breaks off stays as it is: the player has read why, and can leave. */
  private async climb(isClimbing: () => boolean): Promise<void> {
    const { run } = this;
    const view = m.uiMgr.getUI(DungeonsBattle);
    const isDone = async (task: ReturnType<TowerRun['fight']>): Promise<boolean> => {
      const answer = await task;
      if (isClimbing()) explain(answer);
      return answer.ok && isClimbing();
    };
    view?.showFloor();
    if (run.battle.jump > 0 && run.isFirstFloor) {
      await new Promise<void>((close) => void openWith(DungeonsPopup, popupKind.jump, close));
    }
    for (;;) {
      await view?.getReady();
      if (!isClimbing()) return;
      await this.play(view);
      if (!isClimbing()) return;
      view?.flyStars();
      await pause(moment);
      if (!isClimbing() || !(await isDone(run.settle()))) return;
      if (run.isOver) break;
      if (!(await isDone(run.fight()))) return;
      await pause(stairs);
      if (!isClimbing() || !(await this.setUp(false)) || !isClimbing()) return;
      view?.showFloor(true);
    }
    this.finish();
  }

  private setUp(isFirst: boolean): Promise<boolean> {
    const { battle, battleCommand } = this.run;
    return m.battle_m.initClimbFight(battle.instance_id, isFirst, battleCommand?.war_heros ?? []);
  }

  private async play(view: DungeonsBattle | null): Promise<void> {
    const { battleCommand, row } = this.run;
    const start = (end: () => void) =>
      battleCommand !== undefined && m.battle_m.startClimbFight(battleCommand, end);
    await playOut(start, view, row?.challenge_time ?? 0);
  }

  private async stop(): Promise<void> {
    this.latest.end();
    await m.battle_m.stopCommandFight();
    m.YMain.resetHp();
  }
}
