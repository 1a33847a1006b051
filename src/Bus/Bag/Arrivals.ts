import { nextFrame } from '#engine';
import { BagItemType } from '#src/Const/BagItemType';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { type Gain, type Inventory, Location, type Pushed } from './Inventory';
import type { ItemUse, Stack } from './ItemUse';
import { EasyUseUIView } from './UI/EasyUseUIView';
import { UA_OnGetGoods } from './UI/UA_OnGetGoods';

/** Something that the player may want to use at once. */
export interface Offer extends Stack {
  /** In place of the ordinary use. */
  readonly action?: (() => unknown) | undefined;
  readonly label?: string | undefined;
}

/** What happens when items come: they show, some are used by themselves, and some are offered for use. */
export class Arrivals {
  /** One for each kind of item, the newest last. */
  private bagEasyList: readonly Offer[] = [];
  /** Kinds of items that have come during a draw, which shows them itself first. */
  private readonly unseen = new Set<number>();
  private draws = 0;

  constructor(
    private readonly bag: Inventory,
    private readonly usage: ItemUse,
  ) {
    bag.gained.add(this.take, this);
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
      if (type === BagItemType.gifts) void this.usage.model.useGift(id, num);
      else void this.usage.model.useActivate(id, num, base_id);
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
    if (!this.usage.checkUseLevel(tab_id)) return;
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

  private take({ goods, location, grown }: Gain): void {
    if (location === Location.bag) this.offer(goods);
    for (const { base_id } of grown) this.unseen.add(base_id);
    this.showArrivals();
    this.checkItemAutoUse(grown);
  }

  private showArrivals(): void {
    if (this.draws > 0 || this.unseen.size === 0) return;
    const items = new Set(this.unseen);
    this.unseen.clear();
    // nobody waits for it: its files come without a sign
    void m.uiMgr.loadUIAsync(UA_OnGetGoods, true).then(() => openWith(UA_OnGetGoods, items));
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
    const scoreOf = (id: number): number => this.bag.getBagItemById(id)?.score ?? Number.NEGATIVE_INFINITY;
    return scoreOf(uid) > scoreOf(other);
  }
}
