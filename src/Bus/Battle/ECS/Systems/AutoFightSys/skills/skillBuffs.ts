import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { FightDataUtil } from '../../../../FightDataUtil';
import { host } from '../../../../FightHost';
import type { AttrPairs, ISkillBuffInfo, ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { relationOf } from './sides';
import { checkTarIsUnLimit } from './targets';

type Formula = number | string;

/** One of the three buffs that a skill can put on its targets. */
interface Slot {
  readonly id: number | undefined;
  readonly aims: number | undefined;
  readonly conditions: readonly number[] | undefined;
  readonly parameters: readonly (readonly Formula[])[] | undefined;
  readonly rate: number | undefined;
  readonly contribute: AttrPairs | undefined;
  readonly add: Formula | undefined;
}

/** The buffs that a hit of the skill puts on somebody; chances are drawn. */
export function judAndCaculBuff(skill: ISkillStatusItem, caster: IEntity, target: IEntity): ISkillBuffInfo[] {
  const [own, its] = [caster[EAFCompType.Fighter]?.baseData, target[EAFCompType.Fighter]?.baseData];
  if (!own || !its) return [];
  const buffs: ISkillBuffInfo[] = [];
  for (const { id, aims, conditions, parameters, rate = 0, contribute, add } of slotsOf(skill)) {
    if (!id || !host.st.getBuffItem(id)) continue;
    if (!checkTarIsUnLimit(aims, relationOf(caster, target), caster === target)) continue;
    const passes = (type: number, i: number) => isMet(type, parameters?.[i] ?? [], caster, target);
    if (conditions && !conditions.every(passes)) continue;
    if (host.random.seededRandomInt(1, 10_000) > rate) continue;
    const addValue = FightDataUtil.getFormulaValue(own, its, add);
    buffs.push({ id, addValue, ...(contribute && { tempAttArr: contribute }) });
  }
  return buffs;
}

/** 1 a value, 2 a chance, 3 somebody has a buff, 4 somebody has a skill. */
function isMet(type: number, [first, second]: readonly Formula[], caster: IEntity, target: IEntity): boolean {
  const [own, its] = [caster[EAFCompType.Fighter], target[EAFCompType.Fighter]];
  if (!own || !its) return false;
  const value = () => FightDataUtil.getFormulaValue(own.baseData, its.baseData, first);
  if (type === 1) return value() !== 0;
  if (type === 2) return host.random.seededRandomInt(1, 10_000) <= value();
  const side = first === 'A' ? own : first === 'D' ? its : undefined;
  const id = Number(second);
  if (side && type === 3) return side.buffState.buffMap.has(id);
  if (side && type === 4)
    return side.skillState.initSkillItemMap.has(id) || side.skillState.passiveSkillItemMap.has(id);
  ELog.w(`技能附加buff的条件有误:${type},${first}`);
  return false;
}

const slotsOf = (skill: ISkillStatusItem): readonly Slot[] => [
  {
    id: skill.state1_id,
    aims: skill.state1_aims,
    conditions: skill.state1_condition,
    parameters: skill.state1_condition_parameter,
    rate: skill.state1_rate,
    contribute: skill.state1_contribute,
    add: skill.state1_add,
  },
  {
    id: skill.state2_id,
    aims: skill.state2_aims,
    conditions: skill.state2_condition,
    parameters: skill.state2_condition_parameter,
    rate: skill.state2_rate,
    contribute: skill.state2_contribute,
    add: skill.state2_add,
  },
  {
    id: skill.state3_id,
    aims: skill.state3_aims,
    conditions: skill.state3_condition,
    parameters: skill.state3_condition_parameter,
    rate: skill.state3_rate,
    contribute: skill.state3_contribute,
    add: skill.state3_add,
  },
];
