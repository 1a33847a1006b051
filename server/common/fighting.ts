import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { Deed, happened } from './deeds';

/** Seconds that a fight takes at most, from the report to its result. */
const longest = 90;

/** Until when each has his hands full. */
const fights = new WeakMap<Client, number>();

/** Counts that a player goes into a fight, by its kind of instance. */
export function entered(client: Client, kind: number, several = 1): void {
  happened(client, Deed.enter, several, kind);
  keepBusy(client);
}

/** The same for a fight that counts for nothing. */
export function keepBusy(client: Client): void {
  fights.set(client, now() + longest);
}

/** Whether a player may still be in a fight that he has begun. */
export const isFighting = (client: Client): boolean => (fights.get(client) ?? 0) > now();
