import { set } from '#engine';
import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import { merged } from '../../Common/goods/merged';
import type { Attributes } from '../../Common/growth/Ladder';

/** Tells in a tip what all titles add that the player has won. */
export async function tellAttributes(): Promise<void> {
  const tip = await m.tip_m.detailPanel();
  if (!tip) return;
  tip.clearPanel();
  const titles = m.epithet.activatedEpithetId;
  if (titles.length === 0) {
    const text = m.st.getLanguage(Language.EPITHET_NONE_ACTIVATED);
    tip.clipQueue(set(tip.comp_Label(text), { centerX: 0 }));
  } else {
    const heading = format(m.st.getLanguage(Language.EPITHET_ALL_ACTIVATED), titles.length);
    tip.clipQueue(tip.comp_TextBox(heading, tip.attributeParse(sumOf(titles))));
  }
  await tip.buildView();
}

/** By attribute, in the order of their ids. */
function sumOf(titles: readonly number[]): Attributes {
  const { rows } = m.st.table.cfg_title;
  const gains = titles.flatMap((id) => rows.get(String(id))?.activation_attributes ?? []);
  return merged(gains).toSorted(([a], [b]) => a - b);
}
