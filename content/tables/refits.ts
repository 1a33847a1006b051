import type { Rows, Written } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';
import { refitParts } from './kit/goods';
import { worthIn } from './kit/growth';
import { ladder } from './kit/ladder';
import { mountLevels, stretch, stretchPrice } from './kit/mounts';
import { join } from './kit/series';

/** What the eight parts raise for each class, from the engine to the brakes. */
const raises: readonly (readonly number[])[] = [
  [hp, defense, hp, defense, hp, defense, attack, hp],
  [attack, hp, attack, defense, attack, hp, attack, defense],
  [hp, attack, defense, hp, attack, defense, hp, attack],
  [attack, defense, hp, attack, hp, attack, defense, hp],
  [defense, attack, attack, hp, defense, attack, hp, attack],
];
const parts = 8;
/** Mounts that the first steps need: as many as driving asks for when refitting opens. */
const firstLimit = 3;

/** The levels of one part for one class; each is worth at least a little more than the one before. */
function levelsOf(hero_id: number, part_id: number, raised: number) {
  const id = 10_000 * hero_id + 100 * part_id;
  let value = -1;
  return ladder(
    'refit',
    { id, every: 1, steps: 60, parts, pieces: raises.length * parts, pays: refitParts },
    ({ n, level, points }): Written<'cfg_rideRefit'> => {
      value = Math.max(value + 1, worthIn(raised, points)[1]);
      return {
        ride_refit_lv: id + n,
        hero_id,
        part_id,
        lv: n,
        item_cost: [[refitParts, stretchPrice(refitParts, level - n, n, raises.length * parts)]],
        num_limit: Math.min(mountLevels.length, firstLimit + Math.floor(n / stretch)),
        previous_lv_limit: part_id > 1 ? n - (n % stretch) : 0,
        attribute: [[raised, value]],
      };
    },
  );
}

export default {
  cfg_rideRefit: join(
    raises.flatMap((ofClass, i) => ofClass.map((raised, j) => levelsOf(i + 1, j + 1, raised))),
  ),
} satisfies Rows;
