import { expect, it } from 'vitest';
import { vorlane_pt } from '#messages';
import { countMsgNum, rowsOf } from './shortChatLines';

const line = (nickname: string, msg_txt: string) =>
  vorlane_pt.Pt_ChatTxtContent.create({ nickname, msg_txt, vip_grade: 0 });
const short = (name: string) => line(name, '在');
const long = (name: string) => line(name, '话'.repeat(35));

it.each([
  [[short('a'), short('b'), short('c'), short('d')], 'bcd'],
  [[long('a'), short('b'), short('c')], 'bc'],
  [[short('a'), short('b'), long('c')], 'bc'],
  [[short('a'), long('b'), long('c')], 'c'],
  [[long('a'), short('b')], 'b'],
  [[short('a'), short('b')], 'ab'],
  [[], ''],
])('as many of the last lines show as there is room for (%#)', (lines, names) => {
  expect(
    countMsgNum(lines)
      .map(({ nickname }) => nickname)
      .join(''),
  ).toBe(names);
});

it('a message that ends with the first row has no second one', () => {
  expect(rowsOf(line('abc', 'x'.repeat(29)))).toEqual(['x'.repeat(29)]);
});

it.each([
  ['abc', 'x'.repeat(40), 29],
  ['ab', 'x'.repeat(40), 35],
  ['ab', `${'x'.repeat(34)}😀yy`, 34],
  ['a'.repeat(40), 'xy', 0],
])('a long message of %s breaks between two characters', (name, text, index) => {
  expect(rowsOf(line(name, text))).toEqual([text.slice(0, index), text.slice(index)]);
});
