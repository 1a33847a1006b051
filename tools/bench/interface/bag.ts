import { stage } from '#engine';
import { vorlane_pt } from '#messages';
import { BagModule } from '#src/Bus/Bag/BagModule';
import { Location } from '#src/Bus/Bag/Inventory';
import { BagUIView } from '#src/Bus/Bag/UI/BagUIView';
import { BossCommonModule } from '#src/Bus/BossCommon/BossCommonModule';
import { EquipModule } from '#src/Bus/Equip/EquipModule';
import { MainModule } from '#src/Bus/Main/MainModule_torv';
import { RoleModule } from '#src/Bus/Role/RoleModule';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { startModules } from '../../controls/startModules';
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
  bossCommon_m: new BossCommonModule(new TorvApp()),
});

const items = [...m.st.getAllItem().keys()];
/** A thousand stacks of all that there is, or their end. */
const push = (num: number): void => {
  const goods = Array.from({ length: 1000 }, (_, i) =>
    vorlane_pt.Pt_GoodsMsg.create({ id: i + 1, base_id: Number(items[i % items.length]), num }),
  );
  m.bag_m.gainAllItems(goods, Location.bag);
};
m.bag_m.initBagNumMap([]);
await m.uiMgr.showUI(BagUIView);
repeat(60, frame);

window.measurements = {
  push: () =>
    repeat(20, (i) => {
      push(i % 2);
      frame();
    }),
};
