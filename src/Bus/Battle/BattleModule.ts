import type { vorlane_pt } from '#messages';
import { MainViewState } from '#src/Const/MainViewState';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { Module } from '#src/Torv/TorvCore/Module';
import { BossFights, type OnHpUpdate } from './BossFight/BossFights';
import type { EnteringPlayer, PushedPlayer } from './BossFight/players';
import { CopyType, type FightKind } from './CopyType';
import { CommandFightCtrl } from './commandFight/CommandFightCtrl';
import type { ICommandFightConfig } from './commandFight/ICommandFightConfig';
import { FightRecords, type GainedGoods } from './FightRecords';
import { BattleModel } from './MainBattle/BattleModel';
import { IdleField } from './MainBattle/IdleField';
import { StageFights } from './MainBattle/StageFights';
import { StageProgress } from './MainBattle/StageProgress';
import { TaskFights } from './MainBattle/TaskFights';
import { TimedFights } from './MainBattle/TimedFights';
import { FightTurns } from './running/FightTurns';
import type { FighterShares } from './running/healthShares';
import { areFliersShown, showFliers } from './show/fliers';
import { BattleStunt } from './stunts/BattleStunt';
import { BrushMonsterBattle } from './WaveFight/brush-monster-battle';

type Report = vorlane_pt.Pt_war_command;

/** All fights: features start, feed and end them here. */
export class BattleModule extends Module {
  static readonly _name = 'battle_m';
  readonly records = new FightRecords();
  private readonly turns = new FightTurns((kind) => this.records.checkAndSetSpecialEfShow(kind));
  private readonly model = new BattleModel();
  /** Features with a stage of their own set up, start and leave their fights on it. */
  readonly cmdFightCtrl = new CommandFightCtrl(this.turns);
  /** Fights against waves of monsters, which their feature sets up, starts and leaves. */
  readonly brushFight = new BrushMonsterBattle(this.turns);
  readonly progress = new StageProgress();
  readonly field = new IdleField(this.turns, this.model, this.progress, () => this.stages.startBattle());
  private readonly timed = new TimedFights(this.cmdFightCtrl);
  readonly stages = new StageFights(this.timed, this.field, this.progress, this.records, this.model);
  private readonly tasks = new TaskFights(this.timed, this.records, this.model, (leave) =>
    this.stages.showBattleResult(leave),
  );
  private readonly bosses = new BossFights(this.turns);

  // The main line
  readonly curBattleIdChange = this.progress.curBattleIdChange;
  readonly startBattleSignal = this.stages.startBattleSignal;
  readonly GetBattleId = () => this.progress.GetBattleId();
  readonly getCurBattleId = () => this.progress.getCurBattleId();
  readonly getCurBattleName = () => this.progress.getCurBattleName();
  readonly getHandUpName = () => this.progress.getHandUpName();
  readonly setCurBattleId = (stage: number) => this.progress.setCurBattleId(stage);
  readonly startBattle = () => this.stages.startBattle();
  readonly stopBattleFight = () => this.stages.stopBattleFight();
  readonly onChallengeBtnClick = () => this.stages.onChallengeBtnClick();
  readonly goMatchDetailsUI = () => this.stages.goMatchDetailsUI();
  readonly showGoMatchDetailsUI = () => this.stages.showGoMatchDetailsUI();
  readonly showMatchDetailsUI = (stage?: number) => this.stages.showMatchDetailsUI(stage);
  readonly exitBattleFight = () => this.stages.exitBattleFight();
  readonly onMainBattleStop = (result: number) => this.stages.onMainBattleStop(result);
  readonly showBattleResult = (turnBack: () => unknown) => this.stages.showBattleResult(turnBack);
  readonly startCopyTimer = () => this.timed.startCopyTimer();
  readonly stopCopyTimer = () => this.timed.stopCopyTimer();

  // The idle field
  readonly hangUpExpSpeedChange = this.field.hangUpExpSpeedChange;
  readonly showMatchUI = () => this.field.showMatchUI();
  readonly startBackFieldFight = () => this.field.startBackFieldFight();
  readonly stopAllFieldFight = () => this.field.stopAllFieldFight();
  readonly getFieldFiles = () => this.field.getFieldFiles();
  readonly goNextChapter = () => this.field.goNextChapter();
  readonly showFieldAward = () => this.field.showFieldAward();
  readonly loadIdleTime = () => this.field.loadIdleTime();
  readonly getFielAward = (onTaken?: () => void) => this.field.getFielAward(onTaken);
  readonly ListenHangUpExp = () => this.field.ListenHangUpExp();
  readonly getHangUpExpSpeed = () => this.field.getHangUpExpSpeed();
  readonly sethangUpExpSpeed = (speed: number) => this.field.sethangUpExpSpeed(speed);
  readonly openDropDetails = () => this.field.openDropDetails();
  readonly openMatchRanking = () => this.field.openMatchRanking();
  readonly showTransMask = () => this.field.showTransMask();
  readonly hideTransMask = () => this.field.hideTransMask();

  // Tasks, the tower and the caves of the hunt
  readonly startMissionBattle = (task: number, copy: number, onStop?: (isDone?: boolean) => void) =>
    this.tasks.startMissionBattle(task, copy, onStop);
  readonly showFightCountDown = (seconds: number, onEnd: () => void) =>
    this.tasks.showFightCountDown(seconds, onEnd);
  readonly onMisionBattleStop = (copy: number, task: number, result: number, onStop?: () => void) =>
    this.tasks.onMisionBattleStop(copy, task, result, onStop);
  readonly showMissionBattleResult = (close: () => unknown) => this.tasks.showMissionBattleResult(close);
  readonly initClimbFight = (floor: number, isShowLoading: boolean, heroes: Report['war_heros']) => {
    const { map_afk } = m.st.table.cfg_instanceTower.rows.get(String(floor)) ?? {};
    return this.initFloor(floor, map_afk, isShowLoading, heroes);
  };
  readonly initTreasuresFight = (cave: number, isShowLoading: boolean, heroes: Report['war_heros']) => {
    const { scene } = m.st.table.cfg_treasurecaves.rows.get(String(cave)) ?? {};
    return this.initFloor(cave, scene, isShowLoading, heroes);
  };
  readonly startClimbFight = (report: Report, onEnd: () => void) => this.startCommandFight(report, onEnd);
  readonly stopClimbFight = (onStop?: () => unknown) => this.stopCommandFight(onStop);

  // Fights that the server has fought out
  readonly initCommandFight = (config: ICommandFightConfig) => this.cmdFightCtrl.initPveFight(config);
  /** The main screen shows how the squad does. */
  readonly startCommandFight = (report: Report, onEnd?: () => void) =>
    this.cmdFightCtrl.startFight(report, onEnd, undefined, (shares) => m.YMain.set_hp_perc(shares));
  readonly initPvpCmdFight = (config: ICommandFightConfig) =>
    this.cmdFightCtrl.initFightForPvp({ kind: CopyType.ARENA_COPY, ...config });
  readonly startPvpCmdFight = (
    report: Report,
    onEnd?: () => void,
    onMoveEnd?: () => void,
    onHp?: (shares: FighterShares) => void,
  ) => this.cmdFightCtrl.startPvpFight(report, onEnd, onMoveEnd, onHp);
  readonly showCommandFight = () => this.cmdFightCtrl.showScene();
  readonly hideCommandFight = () => this.cmdFightCtrl.hideScene();
  /** The drones of both sides; what they do counts all the same. */
  readonly showDrones = (isShown: boolean) => showFliers(isShown);
  readonly areDronesShown = () => areFliersShown();
  readonly stopCommandFight = (onStop?: () => unknown) => this.cmdFightCtrl.end().then(onStop);

  // Bosses
  readonly startWorldBossFight = (copy: number) => this.bosses.startWorldBossFight(copy);
  readonly startRadJunglBossFight = (copy: number) => this.bosses.startRadJunglBossFight(copy);
  readonly startDpsBossFight = (copy: number, onHp?: OnHpUpdate) => this.bosses.startDpsBossFight(copy, onHp);
  readonly startPersonBB = (copy: number, onHp?: OnHpUpdate) => this.bosses.startPersonBB(copy, onHp);
  /** `svrUpdateHp`: the server has the squad's health; else the fallen are up again at once. */
  readonly startMutiPlayerBossFight = (map: number, boss: number, svrUpdateHp?: boolean, onHp?: OnHpUpdate) =>
    this.bosses.startMutiPlayerBossFight(map, boss, svrUpdateHp, onHp);
  readonly startSingleBossFight = (map: number, boss: number, onHp?: OnHpUpdate) =>
    this.bosses.startSingleBossFight(map, boss, onHp);
  /** What the server tells each second: of the player's own squad, and of all others by their ids. */
  readonly onBossFightPlayersUpdate = (
    own: PushedPlayer | null | undefined,
    others: ReadonlyMap<number, PushedPlayer>,
  ) => this.bosses.shared.onPlayerUpdate(own, others);
  readonly onBossFightPlayerEnter = (players: readonly EnteringPlayer[]) =>
    this.bosses.shared.onPlayerEnter(players);
  readonly onBossFightPlayerLeave = (player: number) => this.bosses.shared.onPlayerExit(player);
  readonly onMutiPlayerBossDead = () => this.bosses.shared.onBossDead();
  readonly onDpsBossDead = () => this.bosses.shared.onBossDead();
  readonly onPersonBossDead = () => this.bosses.single.onBossDead();
  readonly onSingleBossDead = () => this.bosses.single.onBossDead();
  readonly stopMpBossFight = (delay?: number) => this.bosses.shared.stopFight(delay);
  readonly stopDpsBossFight = () => this.bosses.shared.stopFight();
  readonly stopPBFight = () => this.bosses.single.stopFight();
  readonly stopSingleBossFight = (delay?: number) => this.bosses.single.stopFight(delay);

  // What is noted of a fight
  readonly specialEfConfig = this.records.specialEfConfig;
  readonly initBattleStat = () => this.records.initBattleStat();
  readonly clearBattleStat = () => this.records.clearBattleStat();
  readonly getStatByEntityId = (id: number) => this.records.getStatByEntityId(id);
  readonly setcurGainGood = (coins?: GainedGoods['coins'], goods?: GainedGoods['goods']) =>
    this.records.setcurGainGood(coins, goods);
  readonly getCurGainGood = () => this.records.getCurGainGood();
  readonly checkAndSetSpecialEfShow = (kind?: FightKind) => this.records.checkAndSetSpecialEfShow(kind);
  readonly enableBuffLog = () => this.records.enableBuffLog();

  get chapterEnd(): boolean {
    return this.progress.chapterEnd;
  }

  get isInField(): boolean {
    return this.field.isInField;
  }

  /** 1 won, 2 lost: the last fight for a stage or a task. */
  get warRes(): number {
    return this.timed.warRes;
  }

  override afterStart(): void {
    this.field.afterStart();
  }

  /** Lets the player swing the camera around somebody; not while a story plays. */
  open_cameraAround(target: IEntity): void {
    if (!m.story_m.playing) BattleStunt.ins.openRotateAround(target);
  }

  close_cameraAround(): void {
    BattleStunt.ins.closeRotateAround();
  }

  /** Leaves the view of the idle field. */
  async hide(): Promise<void> {
    if (m.main_m.curViewState === MainViewState.FIELD) void m.main_m.showMainView(MainViewState.NONE);
  }

  /** Sets up a fight whose feature keeps the report; false when the tables have no map for it, or another one came first. */
  private async initFloor(
    floor: number,
    mapId: number | undefined,
    isShowLoading: boolean,
    warHeros: Report['war_heros'],
  ): Promise<boolean> {
    if (mapId === undefined) {
      ELog.e(Number.isNaN(floor) ? '关卡id为空' : `没有这个关卡${floor}`);
      return false;
    }
    // the next floor follows on the last one without a curtain
    return this.cmdFightCtrl.initPveFight({ mapId, warHeros, isShowLoading, isShowWait: isShowLoading });
  }
}

declare global {
  interface Registry {
    battle_m: BattleModule;
  }
}
