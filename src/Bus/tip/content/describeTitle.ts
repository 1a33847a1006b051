import { Language } from '#src/Const/Language';
import type { IT_title } from '#tables';
import type { DetailsView } from '../view/DetailsView';
import { partsOf } from './text';

/** Tells what a title gives, once it is won and while it is worn, and how to win it. */
export function describeTitle(
  tip: DetailsView,
  { title_path, activation_attributes, wear_attributes, title_access }: IT_title,
): void {
  tip.clipQueue(tip.comp_Image(title_path));
  for (const [name, lines] of [
    [Language.EQU_EPITHET_ACTIVATED, tip.attributeParse(activation_attributes)],
    [Language.EQU_EPITHET_WEAR, tip.attributeParse(wear_attributes)],
    [Language.EQU_ACESS, partsOf(title_access)],
  ] as const) {
    tip.clipQueue(tip.comp_TextBox(m.st.getLanguage(name), lines));
  }
}
