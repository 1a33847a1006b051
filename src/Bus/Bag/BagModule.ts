import type { BagPopType } from '#src/Const/BagPopType';
import { Language } from '#src/Const/Language';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { Arrivals, type Offer } from './Arrivals';
import { Inventory, type Pushed } from './Inventory';
import { bagWindow, ItemActions } from './ItemActions';
import { ItemUse, type Stack } from './ItemUse';
import { BagUIView } from './UI/BagUIView';
import { PrayStorageUIView } from './UI/PrayStorageUIView';
import { StorageUIView } from './UI/StorageUIView';
import type { SelNumType } from './UI/UseGoodsUIView';

/** The player's items, and what he does with them. */
export class BagModule extends Inventory implements AppModule {
  static readonly _name = 'bag_m';
  readonly usage = new ItemUse(this);
  readonly arrivals = new Arrivals(this, this.usage);
  readonly actions = new ItemActions(this, this.usage);
  readonly model = this.usage.model;

  start(): void {}

  afterStart(): void {
    this.initTabButton();
  }

  initModule(): void {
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

  // Use, by the current stack
  get cur_num(): number {
    return this.usage.cur_num;
  }
  set cur_num(num: number) {
    this.usage.cur_num = num;
  }
  readonly setCurGoodId = (id: number, tab_id: number) => this.usage.setCurGoodId(id, tab_id);
  readonly getCurGoodId = () => this.usage.getCurGoodId();
  readonly checkUseLevel = (item: number, isTold?: boolean) => this.usage.checkUseLevel(item, isTold);
  readonly useBagItem = (hid: number | undefined, stack: Stack | undefined) =>
    this.usage.useBagItem(hid, stack);
  readonly useSeveral = (num: number) => this.usage.useSeveral(num);
  readonly useCurGoods = (select_id?: number) => this.usage.useCurGoods(select_id);
  readonly showsSelGoodsNumByType = (type: SelNumType) => this.usage.showsSelGoodsNumByType(type);

  // What comes
  readonly beginDraw = () => this.arrivals.beginDraw();
  readonly checkItemAutoUse = (goods: Pushed) => this.arrivals.checkItemAutoUse(goods);
  readonly addBagUseTipDatMap = (
    tab_id: number,
    id: number,
    num: number,
    action?: Offer['action'],
    label?: Offer['label'],
  ) => this.arrivals.addBagUseTipDatMap(tab_id, id, num, action, label);
  readonly deleteEasyList = (item: number) => this.arrivals.deleteEasyList(item);
  readonly getTopEasyData = () => this.arrivals.getTopEasyData();

  // The buttons of a tip
  readonly showDetail = (id: number, tab_id: number, kind: BagPopType) =>
    this.actions.showDetail(id, tab_id, kind);
  readonly setCurBagPopData = (id: number, tab_id: number, kind: BagPopType) =>
    this.actions.setCurBagPopData(id, tab_id, kind);
  readonly equipFunc = (hid: number) => this.actions.equipFunc(hid);
  readonly saleFunc = () => this.actions.saleFunc();
  readonly saleCurGoods = () => this.actions.saleCurGoods();
  readonly pushInStorage = () => this.actions.pushInStorage();
  readonly pullOutStorage = () => this.actions.pullOutStorage();
  readonly pullOutPrayStorage = () => this.actions.pullOutPrayStorage();
  readonly arrangeBag = () => this.actions.arrangeBag();
}

declare global {
  interface Registry {
    bag_m: BagModule;
  }
}
