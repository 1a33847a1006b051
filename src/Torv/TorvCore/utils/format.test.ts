/*
 * Checks that places may be reordered, repeated or left without a value, and that inserted text
 * stays literal.
 */
import { expect, it } from 'vitest';
import { format } from './format';

it.each([
  ['{1}级，共{0}', [3, 10], '10级，共3'],
  ['{0}与{0}{1}', ['甲'], '甲与甲'],
  ['没有参数', [1], '没有参数'],
  ['名字{0}', ['$&{1}'], '名字$&{1}'],
])('fills %s with %j', (text, values, result) => {
  expect(format(text, ...values)).toBe(result);
});
