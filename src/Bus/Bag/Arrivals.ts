import { nextFrame } from '#engine';
import type { vorlane_pt } from '#messages';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { BagItemType } from '../const/BagItemType';
import { Location, type Pushed } from './Inventory';
import { ItemUse, type Stack } from './ItemUse';
import { EasyUseUIView } from './UI/EasyUseUIView';
import { UA_OnGetGoods } from './UI/UA_OnGetGoods';

/** Something that the player may want to use at once. */
export interface Offer extends Stack {
  /** In place of the ordinary use. */
  readonly action?: (() => unknown) | undefined;
  readonly label?: string | undefined;
}

/** What happens when items come: they show, some are used by themselves, and some are offered for use. */
export class Arrivals extends ItemUse {
  /** One for each kind of item, the newest last. */
  private bagEasyList: readonly Offer[] = [];
  /** Kinds of items that have come during a draw, which shows them itself first. */
  private readonly unseen = new Set<number>();
  private draws = 0;

  override initBagNumMap(goods?: Pushed): void {
    super.initBagNumMap(goods);
    this.offer([...(this.bagNumByIdMap?.values() ?? [])]);
  }

  override gainAllItems(goods: Pushed, location: Location): vorlane_pt.Pt_GoodsMsg[] {
    const grown = super.gainAllItems(goods, location);
    if (location === Location.bag) this.offer(goods);
    for (const { base_id } of grown) this.unseen.add(base_id);
    this.showArrivals();
    this.checkItemAutoUse(grown);
    return grown;
  }

  /** Begins a draw: what comes shows once the function that this returns was called. */
  beginDraw(): () => void {
    let isOver = false;
    this.draws++;
    return () => {
      if (isOver) return;
      isOver = true;
      this.draws--;
      this.showArrivals();
    };
  }

  /** Uses what doesn't wait for the player. */
  checkItemAutoUse(goods: Pushed): void {
    for (const { id, base_id, num } of goods) {
      const { auto_use, type } = m.st.GetItemData(base_id) ?? {};
      if (!auto_use || num <= 0) continue;
      if (type === BagItemType.gifts) void this.model.useGift(id, num);
      else void this.model.useActivate(id, num, base_id);
    }
  }

  /** Offers a stack for use; without items in it, nothing of its kind is offered any more. */
  addBagUseTipDatMap(
    tab_id: number,
    id: number,
    num: number,
    action?: Offer['action'],
    label?: Offer['label'],
  ): void {
    if (!this.checkUseLevel(tab_id)) return;
    const offer = this.bagEasyList.find((one) => one.tab_id === tab_id);
    if (num === 0) this.deleteEasyList(tab_id);
    else if (!offer) this.bagEasyList = [...this.bagEasyList, { tab_id, id, action, label }];
    else if (m.st.GetItemData(tab_id)?.overlay_num === 1 && this.isBetter(id, offer.id)) {
      this.bagEasyList = this.bagEasyList.map((one) => (one === offer ? { ...offer, id } : one));
    }
    nextFrame(this, this.showOffer);
  }

  deleteEasyList(item: number): void {
    this.bagEasyList = this.bagEasyList.filter(({ tab_id }) => tab_id !== item);
  }

  /** The newest offer. */
  getTopEasyData(): Offer | undefined {
    return this.bagEasyList.at(-1);
  }

  private showArrivals(): void {
    if (this.draws > 0 || this.unseen.size === 0) return;
    void openWith(UA_OnGetGoods, new Set(this.unseen));
    this.unseen.clear();
  }

  private offer(goods: Pushed): void {
    for (const { id, base_id, num } of goods) {
      if (m.st.ifShowUseTips(base_id)) this.addBagUseTipDatMap(base_id, id, num);
    }
  }

  private showOffer(): void {
    if (this.getTopEasyData()) void openWith(EasyUseUIView);
    else m.uiMgr.closeUI(EasyUseUIView);
  }

  private isBetter(uid: number, other: number): boolean {
    const scoreOf = (id: number): number => this.getBagItemById(id)?.score ?? Number.NEGATIVE_INFINITY;
    return scoreOf(uid) > scoreOf(other);
  }
}
