import { expect, it } from 'vitest';
import { Language } from './Language';

it('gives each text an id of its own', () => {
  const ids = Object.values(Language);
  expect(new Set(ids).size).toBe(ids.length);
});

it('keeps the runs that code reads by position', () => {
  const runs: [keyof typeof Language, keyof typeof Language, number][] = [
    ['COM_BASE_NUM_0', 'COM_BASE_NUM_10', 10],
    ['COM_NUM_1', 'COM_NUM_10', 9],
    ['TACTICS_POS_1', 'TACTICS_POS_5', 4],
  ];
  expect(runs.map(([first, last]) => Language[last] - Language[first])).toEqual(
    runs.map(([, , steps]) => steps),
  );
});
