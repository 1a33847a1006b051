/*
 * Gives every entity that has a place, a model, a HUD and role info a view on the stage, and moves
 * it along with the head. Views are made when an entity joins the kind, or later in `update`, once
 * the scene, the root node and the role info are all there. Each frame `update` refreshes the
 * contents and puts off `place`, which projects the heads and now and then lets overlapping names
 * give way. `checkClickEntity` uses the same entities to find who lies under the pointer.
 */
import { Ray, Vector3 } from '#d3';
import { callLater, type Node, type Point, stage } from '#engine';
import type { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { HeroBodyHelpPointType } from '#src/Bus/D3/modelNames';
import { SimpleCollider } from '#src/Bus/D3/SimpleCollider';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSUtil } from '#src/Torv/TorvCore/ECS/ECSUtil';
import { ECSWorld, type System } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { HUD_TYPE, type RoleHUDComp } from '../Comps/RoleHUDComp';
import { EAFCompType } from '../Const/CompType';
import { BaseHud } from '../Huds/BaseHud';
import { BossFightHud } from '../Huds/BossFightHud';
import { BossInfoHud } from '../Huds/BossInfoHud';
import { onClickNPC, onClickPlayer } from '../Huds/clicks';
import { giveWay } from '../Huds/giveWay';
import { NBMonsterHud } from '../Huds/NBMonsterHud';
import { RoleHUDUIView } from '../Huds/RoleHUDUIView';

const { Transform, ModelShowComp, RoleHUDComp: Hud, RoleInfoComp } = EAFCompType;
/**
 * Both vectors are used again by each call of `getD2Pos`, so nothing may hold on to them.
 */
const head = new Vector3();
const seen = new Vector3();
/**
 * In seconds.
 */
const lookEvery = 0.2;
const nowhere: Point = { x: -10_000, y: -10_000 };
/**
 * The world's signals tell of every kind, so the handlers below compare their key with this one.
 */
const kind = ECSUtil.makeKindType([Transform, ModelShowComp, Hud, RoleInfoComp]);
const views = [RoleHUDUIView, BossInfoHud, BossFightHud, NBMonsterHud];

/** Keeps a view over everybody's head, and finds who was tapped. */
export class HUDSystem implements System {
  static readonly _name = 'HUDSystem';
  static readonly onClickPlayer = onClickPlayer;
  static readonly onClickNPC = onClickNPC;

  /** What all views are made of; must be there before anybody shows. */
  static readonly files: readonly string[] = [RoleHUDUIView.layout, BossInfoHud.layout, NBMonsterHud.layout]
    .flatMap(({ files }) => files)
    .concat(BossFightHud.ress);

  enable = false;
  /**
   * Fetched once in `onEnable` and not again when somebody comes or goes: the code counts on the
   * world to keep this same list up to date.
   */
  private entities: readonly IEntity[] = [];
  private hudRoot: Node | null = null;
  /**
   * While it is null, no views are made, filled or moved, and nobody can be tapped.
   */
  private d3Scene: BaseD3Scene | null = null;
  /** Seconds until names are looked at again that lie over each other. */
  private untilLook = 0;
  private readonly ray = new Ray();
  private readonly hit = new Vector3();

  constructor(private readonly world: ECSWorld) {}

  /** Where a point of the scene is on the stage; far away from it when it lies behind the camera. */
  static getD2Pos(scene: BaseD3Scene, x: number, height: number, z: number): Point {
    const camera = scene.getCamera();
    head.set(x, height, z);
    if (!camera) return scene.covertD3PointToD2Point(head);
    camera.toStage(head, seen);
    // A new object each time, since the caller keeps it in `hud.pos` while `seen` is overwritten
    // by the next call.
    return seen.z > 1 ? { ...nowhere } : { x: seen.x, y: seen.y };
  }

  onRegister(): void {
    for (const type of views) m.uiMgr.registUI(type);
  }

  onEnable(): void {
    this.entities = this.world.getKindByType(kind);
    for (const entity of this.entities) this.onNodeAdd(entity);
    ECSWorld.onFrameUpdate.add(this.update, this);
    ECSWorld.onEntityAddToKind.add(this.onEntityAddToKind, this);
    ECSWorld.onEntityRemoveFromKind.add(this.onEntityRemoveFromKind, this);
  }

  onDisable(): void {
    // Views are given back here, and `onEnable` makes them anew for all who are in the list then.
    for (const entity of this.entities) this.onNodeRemove(entity);
    ECSWorld.onFrameUpdate.remove(this.update, this);
    ECSWorld.onEntityAddToKind.remove(this.onEntityAddToKind, this);
    ECSWorld.onEntityRemoveFromKind.remove(this.onEntityRemoveFromKind, this);
  }

  onDes(): void {}

  /** All views stand in this node, which lies over the whole stage. */
  setHUDRoot(root: Node): void {
    this.hudRoot = root;
    // Whoever came before the root was there could not get a view, so they are gone through again.
    for (const entity of this.entities) this.onNodeAdd(entity);
  }

  setScene(scene: BaseD3Scene | null): void {
    // No views are made here; the next `update` does that for all who lack one.
    this.d3Scene = scene;
  }

  hideHuds(): void {
    if (this.hudRoot) this.hudRoot.visible = false;
  }

  showHuds(): void {
    if (this.hudRoot) this.hudRoot.visible = true;
  }

  /** Loads the files of views and makes one of each, so that the first ones show without delay. */
  async preloadHuds(types: ViewClass | readonly ViewClass[]): Promise<void> {
    for (const type of [types].flat()) m.uiMgr.freeUI(await m.uiMgr.loadUIAsync(type, false));
  }

  /** Tells whoever was tapped; false when it was nobody. */
  checkClickEntity(): boolean {
    const camera = this.d3Scene?.getCamera();
    if (!camera) return false;
    camera.toRay(stage.pointer.x, stage.pointer.y, this.ray);
    // The first in the list whose collider is hit gets the tap, and the rest are not tested, so
    // with overlapping figures the order of the list decides, not the distance.
    for (const entity of this.entities) {
      const collider = entity.node?.sp.getScript(SimpleCollider);
      const view = entity[Hud]?.uiCtrl;
      // Somebody without a view cannot be tapped, even if his figure is on the scene.
      if (!collider || !view) continue;
      // A negative result means that the ray missed.
      if (m.yd3Mgr.raycastUtil.intersectsRayAndCollider(this.ray, collider, this.hit) < 0) continue;
      view.onClick(entity);
      return true;
    }
    return false;
  }

  /** `seconds` since the last frame. */
  update(seconds: number): void {
    if (!this.d3Scene) return;
    for (const entity of this.entities) {
      const hud = entity[Hud];
      if (!hud) continue;
      // Role info may come after the entity did, so this is tried each frame until the view is
      // ready.
      if (!hud.uiCtrl?.isInited) this.initEntityUI(entity);
      hud.uiCtrl?.updateView(entity, seconds);
    }
    this.untilLook -= seconds;
    // under a page only their lives go on; else figures and camera move first
    if (this.hudRoot?.seen) callLater(this, this.place);
  }

  private place(): void {
    const { d3Scene } = this;
    // This runs later than `update`, and the scene may have been taken away in between.
    if (!d3Scene) return;
    for (const entity of this.entities) {
      const hud = entity[Hud];
      if (!hud?.uiCtrl) continue;
      hud.pos = this.headOf(entity, d3Scene);
      hud.uiCtrl.updatePos(hud.pos);
    }
    // `update` counts down and this starts anew, so at 0.05 seconds a frame the names are looked
    // at about every fourth frame.
    if (this.untilLook > 0) return;
    this.untilLook = lookEvery;
    giveWay(
      this.entities.flatMap(({ [Hud]: hud }) => (hud?.uiCtrl instanceof RoleHUDUIView ? hud.uiCtrl : [])),
    );
  }

  private onEntityAddToKind([entity, key]: readonly [IEntity, string]): void {
    if (key === kind) this.onNodeAdd(entity);
  }

  private onEntityRemoveFromKind([entity, key]: readonly [IEntity, string]): void {
    if (key === kind) this.onNodeRemove(entity);
  }

  private onNodeAdd(entity: IEntity): void {
    if (this.d3Scene) this.initEntityUI(entity);
  }

  private onNodeRemove(entity: IEntity): void {
    const hud = entity[Hud];
    // The reference is cleared after the view is given back, so a view that may go to somebody
    // else is no longer filled from here.
    if (hud?.uiCtrl instanceof BaseHud) m.uiMgr.freeUI(hud.uiCtrl);
    if (hud) hud.uiCtrl = null;
  }

  /** Gives somebody his view, as soon as it is known who he is. */
  private initEntityUI(entity: IEntity): void {
    const { [Hud]: hud, [RoleInfoComp]: role } = entity;
    if (!hud || !role?.info || !this.hudRoot) return;
    // A view he already has is kept, so repeated calls do not take another one.
    hud.uiCtrl ??= takeView(hud);
    hud.uiCtrl?.initHud(this.hudRoot, entity);
    // Placed at once, because `place` may not run for him in this frame.
    if (hud.uiCtrl && this.d3Scene) hud.uiCtrl.updatePos(this.headOf(entity, this.d3Scene));
  }

  private headOf({ node, [Transform]: trans, [ModelShowComp]: model }: IEntity, scene: BaseD3Scene): Point {
    if (node) {
      const { x, y, z } = node.getHelperPos(HeroBodyHelpPointType.head);
      return HUDSystem.getD2Pos(scene, x, y, z);
    }
    const { x = 0, y = 0, height = 0 } = trans ?? {};
    // On the map `y` is depth, but in the scene it is height, so the two change places: x 3, y 7,
    // height 1 and a model of 2 give the point (3, 3, 7).
    return HUDSystem.getD2Pos(scene, x, height + (model?.modelHight ?? 0), y);
  }
}

function takeView({ hudType }: RoleHUDComp): BaseHud | null {
  if (hudType === HUD_TYPE.NONE) return null;
  // Anything that is not a `BaseHud` counts as no view, and the entity stays without one.
  const view = m.uiMgr.getUIIns(hudType, false);
  return view instanceof BaseHud ? view : null;
}
