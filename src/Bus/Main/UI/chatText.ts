import { Tools } from '#src/core/utils/Tools';

/** Seconds in the units that the age of a line is told in, the longest first. */
const units = [
  { unit: 86_400, name: '天前' },
  { unit: 3600, name: '小时前' },
  { unit: 60, name: '分钟前' },
];

/** Younger lines tell the time of day. */
const young = 300;
/** Older ones tell nothing. */
const old = 30 * 86_400;

/** When something was said, seen from `now`; both in seconds since 1970. */
export function formatChatTime(time: number, now: number): string {
  const age = now - time;
  if (age < young) return Tools.formatTimeStampToDate(time, 1);
  const found = units.find(({ unit }) => age >= unit);
  return found && age <= old ? `${Math.round(age / found.unit)}${found.name}` : '';
}

const plain = /^[a-zA-Z0-9\u4e00-\u9fa5]*$/;
const marks = /[!-,./:;<>?@[\]^_`{}~【】；‘、，。！？￥…（）—]/;

/** Whether a line may be sent: letters, digits and ideographs, or anything beside a punctuation mark. */
export const isSpeakable = (text: string): boolean => plain.test(text) || marks.test(text);
