import type { Rows } from '#src/Its/tables';
import { list } from './kit/list';

/** The tiers from the lowest, with their colours. */
const tiers = list(
  ['锈铁', '#b98a6a'],
  ['青铜', '#d39a4c'],
  ['白银', '#cfd8e0'],
  ['黄金', '#ffc332'],
  ['铂金', '#8fe3d6'],
  ['钛金', '#6db8ff'],
  ['传奇', '#ff7a4a'],
);

/** Score at which a tier begins; there is none above the end of the last one. */
const from = (tier: number) => (tier === 1 ? 1 : tier > tiers.length ? 2500 : 900 + 100 * tier);

/** Honour that a season gives: [first place, last place, amount]. */
const prizes = list([1, 1, 600], [2, 2, 500], [3, 3, 400], [4, 10, 300], [11, 20, 200], [21, 200, 100]);

export default {
  cfg_arenamatching: Object.fromEntries(
    tiers.map(([name, color], i) => [
      i + 1,
      { ranking: [from(i + 1), from(i + 2) - 1], name: `[t=color:${color}]${name}[/t]`, award: 20 * (i + 1) },
    ]),
  ),
  cfg_arenarewards: Object.fromEntries(
    prizes.map(([first = 0, last = 0, award = 0], i) => [i + 1, { ranking: [first, last], award }]),
  ),
} satisfies Rows;
