/*
 * Checks the limits of a batch: what countIn makes of typed text, and what mostOf allows for the
 * amounts in owned, which each case sets and the stubbed bag reads.
 */
import { beforeEach, expect, it } from 'vitest';
import { countIn, mostOf } from './batch';

const [ore, oil] = [20, 21];
let owned: { readonly [item: number]: number };

beforeEach(() => {
  Object.assign(m, {
    YMain: { getCurrencyItemByType: () => undefined },
    bag_m: { getBagNumByItemId: (item: number) => owned[item] ?? 0 },
  });
});

it.each([
  ['abc', 1],
  ['', 1],
  ['0', 1],
  ['-3', 1],
  ['12x', 12],
  ['3.9', 3],
  ['150', 99],
])('"%s" counts as %i', (text, count) => {
  expect(countIn(text)).toBe(count);
});

// A piece takes 5 ore and 2 oil. In the first case 12 ore cover 2 pieces and 3 oil cover 1, so the
// oil decides.
it.each([
  ['the scarcer material', { [ore]: 12, [oil]: 3 }, 1],
  ['the other one', { [ore]: 12, [oil]: 9 }, 2],
  ['one at least', { [ore]: 4, [oil]: 4 }, 1],
  ['what can be made at once', { [ore]: 9999, [oil]: 9999 }, 99],
])('the most is given by %s', (_, has, count) => {
  owned = has;
  expect(
    mostOf([
      [ore, 5],
      [oil, 2],
    ]),
  ).toBe(count);
});
