/*
 * Checks the line breaker with a measure that counts columns instead of asking for a font. The
 * widths in the table are column counts, and the returned offsets are cut out of the text again to
 * compare lines.
 */
import { expect, test } from 'vitest';
import { breakLines } from './breakLines';

/** Ideographs are 2 wide, everything else 1. */
const lines = (text: string, width: number): string[] => {
  // Without the `u` flag each UTF-16 unit is replaced, so 𠀀, a surrogate pair, measures 4 and two
  // of them fill 8.
  const measure = (from: number, to: number) => text.slice(from, to).replace(/[^\x20-\x7f]/g, '##').length;
  return breakLines(text, width, measure).map(([from, to]) => text.slice(from, to));
};

test.each([
  ['between any two ideographs', '旧城兵工厂的军刀', 6, ['旧城兵', '工厂的', '军刀']],
  ['words stay whole', 'two words here', 9, ['two words', 'here']],
  ['a word longer than the line is cut', 'ab abcdefgh c', 5, ['ab', 'abcde', 'fgh c']],
  ['words among ideographs', '战力Lv42以上', 8, ['战力Lv42', '以上']],
  ['blanks hang over, but stay at the end', 'ab    cd  ', 4, ['ab', 'cd  ']],
  ['a closing sign takes its character along', '你好世界，再见', 8, ['你好世', '界，再见']],
  ['unless that costs a line', '你好世界，再见了', 8, ['你好世界', '，再见了']],
  ['an opening sign goes with what it opens', '你好世（界）', 8, ['你好世', '（界）']],
  ['outside of the basic plane', '𠀀𠀀𠀀', 8, ['𠀀𠀀', '𠀀']],
  ['narrower than a letter', '你好', 1, ['你', '好']],
  ['nothing', '', 5, ['']],
])('%s', (_, text, width, expected) => {
  expect(lines(text, width)).toEqual(expected);
});
