import { type Node, set } from '#engine';
import { Language } from '#src/Const/Language';
import { UE } from '#src/Const/UE';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { format } from '#src/Torv/TorvCore/utils/format';
import type { IT_arenamatching } from '#tables';

type Spot = readonly [x: number, y: number];

/** Where the stars of a badge stand, by tier; the high tiers have lightning too. */
const stars: { readonly [tier: number]: readonly Spot[] } = {
  2: [[88, 46]],
  3: [
    [42, 46],
    [132, 46],
  ],
  4: [
    [55, 37],
    [124, 37],
    [88, 18],
  ],
  5: [[88, 37]],
  6: [
    [45, 26],
    [132, 26],
  ],
  7: [
    [45, 23],
    [132, 23],
    [88, -1],
  ],
};
const lightningFrom = 5;
/** Each place is the middle of what shows there. */
const middle = { x: 0, y: 0 };
const starNames = ['starPos1', 'starPos2', 'starPos3'];

/** The badge of a tier. */
export const badgeOf = (tier: number): string => `uiRes/arena/icon_badges_0${8 - tier}.png`;

/** Shows the stars and the lightning of a tier on its badge. */
export function showIconEff(tier: number, badge: Node | null): void {
  if (!badge) return;
  const spots = stars[tier] ?? [];
  for (const [i, name] of starNames.entries()) {
    const [x, y] = spots[i] ?? [];
    const star = badge.getChildByName(name);
    if (!star) continue;
    star.visible = x !== undefined;
    if (x === undefined || y === undefined) continue;
    set(star, { x, y });
    m.ueMgr.show(UE.UE_ARENA_TWINKLE, star, middle);
  }
  const lightning = badge.getChildByName('lightningPos');
  if (!lightning) return;
  lightning.visible = spots.length > 0 && tier >= lightningFrom;
  if (lightning.visible) m.ueMgr.show(UE.UE_ARENA_LINGNING, lightning, middle);
}

/** Takes them away again. */
export function hideIconEff(badge: Node | null): void {
  if (!badge) return;
  for (const name of starNames) m.ueMgr.hide(UE.UE_ARENA_TWINKLE, badge.getChildByName(name));
  m.ueMgr.hide(UE.UE_ARENA_LINGNING, badge.getChildByName('lightningPos'));
}

/** A tier's row. */
export const tierOf = (tier: number): IT_arenamatching | undefined =>
  m.st.table.cfg_arenamatching.rows.get(String(tier));

/** From when to when a season goes, in seconds since 1970; nothing as long as that isn't known. */
export function datesOf(begin: number, end: number): string {
  if (!begin || !end) return '';
  const dateOf = (time: number) => DateUtil.getTimeStampDate1(time, DateUtil.STYLE_7);
  return format(m.st.getLanguage(Language.ARENA_RANK_DATE), dateOf(begin), dateOf(end));
}

/** Tells the rules of a page, under the title that its button bears. */
export function showNotice(title: number): void {
  void m.common_tips.showHelp([m.st.getLanguage(title), m.st.getTxt(title) ?? '']);
}

/** Ground of a row: the first three places have one of their own. */
export const groundOf = (place: number): string =>
  place >= 1 && place <= 3 ? `uiRes/arena/lab_ranking_no${place}.png` : 'uiRes/common2/ui_row.png';

/** Medal of a place; the others show a number. */
export const medalOf = (place: number): string =>
  place <= 3 ? `uiRes/arena/lab_ranking_no${place || 1}_badge.png` : '';
