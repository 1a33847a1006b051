import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import type { Pairs } from '#src/Its/Goods';
import { format } from '#src/Torv/TorvCore/utils/format';
import { convertSkillDesByLv } from '#src/Torv/TorvEngine/EngineUI/richText/skillText';
import type { IT_gene, IT_skillV2 } from '#tables';
import { geneThing } from '../../Common/goods/things';
import type { DetailsView } from '../view/DetailsView';
import { entryOf } from './text';

/** A gene kind, with the star and the level that a gene has, and the only class that may carry it. */
export type Gene = readonly [id: number, star: number, level: number, classId?: number];

/** Value of `skill_type` for skills that the fighter casts. */
const active = 1;

/** Tells what a gene does, for whom it is, and which others go well with it. */
export function describeGene(tip: DetailsView, gene: IT_gene, [, star, level, classId]: Gene): void {
  const { name, icon, role_limit, skill_id, match = [] } = gene;
  const grade = m.st.getGeneLvItem(level);
  // without a star a gene doesn't grow
  const stars = star > 0 ? m.st.getGeneFuseItem(star) : undefined;
  const text = (id: number): string => m.st.getLanguage(id);
  const owner = classId || role_limit;
  const forWhom = owner ? m.st.getProfessionName(owner) : text(Language.GENE_COMMON);
  const group = (name: number, attributes: Pairs) => {
    const gains = attributes.filter(([, gain]) => gain > 0);
    tip.clipQueue(tip.comp_TextBox(text(name), tip.attributeParse(gains)));
  };

  tip.compsQueue(
    tip.comp_HeadBox({
      rare: grade?.quality ?? 1,
      icon,
      name: { text: `${format(text(Language.COM_GRADE), level)}·${name}`, color: Colors.WHITE_BRIGHT },
      type: text(Language.GENE_LIMIT_JOB) + forWhom,
      condition: format(text(Language.GENE_LIMIT_LV), grade?.hero_lv ?? 0),
      stars: star,
    }),
  );
  if (grade) group(Language.EQU_GENE_LEVEL, grade.attribute);
  if (stars) group(Language.EQU_GENE_STAR, stars.attribute);
  tip.clipQueue(tip.comp_TextBox(text(Language.EQU_GENE_DES)));
  describeEffect(tip, m.st.getSkillItem(skill_id), level, star);
  const things = match.flatMap(geneThing);
  if (things.length > 0) {
    tip.clipQueue(tip.comp_TextBox(text(Language.EQU_GENE_MATCH)));
    tip.clipQueue(tip.comp_Things(things));
  }
  tip.clipQueue(tip.comp_RichText(text(stars ? Language.GENE_GRADE : Language.GENE_GRADE_NONE)));
}

function describeEffect(tip: DetailsView, skill: IT_skillV2 | undefined, level: number, star: number): void {
  const lines = [convertSkillDesByLv(skill?.desc, level, star)];
  const green = (text: string): string => `<span color='${Colors.GREEN}'>${text}</span>`;
  if (skill) {
    const kinds = Language.GENE_SKILL_TYPE;
    lines.push(`${entryOf(kinds, 0)}: ${green(entryOf(kinds, skill.skill_type + 1))}`);
    if (skill.skill_type === active && skill.cd) lines.push(`冷却时间: ${green(`${skill.cd}秒`)}`);
  }
  for (const line of lines) tip.clipQueue(tip.comp_RichText(line));
}
