import { Box, set, stage } from '#engine';
import type { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { LayerType } from '#src/Const/LayerType';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { TorvEventType } from '#src/Torv/TorvEngine/Event/TorvEventType';
import { EngineECSProcesser } from '../ECS/Systems/EngineECSProcesser';
import { HUDSystem } from '../ECS/Systems/HUDSystem';
import { MovementSystem } from '../ECS/Systems/MovementSystem';
import { RenderSystem } from '../ECS/Systems/RenderSystem';
import { SpecialMoveSystem } from '../ECS/Systems/SpecialMoveSystem';
import type { CurrentMap } from './CurrentMap';

/** Where figures live, once it has been made. */
export interface WorldHolder {
  readonly world: ECSWorld | undefined;
}

/** The one world of figures, and the scene in which it shows. */
export class FigureWorld implements WorldHolder {
  world: ECSWorld | undefined;
  hudSys: HUDSystem | undefined;
  renderSys: RenderSystem | undefined;
  curScene: BaseD3Scene | null = null;
  /** Whatever floats over heads stands in it. */
  readonly hudUIRoot = new Box();
  /** Holds the joystick. */
  readonly touchLayerSp = new Box();

  constructor(private readonly map: CurrentMap) {}

  /** Makes the world, which stands still until there is a scene. */
  create(): void {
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
  }

  /** Shows the world in a scene, on the ground of the present map. */
  startECS(scene: BaseD3Scene): void {
    this.curScene = scene;
    this.hudSys?.setScene(scene);
    this.renderSys?.setScene(scene, this.map.id);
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

  private fitStage(): void {
    const { width, height } = stage;
    for (const node of [this.hudUIRoot, this.touchLayerSp]) set(node, { width, height });
  }
}
