import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { convertSkillDesByLv } from '#src/Torv/TorvEngine/EngineUI/richText/skillText';
import type { IT_skillV2 } from '#tables';
import type { DetailsView } from '../view/DetailsView';
import type { Head } from '../view/TipParts';

/** What the page that asks for a skill's tip knows of it. */
export interface SkillTipArgs {
  /** [level, star], by which the description is worked out. */
  readonly descParams?: readonly number[];
  /** Of the tactics page: 1 for a skill that is unlocked; the skill of the next level, 0 without one. */
  readonly lockState?: number;
  readonly nextSkillId?: number;
  readonly nextSkillLockState?: number;

  /** Of the gene fusion: what stands behind the name, the skill's kind, the frame of the gene. */
  readonly skill_lv?: string;
  readonly _type?: string;
  readonly imgBgSkin?: string;
}

/** Tells what a skill does, and on the tactics page what the next one will. */
export function describeSkill(
  tip: DetailsView,
  skill: IT_skillV2,
  isWorkedOut = false,
  args: SkillTipArgs = {},
): void {
  const { descParams: [level, star] = [], skill_lv = '', _type = '', imgBgSkin: frame } = args;
  const desc = isWorkedOut && skill.desc ? convertSkillDesByLv(skill.desc, level, star) : skill.desc;
  const type = args.lockState === undefined ? _type : lockOf(args.lockState);
  addSkill(tip, { ...headOf(skill), name: skill.name + skill_lv, type, ...(frame && { frame }) }, desc);
  const next = m.st.getSkillItem(args.nextSkillId);
  if (next) addSkill(tip, { ...headOf(next), type: lockOf(args.nextSkillLockState) }, next.desc);
}

const headOf = ({ name, icon = '' }: IT_skillV2): Head => ({ rare: 1, icon, name });

const lockOf = (state: number | undefined) =>
  state === 1 ? '' : { text: m.st.getLanguage(Language.TACTICS_SKILL_NO_ACT2), color: Colors.RED };

function addSkill(tip: DetailsView, head: Head, desc: string | undefined): void {
  tip.compsQueue(tip.comp_HeadBox(head));
  if (desc) tip.compsQueue(tip.comp_RichText(desc));
}
