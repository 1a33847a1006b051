import { expect, it } from 'vitest';
import { smallStore } from '../../../test/smallStore';
import { gradeWithMore } from './terms';

it('names the first VIP grade that really allows more', () => {
  const use_num = [2, 2, 3, 3].map((uses, grade): [number, number] => [grade, uses]);
  const row = smallStore({ cfg_quickbattle: { 1: { use_num } } }).getQuickBattleData();
  const next = row && [0, 1, 2, 3].map((grade) => gradeWithMore(row, grade));
  expect(next).toEqual([2, 2, Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY]);
});
