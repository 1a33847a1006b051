import type { Game } from './Game';
import { once } from './once';
import type { Records } from './Records';

const kinds: ((game: Game) => unknown)[] = [];

/** Reads the records of all kinds, so that a start tells what is wrong with them. */
export function openKinds(game: Game): void {
  for (const open of kinds) open(game);
}

/**
 * Declares a kind of records, such as guilds: `const guilds = kind<Guild>('guilds', { … })`, then `guilds(game).get(id)`.
 * `start` is what a record holds unless told otherwise; saved ones get from it what they lack.
 */
export function kind<Content extends object>(name: string, start: Content): (game: Game) => Records<Content> {
  const open = once(({ store }: Game) => store.open(name, start));
  kinds.push(open);
  return open;
}
