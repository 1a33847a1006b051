import * as units from './DateStyle';
import { DateStyle } from './DateStyle';
import * as texts from './unitTexts';

const { FORMAT_1, FORMAT_2, FORMAT_3, TO_SECOND, TO_MINUTE, TO_HOUR, TO_DAY, TO_MONTH } = units;
const STYLE_1 = new DateStyle(FORMAT_1, TO_SECOND, TO_HOUR, false);

const MS_PER_SECOND = 1000;

/** Texts of durations and time stamps, in milliseconds unless told otherwise; dates are local. */
export class DateTexts {
  /** Hours, minutes, seconds: "1时2分5". */
  static readonly STYLE_1 = STYLE_1;
  /** "0天1时2分5" */
  static readonly STYLE_2 = new DateStyle(FORMAT_1, TO_SECOND, TO_DAY, false);
  /** "01:02:05" */
  static readonly STYLE_3 = new DateStyle(FORMAT_2, TO_SECOND, TO_HOUR, true);
  /** "62分5" */
  static readonly STYLE_4 = new DateStyle(FORMAT_1, TO_SECOND, TO_MINUTE, false);
  /** "1时2" */
  static readonly STYLE_5 = new DateStyle(FORMAT_1, TO_MINUTE, TO_HOUR, false);
  /** "0天1" */
  static readonly STYLE_6 = new DateStyle(FORMAT_1, TO_HOUR, TO_DAY, false);
  /** A date and its hour: "3月5日9". */
  static readonly STYLE_7 = new DateStyle(FORMAT_3, TO_HOUR, TO_MONTH, false);

  // Types of `getFormatBySecond`.
  static readonly TIME_FORMAT_1 = 1;
  static readonly TIME_FORMAT_2 = 2;
  static readonly TIME_FORMAT_3 = 3;
  static readonly TIME_FORMAT_4 = 4;
  static readonly TIME_FORMAT_5 = 5;
  static readonly TIME_FORMAT_6 = 6;
  static readonly TIME_FORMAT_7 = 7;
  static readonly TIME_FORMAT_8 = 8;
  static readonly TIME_FORMAT_9 = 9;
  static readonly TIME_FORMAT_10 = 10;
  static readonly TIME_FORMAT_11 = 11;
  /** Writes nothing. */
  static readonly TIME_FORMAT_12 = 12;

  /** Seconds by the formatter of a type; `showLength` counts the units of types 5 and 11. */
  static getFormatBySecond(second: number, type = 1, showLength = 2): string {
    return formatters[type]?.(second * MS_PER_SECOND, showLength) ?? '';
  }

  /** "01:02:05", with the hours of all days */
  static format_1(ms: number): string {
    const { hours, minutes, seconds } = split(ms);
    return [hours, minutes, seconds].map(DateTexts.formatTimeNum).join(':');
  }

  /** A time stamp: "2024-3-5 9:7:3" */
  static format_2(stamp: number): string {
    const date = new Date(stamp);
    return `${dayOf(date)} ${date.getHours()}:${date.getMinutes()}:${date.getSeconds()}`;
  }

  /** "02:05", without the hours */
  static format_3(ms: number): string {
    const { minutes, seconds } = split(ms);
    return [minutes, seconds].map(DateTexts.formatTimeNum).join(':');
  }

  /** An age: "59分钟前", "1小时前", "1天前" */
  static format_4(ms: number): string {
    const { hours, minutes } = split(ms);
    if (hours < 1) return minutes + texts.timeStr4;
    return hours < 24 ? hours + texts.timeStr5 : Math.floor(hours / 24) + texts.timeStr6;
  }

  /** The first units of "0天01时02分05秒" */
  static format_5(ms: number, showLength = 2): string {
    return writeUnits(ms, texts.timeStr7, showLength);
  }

  /** The time of day of a time stamp: "09:07:03" */
  static format_6(stamp: number): string {
    const date = new Date(stamp);
    return [date.getHours(), date.getMinutes(), date.getSeconds()].map(DateTexts.formatTimeNum).join(':');
  }

  /** " <1小时", "1小时", "2天" */
  static format_7(ms: number): string {
    const { hours } = split(ms);
    if (hours < 1) return texts.timeStr8;
    return hours < 24 ? hours + texts.timeStr9 : Math.floor(hours / 24) + texts.timeStr10;
  }

  /** A time stamp: "2024-3-5 9:07" */
  static format_8(stamp: number): string {
    const date = new Date(stamp);
    return `${dayOf(date)} ${date.getHours()}:${DateTexts.formatTimeNum(date.getMinutes())}`;
  }

  /** "01时02分05秒", with the hours of all days */
  static format_9(ms: number): string {
    const { hours, minutes, seconds } = split(ms);
    const [h, min, s] = [hours, minutes, seconds].map(DateTexts.formatTimeNum);
    return h + texts.timeStr11 + min + texts.timeStr12 + s + texts.timeStr3;
  }

  /** "62分05秒" */
  static format_10(ms: number): string {
    const { hours, minutes, seconds } = split(ms);
    const [min, s] = [hours * 60 + minutes, seconds].map(DateTexts.formatTimeNum);
    return min + texts.timeStr2 + s + texts.timeStr3;
  }

  /** The first units of "0天01:02:05" */
  static format_11(ms: number, showLength = 2): string {
    return writeUnits(ms, texts.timeStr13, showLength);
  }

  /** At least two digits. */
  static formatTimeNum(this: void, value: number): string {
    return value >= 10 ? `${value}` : `0${value}`;
  }

  /** A duration in seconds. The highest unit takes what is left: 100 hours are "100:00:00". */
  static getFormatTimeByStyle(seconds: number, style = STYLE_1): string {
    const total = Math.floor(notNegative(seconds));
    const fields = mul.map((size, unit) => {
      const field = Math.floor(total / size);
      return unit === style.to ? field : field % (mod[unit] ?? 1);
    });
    return style.write(fields);
  }

  /** A duration in milliseconds. */
  static getFormatTimeByStyle1(ms: number, style = STYLE_1): string {
    return DateTexts.getFormatTimeByStyle(ms / MS_PER_SECOND, style);
  }

  static getTimeStampDate(stamp: number, style = STYLE_1): string {
    const date = new Date(notNegative(stamp));
    return style.write([
      date.getSeconds(),
      date.getMinutes(),
      date.getHours(),
      date.getDate(),
      date.getMonth() + 1,
      date.getFullYear(),
    ]);
  }

  /** The date of a Unix time in seconds. */
  static getTimeStampDate1(seconds: number, style = STYLE_1): string {
    return DateTexts.getTimeStampDate(seconds * MS_PER_SECOND, style);
  }

  /** A fraction as a percentage: two digits below 1 ("05%"), exact from there on ("150%"). */
  static toPercent(fraction: number): string {
    const [whole, decimals] = Math.max(0, fraction).toFixed(2).split('.');
    if (whole === '0') return `${decimals}%`;
    // Twelve digits drop what binary fractions add: 1.15 is 115%, not 114.99999999999999%.
    return `${Number((Math.max(1, fraction) * 100).toPrecision(12))}%`;
  }
}

const SECOND_PER_SECOND = 1;
const SECOND_PER_MUNITE = 60;
const SECOND_PER_HOUR = 3600;
const SECOND_PER_DAY = 86_400;
const SECOND_PER_MONTH = 30 * SECOND_PER_DAY;
const SECOND_PER_YEAR = 12 * SECOND_PER_MONTH;

/** Seconds per unit. */
const mul = [
  SECOND_PER_SECOND,
  SECOND_PER_MUNITE,
  SECOND_PER_HOUR,
  SECOND_PER_DAY,
  SECOND_PER_MONTH,
  SECOND_PER_YEAR,
];
/** How many of a unit make the next one. */
const mod = [60, 60, 24, 30, 12, 1];

type Formatter = (ms: number, showLength: number) => string;

/** By type; there is none of type 0. */
const formatters: readonly (Formatter | undefined)[] = [
  undefined,
  DateTexts.format_1,
  DateTexts.format_2,
  DateTexts.format_3,
  DateTexts.format_4,
  DateTexts.format_5,
  DateTexts.format_6,
  DateTexts.format_7,
  DateTexts.format_8,
  DateTexts.format_9,
  DateTexts.format_10,
  DateTexts.format_11,
];

/** Whole hours, minutes and seconds of a duration; one below 0 counts as 0. */
function split(ms: number): { hours: number; minutes: number; seconds: number } {
  const seconds = Math.floor(Math.max(0, ms) / MS_PER_SECOND);
  return { hours: Math.floor(seconds / 3600), minutes: Math.floor(seconds / 60) % 60, seconds: seconds % 60 };
}

/** The first of days, hours, minutes and seconds, each with its text; always the days. */
function writeUnits(ms: number, unitTexts: readonly string[], showLength: number): string {
  const { hours, minutes, seconds } = split(ms);
  const fields = [
    `${Math.floor(hours / 24)}`,
    ...[hours % 24, minutes, seconds].map(DateTexts.formatTimeNum),
  ];
  return fields
    .slice(0, Math.max(1, showLength))
    .map((field, i) => field + unitTexts[i])
    .join('');
}

function dayOf(date: Date): string {
  return `${date.getFullYear()}-${date.getMonth() + 1}-${date.getDate()}`;
}

function notNegative(time: number): number {
  if (time >= 0) return time;
  ELog.e(`输入参数有误!时间为负数:${time}`);
  return 0;
}
