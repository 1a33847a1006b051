import { Colors } from '#src/Const/Colors';
import type { GeneItem } from '../GeneRecords';
import { skillDamage } from '../skillDamage';

const warm = '#FC9A30';
const colored = (color: string, text: string) => `<span color='${color}'>${text}</span>`;
const arrow = "<img src='uiRes/headicon/ty_arrow_up.png' width='16' height='20'></img>";

/** What a gene is about, what its skill hits for, and what so many more levels add to that. */
export function damageText({ base_id, strg_rank }: GeneItem, levels: number): string {
  const gene = m.st.GetGeneItemData(base_id);
  if (!gene) return '';
  const own = gene.addskill_type === 1 ? Number(m.st.getSkillItem(gene.skill_id)?.hurt1_true ?? 1) : 0;
  const now = skillDamage(gene, strg_rank);
  const more = skillDamage(gene, strg_rank + levels) - now;
  const gain = more > 0 ? colored(Colors.GAIN, `(${arrow}${more})`) : '';
  return `${gene.dec}<br>${colored(warm, `额外附加${own + now}`)}${gain}${colored(warm, '点伤害')}`;
}
