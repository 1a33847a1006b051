import { expect, it } from 'vitest';
import { nextPlace } from './nextPlace';

const groups = [
  [6, 12],
  [9, 10, 11],
  [2, 3],
];
const places = (levels: { [pos: number]: number }, ready: readonly number[]) =>
  Object.entries(levels).map(([pos, level]) => ({
    pos: Number(pos),
    level,
    isReady: ready.includes(Number(pos)),
  }));

it.each([
  ['the lower one of the group', { 6: 3, 12: 2, 9: 0 }, [6, 12, 9], 6, 12],
  ['of equals the first', { 6: 2, 12: 2 }, [6, 12], 12, 6],
  ['another group when nothing of its own is ready', { 6: 1, 9: 4, 10: 3 }, [9, 10], 6, 10],
  ['the lowest when nothing is ready', { 6: 1, 9: 4 }, [], undefined, 6],
  ['nothing when nothing is worn', {}, [], 6, undefined],
])('next comes %s', (_, levels, ready, last, next) => {
  expect(nextPlace(places(levels, ready), groups, last)).toBe(next);
});
