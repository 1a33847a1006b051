import type { Client } from '../game/Client';
import { now } from '../game/clock';

/** Seconds that a fight takes at most, from the report to its result. */
const longest = 90;

/** Until when each has his hands full. */
const fights = new WeakMap<Client, number>();

/** Who stands neither in the city nor in the field: a fight goes on there, or a story. */
const elsewhere = new WeakSet<Client>();

/** Who has stood at home since his login. */
const settled = new WeakSet<Client>();

/** Notes that a player fights, for so many seconds at least. */
export function keepBusy(client: Client, seconds = longest): void {
  fights.set(client, Math.max(fights.get(client) ?? 0, now() + seconds));
}

/** Notes what a client tells of where its player stands; true when he has come back home, not there for the first time. */
export function stand(client: Client, isHome: boolean): boolean {
  if (!isHome) {
    elsewhere.add(client);
    return false;
  }
  // he is back sooner than it takes at most
  fights.delete(client);
  const isBack = elsewhere.delete(client) && settled.has(client);
  settled.add(client);
  return isBack;
}

/** Whether a fight or a story has the player's attention. */
export const isBusy = (client: Client): boolean => elsewhere.has(client) || (fights.get(client) ?? 0) > now();
