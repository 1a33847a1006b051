import type { vorlane_pt } from '#messages';
import { General } from '#src/Const/General';
import { MainViewState } from '#src/Const/MainViewState';
import { WarRes } from '#src/Const/warResults';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_instanceplot } from '#tables';
import { closeWindows } from '../../Common/pages/closeWindows';
import { after, before, playTalk, talkOf } from '../../Common/talk/talks';
import { coverWhile } from '../../Common/touch/coverWhile';
import { CopyType } from '../CopyType';
import type { FightRecords } from '../FightRecords';
import type { BattleModel } from './BattleModel';
import { FIELD_FIGHT_STATE } from './FieldFightCtrl';
import type { IdleField } from './IdleField';
import type { StageProgress } from './StageProgress';
import type { IsOn, TimedFights } from './TimedFights';
import { MatchDetailsUIView } from './UI/MatchDetailsUIView';
import { MatchResultUIView } from './UI/MatchResultUIView';

/** Shows the way into the next chapter. */
const chapterGuide = 23;
const allWon = '已通关';

/** A stage whose fighters stand ready. */
interface StagedStage {
  readonly isOn: IsOn;
  readonly report: vorlane_pt.Pt_war_command;
  readonly stage: IT_instanceplot;
}

/** The fights for the stages of the main line, from the challenge to the result and back. */
export class StageFights {
  /** The fight for a stage begins. */
  readonly startBattleSignal = new Signal('startBattleSignal');
  private isStarting = false;

  constructor(
    private readonly fights: TimedFights,
    private readonly field: IdleField,
    private readonly progress: StageProgress,
    private readonly records: FightRecords,
    private readonly model: BattleModel,
  ) {}

  /** From the idle field the squad first goes on to the next point, and the boss comes; from elsewhere it is there. */
  async startBattle(): Promise<void> {
    if (this.isStarting) return;
    this.isStarting = true;
    m.main_m.hideMainChallengeBtn();
    let fight: StagedStage | undefined;
    try {
      const isFromField = this.field.fieldFightCtrl.fieldState === FIELD_FIGHT_STATE.FRONT_FIELD_FIGHT;
      if (!isFromField || (await this.goOnToBoss())) fight = await this.stage(isFromField);
    } finally {
      this.isStarting = false;
      this.field.effects.hideAll();
    }
    if (!fight) return;
    const { isOn, report, stage } = fight;
    const moment = m.st.generalCfg(General.lastMoment) || 1000;
    if (!(await this.fights.play(isOn, report, Boolean(stage.exit_able), moment))) return;
    await playTalk(talkOf.stage, stage.id, after);
    await this.onMainBattleStop(report.war_res);
  }

  /** A won fight is settled with the server first. */
  async onMainBattleStop(war_res: number): Promise<void> {
    this.fights.warRes = war_res;
    const id = this.progress.getCurBattleId();
    const isWon = war_res === WarRes.won;
    if (isWon) {
      if (!(await coverWhile(this.model.reqStopMainBattle(id, war_res)))) {
        await this.stopBattleFight();
        return;
      }
      const { gold_firstawd, item_firstawd } = m.st.getBattleItem(id) ?? {};
      this.records.setcurGainGood(gold_firstawd, item_firstawd);
    }
    await this.showBattleResult(isWon ? () => this.goOn(id) : () => this.stopBattleFight());
    // known before he has read the result, or the fight would show once more when he closes it
    if (isWon) await this.progress.GetBattleId();
  }

  /** `turnBackCb` runs when the player closes it, at once when its files can't be had. */
  async showBattleResult(turnBackCb: () => unknown): Promise<void> {
    await openWith(MatchResultUIView, { turnBackCb });
    if (!m.uiMgr.isShowing(MatchResultUIView)) await turnBackCb();
  }

  /** Back to the idle field. */
  async stopBattleFight(): Promise<void> {
    await this.fights.leave();
    await this.field.showMatchUI();
  }

  /** The player leaves before the end. */
  exitBattleFight(): void {
    m.vip.isAutoBattle = false;
    if (!this.fights.isEnd) void this.stopBattleFight();
  }

  onChallengeBtnClick(): void {
    if (this.progress.chapterEnd) m.map.show_world();
    else void this.showGoMatchDetailsUI();
  }

  /** Leads from anywhere to what comes next: a stage, or the next chapter. */
  async goMatchDetailsUI(): Promise<void> {
    m.common_tab.hideETabView();
    if (m.main_m.curViewState !== MainViewState.FIELD) await this.field.showMatchUI();
    const { chapterEnd, isAllWon } = this.progress;
    if (isAllWon) refuse(allWon);
    else if (chapterEnd) void m.nGuide.runTasksByIds([chapterGuide]);
    else await this.showGoMatchDetailsUI();
  }

  /** Shows the stage that comes next, with the way into its fight. */
  async showGoMatchDetailsUI(): Promise<void> {
    if (this.progress.chapterEnd) return;
    const stage = m.st.getBattleItem(this.progress.getCurBattleId());
    if (stage?.boss.length) await openWith(MatchDetailsUIView);
    else refuse(stage ? '该关卡不可挑战' : allWon);
  }

  async showMatchDetailsUI(id?: number): Promise<void> {
    if (m.st.getBattleItem(id)) await openWith(MatchDetailsUIView);
    else refuse('无此作战点');
  }

  /** The squad breaks off, goes on to the next wave's place, and there the screen breaks; false when it left instead. */
  private async goOnToBoss(): Promise<boolean> {
    const { fieldFightCtrl, effects } = this.field;
    if (!fieldFightCtrl.isInFrontFieldRuning()) effects.showSearchingEf();
    const isThere = await fieldFightCtrl.leaveWhenArriveNextPoint(() => {
      effects.hideSearchingEf();
      effects.showBossComingEf();
    });
    effects.hideBossComingEf();
    if (isThere) await effects.showScreenBlock(false);
    return isThere;
  }

  /** Nothing when the fight can't be had: then the squad is back in the field. */
  private async stage(isFromField: boolean): Promise<StagedStage | undefined> {
    const stage = m.st.getBattleItem(this.progress.getCurBattleId());
    closeWindows();
    m.map.hide_chapter();
    m.map.hide_world();
    const place = stage ? this.placeOf(stage) : 0;
    const sign = isFromField ? undefined : '正在前往目的地...';
    const report = stage && (await coverWhile(this.model.getMainLineBattleData(place), sign));
    if (!stage || !report) {
      // the squad may stand at a wave that it has left
      await this.field.stopAllFieldFight();
      await this.field.goToField(true);
      return undefined;
    }
    this.startBattleSignal.dispatch();
    const [story] = stage.story_id ?? [];
    // no loading picture covers the fighters once they show
    const isTold = story && m.story_m.preload(story);
    const isOn = await this.fights.stage({
      kind: CopyType.MAIN_LINE_COPY,
      mapId: stage.map,
      warHeros: report.war_heros,
      isShowLoading: false,
      isShowWait: !isFromField,
      mapPointIndex: place,
    });
    if (!isOn) return undefined;
    this.fights.offerExit(() => this.exitBattleFight());
    await isTold;
    if (isFromField) await this.field.effects.showScreenBlock(true);
    await pause(1000 * (stage.late_time ?? 0));
    // whoever has left meanwhile hears nothing more of it
    if (!isOn()) return undefined;
    await this.tellStory(stage);
    return { isOn, report, stage };
  }

  /** What is told before the first blow. */
  private async tellStory({ id, story_id }: IT_instanceplot): Promise<void> {
    const [story] = story_id ?? [];
    if (story) {
      await coverWhile(m.story_m.startup(story));
      await m.story_m.finish();
    }
    await playTalk(talkOf.stage, id, before);
  }

  /** The squad fights where it idled: the points of the field lead there and back over the places of the fight's map. */
  private placeOf({ map_edit, point_num = 1 }: IT_instanceplot): number {
    if (!map_edit) return 0;
    const point = this.field.fieldFightCtrl.curMonsPointIndex;
    return point < point_num - 1 ? point : 2 * point_num - (point + 2);
  }

  /** After a victory the chapter's map shows how far the player has come, and leads back from there; or the next stage. */
  private async goOn(won: number): Promise<void> {
    const { progress } = this;
    const { isAutoBattle } = m.vip;
    m.vip.isAutoBattle = false;
    if (progress.getCurBattleId() === won && !progress.chapterEnd) await coverWhile(progress.GetBattleId());
    if (isAutoBattle) {
      await this.stopBattleFight();
      await this.showGoMatchDetailsUI();
      return;
    }
    const isShown = m.main_m.isHandBossOver && !progress.chapterEnd && (await m.map.show_chapter());
    if (!isShown) await this.stopBattleFight();
  }
}
