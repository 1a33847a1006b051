/*
 * Opens the bag or the prop shop on made-up goods and measures frames, either plain or each after
 * a message about money. The server is a small object: `on` keeps listeners in `ears`, and
 * `request` answers the list of purchases. `money` plays a push from the server by calling the
 * kept listener itself. The query decides which modules and which view are started.
 */
import { realClock, stage } from '#engine';
import { BagUIView } from '#src/Bus/Bag/UI/BagUIView';
import { methodOf } from '#src/Bus/Common/opening/viewRows';
import { ShopControl } from '#src/Bus/shop/ShopControl';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import { ServerTime } from '#src/Const/ServerTime';
import { gold, honour } from '../../../content/tables/kit/goods';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';
import { initSquad, loadSquad } from './loadSquad';

const shopView = 390902;
const [props, genes] = [100, 200];
/** "?rest" is the list while no time passes, "?money" the bag over a shop that nobody looks at, "?alone" the bag only. */
const side = location.search;

await openStage();
await startModules(stage);
const start = Date.now();
// From here the date moves on with `realClock.now`, counted from the moment at which the page
// began.
Date.now = () => start + realClock.now;

const several = (like: number, from: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    // Each copy has the fields of this row but an id of its own: the first call below gives the
    // keys "10001" to "10100".
    const row = m.st.getMakertGenensData(like);
    if (!row) throw new Error(`no goods ${like}`);
    return [String(from + i), { ...row, id: from + i }] as const;
  });
const goods = new Map([...several(10002, 10001, props), ...several(20001, 20001, genes)]);
Object.assign(m.st, { getAllPropShopData: () => goods });

/**
 * One listener for each id: registering a second one replaces the first.
 */
const ears = new Map<number, (head: { data: object }, data: object) => void>();
const on = (id: number, listener: (head: { data: object }, data: object) => void) => ears.set(id, listener);
/** All props are sold out for today. */
const buy_list = Array.from({ length: props }, (_, i) => ({
  goods_id: 10001 + i,
  goods_value: 1,
  timestamp: start / 1000,
}));
const request = (id: number, _: object, answer?: (head: object) => void): void => {
  // The answer comes at once, inside the call. Other ids get none.
  if (id === 10340002) answer?.({ route: id, data: { res: { result: 1 }, buy_list } });
};
loadSquad({ on, tagLogOn: on, request });
m.YMain.listenCurrencyChange();
initSquad(100);
m.bag_m.initBagNumMap([]);

if (side !== '?alone') {
  Object.assign(m, { shop: new ShopControl() });
  const updateBtnById = (): unknown => {
    const row = m.st.getUIViewItem(shopView);
    return row && methodOf(row, row.dotfunc)?.();
  };
  Object.assign(m.main_m, { updateBtnById });
  m.shop.afterStart();
  m.YMain.set_is_open(shopView, true);
  m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id: shopView });
  await m.shop.purchases.load();
}
if (side === '?money' || side === '?alone') {
  await m.uiMgr.showUI(BagUIView);
} else {
  if (!side) ServerTime.init();
  await m.shop.showPropShopView();
}
// The first 60 frames after opening pass here, so that they aren't part of a measurement.
repeat(60, frame);

let left = 100_000;

window.measurements = {
  second: () => repeat(60, frame),
  money: () =>
    repeat(30, () => {
      // The amount differs in each message, 99,999 in the first, so none of them repeats the last.
      left--;
      const data = { asset: [gold, honour].map((asset_type) => ({ asset_type, asset_num: left })) };
      ears.get(10010005)?.({ data }, data);
      frame();
    }),
};
