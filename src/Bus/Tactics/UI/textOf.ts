import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import type { TacticStep } from '../tacticSteps';

/** What a level adds, in words: skills before values. */
export const textOf = ({ all_skill, skill_add, attribute_add }: TacticStep): string =>
  skillText(all_skill[0] ?? skill_add[0]?.[1]) || valueText(attribute_add);

/** What it adds to its position: the value before a skill. */
export const positionText = ({ skill_add, attribute_add }: TacticStep): string =>
  valueText(attribute_add) || skillText(skill_add[0]?.[1]);

const skillText = (skill: number | undefined): string => m.st.getSkillItem(skill)?.desc ?? '';

function valueText([first]: TacticStep['attribute_add']): string {
  if (!first) return '';
  const [, id, value] = first;
  const { name, val = '' } = returnAttrValItem(id, value);
  return `${name} +${val}`;
}
