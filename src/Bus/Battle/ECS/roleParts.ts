import type { Component, CompType } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { host } from '../rules/FightHost';
import { AnimComp } from './Comps/AnimComp';
import { ModelShowComp } from './Comps/ModelShowComp';
import { getMotionComp } from './Comps/MotionComp';
import { MotionCtrlComp } from './Comps/MotionCtrlComp';
import { type IFighterUIInfo, RoleInfoComp } from './Comps/RoleInfoComp';
import { RoleStateComp } from './Comps/RoleStateComp';
import type { ROLE_TYPE, RoleInfo } from './Comps/ShownInfo';
import { TransformComp } from './Comps/TransformComp';

/** Feet of whoever has not found his ground yet. */
export const startHeight = 1;

/** Anybody of a model, part by part. */
export function getBaseRoleCompMap(
  modelId: number,
  at: Readonly<IPos>,
  idleType: string,
  roleType: ROLE_TYPE,
  info: RoleInfo,
  bars?: IFighterUIInfo,
): Map<CompType, Component> {
  const comps = [
    new ModelShowComp(modelId, host.st.getModelRes(modelId) ?? ''),
    new TransformComp(at, startHeight, 0),
    new AnimComp(idleType),
    new RoleStateComp(),
    new RoleInfoComp(roleType, info, bars),
  ];
  return new Map(comps.map((comp) => [comp.type, comp]));
}

/** A hero of a class. */
export function getBaseRoleComps(classId: number, ...looks: AnyLooks): Component[] {
  const modelId = host.st.GetHeroData(classId)?.model_id ?? 0;
  return [...getBaseRoleCompMap(modelId, ...looks).values()];
}

/** For those who walk. */
export const getMovementComps = (
  speed: number,
  radius: number,
  at: Readonly<IPos>,
  mapId: number,
): Component[] => [getMotionComp(speed, radius), new MotionCtrlComp(at, mapId)];

type AnyLooks = Parameters<typeof getBaseRoleCompMap> extends [number, ...infer Looks] ? Looks : never;
