import { beforeEach, expect, test, vi } from 'vitest';
import { GameConfig } from '#src/GameConfig';
import { smallStore } from '../../../test/smallStore';
import { frames, tap } from '../../../test/stage';
import { openViews } from '../../../test/views';
import common from '../Common/feature';
import { CommonGetWayView } from './CommonGetWayView';
import { CommonPopUpModule } from './CommonPopUpModule';
import { CountDownView } from './CountDownView';
import { GainGoodsUIView } from './GainGoodsUIView';

const openViewById = vi.fn(async (_view: number, onBeforeOpen?: () => void) => {
  onBeforeOpen?.();
  return true;
});

beforeEach(async () => {
  await openViews();
  GameConfig.init([common]);
  openViewById.mockClear();
  Object.assign(m, {
    common_popUp_m: new CommonPopUpModule(m.uiMgr.app),
    main_m: { openViewById },
    common_tab: { hideETabView() {} },
    st: smallStore({
      cfg_item: { 20: { name: '合金', rare: 1, src: '' } },
      cfg_uiview: { 5: { name: '商店' }, 6: { name: '签到' } },
      cfg_mode: { 1: {} },
    }),
  });
});

test('a countdown starts the last fight that was asked for, once, also when a stunt flashes meanwhile', async () => {
  const [first, second] = [vi.fn(), vi.fn()];
  await m.common_popUp_m.startTweenCountDownTime(first);
  frames(20, 50);
  await m.common_popUp_m.startTweenCountDownTime(second);
  await m.common_popUp_m.startTweenBigSkillTime(undefined, 1, 'a.png', 1);
  frames(58, 50);
  expect(second).not.toHaveBeenCalled();
  frames(60, 50);
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
  expect(m.uiMgr.isShowing(CountDownView)).toBe(false);
});

test('a stunt without a picture of its name makes room for the next one', async () => {
  const next = vi.fn();
  await m.common_popUp_m.startTweenBigSkillTime(undefined, 1, '', 1);
  await m.common_popUp_m.startTweenBigSkillTime(() => next('too soon'), 1, 'a.png', 1);
  frames(20, 50);
  await m.common_popUp_m.startTweenBigSkillTime(() => next('shown'), 1, 'a.png', 2);
  frames(41, 50);
  expect(next.mock.calls).toEqual([['shown']]);
});

test('what was gained shows until the player has seen it; nothing shows nothing', async () => {
  const seen = vi.fn();
  await m.common_popUp_m.showGainGoods({ items: [], genes: [] }, seen);
  expect(m.uiMgr.isShowing(GainGoodsUIView)).toBe(false);
  for (const count of [3, 4]) await m.common_popUp_m.showGainGoods({ items: [[20, count]] }, seen);
  frames(10, 50);
  const { btn_sure, sel_list } = m.uiMgr.getUI(GainGoodsUIView)?.ui ?? {};
  expect(sel_list?.length).toBe(2);
  const button = btn_sure?.toStage(50, 40);
  await tap(button?.x ?? 0, button?.y ?? 0);
  expect([m.uiMgr.isShowing(GainGoodsUIView), seen.mock.calls.length]).toEqual([false, 2]);
});

test('a way to get something closes the window before it opens', async () => {
  const leave = vi.fn(() => expect(m.uiMgr.isShowing(CommonGetWayView)).toBe(false));
  await m.common_popUp_m.showGainLinkUI([5, 99, 6], leave);
  frames(10, 50);
  const second = m.uiMgr.getUI(CommonGetWayView)?.ui.list.cells[1]?.toStage(50, 40);
  await tap(second?.x ?? 0, second?.y ?? 0);
  await vi.waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
  expect(openViewById).toHaveBeenCalledWith(6, expect.any(Function));
});
