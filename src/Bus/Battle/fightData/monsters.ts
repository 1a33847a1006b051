/*
 * Turns rows of the monster, class, level and skill tables into the records from which monsters
 * enter a fight. An id leads to its monster row and from there to its class; the attributes of
 * class, level and monster are then joined, those of the skills added and the final values
 * derived. A missing monster, class or level row is logged and gives undefined, which callers pass
 * on or leave out.
 */
import type { IT_hero, IT_instanceplot, IT_monster } from '#tables';
import type { IFighterBaseData } from '../ECS/Comps/FighterData';
import type { AttrPairs, SuppressData } from '../ECS/Comps/SkillState';
import { host } from '../rules/FightHost';
import { analyzeClassAttribute, derived, sumFightAtt } from './attributes';

/** A kind of monster as a fight takes it. */
export interface IMonsterInfo {
  readonly mid: number;
  readonly clasId: number;
  readonly clasType: number;
  /** 1 ordinary, 2 elite, 3 boss. */
  readonly mType: number;
  readonly modelId: number;
  readonly name: string;
  readonly num: number;
  readonly suppressData: SuppressData;
}

/** With all that it fights with. */
export interface IMonsterData extends IMonsterInfo {
  readonly baseData: IFighterBaseData;
}

/** Whom a squad meets in the idle field of a stage. */
export interface AfkMonsters {
  readonly copyItem: IT_instanceplot;
  readonly normalMonsterBDatas: readonly IMonsterData[];
  readonly eliteMonsterBData: IMonsterData | undefined;
  readonly bossMonsterBData: IMonsterData | undefined;
}

/** Energy of those whom no server describes. */
const mostPower = 100;

/** A monster without its attributes, which somebody else knows; nothing when a row is missing. */
export function getMonsterDataNoFighterData(id: number, num = 1): IMonsterInfo | undefined {
  return describe(id, num)?.info;
}

/** `extraSkills` add what they give whoever has them. */
export function getMonsterData(
  id: number,
  extraSkills: readonly number[] = [],
  num = 1,
): IMonsterData | undefined {
  const found = describe(id, num);
  // A row without lv asks for level 0, which gives undefined unless the table has such a level.
  const baseData = found && buildMonsterAttData(found.hero, found.row, found.row.lv ?? 0, extraSkills);
  return found && baseData && { ...found.info, baseData };
}

/**
 * An entry pairs id and count: [600101, 3] gives one record with num 3, not three records.
 */
export const buildMonsterData = ([id, num]: readonly [number, number]): IMonsterData | undefined =>
  getMonsterData(id, [], num);

export function getAFKMonsterDatas(copyItem: IT_instanceplot): AfkMonsters {
  const { afk_monster = [], afk_boss, afk_elitemonster } = copyItem;
  // Entries that can't be built drop out of the normal list, so it may be shorter than
  // afk_monster.
  return {
    copyItem,
    normalMonsterBDatas: afk_monster.flatMap((entry) => buildMonsterData(entry) ?? []),
    bossMonsterBData: afk_boss && buildMonsterData(afk_boss),
    eliteMonsterBData: afk_elitemonster && buildMonsterData(afk_elitemonster),
  };
}

/** Nothing for a level without a row. */
export function buildMonsterAttData(
  hero: IT_hero,
  monster: IT_monster,
  level: number,
  extraSkills: readonly number[] = [],
): IFighterBaseData | undefined {
  const levelRow = host.st.getMonsterLevel(level);
  if (!levelRow) {
    ELog.e(`获取怪物属性数据出错，怪物id:${monster.id},没有这个等级的数据：${level}`);
    return undefined;
  }
  const pairs = [...hero.attribute, ...levelRow.attribute, ...(monster.mon_attribute ?? [])];
  return buildBaseData(hero, pairs, level, extraSkills);
}

function buildBaseData(
  hero: IT_hero,
  pairs: AttrPairs,
  lvl: number,
  extraSkills: readonly number[],
): IFighterBaseData {
  const { radius, skill_initi: skillIds, skill_passive = [] } = hero;
  // The extra skills aren't listed here, so they change attributes but tableMonsterParts makes no
  // skill of them.
  const data = { ...analyzeClassAttribute(pairs), lvl, radius, skillIds, skill_passive };
  // An id found in two of the lists is applied twice; one without a row is logged and skipped.
  for (const skill of [...skillIds, ...skill_passive, ...extraSkills]) {
    const row = host.st.getSkillItem(skill);
    if (row) sumFightAtt(data, row.permanent_attribute);
    else ELog.e(`构建战斗属性出错，职业:${hero.id},${hero.name}的技能：${skill}不存在`);
  }
  // This must follow the loop, or the derived values would miss what skills give. Health is
  // rounded down, 120.7 to 120, before now_hp copies it, so that both agree.
  data.hp = Math.floor(derived.hp(data));
  data.now_hp = data.hp;
  data.attack = derived.attack(data);
  data.defendse = derived.defendse(data);
  data.power = mostPower;
  data.now_power = 0;
  return data;
}

function describe(id: number, num: number) {
  const { st } = host;
  const row = st.getMoster(id);
  if (!row) {
    ELog.w(`怪物数据不存在  id：${id}`);
    return undefined;
  }
  const { profession: clasId = 0, monstertype: mType, monstername: name } = row;
  const hero = st.GetHeroData(clasId);
  if (!hero) {
    ELog.e(`构建怪物数据出错:怪物id:${id}的职业id${clasId}数据为空`);
    return undefined;
  }
  // A lvl_press of [50, 3] becomes lvl 50 and lvlCoe 3; a missing pair becomes zeros.
  const [lvl = 0, lvlCoe = 0] = row.lvl_press ?? [];
  const [power = 0, powerCoe = 0] = row.combat_press ?? [];
  const info: IMonsterInfo = {
    mid: id,
    clasId,
    clasType: hero.type,
    mType,
    modelId: hero.model_id,
    name,
    num,
    suppressData: { lvl, lvlCoe, power, powerCoe },
  };
  return { row, hero, info };
}
