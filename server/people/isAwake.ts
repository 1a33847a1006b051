import { SeededRandom } from '#src/Torv/TorvCore/utils/MathUtil';
import type { Character } from '../../content/people/cast';
import { dayStart, daysBetween, firstHour, now, secondsADay } from '../game/clock';

/** The hour of the day of the game; after midnight it goes on counting. */
const hourNow = (): number => firstHour + (now() - dayStart()) / 3600;

/** Whoever plays less than this, in percent, shows up every third day. */
const seldom = 10;

/** Part of his hours that somebody plays. */
const share = 0.8;

/**
 * Tells whether somebody plays at the moment: he comes for 20 to 60 minutes, again and again during his hours. It
 * follows from who he is and from the time alone, so nothing is missed while the server is off.
 */
export function isAwake({ name, pace, hours: [from, to] }: Character): boolean {
  const start = dayStart();
  const hour = hourNow();
  if (hour < from || hour >= to) return false;

  const who = Array.from(name).reduce((sum, sign) => sum + (sign.codePointAt(0) ?? 0), 0);
  const day = daysBetween(0, start);
  if (pace < seldom && (day + who) % 3 !== 0) return false;

  const random = new SeededRandom();
  random.seed = who * 100_000 + day;
  const stay = random.seededRandomInt(20, 60);
  const late = random.seededRandomInt(0, 20);
  const minute = (hour - from) * 60 - late;
  return minute >= 0 && minute % (stay / share) < stay;
}

/** Whether people can still be called: from 7 to 2 o'clock. */
export const isVisitingTime = (): boolean => hourNow() >= 7 && hourNow() < 26;

/** Whether people think of their beds. */
export const isLate = (): boolean => hourNow() >= 22;

/** When somebody's hours last ended, in seconds since 1970. */
export function lastNight({ hours: [, to] }: Character): number {
  const end = dayStart() + (to - firstHour) * 3600;
  return end < now() ? end : end - secondsADay;
}
