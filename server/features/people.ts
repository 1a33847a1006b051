import { byLevel, points, strength, worth } from '../../content/tables/kit/growth';
import { characterOf } from '../common/characterOf';
import type { Feature } from '../game/Feature';
import type { Game } from '../game/Game';
import { once } from '../game/once';
import { People } from '../people/People';

const peopleOf = once((game: Game) => new People(game));

/** Everybody who lives on the game servers. */
export default {
  everySecond: (game) => peopleOf(game).beat(),

  /** People don't care for each way to grow by itself: this is what all but level and rank would give them. */
  strength: {
    attributes: (player, { grade }) => {
      const rest = 0.93 * strength(grade) - 2900 * byLevel(grade) - points('rank', grade);
      return characterOf(player) && rest > 0 ? worth(rest) : [];
    },
  },
} satisfies Feature;
