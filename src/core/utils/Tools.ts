import { realClock } from '#engine';
import { DataUtil } from '#src/Torv/TorvCore/utils/DataUtil';

const TEN_THOUSAND = 10_000;
const HUNDRED_MILLION = 100_000_000;

const twoDigits = (value: number): string => DataUtil.addZero(value, 2);

/** Texts of times and large numbers, small list tests, and the click guard. */
export class Tools {
  /** Calls of `isFastClick` closer together than this many ms are fast. */
  static readonly LIMIT_TIME = 2000;
  static lastClickTime: number | undefined;

  /** "1天01:02:05", or "1天01时02分05秒" for any type but 0; the days only when there are some. */
  static formatSecondsToTime(seconds: number, type?: number): string;
  static formatSecondsToTime(seconds: number | null | undefined, type?: number): string | undefined;
  static formatSecondsToTime(seconds: number | null | undefined, type = 0): string | undefined {
    if (seconds === undefined || seconds === null) return undefined;
    const total = Math.round(Math.max(0, seconds));
    const days = Math.floor(total / 86_400);
    const hours = twoDigits(Math.floor(total / 3600) % 24);
    const minutes = twoDigits(Math.floor(total / 60) % 60);
    const rest = twoDigits(total % 60);
    const time = type === 0 ? `${hours}:${minutes}:${rest}` : `${hours}时${minutes}分${rest}秒`;
    return days > 0 ? `${days}天${time}` : time;
  }

  /** A Unix time in seconds as "2019年2月22日 11:22", or with type 1 as "11:22:03". */
  static formatTimeStampToDate(seconds: number, type?: number): string {
    const date = new Date(seconds * 1000);
    const time = `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
    if (type === 1) return `${time}:${twoDigits(date.getSeconds())}`;
    return `${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日 ${time}`;
  }

  /** "99999", "23万", "2亿" */
  static formatGreaterNumber(value: number): string {
    return value < HUNDRED_MILLION ? shorten(value) : `${Math.floor(value / HUNDRED_MILLION)}亿`;
  }

  /** "99999", "23万", "2.346亿" */
  static formatMillonKeepFourDigit(value: number): string {
    return value < HUNDRED_MILLION ? shorten(value) : `${(value / HUNDRED_MILLION).toFixed(3)}亿`;
  }

  /** Chinese characters and signs only, and at least one. */
  static isChinese(text: string): boolean {
    return /^[\u3220-\ufa29]+$/.test(text);
  }

  /** Compares the texts of the elements, so 1 and "1" are equal. */
  static isArrayEqual(a: readonly unknown[], b: readonly unknown[]): boolean {
    return a.join() === b.join();
  }

  /** Negative infinity for an empty list. */
  static getMaxNumberFromArry(list: readonly number[]): number {
    return Math.max(...list);
  }

  /** Position of the first largest number; -1 for an empty list. */
  static getMaxNumberIndex(list: readonly number[]): number {
    return list.indexOf(Math.max(...list));
  }

  /** Both ends come out, each half as often as a number between them. */
  static getRandomInt(min: number, max: number): number {
    return Math.round(min + Math.random() * (max - min));
  }

  /** True when the last call was less than `LIMIT_TIME` ago, so a quick series stays fast. */
  static isFastClick(): boolean {
    const { now } = realClock;
    const isFast = Tools.lastClickTime !== undefined && now - Tools.lastClickTime < Tools.LIMIT_TIME;
    Tools.lastClickTime = now;
    return isFast;
  }
}

/** Whole ten thousands from 100,000 on. */
function shorten(value: number): string {
  return value < 10 * TEN_THOUSAND ? `${value}` : `${Math.floor(value / TEN_THOUSAND)}万`;
}
