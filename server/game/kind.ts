import type { Game } from './Game';
import { once } from './once';
import type { Records } from './Records';

/**
 * Declares a kind of records, such as guilds: `const guilds = kind<Guild>('guilds', { … })`, then `guilds(game).get(id)`.
 * `start` is what a record holds unless told otherwise; saved ones get from it what they lack.
 */
export function kind<Content extends object>(name: string, start: Content): (game: Game) => Records<Content> {
  return once(({ store }) => store.open(name, start));
}
