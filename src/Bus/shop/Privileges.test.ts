import { beforeEach, expect, it } from 'vitest';
import { ECopy } from '#src/Const/ECopy';
import { EVipFunction } from '#src/Const/vip';
import { smallStore } from '../../../test/smallStore';
import { factorIn } from './factorIn';
import { Privileges } from './Privileges';

const { AUTON_CHANGE, AUTON_INSPIRE, TIMES_CHANGE } = EVipFunction;
let privileges: Privileges;

beforeEach(() => {
  const cfg_viplv = {
    0: { lvl: 0 },
    1: { lvl: 1, auto_challenge: [200001] },
    2: { lvl: 2, auto_inspire: [[ECopy.WorldBoss, ECopy.Dungeons], [ECopy.Arena]] },
    3: { lvl: 3, vip_challenge: [[ECopy.Arena, 1, 2]] },
    4: { lvl: 4 },
    5: {
      lvl: 5,
      vip_challenge: [
        [ECopy.Dungeons, 4],
        [ECopy.Arena, 1, 2, 3],
      ],
    },
  };
  Object.assign(m, { st: smallStore({ cfg_viplv }) });
  privileges = new Privileges();
});

it.each([
  { copy: ECopy.Arena, has: [TIMES_CHANGE], times: [3, 3], inspires: undefined },
  { copy: ECopy.Dungeons, has: [AUTON_INSPIRE, TIMES_CHANGE], times: [5, 4], inspires: 2 },
  { copy: ECopy.WorldBoss, has: [AUTON_INSPIRE], times: [0, 0], inspires: 2 },
  { copy: ECopy.TeamTrial, has: [], times: [0, 0], inspires: undefined },
])('knows what the grades add to instance $copy, and from which one on', ({ copy, has, times, inspires }) => {
  const all = [AUTON_CHANGE, AUTON_INSPIRE, TIMES_CHANGE];
  expect(all.filter((func) => privileges.has(copy, func))).toEqual(has);
  expect(privileges.has(copy)).toBe(has.length > 0);
  expect([privileges.timesGrade(copy), privileges.mostTimes(copy)]).toEqual(times);
  expect(privileges.inspireGrade(copy)).toBe(inspires);
});

it('takes the last factor of a grade, and none from the grades around it', () => {
  const factors = [3, 4, 5].map((grade) => factorIn(m.st.getVipLVData(grade), ECopy.Arena));
  expect(factors).toEqual([2, 0, 3]);
});
