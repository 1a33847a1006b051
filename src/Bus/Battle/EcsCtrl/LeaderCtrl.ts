import { Box, type Node } from '#engine';
import { RoleCtrlViewLayout } from '#layouts/Scenes/common/RoleCtrlView';
import { MultiPlayerShowScene } from '#src/Bus/D3/D3Scenes/MultiPlayerShowScene';
import { AnimType } from '#src/Bus/D3/modelNames';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { LayerType } from '#src/Const/LayerType';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { UI_HIDED_EVENT_KEY, UI_SHOWED_EVENT_KEY } from '#src/Torv/TorvEngine/EngineUI/UIEvents';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { MotionCtrlComp } from '../ECS/Comps/MotionCtrlComp';
import { getRoleHudComp, HUD_TYPE } from '../ECS/Comps/RoleHUDComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { RoleStateComp } from '../ECS/Comps/RoleStateComp';
import { ROLE_TYPE } from '../ECS/Comps/ShownInfo';
import { EAFCompType } from '../ECS/Const/CompType';
import { EntityCreator } from '../ECS/EntityCreator';
import { MovementSystem, onEntityNavEnd } from '../ECS/Systems/MovementSystem';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import { heroInfoOf } from '../rules/FighterParts';
import { EntitySync } from './EntitySync';
import { type JoystickMove, RockerView } from './RockerView';
import { TeamCtrl } from './TeamCtrl';
import { unloadedModels } from './unloadedModels';

/** What covers at least so much keeps the player from the map. */
const fullScreen = { width: 700, height: 1300 };

/** What rises around a hero who has reached a new level. */
const levelUp = { efName: 'fx_sj', nodeName: 'origin', isBNode: 0, xyz: [0, 0.1, 0], dur: 1700 };

/** The figure that the player walks about with, by tap and by joystick. */
export abstract class LeaderCtrl extends TeamCtrl {
  leader: IEntity | undefined;
  rockerView: RockerView | undefined;
  readonly eSSync = new EntitySync();
  /** What the walk under way is for. */
  private onArrival: (() => void) | undefined;

  async initRockerCtrl(): Promise<void> {
    if (this.rockerView) return;
    await m.resMgr.load(RoleCtrlViewLayout.files);
    const stick = new RoleCtrlViewLayout();
    this.touchLayerSp.addChild(stick);
    this.rockerView = new RockerView(this.hudUIRoot, stick);
    if (this.isInSafeMap) this.startLeaderCtrl();
  }

  startLeaderCtrl(): void {
    const { rockerView } = this;
    if (!rockerView) return;
    m.gEventMgr.on(UI_SHOWED_EVENT_KEY, this.checkRocker, this);
    m.gEventMgr.on(UI_HIDED_EVENT_KEY, this.checkRocker, this);
    this.checkRocker();
    rockerView.onEvents(() => this.mayUseRocker());
    rockerView.onJoystickMoving.add(this.onJoystickMoving, this);
    rockerView.onJoystickUp.add(this.onJoystickUp, this);
  }

  stopLeaderCtrl(): void {
    const { rockerView } = this;
    if (!rockerView) return;
    rockerView.offEvents();
    rockerView.offAll();
    m.gEventMgr.off(UI_SHOWED_EVENT_KEY, this.checkRocker, this);
    m.gEventMgr.off(UI_HIDED_EVENT_KEY, this.checkRocker, this);
  }

  /** Whether something covers the map. */
  checkHasMask(): boolean {
    for (let type = LayerType.OverPageCommonLayer; type < LayerType.EffectLayer; type++) {
      const layer = m.gLayerMgr.getLayerByType(type);
      if (layer instanceof Box && layer.visible && layer.children.some(covers)) return true;
    }
    return false;
  }

  override walkToTap(): void {
    this.setOut(() => ELog.i('导航移动结束'));
    this._isInPlayerCtrl = true;
    this.onClickMove();
  }

  /** Without ground under the finger nobody walks. */
  onClickMove(): void {
    const { curScene } = this;
    const point = curScene instanceof MultiPlayerShowScene ? curScene.onClickTerrain() : undefined;
    if (point) this.moveTo(point);
    else this.dropWalk();
  }

  /** Sends the leader around whatever is in the way; without a way he has arrived at once. */
  moveTo(point: Readonly<IPos> | undefined): void {
    const { leader, curMapId } = this;
    const from = this.getLeaderPos();
    if (!point || !leader || !from || curMapId === undefined) return;
    ELog.i('起点', from, '终点', point);
    const path = MapUtitl.ins.findPath(curMapId, from, point);
    if (path.length === 0) {
      onEntityNavEnd.dispatch(leader.id);
      return;
    }
    MovementSystem.setNavMovePoints(leader, [...path, from]);
    this.eSSync.startPosSyncLoop();
  }

  stopLeaderMove(): void {
    if (this.leader) MovementSystem.stopNavMove(this.leader);
    this.eSSync.stopPosSyncLoop();
  }

  /** Makes the leader, once; without an answer of the server there is none. */
  async initLeader(): Promise<void> {
    if (this.leader) return;
    const cfgs = await this.getSelfTeamCfg();
    const [first] = cfgs;
    if (!first || this.leader) return;
    this.selfTeamCfgs = cfgs;
    // whoever walks about bears the player's name
    this.leader = this.buildPlayerEntity({ ...first, heroName: m.YMain.nickName }, { x: 0, y: 0 });
    if (!this.leader) return;
    const models = unloadedModels([this.leader]);
    await gPromise<void>((done) => m.yd3Mgr.loadD3(models, done));
    const model = this.leader[EAFCompType.ModelShowComp];
    if (model) model.isCamFollow = true;
    this.listenLeaderUpGrade();
  }

  /** Somebody who walks about on a map: the leader, or another player. */
  buildPlayerEntity(cfg: IFighterCfg, pos: Readonly<IPos>): IEntity | undefined {
    const { heroName: nickName, lvl, title, orgName, clasId } = cfg;
    const info = { nickName, lvl, title, orgName, heroInfo: { ...heroInfoOf(cfg), clasName: '' } };
    const radius = m.st.GetHeroData(clasId)?.radius ?? 0;
    return this.world?.addEntityToWorld([
      ...EntityCreator.getBaseRoleComps(clasId, pos, AnimType.freeidle, ROLE_TYPE.PLAYER, info),
      getRoleHudComp(HUD_TYPE.PLAYER),
      ...EntityCreator.getMovementComps(cfg.move_speed, radius, pos, this.curMapId ?? 0),
    ]);
  }

  override listenLeaderUpGrade(): void {
    m.role_m.onRoleUpGrade.add(this.onLeaderUpGrade, this);
  }

  onLeaderUpGrade(hid: number): void {
    if (m.role_m.getRoleByIndex(0)?.h_id !== hid) return;
    const node = this.leader?.node ?? this.getFightLeader()?.node;
    node?.playModelEf(levelUp);
  }

  async showLeader(): Promise<void> {
    if (!this.leader) await this.initLeader();
    const { leader, world } = this;
    if (!leader || !world) return;
    MotionCtrlComp.setMapId(leader, this.curMapId ?? 0);
    RoleStateComp.enableShowEntity(world, [leader]);
  }

  hideLeader(): void {
    if (!this.leader || !this.world) {
      ELog.e('主角没有初始化');
      return;
    }
    RoleStateComp.unableShowEntity(this.world, [this.leader]);
  }

  getLeader(): IEntity | undefined {
    return this.leader;
  }

  /** All who show a hero of the player: the one in the squad, and who walks about. */
  figuresOf(hid: number): IEntity[] {
    const figures = [this.getMember(hid), this.leader].filter((figure) => figure !== undefined);
    return figures.filter((figure) => RoleInfoComp.getHeroId(figure) === hid);
  }

  getLeaderPos(): IPos | undefined {
    const trans = this.leader?.[EAFCompType.Transform];
    return trans && { x: trans.x, y: trans.y };
  }

  /** Says what the next walk is for; what an earlier one was for is forgotten. */
  protected setOut(onArrival: () => void): void {
    this.dropWalk();
    this.onArrival = onArrival;
    onEntityNavEnd.add(this.onNavEnd, this);
  }

  /** Nothing happens any more when the leader arrives. */
  protected dropWalk(): void {
    onEntityNavEnd.removeAll();
    this.onArrival = undefined;
    this._isInPlayerCtrl = false;
  }

  private onNavEnd(id: number | undefined): void {
    if (id !== this.leader?.id) return;
    const { onArrival } = this;
    this.dropWalk();
    onArrival?.();
  }

  private checkRocker(): void {
    if (this.rockerView) this.rockerView.active = !this.checkHasMask();
  }

  private mayUseRocker(): boolean {
    if (this.isInMutiSafeMap) this.eSSync.startPosSyncLoop();
    return this.isInSafeMap && (this.rockerView?.active ?? false);
  }

  private onJoystickMoving({ degree }: JoystickMove): void {
    if (!this.leader) return;
    this._mouseDown = false;
    this.dropWalk();
    this._isInPlayerCtrl = true;
    MovementSystem.setDirMove(this.leader, degree);
  }

  private onJoystickUp(): void {
    this._mouseDown = false;
    this._isInPlayerCtrl = false;
    if (this.leader) MovementSystem.stopDirMove(this.leader);
    this.eSSync.stopPosSyncLoop();
  }
}

/** Roots of views let touches through where they are empty; what covers the map lies in them. */
const covers = (node: Node): boolean =>
  node.visible &&
  node.width >= fullScreen.width &&
  node.height >= fullScreen.height &&
  (node.hit !== 'through' || node.children.some(covers));
