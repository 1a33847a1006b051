import type { Game } from '../game/Game';
import { Person } from './Person';

/** The people of a game server who are awake. */
export function awakeOn(game: Game, server_id: number): Person[] {
  return [...game.playing(server_id)].filter((client) => client instanceof Person);
}
