import { dayStart, daysBetween, now } from '../game/clock';
import type { Game } from '../game/Game';
import { kind } from '../game/kind';

/** A game server on which somebody has played; the server's own people live there since. */
interface ServerDay {
  readonly server_id: number;
  /** When the first player came, in seconds since 1970: all campaigns count from that day. */
  readonly since: number;
  /** Days of the game on which somebody has played: the server's own people train on these only. */
  days: number;
  /** When the last of them began. */
  last: number;
}

export const serverDays = kind<ServerDay>('villages', { server_id: 0, since: 0, days: 0, last: 0 });

/** Counts the present day for a game server on which somebody plays; tells whether nobody ever did before. */
export function countDay(game: Game, server_id: number): boolean {
  const known = serverDays(game).get(server_id);
  const day = known ?? serverDays(game).set(server_id, { server_id, since: now() });
  const today = dayStart();
  if (day.last !== today) {
    // a world that hasn't counted them yet begins with all its days
    day.days = day.last ? day.days + 1 : 1 + daysBetween(dayStart(day.since), today);
    day.last = today;
  }
  return !known;
}
