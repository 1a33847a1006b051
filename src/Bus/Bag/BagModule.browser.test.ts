import { beforeEach, expect, it } from 'vitest';
import type { Node } from '#engine';
import { vorlane_pt } from '#messages';
import { MainViewState } from '#src/Const/MainViewState';
import { GameConfig } from '#src/GameConfig';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../test/smallStore';
import { drag, frames, tap } from '../../../test/stage';
import { openViews } from '../../../test/views';
import common from '../Common/feature';
import { BagModule } from './BagModule';
import { Location } from './Inventory';
import { BagUIView } from './UI/BagUIView';
import { EasyUseUIView } from './UI/EasyUseUIView';
import { NSelOneGoodsUIView } from './UI/NSelOneGoodsUIView';
import { UseGoodsUIView } from './UI/UseGoodsUIView';

const [alloy, crate, crates, choice, medal, ticket, gear, purse] = [1, 2, 3, 4, 5, 6, 7, 8];

let bag: BagModule;
let sent: (readonly [id: number, request: object])[];

const stack = (id: number, base_id: number, num = 1, more = {}) =>
  vorlane_pt.Pt_GoodsMsg.create({ id, base_id, num, ...more });

beforeEach(async () => {
  await openViews();
  GameConfig.init([common]);
  sent = [];
  const box = { name: '', src: '', rare: 1, sort: [0, 0] as [number, number], type: 1 };
  const st = smallStore({
    cfg_item: {
      [alloy]: { ...box, type: 4 },
      [crate]: { ...box, dropid: 1, use_tips: 1 },
      [crates]: { ...box, dropid: 1, use_id: 1, use_tips: 1 },
      [choice]: { ...box, dropid: 2 },
      [medal]: { ...box, dropid: 1, userank: [2, 10] },
      [ticket]: { ...box, type: 11, use_id: 1 },
      [purse]: { ...box, dropid: 1, auto_use: 1 },
      [gear]: { ...box, type: 2, use_tips: 1, overlay_num: 1 },
    },
    cfg_drop: { 1: { show_item: [[alloy, 1]] }, 2: { package_id: [1] } },
    cfg_dropPackage: {
      1: {
        type: 3,
        item: [
          [alloy, 40],
          [ticket, 2],
        ],
      },
    },
    cfg_general: { 1: { value: 200 } },
  });
  Object.assign(m, {
    st,
    tip_m: { hideDetail() {} },
    role_m: { getRolesArr: () => [{ grade: 12 }, { grade: 9 }] },
    common_popUp_m: { showGainGoods() {} },
    audioMgr: { effectOn: false },
    main_m: {
      curViewState: MainViewState.FIELD,
      viewStateChange: new Signal(),
      popupChange: new Signal(),
      hasPopup: false,
    },
    netMgr: { request: (id: number, request: object) => sent.push([id, request]) },
  });
  bag = new BagModule();
  Object.assign(m, { bag_m: bag });
});

/** Lets files arrive and views draw. */
async function settle(isSo: () => unknown): Promise<void> {
  const lookAgain = (): unknown => {
    frames(3);
    return isSo();
  };
  await expect.poll(lookAgain).toBeTruthy();
}

/** Taps a node of a shown view. */
function press(node: Node): Promise<void> {
  const { x, y } = node.toStage(node.width / 2, node.height / 2);
  return tap(x, y);
}

it.each([
  ['one of several boxes', crate, [10030007, { id: 10, use_num: 1 }]],
  ['a box that heroes are too low for', medal, undefined],
  ['a material', alloy, undefined],
])('uses %s', (_, item, request) => {
  bag.initBagNumMap([stack(10, item, 5)]);
  void bag.useBagItem(0, { id: 10, tab_id: item });
  expect(sent).toEqual(request ? [request] : []);
});

it('opens by itself all that has come of what does not wait', () => {
  bag.initBagNumMap([stack(10, purse, 3)]);
  bag.gainAllItems([stack(10, purse, 5), stack(11, crate)], Location.bag);
  expect(sent).toEqual([[10030007, { id: 10, use_num: 5 }]]);
});

it('asks how many of a stack the player wants to use, the whole one at first, and follows the bag', async () => {
  bag.initBagNumMap([stack(10, ticket, 5)]);
  await bag.useBagItem(0, { id: 10, tab_id: ticket });
  await settle(() => m.uiMgr.isShowing(UseGoodsUIView));
  const { ui } = m.uiMgr.getUI(UseGoodsUIView) ?? {};
  expect([ui?.num_sel.value, ui?.g_num.text]).toEqual([5, '5']);
  bag.gainAllItems([stack(10, ticket, 4)], Location.bag);
  frames(30, 50);
  if (ui) await press(ui.num_cut);
  if (ui) await press(ui.btn_sure);
  expect(sent).toEqual([[10030009, { id: 10, use_num: 3 }]]);
  expect(m.uiMgr.isShowing(UseGoodsUIView)).toBe(false);
});

it('sends what the player takes from a gift, and nothing before he has chosen', async () => {
  bag.initBagNumMap([stack(10, choice)]);
  await bag.useBagItem(0, { id: 10, tab_id: choice });
  await settle(() => m.uiMgr.isShowing(NSelOneGoodsUIView));
  frames(30, 50);
  const { ui } = m.uiMgr.getUI(NSelOneGoodsUIView) ?? {};
  if (ui) await press(ui.btn_sure);
  expect(sent).toEqual([]);
  const second = ui?.sel_list.getCell(1);
  if (second) await press(second);
  if (ui) await press(ui.btn_sure);
  expect(sent).toEqual([[10030007, { id: 10, use_num: 1, select_id: ticket }]]);
});

it('offers what comes, the newest first, until its stack is gone', async () => {
  const top = () => bag.getTopEasyData()?.id;
  bag.initBagNumMap([stack(10, crate)]);
  bag.gainAllItems([stack(11, crates, 2), stack(12, alloy)], Location.bag);
  expect(top()).toBe(11);
  await settle(() => m.uiMgr.isShowing(EasyUseUIView));
  const { ui } = m.uiMgr.getUI(EasyUseUIView) ?? {};
  const openPopup = (hasPopup: boolean): void => {
    Object.assign(m.main_m, { hasPopup });
    m.main_m.popupChange.dispatch();
  };
  openPopup(true);
  await settle(() => ui?.card.visible === false);
  openPopup(false);
  await settle(() => ui?.card.visible);
  if (ui) await press(ui.close_sure);
  expect(top()).toBe(10);
  bag.gainAllItems([stack(10, crate, 0)], Location.bag);
  await settle(() => !m.uiMgr.isShowing(EasyUseUIView));

  bag.gainAllItems([stack(20, gear, 1, { score: 5 }), stack(21, gear, 1, { score: 4 })], Location.bag);
  expect(top()).toBe(20);
  bag.gainAllItems([stack(22, gear, 1, { score: 6 })], Location.bag);
  expect(top()).toBe(22);
});

it('the open bag follows what the server tells; a tap on a thing tells about it, a swipe does not', async () => {
  const shown: number[] = [];
  Object.assign(bag, { showDetail: (id: number) => shown.push(id) });
  bag._BagUpperLimit = 200;
  bag.initBagNumMap([stack(10, alloy, 5)]);
  await m.uiMgr.showUI(BagUIView);
  const { ui } = m.uiMgr.getUI(BagUIView) ?? {};
  frames(40, 50);
  expect(ui?.cur_good_num.text).toBe('1/200');
  bag.gainAllItems([stack(11, crate, 2)], Location.bag);
  frames(2);
  expect(ui?.cur_good_num.text).toBe('2/200');
  const second = ui?.goodsList.getCell(1);
  if (second) await press(second);
  expect(shown).toHaveLength(1);
  await drag([400, 500], [360, 500], [320, 500]);
  frames(4, 50);
  expect([shown.length, ui?.l_arrow.alpha]).toEqual([1, 1]);
});
