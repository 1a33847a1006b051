import { Box, type PointerInfo, set, stage } from '#engine';
import type { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { LayerType } from '#src/Const/LayerType';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { Module } from '#src/Torv/TorvCore/Module';
import { TorvEventType } from '#src/Torv/TorvEngine/Event/TorvEventType';
import { loaded } from '../../Common/loaded';
import { EngineECSProcesser } from '../ECS/Systems/EngineECSProcesser';
import { HUDSystem } from '../ECS/Systems/HUDSystem';
import { MovementSystem } from '../ECS/Systems/MovementSystem';
import { RenderSystem } from '../ECS/Systems/RenderSystem';
import { SpecialMoveSystem } from '../ECS/Systems/SpecialMoveSystem';
import { MAP_TYPE } from './MapType';

/** Touches on the scene, for cameras that a finger turns. */
export const MOUSE_STAGE = 'mouse_stage';

/** The one world of figures, the scene in which it shows, and the finger on that scene. */
export abstract class WorldCtrl extends Module {
  world: ECSWorld | undefined;
  hudSys: HUDSystem | undefined;
  renderSys: RenderSystem | undefined;
  curScene: BaseD3Scene | null = null;
  /** Whatever floats over heads stands in it. */
  readonly hudUIRoot = new Box();
  /** Holds the joystick. */
  readonly touchLayerSp = new Box();
  protected _curMapId: number | undefined;
  protected _mapType: MAP_TYPE = MAP_TYPE.NONE;
  protected _canClickMove = false;
  protected _isInPlayerCtrl = false;
  /** A finger came down on the scene, and has not moved the joystick since. */
  protected _mouseDown = false;

  get curMapId(): number | undefined {
    return this._curMapId;
  }

  get isInSafeMap(): boolean {
    return this._mapType === MAP_TYPE.SingleSafeMap || this.isInMutiSafeMap;
  }

  get isInMutiSafeMap(): boolean {
    return this._mapType === MAP_TYPE.MutiSafeMap;
  }

  /** The player steers the leader, by tap or joystick. */
  get isInPlayerCtrl(): boolean {
    return this._isInPlayerCtrl;
  }

  /** Whether a tap on the ground sends the leader there. */
  set canClickMove(isAllowed: boolean) {
    this._canClickMove = isAllowed;
    if (isAllowed) loaded('battle_m')?.close_cameraAround();
  }

  /** Makes the world, once; it stands still until there is a scene. Completes when the joystick is there. */
  async initECS(): Promise<void> {
    ELog.d('initECS');
    if (this.world) return;
    const world = new ECSWorld();
    this.world = world;
    world.initWorld(new EngineECSProcesser());
    world.addSys(MovementSystem);
    world.addSys(SpecialMoveSystem);
    this.hudSys = world.addSys(HUDSystem);
    this.renderSys = world.addSys(RenderSystem);
    this.touchLayerSp.name = 'TouchLayerSp';
    this.touchLayerSp.hit = 'through';
    m.gLayerMgr.addToLayerByType(this.hudUIRoot, LayerType.D3SceneHUDLayer);
    m.gLayerMgr.addToLayerByType(this.touchLayerSp, LayerType.TouchLayer);
    this.fitStage();
    m.gEventMgr.on(TorvEventType.RESIZE_STAGE, this.fitStage, this);
    this.hudSys?.setHUDRoot(this.hudUIRoot);
    world.startWorld();
    world.startUpdate();
    this.pauseWorld();
    this.initHudRootClick();
    await this.initRockerCtrl();
  }

  abstract initRockerCtrl(): Promise<void>;

  /** Shows the world in a scene, on the ground of the present map. */
  startECS(scene: BaseD3Scene): void {
    this.curScene = scene;
    this.hudSys?.setScene(scene);
    this.renderSys?.setScene(scene, this._curMapId);
    this.resumeWorld();
  }

  stopECS(): void {
    this.pauseWorld();
    this.renderSys?.stopUpdateCam();
    this.hudSys?.setScene(null);
    this.renderSys?.setScene(null);
    this.curScene = null;
  }

  pauseWorld(): void {
    this.world?.processer?.pause();
  }

  resumeWorld(): void {
    this.world?.processer?.resume();
  }

  hideHud(): void {
    this.hudSys?.hideHuds();
  }

  showHud(): void {
    this.hudSys?.showHuds();
  }

  getCurScene(): BaseD3Scene | null {
    return this.curScene;
  }

  /** Sends the leader to the ground under the finger. */
  abstract walkToTap(): void;

  private initHudRootClick(): void {
    const { hudUIRoot } = this;
    hudUIRoot.offAll();
    hudUIRoot.on('out', this.onOut, this);
    hudUIRoot.on('down', this.onPress, this);
    hudUIRoot.on('up', this.onRelease, this);
  }

  /** A finger that slides off to a button no longer points at the ground. */
  private onOut(event: PointerInfo): void {
    this._mouseDown = false;
    m.gEventMgr.event(MOUSE_STAGE, event);
  }

  private onPress(event: PointerInfo): void {
    this._mouseDown = true;
    m.gEventMgr.event(MOUSE_STAGE, event);
  }

  private onRelease(event: PointerInfo): void {
    m.gEventMgr.event(MOUSE_STAGE, event);
    if (!this._canClickMove || !this._mouseDown || this.hudSys?.checkClickEntity()) return;
    this.walkToTap();
  }

  private fitStage(): void {
    const { width, height } = stage;
    for (const node of [this.hudUIRoot, this.touchLayerSp]) set(node, { width, height });
  }
}

declare global {
  interface GlobalEvents {
    [MOUSE_STAGE]: PointerInfo;
  }
}
