import { gameClock } from '#engine';
import { WarRes } from '#src/Const/warResults';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { coverWhile } from '../../Common/touch/coverWhile';
import { CopyType } from '../CopyType';
import type { FightRecords } from '../FightRecords';
import type { BattleModel } from './BattleModel';
import type { TimedFights } from './TimedFights';
import { MissionCopyResultUIView } from './UI/MissionCopyResultUIView';

/** How the fight of a task ends, by `view` of its row. */
const [asStage, asTask] = [0, 1];
const moment = 1000;
/** Seconds that the shared countdown shows. */
const shownSeconds = 3;

/** Fights of tasks. */
export class TaskFights {
  /** `showBattleResult` shows what a stage has brought. */
  constructor(
    private readonly fights: TimedFights,
    private readonly records: FightRecords,
    private readonly model: BattleModel,
    private readonly showBattleResult: (leave: () => unknown) => Promise<void>,
  ) {}

  /** `onStop` follows when the player is back; with false when there was no fight. */
  async startMissionBattle(
    taskId: number,
    copyId: number,
    onStop?: (isDone?: boolean) => void,
  ): Promise<void> {
    const row = m.st.table.cfg_instanceMission.rows.get(String(copyId));
    const report = row && (await coverWhile(this.model.getMissionBattleData(copyId)));
    if (!row || !report) {
      ELog.e('战报为空');
      onStop?.(false);
      return;
    }
    const { map_id: mapId } = row;
    const kind = CopyType.MISSION_COPY;
    const isOn = await this.fights.stage({ kind, mapId, warHeros: report.war_heros });
    if (!isOn) {
      onStop?.(false);
      return;
    }
    await new Promise<void>((begin) => this.showFightCountDown(shownSeconds, begin));
    if (await this.fights.play(isOn, report, false, moment)) {
      await this.onMisionBattleStop(copyId, taskId, report.war_res, onStop);
    }
  }

  /** The fighters stand ready and breathe while it counts. */
  showFightCountDown(seconds: number, onEnd: () => void): void {
    m.ecsCtrl.resumeWorld();
    let left = seconds;
    const tick = (): void => {
      left--;
      if (left > shownSeconds) {
        showTipsDownToUp(String(left), 70);
        return;
      }
      gameClock.clear(this, tick);
      if (left + 1 > 0) void m.common_popUp_m.startTweenCountDownTime(onEnd);
      else onEnd();
    };
    gameClock.loop(1000, this, tick);
  }

  async onMisionBattleStop(
    copyId: number,
    taskId: number,
    war_res: number,
    onStop?: () => void,
  ): Promise<void> {
    const { view, gold_award, drop_award } = m.st.table.cfg_instanceMission.rows.get(String(copyId)) ?? {};
    const leave = async (): Promise<void> => {
      await this.fights.leave();
      await m.main_m.showMainScene();
      onStop?.();
    };
    this.fights.warRes = war_res;
    if (war_res === WarRes.won) {
      if (!(await coverWhile(this.model.reqMissionRes(taskId)))) {
        await leave();
        return;
      }
      this.records.setcurGainGood(gold_award, drop_award);
    }
    if (view === asTask) await this.showMissionBattleResult(leave);
    else if (view === asStage) await this.showBattleResult(leave);
    else await leave();
  }

  /** `closeCb` runs when the player closes it, at once when its files can't be had. */
  async showMissionBattleResult(closeCb: () => unknown): Promise<void> {
    const heroName = m.role_m.getRoleByIndex(0)?.h_name ?? '';
    await openWith(MissionCopyResultUIView, { heroName, closeCb });
    if (!m.uiMgr.isShowing(MissionCopyResultUIView)) await closeCb();
  }
}
