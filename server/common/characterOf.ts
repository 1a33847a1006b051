import { type Character, cast } from '../../content/people/cast';
import type { PlayerRecord } from '../game/PlayerRecord';

/** Accounts of the people, in the order of the cast: between those of seats and those of players. */
export const firstAccount = 9001;

/** Tells who of the people a player is. */
export function characterOf({ account_id }: PlayerRecord): Character | undefined {
  return cast[account_id - firstAccount];
}
