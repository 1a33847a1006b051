/*
 * Measures what a change of materials costs while the bag is open and several upgrade features
 * listen along. Requests are answered from `replies`, so the features start with the data of an
 * advanced player. They are loaded, started and opened first, then the bag gets its materials and
 * is shown. Each measured step lowers the amounts and draws a frame.
 */
import { stage } from '#engine';
import { vorlane_pt } from '#messages';
import { Location } from '#src/Bus/Bag/Inventory';
import { BagUIView } from '#src/Bus/Bag/UI/BagUIView';
import { methodOf } from '#src/Bus/Common/opening/viewRows';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import type { Feature } from '#src/features';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { stoneItem } from '../../../content/tables/kit/energyStones';
import { drills, fuel, refitBoxes, refitParts, shards, tapes } from '../../../content/tables/kit/goods';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';
import { initSquad, loadSquad } from './loadSquad';

const level = 100;
const heroes = [1, 2, 3, 4, 5];
const places = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** What the server tells of stones, soul machines, drones and mounts to somebody who has nearly all of it. */
const replies: Readonly<Record<number, object>> = {
  10170001: { ride_lv: 60, ride_msg: [1, 2, 3, 4, 5, 6].map((ride_id) => ({ ride_id, state: 0 })) },
  10170005: {
    hero_ride: heroes.map((id) => ({
      hid: id,
      hero_id: id,
      refit_msg: places.slice(0, 8).map((part) => ({ part, refit_id: 10_000 * id + 100 * part + 30 })),
    })),
  },
  10390001: {
    weapon_list: [1, 2, 3].map((weapon_id) => ({ weapon_id, class: 2, lv: 5, activaty_state: 1, type: 0 })),
  },
  10390008: { info_list: [1, 2, 3] },
  10400001: { stone_list: places.map((id) => ({ id, item_id: stoneItem(id, 1, 3) })), rare: 3 },
  10400007: {
    energy_list: heroes.map((hero_id) => ({
      hero_id,
      stone_list: places.map((hole_id) => ({
        hole_id,
        id: hole_id,
        item_id: stoneItem(hole_id, 1, 5),
        strong_lv: 20,
      })),
    })),
  },
  10580001: { soul_machine_info: [101, 201].map((strengthen_id) => ({ strengthen_id, current_exp: 0 })) },
};

await openStage();
await startModules(stage);
const request = (id: number, _: object, answer: (head: object) => void): void => {
  // An id without an entry stays unanswered. The others are answered at once, inside the call,
  // with a `res` beside their data.
  const data = replies[id];
  if (data) answer({ route: id, data: { res: { result: 1 }, ...data } });
};
/**
 * Listeners are dropped, so the modules hear from this server only in answers to their requests.
 */
const on = (): void => {};
loadSquad({ on, tagLogOn: on, request });
initSquad(level);
m.bag_m.initBagNumMap([]);

const files = import.meta.glob<Feature>(
  '../../../src/Bus/{EnergyStone,SoulEquip,mecha,Assassin,ride}/feature.ts',
  { import: 'default' },
);
/** Buttons of the main screen, and the views whose dots they show. */
const buttons: Readonly<Record<number, number>> = { 403: 392011, 406: 391601, 408: 392501, 502: 400901 };
/**
 * The last three have no button in the table above but are opened with the others.
 */
const views = [...Object.values(buttons), 390403, 391602, 391603];
const updateBtnById = (button: number): unknown => {
  const row = m.st.getUIViewItem(buttons[button]);
  // Button 406, for example, leads to the row of view 391601, whose `dotfunc` is called. Without a
  // row nothing is called.
  return row && methodOf(row, row.dotfunc)?.();
};
// Set before the features start, so that a call during their start already comes here.
Object.assign(m.main_m, { updateBtnById });
// "?alone" is the bag without them
if (location.search !== '?alone') {
  // The glob gives functions, and a feature is imported only when its function is called, so
  // "?alone" skips these imports.
  const features = await Promise.all(Object.values(files).map((load) => load()));
  const app = new TorvApp();
  for (const Module of features.flatMap(({ modules = [] }) => modules)) app.loadModule(Module);
  // Done before `startUp`, so that code which goes through `m` finds the new modules while they
  // start.
  Object.assign(m, app.m);
  await app.startUp();
  for (const view_id of views) {
    // Marked as open before the event goes out, so that a listener that asks gets the new state.
    m.YMain.set_is_open(view_id, true);
    m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id });
  }
  m.assassin_m.initModule();
}

let left = 100_000;
const materials = [shards, drills, tapes, fuel, refitParts, refitBoxes];
/**
 * The stacks keep their ids 1 to 6 and only the amount falls: 99,999 after the first call, 99,998
 * after the second.
 */
const change = (): void => {
  left--;
  const stacks = materials.map((base_id, i) =>
    vorlane_pt.Pt_GoodsMsg.create({ id: i + 1, base_id, num: left }),
  );
  m.bag_m.gainAllItems(stacks, Location.bag);
};
// Fills the bag before its view opens, so that the measured changes alter stacks that are there
// already.
change();
await m.uiMgr.showUI(BagUIView);
repeat(60, frame);

window.measurements = {
  changes: () =>
    repeat(30, () => {
      change();
      frame();
    }),
};
