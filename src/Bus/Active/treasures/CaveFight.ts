/*
 * Runs a cave fight as a trip: asks for the report, opens the battle view, plays the report and
 * shows the outcome. `FightTrip` is given the steps to start, stop and go home. `start` says
 * whether the fight came about, while `play` goes on by itself afterwards. Since the trip can end
 * during any wait, `isOn` is asked again before going on.
 */
import type { vorlane_pt } from '#messages';
import { WarRes } from '#src/Const/warResults';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import type { IT_treasurecaves } from '#tables';
import { FightTrip } from '../../Common/fights/FightTrip';
import { playOut } from '../../Common/fights/playOut';
import { coverWhile } from '../../Common/touch/coverWhile';
import type { Caves } from './Caves';
import { TreasuresBattleView } from './UI/TreasuresBattleView';

/** ms from the last blow to the result. */
const moment = 2000;

/** The fight for a cave, from the page and back to it. */
export class CaveFight {
  private cave: IT_treasurecaves | undefined;
  private readonly trip = new FightTrip({
    views: [TreasuresBattleView],
    start: (isOn, leave) => this.start(isOn, leave),
    stop: () => this.stop(),
    home: () => this.home(),
  });

  constructor(private readonly caves: Caves) {}

  go(cave: IT_treasurecaves): Promise<boolean> {
    // A call during a trip must not change the cave that belongs to it.
    if (!this.trip.isAway) this.cave = cave;
    return this.trip.go();
  }

  end(): Promise<void> {
    return this.trip.end();
  }

  private async start(isOn: () => boolean, leave: () => void): Promise<boolean> {
    const { caves, cave } = this;
    if (!cave) return false;
    const answer = await coverWhile(caves.reqTreasuresStartBattle(cave));
    if (!isOn()) return false;
    explain(answer);
    const report = answer.ok && answer.data.war_command;
    if (!report) return false;
    // Comes only after the report is there: a refused request returns false before this point,
    // without leaving the page.
    leave();
    const view = await m.uiMgr.showUI(TreasuresBattleView);
    if (!view || !(await m.battle_m.initTreasuresFight(cave.id, true, report.war_heros)) || !isOn())
      return false;
    // Not awaited, so that `start` can report success while the fight is still playing.
    void this.play(view, cave, report, isOn);
    return true;
  }

  private async play(
    view: TreasuresBattleView,
    cave: IT_treasurecaves,
    report: vorlane_pt.Pt_war_command,
    isOn: () => boolean,
  ): Promise<void> {
    await view.getReady();
    if (!isOn()) return;
    const start = (end: () => void) => m.battle_m.startClimbFight(report, end);
    await playOut(start, view, cave.challenge_time);
    if (!isOn()) return;
    view.block();
    await pause(moment);
    if (!isOn()) return;
    // A lost fight asks for no award, so the same cave remains the next one.
    if (report.war_res !== WarRes.won) {
      view.showDefeat();
      return;
    }
    // A good answer also moves `caves` on to the next cave. If it fails there is no award to show,
    // and the trip ends instead.
    const answer = await coverWhile(this.caves.reqTreasuresAward(cave));
    if (!isOn()) return;
    explain(answer);
    if (answer.ok) view.showVictory(answer.data.total_award);
    else await this.end();
  }

  private async stop(): Promise<void> {
    m.common_tips.hideTipsDialog();
    await m.battle_m.stopCommandFight();
    m.YMain.resetHp();
  }

  private async home(): Promise<void> {
    await m.main_m.showMainScene();
    await m.active_m.showTreasuresView();
  }
}
