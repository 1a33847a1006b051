import { Language } from '#src/Const/Language';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { bagWindow, ItemActions } from './ItemActions';
import { BagUIView } from './UI/BagUIView';
import { EquipMeltUIView } from './UI/EquipMeltUIView';
import { PrayStorageUIView } from './UI/PrayStorageUIView';
import { StorageUIView } from './UI/StorageUIView';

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
    hear(10030002, ({ goods_msg, location }) => this.gainAllItems(goods_msg, location));
  }

  initTabButton(): void {
    addTab(bagWindow, BagUIView, '背包', 'uiRes/main-view/icon_sys_beibao.png');
    addTab(bagWindow, StorageUIView, '仓库', 'uiRes/main-view/icon_sys_cangku.png');
  }

  /** Hangs the store of the wishing machine into that one's window. */
  addPrayStorage(extras: Parameters<typeof addTab>[4]): void {
    const name = m.st.getLanguage(Language.PRAY_TAB_TITLE_2);
    addTab(TabViewType.Pray, PrayStorageUIView, name, 'uiRes/main-view/icon_sys_cangku.png', extras);
  }

  showBag(): Promise<void> {
    return m.common_tab.showETabViewByType(bagWindow, BagUIView._name);
  }

  showStorage(): Promise<void> {
    return m.common_tab.showETabViewByType(bagWindow, StorageUIView._name);
  }

  /** What the wishing well has given. */
  showPrayStorage(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Pray, PrayStorageUIView._name);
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
