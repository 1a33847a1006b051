import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';

/** Whom a player knows, by their `role_id`. */
interface Social {
  friends: number[];
  /** The latest first. */
  blocked: number[];
  /** Who would like to be a friend. */
  applications: { readonly role_id: number; readonly time: number }[];
  /** The latest first. */
  contacts: Contact[];
}

/** Somebody with whom lines were exchanged. */
export interface Contact {
  readonly role_id: number;
  /** Of the last line, in seconds since 1970. */
  time: number;
  isUnread: boolean;
}

declare module '../game/part' {
  interface PlayerParts {
    social: Social;
  }
}

export const socialOf = part('social', {
  friends: [],
  blocked: [],
  applications: listOf({ role_id: 0, time: 0 }),
  contacts: listOf<Contact>({ role_id: 0, time: 0, isUnread: false }),
});

/** Whether nothing that somebody says or asks may reach the player. */
export const hasBlocked = (player: PlayerRecord, role_id: number): boolean =>
  socialOf(player).blocked.includes(role_id);
