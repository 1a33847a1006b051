import type { FighterComp } from '../../../Comps/FighterComp';
import type { IBuffStateItem, ISkillStatusItem } from '../../../Comps/SkillState';
import { buffLog, named } from './buffLog';

/** Sets the field of the holder's skills that a buff names, such as their cool-down. */
export function setSkills(buff: IBuffStateItem, fighter: FighterComp): void {
  const { skill_field, skill_value, skillOldAttMap } = buff;
  if (!skill_field || skill_value === undefined) return;
  for (const item of skillsOf(buff, fighter)) {
    if (!skillOldAttMap.has(item.id)) {
      const [other] = othersOn(item, buff, fighter);
      const before = other ? other.skillOldAttMap.get(item.id) : Reflect.get(item, skill_field);
      skillOldAttMap.set(item.id, before);
    }
    Reflect.set(item, skill_field, skill_value);
    buffLog.i(`【Buff处理】${named(buff)},技能:${item.id},${skill_field}:${skill_value}`);
  }
}

/** Gives the skills back what they had before; where another buff still sets the field, what that one says. */
export function restoreSkills(buff: IBuffStateItem, fighter: FighterComp): void {
  const { skill_field, skill_value, skillOldAttMap, id, state_name, skill_id } = buff;
  if (!skill_field || skill_value === undefined) return;
  for (const item of skillsOf(buff, fighter)) {
    if (skillOldAttMap.has(item.id)) {
      const other = othersOn(item, buff, fighter).at(-1);
      Reflect.set(item, skill_field, other ? other.skill_value : skillOldAttMap.get(item.id));
    } else {
      buffLog.w(`【Buff处理】buff对技能的影响没生效:buffId:${id},buffName:${state_name},skillId:${skill_id}`);
    }
  }
}

/** The holder's other buffs that have set the same field of a skill. */
const othersOn = (
  { id }: ISkillStatusItem,
  buff: IBuffStateItem,
  { buffState }: FighterComp,
): IBuffStateItem[] =>
  [...buffState.buffMap.values()].filter(
    (other) => other !== buff && other.skill_field === buff.skill_field && other.skillOldAttMap.has(id),
  );

const skillsOf = ({ skill_id = [] }: IBuffStateItem, { skillState }: FighterComp): ISkillStatusItem[] =>
  skill_id.flatMap(
    (id) => skillState.initSkillItemMap.get(id) ?? skillState.passiveSkillItemMap.get(id) ?? [],
  );
