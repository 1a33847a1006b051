/*
 * Splits a length of 40 into four tens and gives them back in four orders, each of which must
 * leave one stretch of 40.
 */
import { expect, test } from 'vitest';
import { FreeSpans } from './FreeSpans';

test('what is given back joins its neighbours, whatever the order', () => {
  for (const order of [
    [0, 1, 2, 3],
    [3, 1, 0, 2],
    [0, 3, 2, 1],
    [2, 0, 3, 1],
  ]) {
    const spans = new FreeSpans(40);
    const taken = [10, 10, 10, 10].map((length) => spans.take(length) ?? -1);
    expect([taken, spans.take(1)]).toEqual([[0, 10, 20, 30], null]);
    for (const index of order) spans.give(taken[index] ?? -1, 10);
    expect([spans.whole, spans.take(40)]).toEqual([true, 0]);
  }
});
