import { Vector3 } from '#d3';
import type { BaseD3Scene } from '#src/Bus/D3/D3Scenes/BaseD3Scene';
import { AnimType, HeroBodyHelpPointType } from '#src/Bus/D3/modelNames';
import { MapUtitl } from '#src/Bus/MapModule/MapUtitl';
import { type IEntity, NODE } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSUtil } from '#src/Torv/TorvCore/ECS/ECSUtil';
import { ECSWorld, type System } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import { AnimComp } from '../Comps/AnimComp';
import { MODEL_SHOW_STATE, ModelShowComp } from '../Comps/ModelShowComp';
import { RoleInfoComp } from '../Comps/RoleInfoComp';
import { RoleStateComp } from '../Comps/RoleStateComp';
import { ROLE_TYPE } from '../Comps/ShownInfo';
import type { TransformComp } from '../Comps/TransformComp';
import { EAFCompType } from '../Const/CompType';
import { EntityCreator } from '../EntityCreator';
import { LECSNode } from '../LECSNode';
import { playClip } from './playClip';
import { undress, wear } from './wearing';

const { Animation, ModelShowComp: Model, Motion, MountShowComp: Mount, Transform } = EAFCompType;
const { RoleHUDComp: Hud, RoleInfoComp: Info } = EAFCompType;
const { LOADING, SHOWED, UN_SHOW } = MODEL_SHOW_STATE;
const kind = ECSUtil.makeKindType([Model, Transform], [Transform, Animation, Motion]);
/** Shorter ways are not worth a new look at the ground. */
const leastStep = 0.002;

/** Gives everybody who shows a model, and keeps it where he is, doing what he does. */
export class RenderSystem implements System {
  static readonly _name = 'RenderSystem';
  enable = false;
  private entities: readonly IEntity[] = [];
  private d3Scene: BaseD3Scene | null = null;
  private mapId = 0;
  private camComp: CameraFollowScript | null = null;
  private readonly turn = new Vector3();

  constructor(private readonly world: ECSWorld) {}

  onRegister(): void {}

  onEnable(): void {
    this.entities = this.world.getKindByType(kind);
    RoleStateComp.enableShowEntity(this.world, this.entities);
    ECSWorld.onFrameUpdate.add(this.update, this);
    ECSWorld.onEntityAddToKind.add(this.onAdd, this);
    ECSWorld.onEntityRemoveFromKind.add(this.onRemove, this);
  }

  onDisable(): void {
    ECSWorld.onFrameUpdate.remove(this.update, this);
    ECSWorld.onEntityAddToKind.remove(this.onAdd, this);
    ECSWorld.onEntityRemoveFromKind.remove(this.onRemove, this);
    this.stopUpdateCam();
    const shown = [...this.entities];
    for (const entity of shown) this.removeNodeShow(entity);
    RoleStateComp.unableShowEntity(this.world, shown);
  }

  onDes(): void {
    if (this.enable) this.onDisable();
  }

  /** Models stand in this scene, on the ground of this map. */
  setScene(scene: BaseD3Scene | null, mapId = 0): void {
    this.d3Scene = scene;
    this.mapId = mapId;
  }

  /** Has the camera of the scene follow whom `isCamFollow` names. */
  startUpdateCam(): void {
    this.stopUpdateCam();
    this.camComp = this.d3Scene?.getCamera()?.getScript(CameraFollowScript) ?? null;
    if (this.camComp) ECSWorld.onFrameUpdate.add(this.updateCamera, this);
  }

  stopUpdateCam(): void {
    ECSWorld.onFrameUpdate.remove(this.updateCamera, this);
  }

  updateCamera(seconds: number): void {
    this.camComp?.update(seconds);
  }

  /** `seconds` since the last frame. */
  update(seconds: number): void {
    for (const entity of this.entities) {
      const { [Model]: model, [Transform]: trans } = entity;
      if (!model || !trans) continue;
      const { state } = model;
      if (model.canShow && (state === LOADING || state === UN_SHOW)) {
        this.addNodeComp(entity, model);
      } else if (!model.canShow && state === SHOWED) {
        this.removeNodeShow(entity);
      }
      this.takeRequests(entity);
      const { node, [Animation]: anim } = entity;
      if (!node?.enabled) continue;
      if (!trans.stopUpdate) this.setNodePos(trans, node);
      this.followWithCamera(entity, model, trans, state === SHOWED);
      wear(entity, node, seconds);
      if (anim?.enabled) playClip(anim, entity[Mount], node);
    }
  }

  addToScene(entity: IEntity): void {
    const model = entity[Model];
    if (this.enable && model?.canShow) this.addNodeComp(entity, model);
  }

  /** Gives the model back as it came. */
  removeNodeShow(entity: IEntity): void {
    const { node, [Model]: model, [Animation]: anim } = entity;
    if (!this.enable || !node) return;
    if (this.camComp && model?.isFollowed) this.camUnFollowSp(entity, this.camComp);
    undress(entity, node);
    node.resetToAnimStateEnd(anim?.idleType ?? AnimType.idle);
    this.world.removeComp(entity, NODE);
    m.gPoolMgr.free(node);
    if (model?.state === SHOWED) model.state = UN_SHOW;
  }

  /** Shows somebody whose model is there; else has it loaded and waits for the next frames. */
  addNodeComp(entity: IEntity, model: ModelShowComp): void {
    const { modelRes } = model;
    if (!this.d3Scene || (model.state !== UN_SHOW && model.state !== LOADING)) return;
    if (model.state === UN_SHOW && !m.resMgr.getRes(modelRes)) {
      model.state = LOADING;
      this.loadAndCreatePool(modelRes);
      return;
    }
    if (model.state === LOADING && !m.gPoolMgr.getPoolBySign(modelRes)) return;
    this.removeNodeShow(entity);
    EntityCreator.addNodeCompByRes(entity, this.world, modelRes);
    model.state = SHOWED;
    if (entity.node) this.present(entity, model, entity.node);
  }

  /** Boxes stand in for a model that can't be loaded. */
  loadAndCreatePool(path: string): void {
    m.yd3Mgr.loadD3([path], () => {
      if (m.resMgr.getRes(path)) m.yd3Mgr.createSp3DPool(path, LECSNode);
      else LECSNode.poolBoxes(path);
    });
  }

  /** `isNew`: the model has stood elsewhere, with somebody else. */
  setNodePos(trans: TransformComp, node: LECSNode, isNew = false): void {
    const scene = this.d3Scene?.getD3Scene();
    if (!scene) return;
    const { x, y, z } = node.LocalPos;
    const isMoved = isNew || Math.abs(x - trans.x) >= leastStep || Math.abs(z - trans.y) >= leastStep;
    if (isMoved && !trans.isJump) {
      trans.height = MapUtitl.ins.getHeight(this.mapId, scene, trans) ?? trans.height;
    }
    if (isMoved || (trans.isJump && Math.abs(y - trans.height) >= leastStep)) {
      node.setLocalPos(trans.x, trans.height, trans.y);
    }
    if (node.yaw === trans.rotation) return;
    node.yaw = trans.rotation;
    node.LRotationEuler = this.turn.set(0, trans.rotation, 0);
  }

  camFollowSp(entity: IEntity, camera: CameraFollowScript): void {
    const { node, [Model]: model } = entity;
    if (!node || !model || model.isFollowed) return;
    camera.follow_bind(node.sp);
    model.isFollowed = true;
  }

  camUnFollowSp(entity: IEntity, camera: CameraFollowScript): void {
    const { node, [Model]: model } = entity;
    if (!model?.isFollowed) return;
    camera.follow_unbind(node?.sp ?? null);
    model.isFollowed = false;
  }

  private onAdd([entity, key]: readonly [IEntity, string]): void {
    if (key === kind) this.addToScene(entity);
  }

  private onRemove([entity, key]: readonly [IEntity, string]): void {
    if (key === kind) this.removeNodeShow(entity);
  }

  private present(entity: IEntity, model: ModelShowComp, node: LECSNode): void {
    const { [Transform]: trans, [Animation]: anim, [Info]: info, [Hud]: hud } = entity;
    model.modelHight = node.getHelperPos(HeroBodyHelpPointType.head).y - node.Pos.y;
    model.modelRadius = 1;
    if (info && info.roleType < ROLE_TYPE.MONSTER) node.setLayer();
    this.d3Scene?.addToScene(node.sp);
    if (trans) this.setNodePos(trans, node, true);
    if (hud) hud.needReset = true;
    if (!anim) return;
    anim.idleType = node.hasAnim(anim.init_idleType) ? anim.init_idleType : AnimType.idle;
    const isIdle = !anim.animName || anim.animName === AnimType.idle;
    // whoever has fallen doesn't fall once more with each new model
    if (anim.animName === AnimType.dead) AnimComp.layDown(anim);
    else AnimComp.setAnimType(anim, isIdle ? anim.idleType : anim.animName, true, anim.endToIdle);
  }

  /** Turns news of what somebody wears into changes of his model. */
  private takeRequests(entity: IEntity): void {
    const hero = RoleInfoComp.getHeroInfo(entity);
    if (!hero) return;
    ModelShowComp.updateGeneUnlockEfShow(this.world, entity, hero);
    ModelShowComp.updateMountShowComp(this.world, entity);
    ModelShowComp.updatePetShowComp(this.world, entity);
    ModelShowComp.updateWingModelShow(this.world, entity, hero);
  }

  private followWithCamera(
    entity: IEntity,
    model: ModelShowComp,
    trans: TransformComp,
    isShown: boolean,
  ): void {
    const { camComp } = this;
    if (!camComp || model.isCamFollow === model.isFollowed) return;
    if (!model.isCamFollow) {
      trans.camFocusRotation = undefined;
      this.camUnFollowSp(entity, camComp);
    } else if (model.canShow && isShown) {
      this.camFollowSp(entity, camComp);
      trans.camFocusRotation = camComp.getRotationY();
    }
  }
}
