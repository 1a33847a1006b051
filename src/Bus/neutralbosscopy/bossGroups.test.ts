/*
 * Checks which rows bossGroups shows and in what order, using a small table built from a plain
 * list of levels.
 */
import { expect, test } from 'vitest';
import { smallStore } from '../../../test/smallStore';
import { bossGroups } from './bossGroups';

/** One boss for each of these levels, of which those up to `met` can be fought. */
function groupsOf(levels: readonly number[], met: number) {
  // Ids count from 1 in the order of the levels: [2, 1, 2] gives boss 1 level 2, boss 2 level 1
  // and boss 3 level 2.
  const rows = levels.map((instance_lv, i) => [i + 1, { instance_lv }] as const);
  const { table } = smallStore({ cfg_instanceBossDps: Object.fromEntries(rows) });
  const all = [...table.cfg_instanceBossDps.rows.values()];
  return bossGroups(all, ({ instance_lv }) => instance_lv <= met);
}

// In the first case 4 and 5 are the two closed groups, and 6 ends the list.
test.for([
  {
    what: 'two closed groups follow the open ones',
    levels: [1, 2, 3, 4, 5, 6],
    met: 3,
    shown: [1, 2, 3, 4, 5],
  },
  { what: 'a newcomer sees the two lowest', levels: [3, 1, 2], met: 0, shown: [1, 2] },
  { what: 'all are there when all are open', levels: [1, 2], met: 9, shown: [1, 2] },
  { what: 'other levels are for nobody', levels: [0, 1, 20], met: 99, shown: [1] },
])('$what', ({ levels, met, shown }) => {
  expect(groupsOf(levels, met).map(({ first }) => first.instance_lv)).toEqual(shown);
});

test('bosses of one level share a row, in the order of the list', () => {
  expect(groupsOf([2, 1, 2], 2)).toMatchObject([{ copies: [2] }, { copies: [1, 3], isOpen: true }]);
});
