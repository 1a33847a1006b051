/*
 * Works out the buffs that a hit would put on a target; putBuffs in the strike module then adds
 * them. Each slot has to pass four checks in turn: a known buff, the right aims, all its
 * conditions and last its chance. The order matters, because a slot that fails early takes no
 * further random numbers, and a seeded fight depends on their sequence.
 */
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { host } from '#src/Bus/Battle/rules/FightHost';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ISkillBuffInfo, ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { relationOf } from './sides';
import { checkTarIsUnLimit } from './targets';

type Formula = number | string;

/** Beginnings of the fields for each buff that a skill can put on its targets. */
const slots = ['state1', 'state2', 'state3'] as const;

/** The buffs that a hit of the skill puts on somebody; chances are drawn. */
export function judAndCaculBuff(skill: ISkillStatusItem, caster: IEntity, target: IEntity): ISkillBuffInfo[] {
  const [own, its] = [caster[EAFCompType.Fighter]?.baseData, target[EAFCompType.Fighter]?.baseData];
  if (!own || !its) return [];
  const buffs: ISkillBuffInfo[] = [];
  for (const slot of slots) {
    const id = skill[`${slot}_id` as const];
    if (!id || !host.st.getBuffItem(id)) continue;
    const aims = skill[`${slot}_aims` as const];
    if (!checkTarIsUnLimit(aims, relationOf(caster, target), caster === target)) continue;
    const parameters = skill[`${slot}_condition_parameter` as const];
    // Condition i reads the parameters at index i; missing ones count as an empty list.
    const passes = (type: number, i: number) => isMet(type, parameters?.[i] ?? [], caster, target);
    // No conditions means a pass. The first that fails ends the check, so chance conditions after
    // it do not draw.
    if (!(skill[`${slot}_condition` as const] ?? []).every(passes)) continue;
    const rate = skill[`${slot}_rate` as const] ?? 0;
    // A missing rate is 0, which every draw from 1 upwards exceeds.
    if (host.random.seededRandomInt(1, 10_000) > rate) continue;
    const tempAttArr = skill[`${slot}_contribute` as const];
    const addValue = FightDataUtil.getFormulaValue(own, its, skill[`${slot}_add` as const]);
    buffs.push({ id, addValue, ...(tempAttArr && { tempAttArr }) });
  }
  return buffs;
}

/** 1 a value, 2 a chance, 3 somebody has a buff, 4 somebody has a skill. */
function isMet(type: number, [first, second]: readonly Formula[], caster: IEntity, target: IEntity): boolean {
  const [own, its] = [caster[EAFCompType.Fighter], target[EAFCompType.Fighter]];
  if (!own || !its) return false;
  // Reckoned only on demand, since for types 3 and 4 the first parameter is a letter and no
  // formula.
  const value = () => FightDataUtil.getFormulaValue(own.baseData, its.baseData, first);
  if (type === 1) return value() !== 0;
  if (type === 2) return host.random.seededRandomInt(1, 10_000) <= value();
  // A means the caster and D the target.
  const side = first === 'A' ? own : first === 'D' ? its : undefined;
  const id = Number(second);
  if (side && type === 3) return side.buffState.buffMap.has(id);
  if (side && type === 4)
    return side.skillState.initSkillItemMap.has(id) || side.skillState.passiveSkillItemMap.has(id);
  // An unknown type or side counts as not met, so the buff is held back.
  ELog.w(`技能附加buff的条件有误:${type},${first}`);
  return false;
}
