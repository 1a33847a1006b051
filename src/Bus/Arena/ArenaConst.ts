import { type Node, set } from '#engine';
import { UE } from '#src/Const/UE';

/** Key of the arena's window. */
export const TAB_ARENA_NAME = 'arena';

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
const starNames = ['starPos1', 'starPos2', 'starPos3'];

/** The badge of a tier. */
export const badgeOf = (tier: number): string => `uiRes/arena/icon_badges_0${8 - tier}.png`;

/** Shows the stars and the lightning of a tier on its badge. */
export function showIconEff(tier: number, badge: Node): void {
  const spots = stars[tier] ?? [];
  for (const [i, name] of starNames.entries()) {
    const [x, y] = spots[i] ?? [];
    const star = badge.getChildByName(name);
    if (!star) continue;
    star.visible = x !== undefined;
    if (x === undefined || y === undefined) continue;
    set(star, { x, y });
    m.ueMgr.show(UE.UE_ARENA_TWINKLE, star);
  }
  const lightning = badge.getChildByName('lightningPos');
  if (!lightning) return;
  lightning.visible = spots.length > 0 && tier >= lightningFrom;
  if (lightning.visible) m.ueMgr.show(UE.UE_ARENA_LINGNING, lightning);
}

/** Takes them away again. */
export function hideIconEff(badge: Node): void {
  for (const name of starNames) m.ueMgr.hide(UE.UE_ARENA_TWINKLE, badge.getChildByName(name));
  m.ueMgr.hide(UE.UE_ARENA_LINGNING, badge.getChildByName('lightningPos'));
}
