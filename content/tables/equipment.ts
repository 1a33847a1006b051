import type { Rows } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';
import { parts } from './kit/gearParts';
import { alloy } from './kit/goods';
import { opensAt, strength, worth, worthIn } from './kit/growth';
import { ladder } from './kit/ladder';
import { list } from './kit/list';
import { join, series } from './kit/series';

/** Positions that are strengthened alike, and what that raises. */
const strengthened = list(
  { type: 1, attribute: attack, parts: [6, 9, 10, 12] },
  { type: 2, attribute: hp, parts: [2, 3, 4, 11] },
  { type: 3, attribute: defense, parts: [5, 8] },
);

/** So many top attributes raise the master's level. */
const masterStep = 6;
/** Each piece has three at most. */
const mostTop = 3 * parts.length;

export default {
  cfg_itemequipstrengthen: join(
    strengthened.map(({ type, attribute, parts }) =>
      ladder(
        'strengthen',
        { id: 1000 * type, from: 1, every: 3, steps: 39, parts: 10, pieces: 50, pays: alloy },
        ({ n, points, price, payLevel }) => ({
          type,
          lv: n,
          parts,
          attribute: [worthIn(attribute, points)],
          item: [[alloy, price]],
          level_limit: payLevel,
        }),
      ),
    ),
  ),

  cfg_itemequiphigh: series(0, mostTop, (worn) => {
    const lvl = Math.floor(worn / masterStep);
    return {
      lvl,
      count: lvl * masterStep,
      attribute_high: lvl ? worth(0.006 * lvl * strength(40 + 12 * lvl)) : [],
    };
  }),

  cfg_melting: ladder(
    'melting',
    { id: 1, from: opensAt('melting'), every: 2, steps: 57, aDay: (level) => 200 * (level + 7) },
    ({ n, points, price }) => ({ melting: n === 57 ? 0 : price, attribute_melting: worth(points) }),
  ),
} satisfies Rows;
