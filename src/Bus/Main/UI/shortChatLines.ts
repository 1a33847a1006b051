import type { ChatLine } from '../ChatStore';

/** Characters of a line that takes two rows. */
const longLine = 35;
/** Characters that fit beside the channel and the badge. */
const oneRow = 30;

export const titleOf = ({ nickname }: ChatLine): string => `${nickname}: `;

const isLong = (line: ChatLine): boolean =>
  `vip${line.vip_grade} ${titleOf(line)}${line.msg_txt}`.length > longLine;

/** The newest lines that have room, oldest first: three short ones, or a long one with a short one. */
export function countMsgNum(lines: readonly ChatLine[]): readonly ChatLine[] {
  const [first, second, newest] = [undefined, undefined, undefined, ...lines].slice(-3);
  if (!newest) return [];
  if (!second) return [newest];
  if (isLong(newest)) return lines.length > 2 && !isLong(second) ? [second, newest] : [newest];
  if (!first) return isLong(second) ? [newest] : [second, newest];
  return isLong(first) || isLong(second) ? [second, newest] : [first, second, newest];
}

/** The two rows of a message that is too long for one; no second one for others. */
export function rowsOf(line: ChatLine): readonly [first: string, second?: string] {
  const title = titleOf(line).length;
  const text = line.msg_txt.replaceAll(/[\r\n]/g, '');
  if (title + text.length <= oneRow) return [text];
  const index = splitAt(text, (title < 5 ? 39 : 34) - title);
  return index >= text.length ? [text] : [text.slice(0, index), text.slice(index)];
}

/** An emoji is two characters, which stay together. */
function splitAt(text: string, wanted: number): number {
  const index = Math.min(text.length, Math.max(0, wanted));
  const before = text.charCodeAt(index - 1);
  return before >= 0xd800 && before < 0xdc00 ? index - 1 : index;
}
