import { expect, test } from 'vitest';
import { ExpPool } from './ExpPool';

/** Up to the grade that the player has reached, levels cost nothing. */
const rank = 20;

test.each([
  ['somebody can follow the best hero for nothing', [25, 12], 0, true],
  ['all have to pay for their next level', [25, 22], 0, false],
  ['nobody has further to go', [12, 12], 0, false],
  ['it is nearly full', [25, 22], 80, true],
])('the dot of the pool while %s', (_, grades, experience, isLit) => {
  Object.assign(m, {
    role_m: {
      tallestLevel: Math.max(...grades),
      getRolesArr: () => grades.map((grade) => ({ grade })),
    },
    st: {
      GetRoleRankExp: (grade: number) => (grade < rank ? 0 : 50),
      GetRoleRankLimit: () => 100,
      GetRoleRankData: () => ({}),
    },
  });
  const pool = new ExpPool();
  pool.set_expPool(experience);
  expect(pool.hasDot()).toBe(isLit);
});
