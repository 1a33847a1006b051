import { expect, it } from 'vitest';
import { smallStore } from '../../test/smallStore';
import { startingPlayer } from '../game/PlayerRecord';
import { strengthOf } from './strength';

const st = smallStore({
  cfg_attribute: {
    11001: {},
    11003: {},
    11004: {},
    11009: {},
    11011: {},
    11012: {},
    11014: {},
    11017: { initial: 10000 },
    12001: {},
    12019: { initial: 500, zeor_judge: 1 },
    12061: {},
  },
  cfg_skillV2: { 7: { permanent_attribute: [[12061, 1000]] } },
});
const hero = { id: 1, hero_id: 1, hero_name: '', grade: 1 };

it('adds the shares of all features to the start values, then the rates', () => {
  const features = [
    {
      strength: {
        attributes: () =>
          [
            [11001, 1200],
            [11009, 120],
            [12001, 3334],
          ] as const,
      },
    },
    {
      strength: {
        attributes: () =>
          [
            [11003, 100],
            [11014, 50],
            [12019, -900],
          ] as const,
        skills: () => [[7, 2]] as const,
      },
    },
    {},
  ];
  const { attributes, skills, power } = strengthOf({ st, features }, startingPlayer, hero);
  expect(Object.fromEntries(attributes)).toEqual({
    11001: 1300,
    11003: 1733,
    11004: 1733,
    11009: 120,
    11011: 120,
    11012: 50,
    11014: 50,
    11017: 10000,
    12001: 3334,
    12019: 0,
    12061: 1000,
  });
  expect(skills).toEqual([[7, 2]]);
  expect(power).toBe(Math.round((1733 + 10 * 170) * (1 + (0.4 * 1000 - 0.1 * 500) / 10000)));
});
