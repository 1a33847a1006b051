import type { Client } from '../game/Client';
import type { Game } from '../game/Game';

/** How many others near their level players would like to meet now. */
const wanted = new WeakMap<Game, Map<Client, number>>();

/** Says that a player needs company: if too few people are awake, more of them look in for a while. */
export function needCompany(client: Client, count: number): void {
  const all = wanted.get(client.game) ?? new Map<Client, number>();
  wanted.set(client.game, all.set(client, count));
}

/** Whoever needs company and is still there, once. */
export function takeWanted(game: Game): [client: Client, count: number][] {
  const all = wanted.get(game) ?? [];
  wanted.delete(game);
  return [...all].filter(([{ role_id }]) => role_id !== undefined);
}
