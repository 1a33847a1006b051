import type { Game } from './Game';
import type { Records } from './Records';

/**
 * Declares a kind of records, such as guilds: `const guilds = kind<Guild>('guilds', { … })`, then `guilds(game).get(id)`.
 * `start` is what a record holds unless told otherwise; saved ones get from it what they lack.
 */
export function kind<Content extends object>(name: string, start: Content): (game: Game) => Records<Content> {
  const opened = new WeakMap<Game, Records<Content>>();
  return (game) => {
    const records = opened.get(game) ?? game.store.open(name, start);
    opened.set(game, records);
    return records;
  };
}
