import { expect, it } from 'vitest';
import { smallStore } from '../../../test/smallStore';
import { soulSkills } from './soulLadder';

it('a machine has the last level of each skill that it has come past, and none of another machine', () => {
  const st = smallStore({
    cfg_soulmachinestrengthen: {
      10: { skill_lv: [[3, 9]] },
      20: {},
      21: { skill_lv: [[1, 1]] },
      22: {},
      23: { skill_lv: [[2, 1]] },
      24: { skill_lv: [[1, 2]] },
      25: { skill_lv: [[2, 2]] },
    },
  });
  const reached = [20, 22, 24, 99].map((row) => Object.fromEntries(soulSkills(st, row)));
  expect(reached).toEqual([{}, { 1: 1 }, { 1: 2, 2: 1 }, {}]);
});
