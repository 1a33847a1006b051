import { gameClock } from '#engine';
import { DateStyle } from './DateStyle';
import { StringUtil } from './StringUtil';

const TO_SECOND = 0;
const TO_MINUTE = 1;
const TO_HOUR = 2;
const TO_DAY = 3;
const TO_MONTH = 4;
const TO_YEAR = 5;

const MS_PER_SECOND = 1000;
const MS_PER_MINUTE = 60_000;
const MS_PER_HOUR = 3_600_000;
const MS_PER_DAY = 86_400_000;

const FORMAT_1 = StringUtil.timeStr1;
const FORMAT_2 = [':', ':', ':', ':', ':', ':'];
const FORMAT_3 = StringUtil.dateStr1;
const STYLE_1 = new DateStyle(FORMAT_1, TO_SECOND, TO_HOUR, false);

/** Server clock, texts of durations and dates, and countdowns. Times are milliseconds unless a name says seconds. */
export class DateUtil {
  static readonly TO_SECOND = TO_SECOND;
  static readonly TO_MINUTE = TO_MINUTE;
  static readonly TO_HOUR = TO_HOUR;
  static readonly TO_DAY = TO_DAY;
  static readonly TO_MONTH = TO_MONTH;
  static readonly TO_YEAR = TO_YEAR;

  static readonly MS_PER_SECOND = MS_PER_SECOND;
  static readonly MS_PER_MINUTE = MS_PER_MINUTE;
  static readonly MS_PER_HOUR = MS_PER_HOUR;
  static readonly MS_PER_DAY = MS_PER_DAY;

  /** Seconds per unit. */
  static readonly mul: readonly number[] = [1, 60, 3600, 86_400, 2_592_000, 31_104_000];
  /** Units per next unit. */
  static readonly mod: readonly number[] = [60, 60, 24, 30, 12, 1];

  static readonly FORMAT_1 = FORMAT_1;
  static readonly FORMAT_2: readonly string[] = FORMAT_2;
  static readonly FORMAT_3 = FORMAT_3;

  /** Hours, minutes, seconds: "1时2分5". */
  static readonly STYLE_1 = STYLE_1;
  /** Days to seconds: "0天1时2分5". */
  static readonly STYLE_2 = new DateStyle(FORMAT_1, TO_SECOND, TO_DAY, false);
  /** "01:02:05" */
  static readonly STYLE_3 = new DateStyle(FORMAT_2, TO_SECOND, TO_HOUR, true);
  /** "62分5" */
  static readonly STYLE_4 = new DateStyle(FORMAT_1, TO_SECOND, TO_MINUTE, false);
  /** "1时2" */
  static readonly STYLE_5 = new DateStyle(FORMAT_1, TO_MINUTE, TO_HOUR, false);
  /** "0天1" */
  static readonly STYLE_6 = new DateStyle(FORMAT_1, TO_HOUR, TO_DAY, false);
  /** A date with its hour: "3月5日9". */
  static readonly STYLE_7 = new DateStyle(FORMAT_3, TO_HOUR, TO_MONTH, false);

  /** "01:02:05" */
  static readonly TIME_FORMAT_1 = 1;
  /** A time stamp: "2024-3-5 9:7:3". */
  static readonly TIME_FORMAT_2 = 2;
  /** Minutes and seconds, without the hours: "02:05". */
  static readonly TIME_FORMAT_3 = 3;
  /** An age: "59分钟前". */
  static readonly TIME_FORMAT_4 = 4;
  /** The first units of "0天01时02分05秒". */
  static readonly TIME_FORMAT_5 = 5;
  /** Time of day of a time stamp: "09:07:03". */
  static readonly TIME_FORMAT_6 = 6;
  /** The largest unit alone: "2天". */
  static readonly TIME_FORMAT_7 = 7;
  /** A time stamp: "2024-3-5 9:07". */
  static readonly TIME_FORMAT_8 = 8;
  /** "01时02分05秒" */
  static readonly TIME_FORMAT_9 = 9;
  /** "62分05秒" */
  static readonly TIME_FORMAT_10 = 10;
  /** The first units of "0天01:02:05". */
  static readonly TIME_FORMAT_11 = 11;
  /** Empty. */
  static readonly TIME_FORMAT_12 = 12;

  /** What the server's clock is ahead of the device's. */
  static _serverTime = 0;

  static setServerTime(ms: number): void {
    DateUtil._serverTime = ms - Date.now();
  }

  static get serverTime(): number {
    return Date.now() + DateUtil._serverTime;
  }

  /** Seconds by one of the numbered formats; `showLength` is the number of units of formats 5 and 11. */
  static getFormatBySecond(second: number, type = 1, showLength = 2): string {
    const write = FORMATS[type];
    return write ? write(second * MS_PER_SECOND, showLength) : '';
  }

  static format_1(ms: number): string {
    const { hours, minutes, seconds } = split(ms);
    return [hours, minutes, seconds].map(DateUtil.formatTimeNum).join(':');
  }

  static format_2(stamp: number): string {
    const date = new Date(stamp);
    return `${day(date)} ${date.getHours()}:${date.getMinutes()}:${date.getSeconds()}`;
  }

  static format_3(ms: number): string {
    const { minutes, seconds } = split(ms);
    return [minutes, seconds].map(DateUtil.formatTimeNum).join(':');
  }

  static format_4(ms: number): string {
    const { hours, minutes } = split(ms);
    if (hours < 1) return minutes + StringUtil.timeStr4;
    return hours < 24 ? hours + StringUtil.timeStr5 : Math.floor(hours / 24) + StringUtil.timeStr6;
  }

  static format_5(ms: number, showLength = 2): string {
    return writeUnits(ms, StringUtil.timeStr7, showLength);
  }

  static format_6(stamp: number): string {
    const date = new Date(stamp);
    return [date.getHours(), date.getMinutes(), date.getSeconds()].map(DateUtil.formatTimeNum).join(':');
  }

  static format_7(ms: number): string {
    const { hours } = split(ms);
    if (hours < 1) return StringUtil.timeStr8;
    return hours < 24 ? hours + StringUtil.timeStr9 : Math.floor(hours / 24) + StringUtil.timeStr10;
  }

  static format_8(stamp: number): string {
    const date = new Date(stamp);
    return `${day(date)} ${date.getHours()}:${DateUtil.formatTimeNum(date.getMinutes())}`;
  }

  static format_9(ms: number): string {
    const [hours, minutes, seconds] = DateUtil.format_1(ms).split(':');
    return hours + StringUtil.timeStr11 + minutes + StringUtil.timeStr12 + seconds + StringUtil.timeStr3;
  }

  static format_10(ms: number): string {
    const { hours, minutes, seconds } = split(ms);
    const { formatTimeNum } = DateUtil;
    return (
      formatTimeNum(hours * 60 + minutes) + StringUtil.timeStr2 + formatTimeNum(seconds) + StringUtil.timeStr3
    );
  }

  static format_11(ms: number, showLength = 2): string {
    return writeUnits(ms, StringUtil.timeStr13, showLength);
  }

  /** At least two digits. */
  static formatTimeNum(value: number): string {
    return value >= 10 ? `${value}` : `0${value}`;
  }

  /** A duration in seconds. The highest unit takes whatever is left: 100 hours are "100:00:00". */
  static getFormatTimeByStyle(seconds: number, style = STYLE_1): string {
    const total = Math.floor(checked(seconds));
    return write(
      style,
      DateUtil.mul.map((size, unit) => {
        const field = Math.floor(total / size);
        return unit === style.to ? field : field % (DateUtil.mod[unit] ?? 1);
      }),
    );
  }

  /** A duration in milliseconds. */
  static getFormatTimeByStyle1(ms: number, style = STYLE_1): string {
    return DateUtil.getFormatTimeByStyle(ms / MS_PER_SECOND, style);
  }

  /** The local date and time of a time stamp. */
  static getTimeStampDate(stamp: number, style = STYLE_1): string {
    const date = new Date(checked(stamp));
    return write(style, [
      date.getSeconds(),
      date.getMinutes(),
      date.getHours(),
      date.getDate(),
      date.getMonth() + 1,
      date.getFullYear(),
    ]);
  }

  /** The local date and time of a Unix time in seconds. */
  static getTimeStampDate1(seconds: number, style = STYLE_1): string {
    return DateUtil.getTimeStampDate(seconds * MS_PER_SECOND, style);
  }

  /** A fraction as a percentage: two digits below 1 ("05%"), exact from there on ("150%"). */
  static toPercent(fraction: number): string {
    const rounded = Math.max(0, fraction).toFixed(2);
    if (fraction < 1 && rounded !== '1.00') return `${rounded.slice(2)}%`;
    return `${Number((Math.max(1, fraction) * 100).toPrecision(12))}%`;
  }

  /** Last millisecond of the server's week, which ends on Sunday. */
  static getLastSundayTime(): number {
    const end = new Date(DateUtil.serverTime);
    end.setHours(23, 59, 59, 999);
    return end.getTime() + ((7 - end.getDay()) % 7) * MS_PER_DAY;
  }

  /** Device time since a time of the server's day, below 0 when it is still to come; hour 29 is 5 tomorrow. */
  static getTimeInADay(hour: number, minute = 0, second = 0): number {
    return Date.now() - DateUtil.getTodayTick(hour, minute, second);
  }

  /** Time stamp of a time of the server's day. */
  static getTodayTick(hour: number, minute: number, second: number): number {
    return new Date(DateUtil.serverTime).setHours(hour, minute, second);
  }

  /** The time to next Monday 00:00:00 by the device, as the time stamp of a date. */
  static calcWeekFirstDay(): Date {
    const now = new Date();
    const days = 7 - (now.getDay() || 7);
    const passed =
      (now.getHours() * 60 + now.getMinutes()) * MS_PER_MINUTE + now.getSeconds() * MS_PER_SECOND;
    return new Date((days + 1) * MS_PER_DAY - passed);
  }

  /**
   * Calls with the seconds left now and once a second, 0 included. Only a whole start above 0 ends by itself.
   * Several countdowns of one owner run side by side.
   */
  static countdown(owner: object, seconds: number, action: (left: number) => void): void {
    count(owner, seconds, MS_PER_SECOND, 1, action);
  }

  /** The same in steps of 100 ms. */
  static countdownMs(owner: object, ms: number, action: (left: number) => void): void {
    count(owner, ms, 100, 100, action);
  }

  /** Stops every timer of the owner on the game clock, whatever it is for. */
  static countdownClearAll(owner: object): void {
    gameClock.clearAll(owner);
  }
}

const FORMATS: readonly (((ms: number, showLength: number) => string) | undefined)[] = [
  undefined,
  DateUtil.format_1,
  DateUtil.format_2,
  DateUtil.format_3,
  DateUtil.format_4,
  DateUtil.format_5,
  DateUtil.format_6,
  DateUtil.format_7,
  DateUtil.format_8,
  DateUtil.format_9,
  DateUtil.format_10,
  DateUtil.format_11,
];

/** Whole hours, minutes and seconds; what is below 0 counts as 0. */
function split(ms: number): { hours: number; minutes: number; seconds: number } {
  const seconds = Math.floor(Math.max(0, ms) / MS_PER_SECOND);
  return { hours: Math.floor(seconds / 3600), minutes: Math.floor(seconds / 60) % 60, seconds: seconds % 60 };
}

/** The first of days, hours, minutes and seconds, each with its text; always the days. */
function writeUnits(ms: number, texts: readonly string[], showLength: number): string {
  const { hours, minutes, seconds } = split(ms);
  const fields = [`${Math.floor(hours / 24)}`, ...[hours % 24, minutes, seconds].map(DateUtil.formatTimeNum)];
  return fields
    .slice(0, Math.max(1, showLength))
    .map((field, i) => field + texts[i])
    .join('');
}

function day(date: Date): string {
  return `${date.getFullYear()}-${date.getMonth() + 1}-${date.getDate()}`;
}

function checked(time: number): number {
  if (time >= 0) return time;
  ELog.e(`输入参数有误!时间为负数:${time}`);
  return 0;
}

function write(style: DateStyle, fields: readonly number[]): string {
  if (style.from <= style.to) return style.write(fields);
  ELog.e('输入参数有误!to参数必须大于等于from参数,请检查style参数的值');
  return '';
}

function count(
  owner: object,
  start: number,
  period: number,
  step: number,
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
