import { AnimType } from '#src/Bus/D3/modelNames';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import {
  FighterComp,
  FighterType,
  type FighterUIType,
  type IFighterBaseData,
} from '../ECS/Comps/FighterComp';
import { getRoleHudComp, HUD_TYPE } from '../ECS/Comps/RoleHUDComp';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { type IHeroInfoComp, type IPlayerInfo, ROLE_TYPE } from '../ECS/Comps/ShownInfo';
import { SpecialMotionComp } from '../ECS/Comps/SpecialMotionComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { EntityCreator } from '../ECS/EntityCreator';
import type { IFighterCfg } from './fighterCfgs';

/** What of a fighter begins anew when his squad is updated. */
export interface FighterResets {
  readonly isResetNowHp?: boolean;
  readonly isResetNowPower?: boolean;
  /** Health and energy are those of the configuration; the other two don't count. */
  readonly isUseSvrNowAtt?: boolean;
}

/** Where fighters are made; whoever wants them elsewhere moves them. */
const start: IPos = { x: 0, y: 0 };

/** A hero who fights; his model is hidden as yet. Nothing for a class without a model. */
export function createHeroFighter(
  campType: number,
  cfg: IFighterCfg,
  world: ECSWorld,
  uiShowType: FighterUIType,
  mapId: number,
): IEntity | undefined {
  const row = m.st.GetHeroData(cfg.clasId);
  if (!row?.model_id) {
    ELog.e(`模型id为空:${cfg.clasId}`);
    return undefined;
  }
  const { heroName: nickName, lvl, title, orgName } = cfg;
  const heroInfo = { ...heroInfoOf(cfg), nickName, lvl, clasName: row.name };
  const info: IHeroInfoComp | IPlayerInfo = cfg.isLeader
    ? { nickName, lvl, title, orgName, heroInfo }
    : heroInfo;
  const entity = world.addEntityToWorld([
    ...EntityCreator.getBaseRoleComps(
      cfg.clasId,
      start,
      AnimType.idle,
      cfg.isLeader ? ROLE_TYPE.PLAYER : ROLE_TYPE.HERO,
      info,
    ),
    getRoleHudComp(HUD_TYPE.PLAYER),
    ...EntityCreator.getMovementComps(cfg.move_speed, row.radius, start, mapId),
    new FighterComp(FighterType.Player, campType, fightDataOf(cfg)),
    new SpecialMotionComp(),
  ]);
  if (entity) RoleInfoComp.initEntityFighterUIInfo(entity, uiShowType);
  return entity;
}

/** Gives a fighter the attributes that his hero has by now. */
export function updateFighter(entity: IEntity, cfg: IFighterCfg, resets: FighterResets): void {
  const fighter = entity[EAFCompType.Fighter];
  if (!fighter) return;
  const data = fightDataOf(cfg);
  const { now_hp, now_power } = fighter.baseData;
  if (resets.isUseSvrNowAtt) {
    data.now_hp = cfg.attObj.now_hp ?? data.hp;
    data.now_power = cfg.attObj.now_power ?? 0;
  } else {
    if (!resets.isResetNowHp) data.now_hp = now_hp;
    if (!resets.isResetNowPower) data.now_power = now_power;
  }
  fighter.baseData = data;
  const bars = { now_ui_hp: data.now_hp, maxHp: data.hp, nowMp: data.now_power, maxMp: data.power };
  RoleInfoComp.resetFighterUIInfo(entity, bars, undefined, !resets.isResetNowHp);
}

/** What of a hero shows on his body. */
export const heroInfoOf = ({ heroId, clasId, geneUnlockId, wingId }: IFighterCfg): IHeroInfoComp => ({
  heroId,
  clasId,
  geneUnlockId,
  needUpdateGeneUnlockEfShow: true,
  wingId,
  needUpdateWingModelShow: true,
});

const fightDataOf = ({ attObj: { hp = 0, power = 0 } }: IFighterCfg): IFighterBaseData => ({
  hp,
  now_hp: hp,
  power,
  now_power: 0,
});
