import { kind } from '../game/kind';

/** A game server on which people live. */
interface Village {
  readonly server_id: number;
  /** When the first player came, in seconds since 1970. */
  readonly since: number;
}

export const villages = kind<Village>('villages', { server_id: 0, since: 0 });
