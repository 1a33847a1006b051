import { counted } from '../common/counts';
import { Deed, keyOf } from '../common/deeds';
import type { Feature } from '../game/Feature';
import { raises } from './squadLevel';

/** What somebody has done until now, and how often his squad's level has risen. */
function done(squadRaises: number, deeds: { readonly [deed: number]: number }) {
  const counts = Object.entries(deeds).map(([deed, times]) => [keyOf(Number(deed)), times]);
  return { counts: counted({ ...Object.fromEntries(counts), [raises]: squadRaises }) };
}

/** Players to begin with have a past, as if they had come by playing. */
export default {
  players: {
    hour: done(2, {
      [Deed.kill]: 150,
      [Deed.wear]: 70,
      [Deed.strengthen]: 240,
      [Deed.melt]: 40,
      [Deed.promote]: 2,
      [Deed.quickBattle]: 2,
      [Deed.raiseTalent]: 16,
      [Deed.chat]: 1,
    }),
    rich: done(4, {
      [Deed.kill]: 12_000,
      [Deed.wear]: 600,
      [Deed.strengthen]: 900,
      [Deed.melt]: 700,
      [Deed.promote]: 6,
      [Deed.quickBattle]: 15,
      [Deed.raiseTalent]: 430,
      [Deed.chat]: 12,
    }),
    end: done(4, {
      [Deed.kill]: 90_000,
      [Deed.wear]: 3000,
      [Deed.strengthen]: 1900,
      [Deed.melt]: 6000,
      [Deed.promote]: 11,
      [Deed.quickBattle]: 130,
      [Deed.raiseTalent]: 900,
      [Deed.chat]: 150,
    }),
  },
} satisfies Feature;
