import type { Client } from '../game/Client';
import type { Game } from '../game/Game';
import { once } from '../game/once';

/** How many others near their level players would like to meet now. */
const wanted = once((_: Game) => new Map<Client, number>());

/** Says that a player needs company: if too few people are awake, more of them look in for a while. */
export function needCompany(client: Client, count: number): void {
  wanted(client.game).set(client, count);
}

/** Whoever needs company and is still there, once. */
export function takeWanted(game: Game): [client: Client, count: number][] {
  const all = [...wanted(game)];
  wanted(game).clear();
  return all.filter(([{ role_id }]) => role_id !== undefined);
}
