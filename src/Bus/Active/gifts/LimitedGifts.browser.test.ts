/*
 * Plays the server to `LimitedGifts` and taps through its real window. `m.netMgr.on` hands the
 * listener to `push`, so `push` works only once `timeLimitedGift` has run, and each call replaces
 * the whole list of gifts. The first test looks at the buttons, the second at paging, ordering and
 * closing, where `orders` records the ids that reach the shop.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Node } from '#engine';
import { vorlane_pt } from '#messages';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../../test/smallStore';
import { letPass, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { LimitedGifts } from './LimitedGifts';
import { TimeLimlitedType } from './TimeLimlitedType';

const { ROLE_LEVEL, STORY } = TimeLimlitedType;
const res = vorlane_pt.ResData.create({ result: 1 });
const [lockBtnById, unLockBtnById, showGainGoods] = [vi.fn(), vi.fn(), vi.fn()];
let gifts: LimitedGifts;
let push: (...ids: number[]) => void;
let orders: number[];

beforeEach(async () => {
  await openViews();
  vi.clearAllMocks();
  orders = [];
  const gift = (trigger_type: number, mid: number) => ({ trigger_type, mid, cost: 6, show: 0 as const });
  const on = (_: number, heard: (message: { data: object }) => void) => {
    push = (...ids) => heard({ data: { res, gift_package: ids.map((id) => ({ id })) } });
  };
  const order = (id: number) => {
    orders.push(id);
    return Promise.resolve({ ok: true });
  };
  Object.assign(m, {
    netMgr: { on },
    shop: { order },
    main_m: { lockBtnById, unLockBtnById },
    common_popUp_m: { showGainGoods },
    YMain: { coinItemChange: new Signal() },
    st: smallStore({
      cfg_timeLimlitedGift: {
        101: { ...gift(ROLE_LEVEL, 319), gift_content: [] },
        102: { ...gift(ROLE_LEVEL, 319), gift_content: [] },
        103: { ...gift(STORY, 321), gift_content: [] },
      },
    }),
  });
  // `active_m` has to hold the gifts before a window is made, as the window takes their `changed`
  // signal when it is constructed.
  gifts = new LimitedGifts();
  Object.assign(m, { active_m: { gifts } });
  gifts.timeLimitedGift();
});

test('each kind has its button as long as there is a gift of it; one without a row is left out', () => {
  expect(gifts.isTimeLimlitedOpen(STORY)).toEqual({ had: false, openMid: 0 });
  push(999, 103, 101, 102);
  expect(gifts.isTimeLimlitedOpen(ROLE_LEVEL)).toEqual({ had: true, openMid: 319 });
  // Buttons follow the order of `limitedTypes`, not of the message: 319 comes first although 103
  // was named first.
  expect(unLockBtnById.mock.calls).toEqual([[319], [321]]);
  push(101);
  // Kind `STORY` has lost its only gift, so 321 is locked; 319 still leads to gift 101 and stays.
  expect(lockBtnById.mock.calls).toEqual([[321]]);
});

test('a number chooses the gift that the price orders, once; the last one takes the window along', async () => {
  push(101, 102);
  await gifts.showTimeLimlitedWin(STORY);
  expect(m.uiMgr.isShowing('TimeLimlitedGiftView')).toBe(false);
  await gifts.showTimeLimlitedWin(ROLE_LEVEL);
  await letPass(900);
  const { list_page, btn_upgrade } = m.uiMgr.getUI('TimeLimlitedGiftView')?.ui ?? {};
  await touch(list_page?.getCell(1));
  await touch(btn_upgrade);
  await touch(btn_upgrade);
  // Cell 1 is the second page, gift 102. The second tap on the price must add neither an order nor
  // another show of goods.
  expect([orders, showGainGoods.mock.calls.length]).toEqual([[102], 1]);

  await gifts.showTimeLimlitedWin(ROLE_LEVEL);
  // An empty list leaves the open window without a gift to draw, which closes it.
  push();
  await letPass(100);
  expect(m.uiMgr.isShowing('TimeLimlitedGiftView')).toBe(false);
});

async function touch(node: Node | null | undefined): Promise<void> {
  const { x, y } = node?.toStage(node.width / 2, node.height / 2) ?? { x: 0, y: 0 };
  await tap(x, y);
}
