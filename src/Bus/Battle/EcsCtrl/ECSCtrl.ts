import type { BaseD3Scene, SceneClass } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { Module } from '#src/Torv/TorvCore/Module';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import type { FighterUIType } from '../ECS/Comps/FighterComp';
import type { HUDSystem } from '../ECS/Systems/HUDSystem';
import type { RenderSystem } from '../ECS/Systems/RenderSystem';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import type { IMonsterData } from '../fightData/monsters';
import { CurrentMap } from './CurrentMap';
import { Enemies } from './Enemies';
import { EntitySync } from './EntitySync';
import { FigureMaker } from './FigureMaker';
import { FigureWorld } from './FigureWorld';
import {
  getClassFiles,
  getFighterEntityResData,
  getFighterResData,
  getMonsterResData,
  preloadSkillResV2,
} from './fightResources';
import { Leader } from './Leader';
import { LeaderWalk } from './LeaderWalk';
import { MapChanges } from './MapChanges';
import { MapPeople } from './MapPeople';
import { SafeMaps } from './SafeMaps';
import { Squad, type TeamUpdate } from './Squad';
import { Steering } from './Steering';
import { unloadedModels } from './unloadedModels';
import { Visits } from './Visits';

/** All figures in scenes: whom the player leads, fights and meets, and the maps on which they are. */
export class ECSCtrl extends Module {
  static readonly _name = 'ecsCtrl';
  static readonly getUnLoadModelRes = unloadedModels;
  static readonly getFighterEntityResData = getFighterEntityResData;
  static readonly getFighterResData = getFighterResData;
  static readonly getMonsterResData = getMonsterResData;
  static readonly preloadSkillResV2 = preloadSkillResV2;
  private readonly map = new CurrentMap();
  private readonly figures = new FigureWorld(this.map);
  private readonly maker = new FigureMaker(this.figures, this.map);
  private readonly enemies = new Enemies(this.figures, this.maker);
  private readonly squad = new Squad(this.figures, this.maker);
  private readonly leader = new Leader(this.figures, this.maker, this.map, this.squad);
  private readonly eSSync = new EntitySync(this.figures, this.maker, this.leader);
  private readonly walk = new LeaderWalk(this.map, this.leader, this.eSSync);
  private readonly people = new MapPeople(this.figures, this.map);
  private readonly visits = new Visits(this.figures, this.leader, this.walk);
  private readonly steering = new Steering(this.figures, this.map, this.walk, this.visits, this.eSSync);
  private readonly safeMaps = new SafeMaps(
    this.map,
    this.figures,
    this.leader,
    this.people,
    this.steering,
    this.eSSync,
  );
  private readonly changes = new MapChanges(
    this.map,
    this.figures,
    this.squad,
    this.safeMaps,
    this.steering,
    this.eSSync,
  );

  // The world and its scene
  readonly hudUIRoot = this.figures.hudUIRoot;
  readonly startECS = (scene: BaseD3Scene) => this.figures.startECS(scene);
  readonly stopECS = () => this.figures.stopECS();
  readonly pauseWorld = () => this.figures.pauseWorld();
  readonly resumeWorld = () => this.figures.resumeWorld();
  readonly hideHud = () => this.figures.hideHud();
  readonly showHud = () => this.figures.showHud();
  readonly getCurScene = () => this.figures.curScene;

  // Maps
  readonly onEnterSafeMap = (
    mapId: number,
    isBackForBattle?: boolean,
    preloads?: readonly string[],
    bornPos?: Readonly<IPos>,
    isForce?: boolean,
  ) => this.changes.onEnterSafeMap(mapId, isBackForBattle, preloads, bornPos, isForce);
  readonly onEnterSingleMap = (mapId: number, bornPos?: Readonly<IPos>) =>
    this.changes.onEnterSingleMap(mapId, bornPos);
  readonly onEnterBattleMap = (
    type: SceneClass,
    mapId: number,
    isShowLoading?: boolean,
    preloads?: readonly string[],
  ) => this.changes.onEnterBattleMap(type, mapId, isShowLoading, preloads);
  readonly onEnterOtherMap = (mapId: number) => this.changes.onEnterOtherMap(mapId);
  readonly getLastSafePos = (mapId: number) => this.safeMaps.getLastSafePos(mapId);
  readonly initMapNPC = () => this.people.initMapNPC();
  readonly clearMapNPCShow = () => this.people.clearMapNPCShow();
  readonly getCurMapNpcMap = () => this.people.getCurMapNpcMap();
  readonly setNpcLifeType = (npc: IEntity, isDead: boolean, wasDead?: boolean) =>
    this.people.setNpcLifeType(npc, isDead, wasDead);

  // The leader, and his ways
  readonly onVisit = this.visits.onVisit;
  readonly getLeader = () => this.leader.figure;
  readonly getLeaderPos = () => this.leader.getLeaderPos();
  readonly showLeader = () => this.leader.showLeader();
  readonly hideLeader = () => this.leader.hideLeader();
  readonly figuresOf = (hid: number) => this.leader.figuresOf(hid);
  readonly moveTo = (point: Readonly<IPos>) => this.walk.moveTo(point);
  readonly gotoNPC = (npcId: number, onArrival: () => void) => this.walk.gotoNPC(npcId, onArrival);
  readonly gotoTarPos = (pos: Readonly<IPos> | undefined, onArrival: () => void) =>
    this.walk.gotoTarPos(pos, onArrival);

  // The squad
  readonly updateSelfTeam = (update: TeamUpdate, given?: readonly IFighterCfg[], bornPos?: IPos) =>
    this.squad.updateSelfTeam(update, given, bornPos);
  readonly getClassFiles = getClassFiles;
  readonly getSelfTeamCfg = () => this.squad.getSelfTeamCfg();
  readonly getFighterAttAndSkills = () => this.squad.getFighterAttAndSkills();
  readonly getSelfTeam = () => this.squad.getSelfTeam();
  readonly getMember = (heroId: number) => this.squad.getMember(heroId);
  readonly getFightLeader = () => this.squad.getFightLeader();
  readonly showSelfTeam = () => this.squad.showSelfTeam();
  readonly hideSelfTeam = () => this.squad.hideSelfTeam();
  readonly resetSelfTeamState = () => this.squad.resetSelfTeamState();

  // Fighters
  readonly createHeroFighter = (
    campType: number,
    cfg: IFighterCfg,
    world?: ECSWorld,
    showType?: FighterUIType,
    standPos?: IPos,
    pos?: Readonly<IPos>,
  ) => this.maker.hero(campType, cfg, { pos, standPos, world, showType });
  readonly createEnemyFighter = (cfg: IFighterCfg, pos?: Readonly<IPos>, standPos?: IPos) =>
    this.enemies.addHero(cfg, { pos, standPos });
  readonly createMonsterFighterByFighterCfg = (
    cfg: IFighterCfg,
    pos?: Readonly<IPos>,
    world?: ECSWorld,
    standPos?: IPos,
    showType?: FighterUIType,
  ) => this.enemies.addReportMonster(cfg, { pos, standPos, world, showType });
  readonly createMonsterFighter = (
    monster: IMonsterData,
    pos?: Readonly<IPos>,
    world?: ECSWorld,
    standPos?: IPos,
    showType?: FighterUIType,
  ) => this.enemies.addMonster(monster, { pos, standPos, world, showType });
  readonly getEnemys = () => this.enemies.getEnemys();
  readonly enemyLike = (monster: number) => this.enemies.enemyLike(monster);
  readonly showEnemys = () => this.enemies.showEnemys();
  readonly hideEnemys = () => this.enemies.hideEnemys();
  readonly clearEnemys = () => this.enemies.clearEnemys();
  readonly initEnemysRotation = (pos: Readonly<IPos>) => this.enemies.initEnemysRotation(pos);
  /** The first enemy, whatever the id. */
  readonly getMonsterEnemy = (_mid?: number) => this.enemies.getEnemys()[0];

  get world(): ECSWorld | undefined {
    return this.figures.world;
  }

  get renderSys(): RenderSystem | undefined {
    return this.figures.renderSys;
  }

  get hudSys(): HUDSystem | undefined {
    return this.figures.hudSys;
  }

  get selfTeamCfgs(): readonly IFighterCfg[] {
    return this.squad.selfTeamCfgs;
  }

  /** Where other players are who can be seen. */
  get otherPlayers(): readonly IPos[] {
    return this.eSSync.places;
  }

  get curMapId(): number | undefined {
    return this.map.id;
  }

  get isInSafeMap(): boolean {
    return this.map.isInSafeMap;
  }

  get isInMutiSafeMap(): boolean {
    return this.map.isInMutiSafeMap;
  }

  /** The player steers the leader, by tap or joystick. */
  get isInPlayerCtrl(): boolean {
    return this.walk.isInPlayerCtrl;
  }

  /** Whether a tap on the ground sends the leader there. */
  set canClickMove(isAllowed: boolean) {
    this.steering.canClickMove = isAllowed;
  }

  override afterStart(): void {
    m.role_m.onRoleUpGrade.add(this.leader.onLeaderUpGrade, this.leader);
  }

  /** Makes the world, once. Completes when the joystick is there. */
  async initECS(): Promise<void> {
    ELog.d('initECS');
    if (this.world) return;
    this.figures.create();
    await this.steering.init();
  }
}

declare global {
  interface Registry {
    ecsCtrl: ECSCtrl;
  }
}
