import type { AppModule } from '#src/Torv/TorvCore/Module';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { ETabBtn } from '../CommonBg/ETabBtn';
import { ItemActions } from './ItemActions';
import { BagUIView } from './UI/BagUIView';
import { EquipMeltUIView } from './UI/EquipMeltUIView';
import { StorageUIView } from './UI/StorageUIView';

/** The window with bag and warehouse. */
const bagWindow = 'BagView';

/** The player's items, and what he does with them. */
export class BagModule extends ItemActions implements AppModule {
  static readonly _name = 'bag_m';

  start(): void {}

  afterStart(): void {
    this.initTabButton();
  }

  initModule(): void {
    m.uiMgr.registUI(EquipMeltUIView);
    hear(10030001, (bag) => this.takeAll(bag));
    m.netMgr.on(10030002, ({ data }) => this.gainAllItems(data.goods_msg, data.location));
  }

  initTabButton(): void {
    const add = (view: ViewClass, name: string, icon: string): void =>
      m.common_tab.registETabBtn(
        ETabBtn.create(bagWindow, view, name, `uiRes/main-view/icon_sys_${icon}.png`),
      );
    add(BagUIView, '背包', 'beibao');
    add(StorageUIView, '仓库', 'cangku');
  }

  showBag(): Promise<void> {
    return m.common_tab.showETabViewByType(bagWindow, BagUIView._name);
  }

  showStorage(): Promise<void> {
    return m.common_tab.showETabViewByType(bagWindow, StorageUIView._name);
  }

  /** What the wishing well has given. */
  showPrayStorage(): Promise<void> {
    return m.common_tab.showETabViewByType('pray', 'PrayStorageUIView');
  }

  /** The furnace, over the bag. */
  async showMelt(): Promise<void> {
    await this.showBag();
    await m.equip_m.showEquipMelt();
  }
}

declare global {
  interface Registry {
    bag_m: BagModule;
  }
}
