/*
 * Pushes large sets of stacks, made from the item table, into the bag and into the store of wishes
 * while their views are open. The modules go onto the shared m first, then the bag's counts are
 * set up and its view gets sixty frames. A measured step is one push through bag_m and one frame.
 */
import { stage } from '#engine';
import { vorlane_pt } from '#messages';
import { BagModule } from '#src/Bus/Bag/BagModule';
import { Location } from '#src/Bus/Bag/Inventory';
import { BagUIView } from '#src/Bus/Bag/UI/BagUIView';
import { PrayStorageUIView } from '#src/Bus/Bag/UI/PrayStorageUIView';
import { BossCommonModule } from '#src/Bus/BossCommon/BossCommonModule';
import { EquipModule } from '#src/Bus/Equip/EquipModule';
import { MainModule } from '#src/Bus/Main/MainModule_torv';
import { PrayModule } from '#src/Bus/Pray/PrayModule';
import { RoleModule } from '#src/Bus/Role/RoleModule';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';

await openStage();
await startModules(stage);
const request = (): void => {};
Object.assign(m, { netMgr: { request }, role_m: new RoleModule() });
Object.assign(m, {
  bag_m: new BagModule(),
  equip_m: new EquipModule(),
  main_m: new MainModule(new TorvApp()),
  pray_m: new PrayModule(),
  bossCommon_m: new BossCommonModule(new TorvApp()),
});

const items = [...m.st.getAllItem().keys()];
/** So many stacks of all that there is, or their end. */
const push = (count: number, num: number, place: Location): void => {
  // Ids start from 1 in each call, so a later push means the same stacks again. Kinds start over
  // when the table has fewer than count.
  const goods = Array.from({ length: count }, (_, i) =>
    vorlane_pt.Pt_GoodsMsg.create({ id: i + 1, base_id: Number(items[i % items.length]), num }),
  );
  m.bag_m.gainAllItems(goods, place);
};
m.bag_m.initBagNumMap([]);
await m.uiMgr.showUI(BagUIView);
repeat(60, frame);

window.measurements = {
  push: () =>
    repeat(20, (i) => {
      push(1000, i % 2, Location.bag);
      frame();
    }),
  /** The store of wishes alone: each time all of its stacks are others. */
  wishes: async () => {
    // The bag's view is not shown again afterwards, so push finds it open only if it runs before
    // this.
    m.uiMgr.hideUI(BagUIView);
    m.bag_m._PrayStorageUpperLimit = 200;
    await m.uiMgr.showUI(PrayStorageUIView);
    return repeat(20, (i) => {
      // Amounts go 1, 2, 1, 2, and a run ends on 2, so the next one begins with a change too.
      push(200, 1 + (i % 2), Location.prayStorage);
      frame();
    });
  },
};
