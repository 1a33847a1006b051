/*
 * Holds what somebody wears or has along, namely effects, extra models, a pet and a mount, as
 * plain data without behaviour of its own. The `need` fields are requests that wait to be carried
 * out, while the `added` and `is` fields tell what is in place already. Each call of a factory
 * makes its own maps and arrays, so two comps built here do not share a container.
 */
import type { extModelCfg, modelEfCfg } from '#src/Bus/D3/AnimModelCtrl';
import { type BaseComp, getBaseComp } from '#src/Torv/TorvCore/ECS/ECSCore';
import { EAFCompType } from '../Const/CompType';

export type IModelEfCfg = modelEfCfg;
export type IExtModelCfg = extModelCfg;

/** Effects and models on somebody's body, and what is to change of them with the next frame. */
export interface ExternalD3ShowComp extends BaseComp<typeof EAFCompType.ExternalD3ShowComp> {
  /** Number of the next one. */
  extShowID: number;
  /**
   * A map, so a second request under the same key replaces the first one instead of standing
   * beside it.
   */
  needAddBindEfMap: Map<string, IModelEfCfg>;
  addedBindEfCfgMap: Map<string, IModelEfCfg>;
  /**
   * Whole configs instead of keys, so an entry can still be told apart after it has left the maps.
   */
  needRemoveBindEfCfgs: IModelEfCfg[];
  needAddExtModelMap: Map<string, IExtModelCfg>;
  addedExtModelCfgMap: Map<string, IExtModelCfg>;
  needRemoveExtModelCfgs: IExtModelCfg[];
}

/** The pet that follows somebody. */
export interface PetShowComp extends BaseComp<typeof EAFCompType.PetShowComp> {
  petModelRes: string;
  followOffset: readonly number[];
  needFollow: boolean;
  needUnFollow: boolean;
  isFollowed: boolean;
}

/** What somebody rides on. */
export interface MountShowComp extends BaseComp<typeof EAFCompType.MountShowComp> {
  mountModelRes: string;
  needRide: boolean;
  needUnRide: boolean;
  isRided: boolean;
  /** The rider's clips. */
  rideMountIdleAnim: string;
  rideMountRunAnim: string;
}

/**
 * The base part is spread first, so a field written below it wins if both have the same name.
 */
export const getExternalD3ShowComp = (): ExternalD3ShowComp => ({
  ...getBaseComp(EAFCompType.ExternalD3ShowComp),
  extShowID: 0,
  needAddBindEfMap: new Map(),
  addedBindEfCfgMap: new Map(),
  needRemoveBindEfCfgs: [],
  needAddExtModelMap: new Map(),
  addedExtModelCfgMap: new Map(),
  needRemoveExtModelCfgs: [],
});

export const getPetShowComp = (): PetShowComp => ({
  ...getBaseComp(EAFCompType.PetShowComp),
  petModelRes: '',
  followOffset: [],
  needFollow: false,
  needUnFollow: false,
  isFollowed: false,
});

export const getMountShowComp = (): MountShowComp => ({
  ...getBaseComp(EAFCompType.MountShowComp),
  mountModelRes: '',
  needRide: false,
  needUnRide: false,
  isRided: false,
  rideMountIdleAnim: '',
  rideMountRunAnim: '',
});

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.ExternalD3ShowComp]: ExternalD3ShowComp;
    [EAFCompType.PetShowComp]: PetShowComp;
    [EAFCompType.MountShowComp]: MountShowComp;
  }
}
