import type { Label, ProgressBar, RichText } from '#engine';
import { experienceAYuan } from '#src/Const/experienceAYuan';
import { Language } from '#src/Const/Language';

interface Progress {
  readonly lab_grade: Label;
  readonly pro_cur: ProgressBar;
  readonly pro_vaule: Label;
  readonly title: RichText;
}

/** Texts around the money that is missing for the next grade, and the one that stands alone at the last. */
interface Words {
  readonly before: number;
  readonly after: number;
  readonly last: number;
}

const amber = (text: string): string => `<span color='#FC9A30'>${text}</span>`;

/** Shows how far the player is on the way to his next VIP grade; tells whether there is one. */
export function drawProgress({ lab_grade, pro_cur, pro_vaule, title }: Progress, words: Words): boolean {
  const { vipGrade, vipExp } = m.vip;
  const need = m.st.getVipLVData(vipGrade)?.exp_need ?? 0;
  const isOpen = vipExp < need;
  lab_grade.text = String(vipGrade);
  pro_cur.value = isOpen ? vipExp / need : 1;
  pro_vaule.text = isOpen ? `${vipExp}/${need}` : 'Max';
  const text = (id: number): string => m.st.getLanguage(id);
  const money = Math.max(0, Math.ceil((need - vipExp) / experienceAYuan));
  title.markup =
    vipGrade === m.st.getAllVipLVData().size - 1
      ? text(words.last)
      : text(words.before) +
        amber(`${money}${text(Language.VIP_UPGRADE_TIP_CHANRGE_INFO_2)}`) +
        text(words.after) +
        amber(`VIP${vipGrade + 1}`);
  return isOpen;
}
