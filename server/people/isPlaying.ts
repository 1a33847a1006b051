import { characterOf } from '../common/characterOf';
import type { Game } from '../game/Game';

/** Whether somebody is there who isn't one of the people. */
export function isPlaying(game: Game, role_id: number): boolean {
  const player = game.clientOf(role_id)?.player;
  return player !== undefined && !characterOf(player);
}
