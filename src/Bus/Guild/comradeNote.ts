import type { vorlane_pt } from '#messages';

/** Fills the note on a page with the member who was the last to do something there; `word` says what it was. */
export function comradeNote(
  latest: readonly vorlane_pt.Pt_Role_position[] = [],
  word: (about: number) => string,
) {
  const [comrade] = latest;
  if (!comrade) return { visible: false };
  const { name, hero_id, about } = comrade;
  const head = m.st.GetHeroHeadRes(hero_id) ?? m.YMain.default_skin;
  return { visible: true, data: { head, who: name, word: word(about) } };
}
