import { realClock } from '#engine';
import type { HeardId, ReplyOf, RequestOf, SentId } from './INet';
import { NetReturnCode } from './NetReturnCode';
import { resultCode } from './resultCode';

/** Ids that are asked for and answered. */
export type AskedId = SentId & HeardId;

/** How a request ended. */
export type Answer<Data> =
  | { readonly ok: true; readonly data: Data; readonly code: number; readonly timedOut: false }
  | {
      readonly ok: false;
      readonly data: Data | undefined;
      /** Id of the error text. */
      readonly code: number | undefined;
      readonly timedOut: boolean;
    };

/**
 * Asks the game server. What comes first settles it, the reply or the time-out. A line that was gone for a while brings
 * the reply all the same: `learn` hears of each success, in time or late.
 */
export function ask<Id extends AskedId>(
  id: Id,
  payload: RequestOf<Id>,
  learn?: (data: ReplyOf<Id>, isLate: boolean) => void,
): Promise<Answer<ReplyOf<Id>>> {
  return new Promise((settle) => {
    let isLate = false;
    m.netMgr.request(
      id,
      payload,
      ({ data }) => {
        const code = resultCode(data);
        if (code === NetReturnCode.SUCCES) {
          settle({ ok: true, data, code, timedOut: false });
          learn?.(data, isLate);
        } else settle({ ok: false, data, code, timedOut: false });
      },
      () => {
        isLate = true;
        settle({ ok: false, data: undefined, code: undefined, timedOut: true });
      },
    );
  });
}

/** Time in ms after which something that could not be had may be asked for again. */
const retryAfter = 30_000;

/** For each key, when it may be asked for again. */
const nextTry = new Map<string, number>();

/**
 * Fetches data that a red dot needs, as often as it is called: one request at a time, none after the first
 * success, and the next one at the earliest 30 s after a failure.
 */
export async function askOnce(key: string, fetch: () => Promise<{ readonly ok: boolean }>): Promise<void> {
  if ((nextTry.get(key) ?? 0) > realClock.now) return;
  nextTry.set(key, Number.POSITIVE_INFINITY);
  const isOk = await fetch().then(
    ({ ok }) => ok,
    (error) => {
      ELog.e(`Could not fetch ${key}`, error);
      return false;
    },
  );
  if (!isOk) nextTry.set(key, realClock.now + retryAfter);
}
