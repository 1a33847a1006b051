/*
 * Holds the rules by which numbers, durations and stars are written, mostly as tables of an input
 * and the text expected for it. The functions are called through the class, some of them detached
 * from it. The texts with units rest on the language row that is set up before the tests, and the
 * countdown rests on the server clock, which its test sets and puts back.
 */
import { beforeEach, expect, it } from 'vitest';
import { Box, Image, Label } from '#engine';
import { Language } from '#src/Const/Language';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { smallStore } from '../../../../test/smallStore';
import { ConversionType as C } from './ConversionType';

// The row lists the units from days down to seconds, which the expected texts such as "1天5分" bear.
beforeEach(() => {
  Object.assign(m, { st: smallStore({ cfg_language: { [Language.COM_DATE]: { zh: '天,时,分,秒' } } }) });
});

// The value counts hundredths of a percent: 1250 is 12.5%, which rule 2 rounds to 13%. Rules 3 and
// 4 keep one and two decimals. Rule 0 and a missing rule give no text.
it.each([
  [1234, 1, '1234'],
  [1250, 2, '13%'],
  [1234, 3, '12.3%'],
  [1234, 4, '12.34%'],
  [0, 2, '0%'],
  [1234, 0, undefined],
  [1234, undefined, undefined],
])('writes the attribute %d by rule %s as %s', (value, type, text) => {
  expect(C.returnValOfType(value, type)).toBe(text);
});

// The unit is chosen before rounding: 99,999,999 is still below 1亿, so its 9999.9999万 becomes
// "10000.0万". Up to 99,999 the number stays whole.
it.each([
  [-5, '-5', '-5'],
  [99_999, '99999', '99999'],
  [100_000, '10.0万', '10万'],
  [99_999_999, '10000.0万', '10000万'],
  [100_000_000, '1.0亿', '1亿'],
  [1e12, '1.0万亿', '1万亿'],
  [undefined, undefined, undefined],
])('writes the amount %s as %s or %s', (amount, text, whole) => {
  expect([C.numTranfer(amount), C.numTranfer(amount, 0)]).toEqual([text, whole]);
});

// 93,600 seconds are 26 hours: `showHMS` drops the full day, `showHMS2` keeps it as hours,
// `showHMS3` drops hours too, and the last one counts 1560 minutes. Negative time reads as zero.
it.each([
  [3725, '01:02:05', '01:02:05', '02:05', '00天01时02分05秒', '62:05'],
  [93_600, '02:00:00', '26:00:00', '00:00', '01天02时00分00秒', '1560:00'],
  [360_000, '04:00:00', '100:00:00', '00:00', '04天04时00分00秒', '6000:00'],
  [-5, '00:00:00', '00:00:00', '00:00', '00天00时00分00秒', '00:00'],
])('writes %d seconds', (seconds, ...texts) => {
  expect([C.showHMS, C.showHMS2, C.showHMS3, C.showDHMS, C.getMSShowBySecond].map((f) => f(seconds))).toEqual(
    texts,
  );
});

it('counts down to a moment by the server clock', () => {
  const now = 1_800_000_000;
  // The clock takes milliseconds and the moments are in seconds. The 100 ms past the full second
  // must not cost a second of what is left.
  DateUtil.setServerTime(now * 1000 + 100);
  expect([3909, 9, 0, -1].map((left) => C.setHMS2(now + left))).toEqual([
    '1:05:09',
    '0:00:09',
    '00:00:00',
    '00:00:00',
  ]);
  expect(C.setHMS(now + 3725)).toBe('01:02:05');
  // The clock outlives this test, so it goes back to the present.
  DateUtil.setServerTime(Date.now());
});

it.each([
  [59, '刚刚'],
  [3599, '59分钟前'],
  [7200, '2小时前'],
  [100_800, '1天前'],
])('tells that somebody left %d seconds ago', (seconds, text) => {
  expect(C.offOnlineTime(seconds)).toBe(text);
});

// The parts run from days to minutes, and a list may be shorter. `map` also passes an index, which
// must not change the text.
it('joins the parts of a duration that are not 0', () => {
  expect(
    [
      [1, 0, 5],
      [0, 2],
      [0, 0, 0],
    ].map(C.convertTime),
  ).toEqual(['1天5分', '2时', '']);
  expect(C.retainMin(3660)).toBe('1时1分');
});

// A run of zeros inside a number gives one 零, as in 10,005, and zeros at its end give none.
// Fractions are dropped.
it.each([
  [0, ''],
  [1, '一'],
  [10, '一十'],
  ['15', '一十五'],
  [20.9, '二十'],
  [101, '一百零一'],
  [110, '一百一十'],
  [1001, '一千零一'],
  [1010, '一千零一十'],
  [10_005, '一万零五'],
  [15_000, '一万五千'],
  [100_000, '一十万'],
  [100_000_000, '一万万'],
  ['x', ''],
])('writes %s as %s', (value, text) => {
  expect(C.toChineseNum(value)).toBe(text);
});

it('shows as many stars as there are', () => {
  const box = new Box();
  const stars = [0, 1, 2].map(() => box.addChild(new Image()));
  C.showStar(box, 2);
  expect([box, ...stars].map(({ visible }) => visible)).toEqual([true, true, true, false]);
  C.showStar(box, 0);
  expect(box.visible).toBe(false);
  // Passes when a missing box does not throw.
  C.showStar(null, 2);
});

// Having exactly the cost is enough. Without a text argument the label keeps its own.
it('colours a cost by whether it can be paid', () => {
  const label = new Label();
  label.text = '5/5';
  C.changeColorBySize(label, 5, 5);
  expect([label.text, label.color]).toEqual(['5/5', C.GREEN_COLOR]);
  C.changeColorBySize(label, 4, 5, '4/5');
  expect([label.text, label.color]).toEqual(['4/5', C.RED_COLOR]);
});
