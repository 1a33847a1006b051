import { Language } from '#src/Const/Language';
import {
  DateStyle,
  FORMAT_1,
  FORMAT_2,
  TO_DAY,
  TO_MINUTE,
  TO_SECOND,
} from '#src/Torv/TorvCore/utils/DateStyle';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { timeStr3 } from '#src/Torv/TorvCore/utils/unitTexts';

const MINUTE = 60;
export const SECOND2HOUR = 3600;
export const SECEOND2DAY = 86_400;
const MS = 1000;

const minutesAndSeconds = new DateStyle(FORMAT_2, TO_SECOND, TO_MINUTE, true);
const daysToSeconds = new DateStyle(FORMAT_1, TO_SECOND, TO_DAY, true);

// Durations are whole seconds; one below 0 counts as 0.

/** "01:02:05", without whole days. */
export function showHMS(seconds: number): string {
  return showHMS2(seconds % SECEOND2DAY);
}

/** "26:00:00", with the hours of all days. */
export function showHMS2(seconds: number): string {
  return DateUtil.format_1(seconds * MS);
}

/** "02:05", without the hours. */
export function showHMS3(seconds: number): string {
  return DateUtil.format_3(seconds * MS);
}

/** "62:05" */
export function getMSShowBySecond(seconds: number): string {
  return DateUtil.getFormatTimeByStyle(Math.max(0, seconds), minutesAndSeconds);
}

export function getMSObjBySecond(seconds: number): { minute: number; second: number } {
  const left = Math.max(0, seconds);
  return { minute: Math.floor(left / MINUTE), second: left % MINUTE };
}

/** "01天04时00分00秒" */
export function showDHMS(seconds: number): string {
  return DateUtil.getFormatTimeByStyle(Math.max(0, seconds), daysToSeconds) + timeStr3;
}

/** What is left until a Unix time of the server, as "01:02:05" without whole days. */
export function setHMS(deadline: number): string {
  return showHMS(secondsUntil(deadline));
}

/** The same with the hours of all days, as "1:05:09"; "00:00:00" once it is reached. */
export function setHMS2(deadline: number): string {
  const left = secondsUntil(deadline);
  return left > 0 ? showHMS2(left).replace(/^0(?=\d:)/, '') : showHMS2(0);
}

/** Days, hours, minutes and seconds left until a Unix time of the server; none once it is reached. */
export function DeadtimeSecond(deadline: number): number[] {
  const left = secondsUntil(deadline);
  return left > 0 ? split(left) : [];
}

/** How long somebody has been away: "1天前", "2小时前", "59分钟前", "刚刚". */
export function offOnlineTime(seconds: number): string {
  return seconds < MINUTE ? '刚刚' : DateUtil.format_4(seconds * MS);
}

/** Counts of days, hours, minutes and seconds with their units, zeros left out: "1天5分". */
export function convertTime(counts: readonly number[]): string {
  const units = m.st.getLanguage(Language.COM_DATE).split(',');
  return counts.map((count, i) => (count > 0 ? count + (units[i] ?? '') : '')).join('');
}

/** "1天4时", exact to the day, … */
export function retainDay(seconds: number): string {
  return convertTime(split(seconds).slice(0, 1));
}

/** … to the hour, … */
export function retainHour(seconds: number): string {
  return convertTime(split(seconds).slice(0, 2));
}

/** … to the minute, … */
export function retainMin(seconds: number): string {
  return convertTime(split(seconds).slice(0, 3));
}

/** … and to the second. */
export function retainSec(seconds: number): string {
  return convertTime(split(seconds));
}

/** The time of day of a Unix time, as the device writes it. */
export function getLocalTime(time: number | string): string {
  return new Date(Number(time) * MS).toLocaleTimeString();
}

/** A past Unix time as "3天前", "2小时前", "5分前", "30秒前" or "9秒前". */
export function ShowTimeBeforeNow(time: number): string {
  return secondToDay(-secondsUntil(time));
}

function secondToDay(seconds: number): string {
  const [days = 0, hours = 0, minutes = 0, rest = 0] = split(seconds);
  if (days) return `${days}天前`;
  if (hours) return `${hours}小时前`;
  if (minutes) return `${minutes}分前`;
  return rest >= 30 ? '30秒前' : `${rest}秒前`;
}

/** Whole days, hours, minutes and seconds. */
function split(seconds: number): [days: number, hours: number, minutes: number, seconds: number] {
  const left = Math.max(0, Math.floor(seconds));
  return [
    Math.floor(left / SECEOND2DAY),
    Math.floor(left / SECOND2HOUR) % 24,
    Math.floor(left / MINUTE) % 60,
    left % 60,
  ];
}

function secondsUntil(deadline: number): number {
  return Math.trunc(deadline - Math.floor(DateUtil.serverTime / MS));
}
