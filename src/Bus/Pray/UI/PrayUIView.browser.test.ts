import { expect, test, vi } from 'vitest';
import type { Node } from '#engine';
import { vorlane_pt } from '#messages';
import { TopCoinType } from '#src/Const/coins';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../../test/smallStore';
import { frames, letPass, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { Inventory } from '../../Bag/Inventory';
import { GetStatus } from '../PrayConst';
import { PrayModule } from '../PrayModule';

const res = vorlane_pt.ResData.create({ result: 1 });
const { diamond } = TopCoinType;

/** The page on an empty stage, with a server that grants each wish, or keeps silent. */
async function open() {
  await openViews();
  const server = { free: 1, draws: 0, isSilent: false };
  const pushes: (readonly [id: number, heard: (message: { data: object }) => void])[] = [];
  const wishes: number[] = [];
  const registETabBtn = vi.fn();
  const stateOf = () => ({
    res,
    free_draw_times: server.free,
    draw_times: server.draws,
    lucky_value: 10 * server.draws,
    end_time: Date.now() / 1000 + 60,
  });
  const wish = ({ times = 1 }: { times?: number }) => {
    wishes.push(times);
    server.draws += times;
    if (times === 1) server.free = 0;
    return vorlane_pt.Sc_10490002.create({ res });
  };
  Object.assign(m, {
    netMgr: {
      on: (id: number, heard: (message: { data: object }) => void) => pushes.push([id, heard]),
      request: (id: number, request: object, answer: (message: object) => void, timeOut: () => void) => {
        const data = id === 10490001 ? vorlane_pt.Sc_10490001.create(stateOf()) : wish(request);
        if (server.isSilent) timeOut();
        else answer({ data });
      },
    },
    bag_m: Object.assign(new Inventory(), { addPrayStorage: vi.fn() }),
    common_tab: { registETabBtn, refreshETabViewBtns: vi.fn() },
    main_m: { unLockBtnById: vi.fn(), lockBtnById: vi.fn(), updateBtns: vi.fn() },
    YMain: { coinItemChange: new Signal(), getCurrencyItemByType: () => ({ num: 300 }) },
    ueMgr: { show: vi.fn(), hide: vi.fn() },
    st: smallStore({
      cfg_wishingwell: {
        1: {
          awards_show1: [],
          awards_show2: [],
          vow1: [diamond, 30],
          vow2: [diamond, 270],
          vow_integral: 10,
        },
      },
    }),
  });
  vi.spyOn(m.st, 'getLanguage').mockImplementation((id) => `${id}`);
  const module = new PrayModule();
  Object.assign(m, { pray_m: module });
  module.onMonitor();
  const push = (id: number, data: object) => {
    for (const [heard, hear] of pushes) if (heard === id) hear({ data: { res, ...data } });
  };
  const order = (is_open: number) => push(10480004, { campaign_id: 9, is_open });
  order(1);
  await letPass(50);
  const { PrayUIView } = await import('./PrayUIView');
  const view = await m.uiMgr.showUI(PrayUIView);
  if (!view) throw new Error('The page does not show.');
  const settle = async (ms = 1200) => {
    await letPass(ms);
    frames(2);
  };
  await settle();
  const press = async (button: Node, times = 1) => {
    const { x, y } = button.toStage(button.width / 2, button.height / 2);
    for (let i = 0; i < times; i++) await tap(x, y);
    await settle();
    m.uiMgr.hideUI('PrayGetAwardTip');
  };
  return { ui: view.ui, server, wishes, module, push, order, press, settle, registETabBtn };
}

test('hasty taps are one wish, and whoever got no answer does not pay for the next one unseen', async () => {
  const { ui, server, wishes, press } = await open();
  expect([ui.getRedDot1.visible, ui.one_consume.visible]).toEqual([true, false]);
  server.isSilent = true;
  await press(ui.btn_getOne, 3);
  await press(ui.btn_getOne);
  expect(wishes).toEqual([1]);
  server.isSilent = false;
  await press(ui.btn_getOne);
  expect(wishes).toEqual([1]);
  expect([ui.getRedDot1.visible, ui.one_consume.visible, ui.curSignNum.text]).toEqual([false, true, '1']);
  await press(ui.btn_getOne, 3);
  expect([wishes, ui.curSignNum.text, ui.delaySignNum.text]).toEqual([[1, 1], '2', '20']);
});

test('a machine that opens twice has one page, tells each piece of news once, and says when it is over', async () => {
  const { ui, wishes, module, push, order, press, settle, registETabBtn } = await open();
  order(0);
  await settle();
  const over = ui.countDownDate.text;
  await press(ui.btn_getTen);
  expect(wishes).toEqual([]);
  order(1);
  await settle();
  expect(ui.countDownDate.text).not.toBe(over);
  push(10490006, { server_log_list: [{ role_name: '豆豆', type_id: 1 }] });
  push(10490007, { lucky_reward: [{ lucky: 100, status: GetStatus.CAN_GET }] });
  await settle();
  expect([ui.list_record.length, ui.getRedDot.visible]).toEqual([1, true]);
  expect(registETabBtn).toHaveBeenCalledOnce();
  expect(module.showPrayDot()).toBe(true);
});
