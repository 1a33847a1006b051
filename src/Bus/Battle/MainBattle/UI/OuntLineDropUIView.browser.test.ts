import { expect, onTestFinished, test, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import common from '#src/Bus/Common/feature';
import { GameConfig } from '#src/GameConfig';
import { smallStore } from '../../../../../test/smallStore';
import { letPass } from '../../../../../test/stage';
import { openViews } from '../../../../../test/views';
import { OuntLineDropUIView } from './OuntLineDropUIView';

GameConfig.init([common]);

const alloy = 20001;

test('an empty box shows nothing of the last one; the time ends where the pay does, and a small pool is told of', async () => {
  // no second passes meanwhile, however slow the machine is
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  await openViews();
  Object.assign(m, {
    st: smallStore({
      cfg_item: { [alloy]: { name: '强化合金', src: '', rare: 2 } },
      cfg_general: { 42: { value: 60 } },
    }),
    battle_m: { getHandUpName: () => '' },
    YMain: { getExpPoolRoom: () => 120_000 },
  });
  const open = async (award: Partial<vorlane_pt.Sc_10040012>) => {
    OuntLineDropUIView.outLineDrop = vorlane_pt.Sc_10040012.create(award);
    const view = await m.uiMgr.showUI(OuntLineDropUIView);
    await letPass(100);
    const { v_title, time, exp_speed, coin_speed, goods_list, no_item_tips, room_tips } = view?.ui ?? {};
    const texts = [v_title, time, exp_speed, coin_speed].map((label) => label?.text);
    view?.onHide();
    return [...texts, goods_list?.length, no_item_tips?.visible, room_tips?.visible];
  };
  const award_asset = [
    { asset_type: 2, asset_num: 99_999 },
    { asset_type: 1, asset_num: 7 },
  ];
  const award_goods = [
    { base_id: alloy, num: 3 },
    { base_id: 9, num: 1 },
  ];
  expect(
    await open({ on_hook_time: 9000, arward_exp: 150_000, arward_list: { award_asset, award_goods } }),
  ).toEqual(['挂机点', '01:00:00', '15.0万', '99999', 1, false, true]);
  expect(await open({ on_hook_time: 0 })).toEqual(['挂机点', '00:00:00', '0', '0', 0, true, false]);
});
