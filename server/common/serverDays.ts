import { kind } from '../game/kind';

/** A game server on which somebody has played; the server's own people live there since. */
interface ServerDay {
  readonly server_id: number;
  /** When the first player came, in seconds since 1970: all campaigns count from that day. */
  readonly since: number;
}

export const serverDays = kind<ServerDay>('villages', { server_id: 0, since: 0 });
