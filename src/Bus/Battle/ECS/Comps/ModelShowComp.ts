import { BaseComp, type IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { host } from '../../rules/FightHost';
import { EAFCompType } from '../Const/CompType';
import { playerOf } from './RoleInfoComp';
import type { IHeroInfoComp } from './ShownInfo';
import {
  type ExternalD3ShowComp,
  getExternalD3ShowComp,
  getMountShowComp,
  getPetShowComp,
  type IExtModelCfg,
  type IModelEfCfg,
} from './WornComps';

export const MODEL_SHOW_STATE = {
  /** Never shows. */
  NONE: 0,
  LOADING: 1,
  UN_SHOW: 2,
  SHOWED: 3,
} as const;
export type MODEL_SHOW_STATE = (typeof MODEL_SHOW_STATE)[keyof typeof MODEL_SHOW_STATE];

/**
 * The model of somebody. What he wears is asked for here, at any time; whoever draws the models puts it on with the
 * next frame.
 */
export class ModelShowComp extends BaseComp<typeof EAFCompType.ModelShowComp> {
  /** From the feet to the head. */
  modelHight = 1.7;
  modelRadius = 0.3;
  /** The camera is to follow. */
  isCamFollow = false;
  /** The camera follows. */
  isFollowed = false;
  state: MODEL_SHOW_STATE = MODEL_SHOW_STATE.UN_SHOW;

  /** `modelId` is a row of the model table, `modelRes` its file, `whiteModelRes` one to show meanwhile. */
  constructor(
    readonly modelId: number,
    readonly modelRes: string,
    readonly whiteModelRes?: string,
    public canShow = false,
  ) {
    super(EAFCompType.ModelShowComp);
  }

  /** Puts an effect on somebody; the key takes it off again. */
  static addBindEfShow(world: ECSWorld, entity: IEntity, cfg: IModelEfCfg): string {
    const ext = extOf(world, entity);
    return queue(ext, ext.needAddBindEfMap, cfg, cfg.efName);
  }

  static removeBindEfShow(entity: IEntity, keys?: readonly (string | undefined)[]): void {
    const ext = entity[EAFCompType.ExternalD3ShowComp];
    if (ext) drop(keys, ext.needAddBindEfMap, ext.addedBindEfCfgMap, ext.needRemoveBindEfCfgs);
  }

  static removeAllBindEfShow(entity: IEntity): void {
    const ext = entity[EAFCompType.ExternalD3ShowComp];
    if (ext) dropAll(ext.needAddBindEfMap, ext.addedBindEfCfgMap, ext.needRemoveBindEfCfgs);
  }

  /** Hangs another model on somebody; the key takes it off again. */
  static addExtModelShow(world: ECSWorld, entity: IEntity, cfg: IExtModelCfg): string {
    const ext = extOf(world, entity);
    return queue(ext, ext.needAddExtModelMap, cfg, cfg.modelUrl);
  }

  static removeExtModelShow(entity: IEntity, keys?: readonly (string | undefined)[]): void {
    const ext = entity[EAFCompType.ExternalD3ShowComp];
    if (ext) drop(keys, ext.needAddExtModelMap, ext.addedExtModelCfgMap, ext.needRemoveExtModelCfgs);
  }

  static removeAllExtModelShow(entity: IEntity): void {
    const ext = entity[EAFCompType.ExternalD3ShowComp];
    if (ext) dropAll(ext.needAddExtModelMap, ext.addedExtModelCfgMap, ext.needRemoveExtModelCfgs);
  }

  static updatePetShowComp(world: ECSWorld, entity: IEntity): void {
    const player = playerOf(entity);
    if (!player?.needUpdatePet || !player.heroInfo) return;
    player.needUpdatePet = false;
    const petId = player.canShowPet ? player.petId : 0;
    let pet = entity[EAFCompType.PetShowComp];
    if (!pet) {
      if (!petId) return;
      pet = getPetShowComp();
      world.addComp(entity, pet);
    }
    pet.needFollow = false;
    pet.needUnFollow = pet.isFollowed || !petId;
    const model = petId && host.st.getEquipItem(petId)?.mode;
    const petModelRes = model && host.st.getModelRes(model);
    if (!petModelRes) return;
    pet.petModelRes = petModelRes;
    pet.followOffset = host.st.GetHeroResData(model)?.xyz ?? [];
    pet.needFollow = true;
  }

  static updateMountShowComp(world: ECSWorld, entity: IEntity): void {
    const player = playerOf(entity);
    if (!player?.needUpdateMount || !player.heroInfo) return;
    player.needUpdateMount = false;
    let mount = entity[EAFCompType.MountShowComp];
    if (!mount) {
      mount = getMountShowComp();
      world.addComp(entity, mount);
    }
    mount.needRide = false;
    mount.needUnRide = mount.isRided || !player.mountId;
    const row = host.st.getRideItem(player.mountId);
    const mountModelRes = row && host.st.getModelRes(row.ride_mode_id);
    if (!mountModelRes) return;
    mount.mountModelRes = mountModelRes;
    [mount.rideMountIdleAnim, mount.rideMountRunAnim] = row.ride;
    mount.needRide = true;
  }

  static updateGeneUnlockEfShow(world: ECSWorld, entity: IEntity, hero?: IHeroInfoComp): void {
    if (!hero?.needUpdateGeneUnlockEfShow) return;
    hero.needUpdateGeneUnlockEfShow = false;
    ModelShowComp.removeBindEfShow(entity, hero.geneUnlockEfKeys);
    const effects = hero.geneUnlockId ? ModelShowComp.getGeneUnlockEfCfgs(hero.geneUnlockId) : [];
    hero.geneUnlockEfKeys = effects.map((cfg) => ModelShowComp.addBindEfShow(world, entity, cfg));
  }

  /** How genes glow; `shownOff` adds what only the moment of unlocking has. */
  static getGeneUnlockEfCfgs(id: number | string, shownOff = false): IModelEfCfg[] {
    const row = host.st.table.cfg_geneinjection?.rows.get(String(id));
    if (!row) {
      ELog.w(`解锁id数据不存在${id}`);
      return [];
    }
    const { special_ef, unlock_ef } = row;
    if (!special_ef) return [];
    return [...special_ef, ...((shownOff && unlock_ef) || [])].flatMap(([flag, nodeName, efName]) => {
      if (nodeName && efName) return { isBNode: Number.parseInt(flag, 10), nodeName, efName };
      ELog.e(`绑点特效节点名或者特效名为空: nodeName:${nodeName},efName:${efName}`);
      return [];
    });
  }

  static updateWingModelShow(world: ECSWorld, entity: IEntity, hero?: IHeroInfoComp): void {
    if (!hero?.needUpdateWingModelShow) return;
    hero.needUpdateWingModelShow = false;
    ModelShowComp.removeExtModelShow(entity, [hero.wingModelCacheKey]);
    const wing = hero.wingId ? ModelShowComp.getEquipExtModelCfg(hero.wingId) : undefined;
    hero.wingModelCacheKey = wing && ModelShowComp.addExtModelShow(world, entity, wing);
  }

  /** How a piece of equipment hangs on a body. */
  static getEquipExtModelCfg(equipId: number): IExtModelCfg | undefined {
    const equip = host.st.getEquipItem(equipId);
    if (!equip) ELog.w(`【获取装备模型挂件显示】装备数据为空:${equipId}`);
    const model = equip?.mode ? host.st.GetHeroResData(equip.mode) : undefined;
    if (!model) return undefined;
    return {
      modelUrl: host.st.modelResRoot + model.url,
      isBNode: model.bindNodeType ? 1 : 0,
      nodeName: model.bindeNodeName ?? '',
      xyz: model.xyz,
    };
  }
}

function extOf(world: ECSWorld, entity: IEntity): ExternalD3ShowComp {
  const known = entity[EAFCompType.ExternalD3ShowComp];
  if (known) return known;
  const ext = getExternalD3ShowComp();
  world.addComp(entity, ext);
  return ext;
}

function queue<T extends IModelEfCfg | IExtModelCfg>(
  ext: ExternalD3ShowComp,
  pending: Map<string, T>,
  cfg: T,
  what: string,
): string {
  const cacheKey = [cfg.nodeName, what, ext.extShowID++].join();
  pending.set(cacheKey, { ...cfg, cacheKey });
  return cacheKey;
}

/** What is still to be put on is forgotten, what is on goes off. */
function drop<T>(
  keys: readonly (string | undefined)[] = [],
  pending: Map<string, T>,
  added: Map<string, T>,
  removed: T[],
): void {
  for (const key of keys) {
    if (key === undefined) continue;
    const cfg = added.get(key);
    if (cfg) removed.push(cfg);
    if (!added.delete(key)) pending.delete(key);
  }
}

function dropAll<T>(pending: Map<string, T>, added: Map<string, T>, removed: T[]): void {
  removed.push(...added.values());
  added.clear();
  pending.clear();
}

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.ModelShowComp]: ModelShowComp;
  }
}
