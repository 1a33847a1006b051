import { expect, it, vi } from 'vitest';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../test/smallStore';
import { IdleIncome } from './IdleIncome';

it('tells what a new stage brings more, and takes the one after the login for no rise, however late it is told', () => {
  let stage = 200001;
  const curBattleIdChange = new Signal<number>('stage');
  const reach = (next: number): void => {
    stage = next;
    curBattleIdChange.dispatch(next);
  };
  const battle_m = { curBattleIdChange, getCurBattleId: () => stage, GetBattleId: async () => {} };
  const rows = [200001, 200080, 200081].map((id) => [id, { drop_exp: id % 1000, drop_gold: 5 }]);
  Object.assign(m, { battle_m, st: smallStore({ cfg_instanceplot: Object.fromEntries(rows) }) });
  const upDateIncome = vi.fn();
  const income = new IdleIncome();
  const compare = (): void => income.compare({ upDateIncome, showHandIncome() {} });

  income.afterLogin();
  compare();
  reach(200080);
  compare();
  expect(upDateIncome).not.toHaveBeenCalled();
  reach(200081);
  compare();
  expect(upDateIncome).toHaveBeenCalledExactlyOnceWith(80, 81, 5, 5);
});
