import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import type { IPos, MapPoint } from '#src/Torv/TorvEngine/Map/MapFile';
import { CAMERA_LOOK_AT, MapUtitl } from '../../MapModule/MapUtitl';
import { FighterUIType } from '../ECS/Comps/FighterComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { ROLE_STATE, RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { MoveAI } from '../ECS/Systems/AutoFightSys/MoveAI';
import { type Acts, decide } from '../ECS/Systems/AutoFightSys/rounds/decide';
import { MovementSystem, onEntityMoveEnd } from '../ECS/Systems/MovementSystem';
import {
  getFighterEntityResData,
  getMonsterResData,
  joinResources,
  loadFightResources,
} from '../EcsCtrl/fightResources';
import { FightDataUtil } from '../fightData/FightDataUtil';
import type { IMonsterData } from '../fightData/monsters';
import { clearFight, closeFightScene } from '../running/clearFight';
import type { FighterShares } from '../running/healthShares';
import { LocalFight, type LocalFightSetup } from '../running/LocalFight';
import { lookAtFight } from '../running/lookAtFight';
import { Rounds } from '../running/Rounds';
import { SkillEffectPlayer } from '../skillEffects/SkillEffectPlayer';
import { BossFightScene } from './BossFightScene';

export interface BossFightSetup extends LocalFightSetup {
  /** The monster. */
  readonly bossId: number;
  /** Hears after each turn what is left of the heroes who can fight. */
  readonly onHpUpdate?: ((shares: FighterShares) => void) | undefined;
}

/** Who fights in a round, and where. */
export interface BossRound {
  readonly squad: readonly IEntity[];
  readonly boss: IEntity;
  readonly world: ECSWorld;
}

/** Height at which figures come in, and at which the camera looks. */
export const STAND_HEIGHT = 2.85;
/** ms in which a boss is seen to fall. */
const fallTime = 1500;

export const canFight = (entity: IEntity): boolean =>
  entity[EAFCompType.Fighter]?.isDead === false && !entity[EAFCompType.RoleState]?.unableFight;

/** The squad against a boss whom no blow of it can kill: whoever counts its life tells when it falls. */
export abstract class BossBattle<Setup extends BossFightSetup = BossFightSetup> extends LocalFight<Setup> {
  /** Those of the squad who have a place in the fight, by hero. */
  protected readonly selfEntityMap = new Map<number, IEntity>();
  protected bossEntity: IEntity | undefined;
  protected d3Scene: BossFightScene | undefined;
  /** Where the squad comes in. */
  protected heroBornPos: IPos = { x: 0, y: 0 };
  protected onHpUpdate: BossFightSetup['onHpUpdate'];
  /** The fight shows below the middle of the screen: over it is the life of the boss. */
  protected readonly lift: number = -0.12;
  private readonly listenerMap = new Map<number, () => void>();
  private round = 0;
  private readonly rounds = new Rounds(() => this.playRound());

  /** Lets the boss fall, once its fight is set up; settles when that was to be seen, at once without a fight. */
  async onBossDead(): Promise<void> {
    if (!(await this.isGoingOn()) || !this.bossEntity) return;
    this.stopFightLoop();
    RoleStateComp.setFighterDeadAndShowDead(this.bossEntity);
    await pause(fallTime);
  }

  protected async prepare(
    { mapId, bossId, onHpUpdate }: Setup,
    isWanted: () => boolean,
  ): Promise<(() => void) | undefined> {
    const { ecsCtrl, YMain } = m;
    void YMain.showChangeWait();
    YMain.updateWaitViewContent('正在前往目的地...');
    const scene = await ecsCtrl.onEnterBattleMap(BossFightScene, mapId);
    if (!(scene instanceof BossFightScene)) return undefined;
    this.d3Scene = scene;
    const boss = FightDataUtil.getMonsterData(bossId);
    if (!boss || !isWanted()) return undefined;
    YMain.updateWaitViewContent('正在检查装备...');
    await ecsCtrl.updateSelfTeam({ isResetNowHp: true, isResetCd: true, isResetNowPower: true });
    // without an answer of the server there may be no squad
    if (!isWanted() || ecsCtrl.getSelfTeam().length === 0) return undefined;
    const squad = getFighterEntityResData(ecsCtrl.getSelfTeam());
    const resources = joinResources(squad, getMonsterResData([boss]));
    await loadFightResources(resources, 1);
    return () => {
      this.onHpUpdate = onHpUpdate;
      scene.initHelpPoints(mapId);
      SkillEffectPlayer.setScene(scene, resources.skill_ress);
      this.lineUp(scene, boss);
      YMain.updateWaitViewContent('检查完毕!');
      this.startFightLoop();
    };
  }

  /** Sends the squad from where it comes in to its places; whoever has none takes no part. */
  protected initSelfTeam(showType: FighterUIType, bossPos: Readonly<IPos>, standPoints: MapPoint[]): void {
    onEntityMoveEnd.add(this.onEntityMoveEnd, this);
    const squad = m.ecsCtrl.getSelfTeam();
    const starts = sideBySide(standPoints.slice(0, squad.length), this.heroBornPos);
    for (const hero of squad) {
      const [model, heroId] = [hero[EAFCompType.ModelShowComp], RoleInfoComp.getHeroId(hero)];
      if (model) model.isCamFollow = false;
      const [start, place] = [starts.shift(), standPoints.shift()];
      if (!place || heroId === undefined) continue;
      this.selfEntityMap.set(heroId, hero);
      RoleInfoComp.setFighterUIShowType(hero, showType);
      MovementSystem.resetEntityMotionAndTrans(hero, start, STAND_HEIGHT);
      this.send(hero, place, bossPos);
    }
  }

  /** Has a hero walk to a place, look at the boss there, and fight. */
  protected send(hero: IEntity, to: Readonly<IPos>, bossPos: Readonly<IPos>): void {
    RoleStateComp.setEntityStateType(hero, ROLE_STATE.NONE);
    this.listenEntityMoveEnd(hero.id, () => {
      // other ways of his end too, whatever holds him
      const isComing = hero[EAFCompType.RoleState]?.stateTypes.includes(ROLE_STATE.NONE);
      if (isComing) RoleStateComp.setEntityStateType(hero, ROLE_STATE.FIGHT);
    });
    const from = hero[EAFCompType.Transform];
    if (from?.x === to.x && from.y === to.y) this.onEntityMoveEnd(hero.id);
    else MovementSystem.setLookTarMove(hero, to, bossPos);
  }

  /** A second listener for somebody replaces the first. */
  protected listenEntityMoveEnd(id: number, listener: () => void): void {
    this.listenerMap.set(id, listener);
  }

  protected startFightLoop(): void {
    this.round = 0;
    this.rounds.start();
  }

  protected stopFightLoop(): void {
    this.rounds.stop();
    this.listenerMap.clear();
    onEntityMoveEnd.remove(this.onEntityMoveEnd, this);
  }

  /** What happens in 100 ms. */
  protected abstract fightLoop(round: BossRound): void;

  /** A fighter's turn. It chooses among `targets`; `around` are those who stand in its way. */
  protected act(
    fighter: IEntity,
    { boss, world }: BossRound,
    targets: readonly IEntity[],
    around: readonly IEntity[],
    acts: Acts,
  ): void {
    if (boss[EAFCompType.Fighter]?.isDead) RoleStateComp.setFighterLife(boss, ROLE_STATE.FIGHT);
    if (canFight(fighter)) decide(fighter, targets, world, this.round, acts, around);
  }

  protected clear(): void {
    const { d3Scene } = this;
    this.d3Scene = undefined;
    if (!d3Scene) return;
    this.clearScene();
    closeFightScene(d3Scene);
  }

  /** Takes all figures and effects of the fight away. */
  protected clearScene(): void {
    this.stopFightLoop();
    this.selfEntityMap.clear();
    this.bossEntity = undefined;
    this.onHpUpdate = undefined;
    clearFight();
  }

  private onEntityMoveEnd(id: number): void {
    this.listenerMap.get(id)?.();
  }

  private playRound(): void {
    const { world } = m.ecsCtrl;
    const { bossEntity: boss } = this;
    if (world && boss) this.fightLoop({ squad: m.ecsCtrl.getSelfTeam(), boss, world });
    this.round++;
  }

  private lineUp(scene: BossFightScene, monster: IMonsterData): void {
    const { ecsCtrl } = m;
    const { mapId } = scene;
    const bossPos = scene.getBossBornPoint() ?? { x: 0, y: 0 };
    this.heroBornPos = scene.getSelfBornPoint() ?? { x: 0, y: 0 };
    this.bossEntity = ecsCtrl.createMonsterFighter(
      monster,
      bossPos,
      undefined,
      undefined,
      FighterUIType.UN_SHOW,
    );
    if (this.bossEntity) makeUnkillable(this.bossEntity);
    this.initSelfTeam(FighterUIType.NORMAL, bossPos, scene.getStandPoints());
    ecsCtrl.showSelfTeam();
    ecsCtrl.showEnemys();
    ecsCtrl.initEnemysRotation(this.heroBornPos);
    const { x, y } =
      MapUtitl.ins.getPointsById(mapId, CAMERA_LOOK_AT)[0] ?? between(bossPos, this.heroBornPos);
    const heroes = ecsCtrl.getSelfTeam().length;
    lookAtFight(scene, mapId, { x, y }, heroes, { height: STAND_HEIGHT, lift: this.lift });
    MoveAI.reset();
    MoveAI.posRangeCircle = FightDataUtil.getFightRangeCircle({ x, y }, heroes);
  }
}

/** Gives a boss more life than any blow can take. */
function makeUnkillable(boss: IEntity): void {
  const data = boss[EAFCompType.Fighter]?.baseData;
  if (data) FightDataUtil.changeAttValue(data, 'hp', Number.MAX_VALUE);
  RoleStateComp.setFighterLife(boss, ROLE_STATE.FIGHT);
}

/** How near to each other a squad comes in, as a share of how it will stand. */
const closeness = 0.6;

/** Where those come in around a place who will stand at `places`. */
function sideBySide(places: readonly Readonly<IPos>[], { x, y }: Readonly<IPos>): IPos[] {
  const mean = (axis: keyof IPos) => places.reduce((sum, place) => sum + place[axis], 0) / places.length;
  const middle = { x: mean('x'), y: mean('y') };
  return places.map((place) => ({
    x: x + closeness * (place.x - middle.x),
    y: y + closeness * (place.y - middle.y),
  }));
}

const between = (a: Readonly<IPos>, b: Readonly<IPos>): IPos => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
