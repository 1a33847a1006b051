import type { PlayerRecord } from './PlayerRecord';

/** What features keep in a player's record. Each adds the type of its part here, as it does to `Registry`. */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface PlayerParts {}

/** What each part holds for a new player. */
export const startingParts: Partial<PlayerParts> = {};

/**
 * Declares a feature's part of the player's record: `const signIn = part('signIn', { days: 0 })`, then
 * `signIn(client.player).days`. Saved players get from `start` what they lack, at every depth; `listOf` and `mapOf`
 * say what the entries of a list or map start with.
 */
export function part<Name extends keyof PlayerParts>(
  name: Name,
  start: PlayerParts[Name],
): (player: PlayerRecord) => PlayerParts[Name] {
  if (name in startingParts) throw new Error(`Two features keep a part named "${name}".`);
  startingParts[name] = start;
  return (player) => Reflect.get(player, name);
}
