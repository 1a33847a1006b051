import { AnimType } from '#src/Bus/D3/modelNames';
import type { Component, IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import type { IT_monster } from '#tables';
import { AnimComp } from './Comps/AnimComp';
import { ModelShowComp } from './Comps/ModelShowComp';
import { getRoleHudComp, type HUD_TYPE } from './Comps/RoleHUDComp';
import { RoleInfoComp } from './Comps/RoleInfoComp';
import { type INPCInfo, ROLE_TYPE } from './Comps/ShownInfo';
import { TransformComp } from './Comps/TransformComp';
import { EAFCompType } from './Const/CompType';
import { LECSNode } from './LECSNode';
import { getBaseRoleCompMap, getBaseRoleComps, getMovementComps, startHeight } from './roleParts';

/** Puts together what figures are made of, and gives them their models. */
export class EntityCreator {
  static readonly getBaseRoleComps = getBaseRoleComps;
  static readonly getBaseRoleCompMap = getBaseRoleCompMap;
  static readonly getMovementComps = getMovementComps;

  /** Somebody or something that stands on a map; nothing for a row without a model. */
  static buildNPCEntity(monster: IT_monster, at: Readonly<IPos>, hudType: HUD_TYPE): Component[] | undefined {
    const model = m.st.getModelItemByMonsterId(monster.id);
    if (!model) {
      ELog.e(`没有该怪物的模型数据${monster.id}`);
      return undefined;
    }
    return [
      new TransformComp(at, startHeight, 0),
      new AnimComp(AnimType.freeidle),
      new ModelShowComp(model.id, m.st.modelResRoot + model.url),
      new RoleInfoComp(ROLE_TYPE.NPC, npcInfo(monster)),
      getRoleHudComp(hudType),
    ];
  }

  /** Gives somebody the model of a path, or what stands in for one that could not be loaded. */
  static addNodeCompByRes(entity: IEntity, world: ECSWorld, path: string): boolean {
    const isLoaded = Boolean(m.resMgr.getRes(path));
    if (!isLoaded) ELog.e(`模型资源没有加载:${path}`);
    const node = isLoaded ? EntityCreator.getLECSNode(path) : LECSNode.take(path);
    if (node) world.addComp(entity, LECSNode.getLECSNodeComp(node));
    return Boolean(node);
  }

  /** Gives somebody his own model, when it is loaded and he has none. */
  static addNodeCompV2(entity: IEntity, world: ECSWorld): boolean {
    const path = entity[EAFCompType.ModelShowComp]?.modelRes;
    if (entity.node || !path) return false;
    if (m.resMgr.getRes(path)) return EntityCreator.addNodeCompByRes(entity, world, path);
    ELog.e(`模型资源没有加载:${path}`);
    return false;
  }

  /** How many got their model. */
  static addNodeCompsV2(entities: readonly IEntity[], world: ECSWorld): number {
    return entities.filter((entity) => EntityCreator.addNodeCompV2(entity, world)).length;
  }

  static getLECSNode(path: string): LECSNode | undefined {
    m.yd3Mgr.createSp3DPool(path, LECSNode);
    return LECSNode.take(path);
  }

  static preLoadRes(paths: readonly string[]): Promise<void> {
    return gPromise((done) => m.yd3Mgr.loadD3(paths, done));
  }
}

const npcInfo = ({ id, monstername, lv = 0, dialog, dialog_cd = 0 }: IT_monster): INPCInfo => ({
  nickName: monstername,
  lvl: lv,
  dialog: dialog?.split(';') ?? [],
  npcId: id,
  isNPC: true,
  dialog_interval: dialog_cd,
});
