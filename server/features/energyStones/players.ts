import { holeCount, partOf } from '#src/Bus/EnergyStone/stoneRules';
import { elements, stoneItem, stoneParts } from '../../../content/tables/kit/energyStones';
import { opensAt } from '../../../content/tables/kit/growth';
import type { Feature } from '../../game/Feature';

/** Holes in the order in which they are opened here. */
const order = [2, 3, 4, 5, 6, 7, 1, 8, 9, 10];

/** So many stones to choose from. */
const stored = (count: number, rare: (place: number) => number) => ({
  bag: Array.from({ length: count }, (_, i) => ({
    id: 0,
    item_id: stoneItem(1 + (i % stoneParts.length), 1 + (i % elements.length), rare(i)),
  })),
  breaksDown: false,
  upTo: 3,
});

/** What heroes of these levels wear, by their place in the squad: a stone in each open hole but `free` of them. */
const grown = (rare: number, free: number, ...levels: readonly number[]) =>
  levels.map((level, place) => {
    const open = order.slice(0, Math.min(holeCount, 2 + Math.floor((level - opensAt('stones')) / 2)));
    return {
      hid: place + 1,
      holes: open.map((hole_id, i) => {
        const alike = stoneParts.flatMap(([, , part], kind) => (part === partOf(hole_id) ? kind + 1 : []));
        const before = open.slice(0, i).filter((other) => partOf(other) === partOf(hole_id)).length;
        const item_id = stoneItem(alike[before] ?? 0, 1 + (place % elements.length), rare);
        const isFree = i >= open.length - free;
        return {
          hole_id,
          stone: isFree ? null : { id: 0, item_id },
          level: Math.floor((level - opensAt('stones')) / 2),
        };
      }),
    };
  });

/** Whoever is rich has a hole to fill in each hero, and better stones than those that he wears. */
export const players = {
  rich: { stones: stored(40, (i) => (i % 4 ? 3 : 4)), heroStones: grown(3, 1, 58, 57, 54, 50, 44) },
  end: { stones: stored(80, (i) => 3 + (i % 3)), heroStones: grown(5, 0, 120, 120, 120, 120, 120) },
} satisfies Feature['players'];
