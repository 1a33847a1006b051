import type { PlayerRecord } from '../game/PlayerRecord';
import type { PlayerData } from '../game/Players';
import { placeOf } from './guilds';
import { socialOf } from './social';

/** What stays with a player who is written down anew: others have him in their guild and among their friends. */
export const tiesOf = (player: PlayerRecord): PlayerData => ({
  guild: placeOf(player),
  social: socialOf(player),
});
