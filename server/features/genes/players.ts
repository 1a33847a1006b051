import { behind, firstKind, genesDue, kinds } from '../../../content/tables/kit/genes';
import type { Carrier } from '../../common/heroGenes';
import type { Feature } from '../../game/Feature';

const classes = 5;

/** So many genes to choose from: half of them with a star, a third for one class only. */
const stored = (count: number) =>
  Array.from({ length: count }, (_, i) => ({
    base_id: firstKind + ((3 * i) % kinds),
    star_rank: i % 2,
    limit_id: i % 3 === 2 ? 1 + (i % classes) : 0,
  }));

/** What heroes of these levels carry who keep up with them, by their place in the squad. */
const grown = (...levels: readonly number[]): Carrier[] =>
  levels.map((level, place) => ({
    hid: place + 1,
    slots: genesDue(level).map((due) => ({
      gene: { ...due, id: 0, limit_id: 0, num: 1 },
      lv: Math.floor((level - behind) / 5),
      exp: 0,
    })),
  }));

/** Who has played for an hour has a slot to fill; the others have kept up with their levels, nearly. */
export const players = {
  hour: { genes: stored(5), heroGenes: grown(18, 17, 14) },
  rich: { genes: stored(60), heroGenes: grown(58, 57, 54, 50, 44) },
  end: { genes: stored(190), heroGenes: grown(120, 120, 120, 120, 120) },
} satisfies Feature['players'];
