import type { vorlane_pt } from '#messages';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { MapUtitl } from '../../MapModule/MapUtitl';
import { FighterComp, FighterUIType } from '../ECS/Comps/FighterComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { AutoFightAI } from '../ECS/Systems/AutoFightSys/AutoFightAIV2';
import { MoveAI } from '../ECS/Systems/AutoFightSys/MoveAI';
import { createGrid } from '../ECS/Systems/AutoFightSys/move/standPoints';
import { MovementSystem } from '../ECS/Systems/MovementSystem';
import { getFighterEntityResData, joinResources, loadFightResources } from '../EcsCtrl/fightResources';
import { FightDataUtil } from '../fightData/FightDataUtil';
import { clearFight, closeFightScene } from '../running/clearFight';
import { DeathWatch } from '../running/DeathWatch';
import { FieldFightScene } from '../running/FieldFightScene';
import { sharesOf } from '../running/healthShares';
import { lookAtFight } from '../running/lookAtFight';
import { Rounds } from '../running/Rounds';
import { Rest } from '../running/rest';
import { SkillEffectPlayer } from '../skillEffects/SkillEffectPlayer';
import { retryAfter } from './BackField';
import { FieldRun } from './FieldRun';
import type { FieldStage } from './FieldStage';

export enum FrontFieldState {
  NONE = 0,
  INITING = 1,
  FIGHTING = 2,
  /** The wave is beaten, and the next one comes. */
  FIGHTEND = 3,
  /** The heroes are on their way to it. */
  RUNING = 4,
  RUN_END = 5,
}
const { INITING, FIGHTING, FIGHTEND, RUNING } = FrontFieldState;

type Wave = vorlane_pt.Pt_hangup_bout;

/** Kind of the points at which the squad enters a map. */
const heroPoint = 6;
/** The panels of the main screen leave the fight the upper part. */
const lift = 0.03;

/** The squad's fight from wave to wave, as long as the player watches. */
export class FrontField {
  state = INITING;
  private wave = 0;
  private scene: FieldFightScene | undefined;
  /** Where the heroes run next, before the wave; the last one is taken first. */
  private points: IPos[] = [];
  /** Those of beaten waves, until the next one is met. */
  private readonly beaten: IEntity[] = [];
  private fighters: readonly IEntity[] = [];
  private cameraHero: IEntity | undefined;
  private round = 0;
  /** Set once a wave is beaten. */
  private rest: Rest | undefined;
  private run: FieldRun | undefined;
  private hasMet = false;
  private isOver = false;
  private onArrive: ((isThere: boolean) => void) | undefined;
  private readonly rounds = new Rounds(() => this.playRound());
  private readonly deaths = new DeathWatch();

  /** `onWaveStart` hears the number of each wave, from 1. */
  constructor(
    private readonly place: FieldStage,
    private readonly mapId: number,
    private readonly onWaveStart: (wave: number) => void,
  ) {}

  /** The squad goes on to the next wave, but won't fight there. */
  get isLeaving(): boolean {
    return this.onArrive !== undefined;
  }

  /** Shows the map with the first wave; false when it can't be had, or the squad has left meanwhile. */
  async enter(wave: Wave, isShowLoading: boolean): Promise<boolean> {
    const { ecsCtrl } = m;
    const scene = await ecsCtrl.onEnterBattleMap(FieldFightScene, this.mapId, isShowLoading);
    if (this.isOver || !(scene instanceof FieldFightScene)) return false;
    this.scene = scene;
    scene.lock = true;
    scene.initHelpPoints(this.mapId);
    const point = this.place.curMonsPointIndex;
    const monsters = this.monsterPoint;
    const start = MapUtitl.ins.getPointsByType(this.mapId, heroPoint)[point]?.poss[0] ?? monsters;
    this.place.bornNextMonsters(wave.m_type, wave.num, monsters, start);
    await ecsCtrl.updateSelfTeam({
      isResetCd: true,
      isResetNowHp: true,
      isResetNowPower: true,
      canShowPet: true,
    });
    const heroes = ecsCtrl.getSelfTeam();
    // without an answer of the server there may be no squad
    if (this.isOver || heroes.length === 0) return false;
    const resources = joinResources(getFighterEntityResData(heroes), this.place.getNeedLoadRess());
    await loadFightResources(resources, 1);
    if (this.isOver) return false;
    SkillEffectPlayer.setScene(scene, resources.skill_ress);
    lookAtFight(scene, this.mapId, start, heroes.length, { lift });
    this.points = createGrid(start, 3, 3, 2, 2);
    for (const hero of heroes) {
      RoleInfoComp.setFighterUIShowType(hero, FighterUIType.NORMAL);
      MovementSystem.resetEntityMotionAndTrans(hero, this.points.pop());
    }
    this.follow(heroes);
    if (this.cameraHero) m.battle_m.open_cameraAround(this.cameraHero);
    ecsCtrl.showSelfTeam();
    ecsCtrl.showEnemys();
    ecsCtrl.initEnemysRotation(start);
    ecsCtrl.renderSys?.startUpdateCam();
    this.deaths.start();
    for (const hero of heroes) RoleStateComp.setEntityStateType(hero, ROLE_STATE.FIGHT);
    this.meet();
    this.begin();
    this.onWaveStart(++this.wave);
    return true;
  }

  /**
   * Has the squad break off and go on to the next point; true when it is there, false when the field was left before.
   * `onFightStop` runs at once.
   */
  leaveWhenArriveNextPoint(onFightStop: () => void): Promise<boolean> {
    if (this.state === INITING) {
      onFightStop();
      return Promise.resolve(true);
    }
    const arrival = new Promise<boolean>((settle) => {
      this.onArrive = settle;
    });
    this.rounds.stop();
    m.ecsCtrl.hideEnemys();
    if (this.state !== RUNING && this.state !== FIGHTEND) void this.onWaveEnd();
    onFightStop();
    return arrival;
  }

  /** Takes away all that belongs to the fight, whatever is under way. */
  stop(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.rounds.stop();
    this.run?.stop();
    this.deaths.stop();
    this.buryBeaten();
    clearFight();
    m.battle_m.close_cameraAround();
    if (this.scene) closeFightScene(this.scene);
    this.arrive(false);
  }

  private get monsterPoint(): IPos {
    return this.scene?.getMonsterBornPoints(this.place.curMonsPointIndex) ?? { x: 0, y: 0 };
  }

  private begin(): void {
    this.round = 0;
    this.rest = undefined;
    this.fighters = [...m.ecsCtrl.getEnemys(), ...m.ecsCtrl.getSelfTeam()];
    this.rounds.start();
  }

  private playRound(): void {
    const { world } = m.ecsCtrl;
    if (!world) return;
    if (this.rest) {
      if (this.rest.isOver(m.ecsCtrl.getSelfTeam())) void this.onWaveEnd();
      return;
    }
    const center = this.cameraHero?.[EAFCompType.Transform];
    const range = MoveAI.posRangeCircle;
    if (center && range) range.pos = { x: center.x, y: center.y };
    const { remainEnemyCount } = AutoFightAI.fieldFight(this.fighters, world, this.round++);
    if (remainEnemyCount <= 0) this.rest = new Rest();
    // whoever has joined the squad meanwhile comes with the next wave
    m.YMain.set_hp_perc({ ...m.YMain.hp_perc, ...sharesOf(m.ecsCtrl.getSelfTeam()) });
  }

  /** Brings the next wave, and the squad to it. */
  private async onWaveEnd(): Promise<void> {
    const { ecsCtrl } = m;
    const { place, scene } = this;
    this.state = FIGHTEND;
    this.rounds.stop();
    this.run?.stop();
    this.beaten.push(...ecsCtrl.getEnemys().splice(0));
    if (scene) place.updateMonsterBornPointIndex(scene);
    const wave = await this.askForWave();
    if (!wave || !scene) {
      this.arrive();
      return;
    }
    this.onWaveStart(++this.wave);
    const [leader] = ecsCtrl.getSelfTeam();
    const { x = 0, y = 0 } = this.points.pop() ?? leader?.[EAFCompType.Transform] ?? {};
    place.bornNextMonsters(wave.m_type, wave.num, this.monsterPoint, { x, y });
    ecsCtrl.initEnemysRotation({ x, y });
    if (!this.isLeaving) await this.refreshSquad({ x, y });
    if (this.isOver) return;
    this.points = scene.getFieldNextHeroPointV2(place.curMonsPointIndex);
    this.hasMet = false;
    const heroes = ecsCtrl.getSelfTeam();
    this.run = new FieldRun(heroes, this.points, place.jump, () => this.meet());
    this.run.start();
    this.follow(heroes);
    this.state = RUNING;
    if (!this.isLeaving) this.begin();
  }

  /** Nothing once the field is left, or when a leaving squad gets none. */
  private async askForWave(): Promise<Wave | undefined> {
    while (!this.isOver) {
      const { data } = await ask(10040005, { type: 2 });
      if (data?.hb && !this.isOver) return data.hb;
      ELog.e('没有下一波挂机怪物数据');
      if (this.isLeaving) return undefined;
      await pause(retryAfter);
    }
    return undefined;
  }

  /** Whoever has grown or joined meanwhile is up to date for the next wave. */
  private async refreshSquad(at: IPos): Promise<void> {
    m.ecsCtrl.showEnemys();
    await m.ecsCtrl.updateSelfTeam({ isResetNowHp: true, isUnReLife: true, canShowPet: true }, undefined, at);
    if (!this.isOver) await loadFightResources(getFighterEntityResData(m.ecsCtrl.getSelfTeam()), 1);
  }

  /** The first hero has come to the wave. */
  private meet(): void {
    if (this.hasMet || this.isOver) return;
    this.hasMet = true;
    this.state = FIGHTING;
    this.buryBeaten();
    if (this.isLeaving) {
      for (const hero of m.ecsCtrl.getSelfTeam()) RoleStateComp.setEntityStateType(hero, ROLE_STATE.FIGHT);
      this.arrive();
      return;
    }
    for (const enemy of m.ecsCtrl.getEnemys()) RoleStateComp.setEntityStateType(enemy, ROLE_STATE.FIGHT);
  }

  private arrive(isThere = true): void {
    const { onArrive } = this;
    this.onArrive = undefined;
    onArrive?.(isThere);
  }

  private buryBeaten(): void {
    const { world } = m.ecsCtrl;
    for (const enemy of this.beaten.splice(0)) {
      world?.destroyEntity(enemy);
    }
  }

  /** The camera stays with the first of the followers who fights hand to hand, else with the leader. */
  private follow(heroes: readonly IEntity[]): void {
    const [leader, ...others] = heroes;
    this.cameraHero = others.find(FighterComp.isMeleeFighter) ?? leader;
    for (const hero of heroes) {
      const model = hero[EAFCompType.ModelShowComp];
      if (model) model.isCamFollow = hero === this.cameraHero;
    }
    const { x = 0, y = 0 } = this.cameraHero?.[EAFCompType.Transform] ?? {};
    MoveAI.posRangeCircle = FightDataUtil.getFightRangeCircle({ x, y }, heroes.length, true);
  }
}
