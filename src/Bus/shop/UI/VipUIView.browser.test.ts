import { beforeEach, expect, it, vi } from 'vitest';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../../test/smallStore';
import { frames } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { VipControl } from '../VipControl';

const [gift, drop, thing] = [30131, 30131, 20001];
const player = {
  Diamond: 0,
  coinItemChange: new Signal(),
  getCurrencyItemByType: () => ({ num: player.Diamond }),
};
const request = vi.fn();

beforeEach(async () => {
  await openViews();
  const st = smallStore({
    cfg_viplv: {
      0: { lvl: 0, exp_need: 600 },
      1: { lvl: 1, exp_need: 600, gift_item: [gift, 150, 100] },
      2: { lvl: 2, exp_need: 600, gift_item: [gift, 225, 150] },
      3: { lvl: 3, exp_need: 600 },
      4: { lvl: 4, exp_need: 0, gift_item: [gift, 300, 200] },
    },
    cfg_item: { [gift]: { dropid: drop }, [thing]: { name: '合金' } },
    cfg_drop: { [drop]: { show_item: [[thing, 5]] } },
  });
  Object.assign(st, { getLanguage: String });
  player.Diamond = 1000;
  const bag_m = { item_num_change: new Signal(), getNumByTabId: () => 0 };
  request.mockReset();
  Object.assign(m, { st, YMain: player, bag_m, netMgr: { request } });
  m.vip = new VipControl(m.uiMgr.app);
});

/** Shows the page to somebody of a grade. */
async function open(grade: number, hasGifts: readonly number[] = []) {
  m.vip.set_vipGrade(grade);
  m.vip.hasGifts = hasGifts;
  const { VipUIView } = await import('./VipUIView');
  const view = await m.uiMgr.showUI(VipUIView);
  if (!view) throw new Error('The page does not show.');
  frames(2);
  return { view, ui: view.ui, level: () => Number(/(\d)16040$/.exec(view.ui.content_title.text)?.[1]) };
}

it.each([
  { grade: 0, bought: [], level: 1 },
  { grade: 2, bought: [1], level: 2 },
  { grade: 3, bought: [1, 2], level: 3 },
  { grade: 4, bought: [], level: 4 },
])('opens for grade $grade at the first gift that waits, else at the own grade', async (player) => {
  const { ui, level } = await open(player.grade, player.bought);
  expect(level()).toBe(player.level);
  expect([ui.img_left.visible, ui.img_right.visible]).toEqual([player.level > 1, player.level < 4]);
});

it('shows no gift for a grade without one, and none to buy', async () => {
  const { view, ui } = await open(3, [1]);
  expect([ui.list_gift.length, ui.btnprice.visible, ui.oldprice.visible]).toEqual([1, true, true]);
  view.onUpdateUI(3);
  frames();
  expect([ui.list_gift.length, ui.btnprice.visible, ui.oldprice.visible]).toEqual([0, false, false]);
});

it('asks for a gift once, however often it is tapped, and sells it no more', async () => {
  const { ui } = await open(1);
  request.mockClear();
  for (let taps = 0; taps < 3; taps++) ui.btnprice.emit('click');
  expect(request.mock.calls.map(([id, message]) => [id, message])).toEqual([[10440002, { level: 1 }]]);
  const [, , answer] = request.mock.calls[0] ?? [];
  answer({ data: { res: { result: 1 }, gift_list: [1] } });
  await vi.waitFor(() => {
    frames();
    expect([ui.btnprice.grey, ui.btnprice.touchable, ui.oldprice.visible]).toEqual([true, false, false]);
  });
});
