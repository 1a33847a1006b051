import type { vorlane_pt } from '#messages';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { LoadingUIViewV2 } from '../../preloading/LoadingUIViewV2';
import { EAFCompType } from '../ECS/Const/CompType';
import { MoveAI } from '../ECS/Systems/AutoFightSys/MoveAI';
import { loadFightResources } from '../EcsCtrl/fightResources';
import { FightDataUtil } from '../fightData/FightDataUtil';
import { clearFight } from '../running/clearFight';
import { DeathWatch } from '../running/DeathWatch';
import type { FightRunner, FightTurns } from '../running/FightTurns';
import { FIGHT_STATE } from '../running/fightState';
import type { FighterShares } from '../running/healthShares';
import { tellLost } from '../running/tellLost';
import { SkillEffectPlayer } from '../skillEffects/SkillEffectPlayer';
import { FightGround } from './FightGround';
import type { ICommandFightConfig } from './ICommandFightConfig';
import { Replay } from './Replay';
import { resourcesOfJoining, Sides } from './Sides';
import { WalkIn } from './WalkIn';

const { NONE, INIT_FIGHT_START, INIT_FIGHT_END, FIGHTING, FIGHT_END } = FIGHT_STATE;

/** What of a set-up the start has to know. */
interface StagedFight {
  readonly config: ICommandFightConfig;
  readonly sides: Sides;
  readonly isPvp: boolean;
}

/** ms for which both sides face each other before the first blow. */
const standOff = 500;

/** Stages the fights that the server has fought out. The last one that was asked for is the one that shows. */
export class CommandFightCtrl implements FightRunner {
  fightState = NONE;
  /** The staged fight is gone: it was left, or another one takes its place. */
  readonly onGone = new Signal('onGone');
  private readonly ground = new FightGround();
  private fight: StagedFight | undefined;
  private replay: Replay | undefined;
  private readonly walk = new WalkIn();
  private readonly deaths = new DeathWatch();
  /** Settles when the last set-up has ended. */
  private settingUp: Promise<unknown> = Promise.resolve();
  /** Whoever waits for the end of a set-up that he has called off. */
  private readonly onStops: (() => void)[] = [];

  constructor(private readonly turns: FightTurns) {}

  get isFightEnd(): boolean {
    return this.fightState === NONE || this.fightState === FIGHT_END;
  }

  /** Sets up a fight against monsters; true when the fighters stand and wait for the start. */
  initPveFight(config: ICommandFightConfig): Promise<boolean> {
    return this.setUp(config, false);
  }

  /** The same against the heroes of another player. */
  initFightForPvp(config: ICommandFightConfig): Promise<boolean> {
    return this.setUp(config, true);
  }

  /**
   * Plays a report. `onEnd` follows on the last blow, also where a report has no rounds; never for a fight that was
   * left. `onMoveEnd`: both sides face each other. False when no fight waits for it.
   */
  startFight(
    report: vorlane_pt.Pt_war_command | null | undefined,
    onEnd?: () => void,
    onMoveEnd?: () => void,
    onHp?: (shares: FighterShares) => void,
  ): boolean {
    const { fight } = this;
    if (this.fightState !== INIT_FIGHT_END || !fight) {
      ELog.e(`不能开始战斗，当前处于${FIGHT_STATE[this.fightState]}`);
      return false;
    }
    this.fightState = FIGHTING;
    const { config, sides } = fight;
    const rounds = report?.bs ?? [];
    if (rounds.length === 0) ELog.e('战报没有回合');
    void loadFightResources(resourcesOfJoining(rounds), 1);
    m.ecsCtrl.resumeWorld();
    m.battle_m.records.initBattleStat();
    this.deaths.start();
    MoveAI.reset();
    const heroes = sides.heroes.filter((hero) => !hero[EAFCompType.Fighter]?.isDead);
    MoveAI.posRangeCircle = FightDataUtil.getFightRangeCircle(sides.points.center, heroes.length);
    if (config.storyId) {
      // which may have had the camera look elsewhere
      this.lookAt(fight);
      sides.show();
    }
    const finish = (): void => {
      this.fightState = FIGHT_END;
      onEnd?.();
    };
    const budget = config.withFullScreenEffect ? m.battle_m.records.specialEfConfig : undefined;
    const replay = new Replay(sides, rounds, budget, { onHp, onEnd: finish });
    this.replay = replay;
    const play = (): void => {
      onMoveEnd?.();
      replay.start(standOff);
    };
    if (config.isMoveToStandBeforeReady) this.walk.start(sides.fighters, sides.points.center, play);
    else replay.start();
    return true;
  }

  /** Plays a report against another player. */
  startPvpFight(...start: Parameters<CommandFightCtrl['startFight']>): boolean {
    return this.startFight(...start);
  }

  /** Leaves the fight; `onStop` follows when everything of it is gone. */
  exitFight(onStop?: () => void): void {
    this.turns.giveUp(this);
    this.ground.show();
    if (this.fightState === INIT_FIGHT_START) {
      // a map that loads can't be called off
      this.onStops.push(() => onStop?.());
      return;
    }
    // else what shows is somebody else's
    if (this.fightState !== NONE || this.ground.isOpen) this.exitCommandFight();
    onStop?.();
  }

  end(): Promise<void> {
    return new Promise((settle) => this.exitFight(settle));
  }

  showScene(): void {
    this.ground.show();
  }

  /** Something else takes the screen for a while. */
  hideScene(): void {
    this.ground.hide();
  }

  private setUp(config: ICommandFightConfig, isPvp: boolean): Promise<boolean> {
    const before = this.settingUp;
    const setUp = this.turns.begin(this, config.kind).then(async (isWanted) => {
      await before;
      return isWanted() && this.stage(config, isPvp, isWanted);
    });
    this.settingUp = setUp.catch(() => {});
    return setUp;
  }

  private async stage(
    config: ICommandFightConfig,
    isPvp: boolean,
    isWanted: () => boolean,
  ): Promise<boolean> {
    this.clearBattle();
    this.fightState = INIT_FIGHT_START;
    let isReady = false;
    try {
      const fight = await this.load(config, isPvp, isWanted);
      if (fight && isWanted()) {
        this.lineUp(fight);
        isReady = true;
      }
      return isReady;
    } finally {
      this.fightState = isReady ? INIT_FIGHT_END : NONE;
      // unless another fight follows, maybe on the same map
      if (!isReady && (isWanted() || this.onStops.length > 0)) this.exitCommandFight();
      m.YMain.hideChangeWait();
      for (const onStop of this.onStops.splice(0)) onStop();
    }
  }

  /** Nothing when the map can't be had. */
  private async load(
    config: ICommandFightConfig,
    isPvp: boolean,
    isWanted: () => boolean,
  ): Promise<StagedFight | undefined> {
    const { mapId, onLost, isShowLoading = true, isShowWait = true } = config;
    if (isShowWait && !isShowLoading) await m.YMain.showChangeWait();
    m.YMain.updateWaitViewContent('正在前往目的地...');
    const scene = await this.ground.open(mapId, isShowLoading);
    if (!isWanted()) return undefined;
    if (!scene) {
      if (tellLost(mapId)) onLost?.();
      return undefined;
    }
    m.YMain.updateWaitViewContent('正在检查装备...');
    const sides = new Sides(config, isPvp);
    const { resources } = sides;
    await loadFightResources(resources, 2, isShowLoading ? LoadingUIViewV2 : undefined);
    if (config.withFullScreenEffect) {
      await Promise.all([m.yd3Mgr.preloadStartRes(), m.common_popUp_m.preloadBigSkills(sides.stuntPictures)]);
    }
    SkillEffectPlayer.setScene(scene, resources.skill_ress);
    return { config, sides, isPvp };
  }

  private lineUp(fight: StagedFight): void {
    const { config, sides } = fight;
    if (config.withFullScreenEffect)
      SkillEffectPlayer.resetSpecialEfConfig(m.battle_m.records.specialEfConfig);
    sides.enter();
    this.fight = fight;
    this.lookAt(fight);
    if (!config.storyId) sides.show();
  }

  private lookAt({ config, sides, isPvp }: StagedFight): void {
    const { middle, center } = sides.points;
    if (isPvp) this.ground.lookAt(middle, sides.heroes.length);
    else this.ground.lookAt(center, sides.heroes.length, config.mapPointIndex ?? 0);
  }

  private exitCommandFight(): void {
    this.clearBattle();
    this.fightState = NONE;
    this.ground.close();
  }

  private clearBattle(): void {
    const { fight } = this;
    this.replay?.stop();
    this.replay = undefined;
    this.fight = undefined;
    this.walk.stop();
    this.deaths.stop();
    clearFight();
    if (fight) this.onGone.dispatch();
  }
}
