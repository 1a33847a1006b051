/*
 * Builds the lists of components that make up a fighter, for heroes, for monsters of a report and
 * for monsters known by the tables alone. Both kinds of monster end in the same private builder
 * and differ in where attributes and skills come from. Each list joins the parts for looks, the
 * bar overhead, movement and the fight itself; the caller has to put them on an entity. Undefined
 * means that a needed table row is missing, or that a hero's class has no model.
 */
import { AnimType } from '#src/Bus/D3/modelNames';
import type { Component } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { FighterComp, FighterType } from '../ECS/Comps/FighterComp';
import type { IFighterBaseData } from '../ECS/Comps/FighterData';
import { getRoleHudComp, HUD_TYPE } from '../ECS/Comps/RoleHUDComp';
import { type IHeroInfoComp, type IPlayerInfo, ROLE_TYPE } from '../ECS/Comps/ShownInfo';
import { SpecialMotionComp } from '../ECS/Comps/SpecialMotionComp';
import { getBaseRoleCompMap, getBaseRoleComps, getMovementComps } from '../ECS/roleParts';
import { FightDataUtil } from '../fightData/FightDataUtil';
import type { IFighterCfg } from '../fightData/fighterCfgs';
import type { IMonsterData, IMonsterInfo } from '../fightData/monsters';
import { newSkills, type SkillEntry } from '../fightData/skillItems';
import { host } from './FightHost';

/** Where a fighter comes into the world. */
export interface FighterPlace {
  readonly mapId: number;
  readonly pos?: Readonly<IPos> | undefined;
  /** Where it stands before the fight. */
  readonly standPos?: IPos | undefined;
}

/** ms until a fallen hero may be revived. */
const heroRests = 5000;
/**
 * One object serves all fighters without a pos, so nobody may write to it: a change would move the
 * start of later ones.
 */
const corner: IPos = { x: 0, y: 0 };

/** What shows over monsters, by their kind. */
const monsterHuds: Readonly<Record<number, HUD_TYPE | undefined>> = {
  1: HUD_TYPE.SM_MONSTER,
  2: HUD_TYPE.NB_MONSTER,
  3: HUD_TYPE.BossFightHud,
};

/** A hero who fights; nothing for a class without a model. Health and energy start as new. */
export function heroParts(cfg: IFighterCfg, campType: number, place: FighterPlace): Component[] | undefined {
  const { clasId, lvl, isLeader, heroName: nickName, title, orgName, attObj } = cfg;
  const row = host.st.GetHeroData(clasId);
  if (!row?.model_id) {
    ELog.e(`模型id为空:${clasId}`);
    return undefined;
  }
  // The side comes from the parameter campType; the campType within cfg isn't read here.
  const at = place.pos ?? corner;
  const heroInfo = { ...heroInfoOf(cfg), nickName, lvl, clasName: row.name };
  // The leader stands for the player too, so his hero's details are nested in heroInfo beside
  // title and guild; for the others those details are the whole info.
  const info: IHeroInfoComp | IPlayerInfo = isLeader ? { nickName, lvl, title, orgName, heroInfo } : heroInfo;
  const fighter = new FighterComp({
    fighterType: FighterType.Player,
    campType,
    deadCD: heroRests,
    baseData: FightDataUtil.getHeroFighterDataV3(clasId, lvl, attObj),
    classType: row.type,
    skillState: FightDataUtil.getSkillState(cfg.skill_items, cfg.p_skill_items),
    fightPower: cfg.fightPower,
    standPos: place.standPos,
  });
  return [
    ...getBaseRoleComps(clasId, at, AnimType.idle, isLeader ? ROLE_TYPE.PLAYER : ROLE_TYPE.HERO, info),
    getRoleHudComp(HUD_TYPE.PLAYER),
    ...getMovementComps(cfg.move_speed, row.radius, at, place.mapId),
    fighter,
    new SpecialMotionComp(),
  ];
}

/** A monster with the attributes and skills of a report; nothing when the tables lack it. */
export function reportMonsterParts(cfg: IFighterCfg, place: FighterPlace): Component[] | undefined {
  // In a report against monsters clasId holds the id of the monster, not of a class. The real
  // class is monster.clasId, and it must be the one used for the fighter data below, where radius
  // and skills are looked up by class.
  const monster = FightDataUtil.getMonsterDataNoFighterData(cfg.clasId);
  if (!monster) return undefined;
  const baseData = FightDataUtil.getHeroFighterDataV3(monster.clasId, cfg.lvl, cfg.attObj);
  return monsterParts(monster, baseData, cfg.skill_items, cfg.p_skill_items, place);
}

/** A monster by the tables alone. */
export function tableMonsterParts(monster: IMonsterData, place: FighterPlace): Component[] {
  const { skillIds, skill_passive } = monster.baseData;
  // Copied because now_hp and now_power belong to one fighter, while the same IMonsterData may
  // serve several. The copy is shallow: the arrays of skill ids are still shared.
  const baseData = { ...monster.baseData };
  return monsterParts(monster, baseData, newSkills(skillIds), newSkills(skill_passive), place);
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

function monsterParts(
  monster: IMonsterInfo,
  baseData: IFighterBaseData,
  actives: readonly SkillEntry[],
  passives: readonly SkillEntry[],
  { mapId, pos: at = corner, standPos }: FighterPlace,
): Component[] {
  const { mid: heroId, clasId, name, modelId, suppressData } = monster;
  const info = { nickName: name, lvl: baseData.lvl, heroId, clasId, clasName: name };
  // A kind other than 1, 2 or 3 has no entry, and such a monster gets no bar at all.
  const hud = monsterHuds[monster.mType];
  return [
    ...getBaseRoleCompMap(modelId, at, AnimType.idle, ROLE_TYPE.MONSTER, info).values(),
    ...(hud ? [getRoleHudComp(hud)] : []),
    ...getMovementComps(baseData.move_speed, baseData.radius, at, mapId),
    new FighterComp({
      fighterType: FighterType.Monster,
      campType: 2,
      deadCD: -1,
      baseData,
      classType: monster.clasType,
      skillState: FightDataUtil.getSkillState(actives, passives),
      standPos,
      suppressData,
    }),
  ];
}
