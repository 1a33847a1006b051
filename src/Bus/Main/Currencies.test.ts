import { expect, it, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { Currencies } from './Currencies';

it('tells of each amount that changes, also of a currency that the login did not list', () => {
  const push = (asset: [type: number, amount: number][]) => ({
    data: vorlane_pt.Sc_10010005.create({
      asset: asset.map(([asset_type, asset_num]) => vorlane_pt.Pt_GetAsset.create({ asset_type, asset_num })),
    }),
  });
  const on = vi.fn();
  Object.assign(m, { netMgr: { on } });
  const currencies = new Currencies();
  currencies.listenCurrencyChange();
  const [id, hear] = on.mock.calls[0] ?? [];
  const heard: string[] = [];
  currencies.coinItemChange.add(({ type, num }) => heard.push(`${type}: ${num}`));

  hear(push([[2, 100]]));
  hear(
    push([
      [2, 100],
      [3, 5],
    ]),
  );
  expect([id, heard]).toEqual([10010005, ['2: 100', '3: 5']]);
  expect([currencies.goldCoin, currencies.Diamond, currencies.getCoinById(0)]).toEqual([100, 0, undefined]);
});
