import type { Client } from '../game/Client';
import { dayStart, now, weekStart } from '../game/clock';
import { part } from '../game/part';
import { whole } from './whole';

/**
 * How long a count holds: day and week begin at 05:00, a run of something has its number, and so many seconds
 * begin with the first count.
 */
export type Period = 'day' | 'week' | 'ever' | { readonly run: number } | { readonly seconds: number };

interface Count {
  times: number;
  /** The moment or the run that it belongs to; a later one begins anew. */
  since: number;
}

declare module '../game/part' {
  interface PlayerParts {
    /** By key and kind of period. */
    counts: Record<string, Count>;
  }
}

const countsOf = part('counts', {});

/** How often something has happened in the period. */
export function times({ player }: Pick<Client, 'player'>, key: string, period: Period): number {
  const held = countsOf(player)[nameOf(key, period)];
  return held && held.since === beginOf(period, held) ? held.times : 0;
}

/** When the present count began, in seconds since 1970. */
export function countedSince({ player }: Pick<Client, 'player'>, key: string, period: Period): number {
  return countsOf(player)[nameOf(key, period)]?.since ?? 0;
}

/** Counts that something happened; tells how often it has in the period. */
export function count(client: Pick<Client, 'player'>, key: string, period: Period, more = 1): number {
  const all = countsOf(client.player);
  const name = nameOf(key, period);
  const total = times(client, key, period) + whole(more);
  all[name] = { times: total, since: beginOf(period, all[name]) };
  return total;
}

/** Counts to begin with: how often each thing has happened until now, or today. */
export function counted(
  counts: { readonly [key: string]: number },
  period: 'day' | 'ever' = 'ever',
): Record<string, Count> {
  const since = beginOf(period);
  return Object.fromEntries(
    Object.entries(counts).map(([key, times]) => [nameOf(key, period), { times, since }]),
  );
}

function nameOf(key: string, period: Period): string {
  return `${key} ${typeof period === 'string' ? period : Object.keys(period)}`;
}

/** When the present period began. */
function beginOf(period: Period, held?: Count): number {
  if (period === 'ever') return 0;
  if (period === 'day') return dayStart();
  if (period === 'week') return weekStart();
  if ('run' in period) return period.run;
  // a clock that was ahead must not stretch the period
  const isRunning = held && held.since <= now() && now() < held.since + period.seconds;
  return isRunning ? held.since : now();
}
