/*
 * Checks numerals, rarity names, trimming, measuring and the pattern for player names against a
 * small language table that is built anew for each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { Language } from '#src/Const/Language';
import { StringUtil } from './StringUtil';

beforeEach(() => {
  const texts = new Map<number, string>([
    [Language.COM_BASE_NUM_100, '百'],
    [Language.COM_BASE_NUM_1000, '千'],
    [Language.COM_BASE_NUM_10000, '万'],
  ]);
  // The numerals 0 to 10 take consecutive ids, because the code finds a digit by adding its value
  // to the id of zero.
  for (const [i, text] of [...'零一二三四五六七八九十'].entries())
    texts.set(Language.COM_BASE_NUM_0 + i, text);
  Object.assign(m, { st: { getLanguage: (id: number) => texts.get(id) } });
});

// In 100020 the count of ten thousands is 10, written "十万"; the empty thousands and hundreds
// together give a single "零" before "二十".
it.each([
  [-1, ''],
  [0, '零'],
  [10, '十'],
  [11, '十一'],
  [20, '二十'],
  [99, '九十九'],
  [100, '一百'],
  [101, '一百零一'],
  [110, '一百一十'],
  [1001, '一千零一'],
  [2340, '二千三百四十'],
  [100_020, '十万零二十'],
])('writes %d as %s', (value, text) => {
  expect(StringUtil.getCStr2(value)).toBe(text);
});

it('names numerals up to ten and rarities from 1 to 6', () => {
  expect([10, 11].map(StringUtil.getCStr)).toEqual(['十', '']);
  expect([0, 1, 2, 6, 7].map(StringUtil.getRareStr)).toEqual(['', '白色', '蓝色', '彩色', '']);
});

it('trims one-line texts only', () => {
  expect(StringUtil.trimSpace('\u3000 a b\n')).toBe('a b');
  expect(StringUtil.trimSpace(' a\nb ')).toBe(' a\nb ');
  // Trimming leaves an empty text without a line break, so the result is empty, unlike the text
  // above whose break lies inside.
  expect(StringUtil.trimSpace(' \n ')).toBe('');
});

it('measures and sorts characters', () => {
  expect(['ab', '中文', '中1'].map(StringUtil.getStringLength)).toEqual([2, 4, 3]);
  expect(StringUtil.strByteLen('a中')).toBe(3);
  expect(['', '中文', '中a'].map(StringUtil.isChinese)).toEqual([false, true, false]);
  expect([null, 'a1b22'].map(StringUtil.getNumInStr)).toEqual(['', '122']);
});

it('tests long player names at once', () => {
  // Five characters nine times make 45, within the limit of 48.
  expect(StringUtil.ActorNameExp.test('中文_a1'.repeat(9))).toBe(true);
  expect(StringUtil.ActorNameExp.test(`${'a'.repeat(100)}!`)).toBe(false);
  expect(StringUtil.ActorNameExp.test('')).toBe(false);
});
