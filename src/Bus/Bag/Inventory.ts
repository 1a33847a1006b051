import type { vorlane_pt } from '#messages';
import { General } from '#src/Const/General';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { Goods, type GoodsItem, isExpired } from './Goods';

/** Where items lie. */
export enum Location {
  bag = 1,
  storage = 2,
  prayStorage = 3,
}

type Stacks = ReadonlyMap<number, GoodsItem>;
export type Pushed = readonly vorlane_pt.Pt_GoodsMsg[];

/** Stacks that the server has told of, as they are now. */
export interface Gain {
  readonly goods: Pushed;
  readonly location: Location;
  /** Those that hold more than before; of what the login brings, none. */
  readonly grown: Pushed;
}

/**
 * The player's items as the server last told of them. `item_num_change` carries, as its only element, the ids of the
 * items that have changed. Before the bag has come, counts by item are unknown.
 */
export class Inventory {
  readonly item_num_change = new Signal<readonly [items: readonly number[]]>('item_num_change');
  /** After `item_num_change`. */
  readonly gained = new Signal<Gain>('gained');
  /** Carries a stack of which the server has told when its time ends. */
  readonly overTimeChange = new Signal<number>('overTimeChange');
  _BagUpperLimit = 0;
  _StorageUpperLimit = 0;
  _PrayStorageUpperLimit = 0;
  /** For each item the stacks of the bag that hold it. */
  readonly bagTabIdMap = new Map<number, number[]>();
  private readonly places = new Map<Location, Goods>();
  /** The bag as the login brought it, until it is built. */
  private bag_msg: Pushed | undefined;
  /** When activated pieces run out, in ms, by the ids of their stacks. */
  private readonly _activationOverTime = new Map<number, number>();

  get bagNumByIdMap(): Stacks | undefined {
    return this.places.get(Location.bag)?.stacks;
  }

  get storageNumByIdMap(): Stacks | undefined {
    return this.places.get(Location.storage)?.stacks;
  }

  get prayStorageNumByIdMap(): Stacks | undefined {
    return this.places.get(Location.prayStorage)?.stacks;
  }

  /** Takes what the login brings. A bag that exists already has it at once. */
  takeAll({ bag_msg, entrepot_msg }: vorlane_pt.Sc_10030001): void {
    this._BagUpperLimit = m.st.generalCfg(General.bag) ?? 0;
    this._StorageUpperLimit = m.st.generalCfg(General.warehouse) ?? 0;
    this._PrayStorageUpperLimit = m.st.generalCfg(General.wishes) ?? 0;
    this.storeMsg(bag_msg);
    this.initNumByIdStorageMap(entrepot_msg);
    if (this.bagNumByIdMap) this.initBagNumMap();
  }

  storeMsg(goods: Pushed): void {
    this.bag_msg = goods;
    for (const stack of goods) void this.updateOverTime(stack);
  }

  /** Builds the bag. */
  initBagNumMap(goods: Pushed = this.bag_msg ?? []): void {
    this.bag_msg = undefined;
    for (const stack of goods) this.gainOneItem(stack, Location.bag, false);
    this.goodsIn(Location.bag).sort();
    this.gained.dispatch({ goods: this.bagStacks(), location: Location.bag, grown: [] });
  }

  initNumByIdStorageMap(goods: Pushed): void {
    this.fill(Location.storage, goods);
  }

  initNumByIdPrayStorageMap(goods: Pushed): void {
    this.fill(Location.prayStorage, goods);
    this.item_num_change.dispatch([goods.map(({ base_id }) => base_id)]);
  }

  /** Takes stacks that have changed. Those that grew come back. */
  gainAllItems(goods: Pushed, location: Location): vorlane_pt.Pt_GoodsMsg[] {
    const grown: vorlane_pt.Pt_GoodsMsg[] = [];
    const changed: number[] = [];
    for (const stack of goods) {
      if ((this.getBagItemNumById(stack.id) ?? Number.POSITIVE_INFINITY) < stack.num) grown.push(stack);
      if (!stack.id) continue;
      this.gainOneItem(stack, location);
      changed.push(stack.base_id);
    }
    if (changed.length > 0) {
      this.toSortGoods(location);
      this.item_num_change.dispatch([changed]);
    }
    this.gained.dispatch({ goods, location, grown });
    return grown;
  }

  /** Takes one stack as it is now, and leaves the order as it was. */
  gainOneItem(stack: vorlane_pt.Pt_GoodsMsg, location: Location, isNew = true): void {
    this.goodsIn(location).take(stack);
    if (location !== Location.bag) return;
    if (isNew && stack.num > 0) void this.updateOverTime(stack);
    const { id, base_id, num } = stack;
    const others = (this.bagTabIdMap.get(base_id) ?? []).filter((uid) => uid !== id);
    const known = this.bagTabIdMap.get(base_id)?.includes(id);
    if (num === 0) this.bagTabIdMap.set(base_id, others);
    else if (!known) this.bagTabIdMap.set(base_id, [...others, id]);
  }

  toSortGoods(location: Location): void {
    this.places.get(location)?.sort();
  }

  getBagItemById(uid: number): GoodsItem | undefined {
    return this.bagNumByIdMap?.get(uid);
  }

  getStorageItemById(uid: number): GoodsItem | undefined {
    return this.storageNumByIdMap?.get(uid);
  }

  getPrayStorageItemById(uid: number): GoodsItem | undefined {
    return this.prayStorageNumByIdMap?.get(uid);
  }

  /** A stack, wherever it lies. */
  getItemById(uid: number): GoodsItem | undefined {
    return [...this.places.values()].map(({ stacks }) => stacks.get(uid)).find(Boolean);
  }

  getBagItemNumById(uid: number): number | undefined {
    return this.bagNumByIdMap && (this.getBagItemById(uid)?.num ?? 0);
  }

  /** How many of an item the bag holds. */
  getNumByTabId(item: number): number | undefined {
    return this.bagNumByIdMap && this.getBagNumByItemId(item);
  }

  /** The same, and 0 before the bag has come. */
  getBagNumByItemId(item: number): number {
    return this.stacksOf(item).reduce((sum, { num }) => sum + num, 0);
  }

  getItemIdsByTabId(item: number): readonly number[] | undefined {
    return this.bagTabIdMap.get(item);
  }

  checkItemExitByTabId(item: number): boolean {
    return this.stacksOf(item).length > 0;
  }

  getItemGroupByItemGroup(item: number): GoodsItem[] | null {
    const stacks = this.stacksOf(item);
    return stacks.length > 0 ? stacks : null;
  }

  getBagItemByItemId(item: number): { id: number; tab_id: number } | null {
    const stack = this.bagStacks().find(({ base_id }) => base_id === item);
    return stack ? { id: stack.id, tab_id: item } : null;
  }

  /** Gear for a slot, the best first; what has run out belongs to it. */
  getBagEquipsByPart(pos: number): GoodsItem[] | null {
    if (!this.bagNumByIdMap) return null;
    return this.bagStacks()
      .filter(({ base_id }) => m.st.getEquipItem(base_id)?.parts === pos)
      .sort((a, b) => b.score - a.score);
  }

  /** Stacks with gear for a slot that can be worn, in the order of the bag. */
  getBagEquips(parts: number): number[] | undefined {
    const wearable = this.bagStacks().filter(
      (stack) => m.st.getEquipItem(stack.base_id)?.parts === parts && !isExpired(stack),
    );
    return this.places.get(Location.bag)?.sorted(wearable.map(({ id }) => id));
  }

  getAllBagGoodsId(): readonly number[] | undefined {
    return this.places.get(Location.bag)?.order;
  }

  getAllStorageGoodsId(): readonly number[] | undefined {
    return this.places.get(Location.storage)?.order;
  }

  getAllPrayStorageGoodsId(): readonly number[] | undefined {
    return this.places.get(Location.prayStorage)?.order;
  }

  /** Asks how long an activated piece still lasts, if it is of a kind that runs out. */
  async updateOverTime({ id, base_id }: Pick<vorlane_pt.Pt_GoodsMsg, 'id' | 'base_id'>): Promise<void> {
    if (!m.st.GetItemData(base_id)?.activation_time) return;
    const { ok, code } = await ask(10060011, { id }, ({ is_activity, time }) => {
      if (is_activity === 1) this._activationOverTime.set(id, DateUtil.serverTime + time * 1000);
      this.overTimeChange.dispatch(id);
    });
    if (!ok) m.netMgr.showNetError(code);
  }

  isOverTime(uid: number): boolean {
    return (this._activationOverTime.get(uid) ?? Number.POSITIVE_INFINITY) < DateUtil.serverTime;
  }

  private fill(location: Location, goods: Pushed): void {
    const place = this.goodsIn(location);
    for (const stack of goods) place.take(stack);
    place.sort();
  }

  private goodsIn(location: Location): Goods {
    let place = this.places.get(location);
    if (!place) {
      place = new Goods();
      this.places.set(location, place);
    }
    return place;
  }

  private bagStacks(): GoodsItem[] {
    return [...(this.bagNumByIdMap?.values() ?? [])];
  }

  private stacksOf(item: number): GoodsItem[] {
    return (this.bagTabIdMap.get(item) ?? []).flatMap((uid) => this.getBagItemById(uid) ?? []);
  }
}
