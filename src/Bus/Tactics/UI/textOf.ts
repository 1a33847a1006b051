import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import type { TacticStep } from '../tacticSteps';

/** What a level adds, in words: skills before values. */
export function textOf({ all_skill, skill_add, attribute_add }: TacticStep): string {
  const skill = all_skill[0] ?? skill_add[0]?.[1];
  if (skill) return m.st.getSkillItem(skill)?.desc ?? '';
  const [, id, value] = attribute_add[0] ?? [];
  if (!id) return '';
  const { name, val = '' } = returnAttrValItem(id, value ?? 0);
  return `${name} +${val}`;
}
