import { gameClock } from '#engine';
import { DateTexts } from './DateTexts';

const MS_PER_SECOND = 1000;
const MS_PER_MINUTE = 60_000;
const MS_PER_HOUR = 3_600_000;
const MS_PER_DAY = 86_400_000;

/** ms by which a tick may come before its second is over: frames don't begin on time. */
const early = 100;

/** The server's clock, instants of its day and week, countdowns; and the texts of times, which it inherits. */
export class DateUtil extends DateTexts {
  static readonly MS_PER_SECOND = MS_PER_SECOND;
  static readonly MS_PER_MINUTE = MS_PER_MINUTE;
  static readonly MS_PER_HOUR = MS_PER_HOUR;
  static readonly MS_PER_DAY = MS_PER_DAY;

  /** What the server's clock is ahead of the device's, in milliseconds. */
  static _serverTime = 0;

  static setServerTime(ms: number): void {
    DateUtil._serverTime = ms - Date.now();
  }

  /** Now by the server's clock, in milliseconds. */
  static get serverTime(): number {
    return Date.now() + DateUtil._serverTime;
  }

  /** The last millisecond of the server's week, which ends on Sunday. */
  static getLastSundayTime(): number {
    const end = new Date(DateUtil.serverTime);
    end.setDate(end.getDate() + ((7 - end.getDay()) % 7));
    return end.setHours(23, 59, 59, 999);
  }

  /** Device time since a time of the server's day, below 0 when that is to come; hour 29 is 5 tomorrow. */
  static getTimeInADay(hour: number, minute = 0, second = 0): number {
    return Date.now() - DateUtil.getTodayTick(hour, minute, second);
  }

  /** The time stamp of a time of the server's day. */
  static getTodayTick(hour: number, minute: number, second: number): number {
    return new Date(DateUtil.serverTime).setHours(hour, minute, second);
  }

  /** How long it is until next Monday by the device, as a date with that time stamp. */
  static calcWeekFirstDay(): Date {
    const now = new Date();
    const daysAfterToday = (7 - now.getDay()) % 7;
    const passed =
      now.getHours() * MS_PER_HOUR + now.getMinutes() * MS_PER_MINUTE + now.getSeconds() * MS_PER_SECOND;
    return new Date((daysAfterToday + 1) * MS_PER_DAY - passed);
  }

  /**
   * Calls with the seconds left, now and once a second, 0 included. Only a whole start above 0 ends by itself.
   * Several countdowns of one owner run side by side.
   */
  static countdown(owner: object, seconds: number, action: (left: number) => void): void {
    count(owner, seconds, 1, MS_PER_SECOND, action);
  }

  /** The same with milliseconds, in steps of 100. */
  static countdownMs(owner: object, ms: number, action: (left: number) => void): void {
    count(owner, ms, 100, 100, action);
  }

  /**
   * Calls with the seconds until a moment (`end`, in ms by the server's clock), now and once a second, 0 included. They
   * pass while the game is out of sight, too.
   */
  static countdownTo(owner: object, end: number, action: (left: number) => void): void {
    const tick = () => {
      const left = Math.max(0, Math.ceil((end - DateUtil.serverTime - early) / MS_PER_SECOND));
      if (left === 0) gameClock.clear(owner, tick);
      action(left);
    };
    gameClock.loop(MS_PER_SECOND, owner, tick);
    tick();
  }

  /** Stops every timer that the owner has on the game clock, whatever it is for. */
  static countdownClearAll(owner: object): void {
    gameClock.clearAll(owner);
  }
}

function count(
  owner: object,
  start: number,
  step: number,
  period: number,
  action: (left: number) => void,
): void {
  let left = start;
  const tick = () => {
    left -= step;
    if (left === 0) gameClock.clear(owner, tick);
    action(left);
  };
  gameClock.loop(period, owner, tick);
  action(left);
}
