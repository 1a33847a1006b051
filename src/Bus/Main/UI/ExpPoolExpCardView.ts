import { ExpPoolUpgradeViewLayout } from '#layouts/Scenes/exppool/ExpPoolUpgradeView';
import { Colors } from '#src/Const/Colors';
import { General } from '#src/Const/General';
import type { Pairs } from '#src/Its/Goods';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { openItemsTip } from '../../Common/goods/detailTips';
import { itemThing } from '../../Common/goods/things';
import type { PaidTask } from '../../Common/pages/LiveView';
import { PopupView } from '../../Common/pages/PopupView';
import { buyGoods } from '../../Common/prices/buyGoods';
import { isShort, owned } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { paidTap } from '../../Common/touch/busy';

const viewId = 390603;

/** An item whose use brings in more experience for a time. */
interface Card {
  readonly item: number;
  /** Goods of the shop that hold it, if it is sold. */
  readonly goods?: number;
  readonly price?: Pairs;
}

/** The cards that the player has or can buy. */
export class ExpPoolExpCardView extends PopupView<ExpPoolUpgradeViewLayout> {
  static readonly _name = 'ExpPoolExpCardView';
  static readonly layout = ExpPoolUpgradeViewLayout;
  protected override readonly follows = [m.bag_m.item_num_change, m.YMain.coinItemChange];
  /** The card that is being used, and how many there were. */
  private used: { readonly item: number; readonly count: number } | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.popup?.updateTitle(m.st.getUIViewItem(viewId)?.name ?? '');
  }

  override afterHide(): void {
    this.used = undefined;
    super.afterHide();
  }

  protected override draw(): void {
    if (this.used && owned(this.used.item) < this.used.count) {
      this.used = undefined;
      tell('使用成功');
    }
    const cards = allCards();
    const { list_card, txt_empty } = this.ui;
    txt_empty.visible = cards.length === 0;
    list_card.fill(cards.map(rowOf));
    list_card.cells.forEach((cell, index) => {
      const card = cards[index];
      if (!card) return;
      const price = owned(card.item) > 0 ? [] : (card.price ?? []);
      showPrice(cell.getChildByName('price'), price, { enough: Colors.WHITE });
      const [use, buy] = [cell.getChildByName('btn_use'), cell.getChildByName('btn_buy')];
      // they take each other's place
      use.on('click', this.press, this, [list_card, () => this.onUse(card), paidTap]);
      buy.on('click', this.press, this, [list_card, () => onBuy(card), paidTap]);
      cell.getChildByName('thing').on('click', this.explain, this, [card]);
    });
  }

  private async onUse({ item }: Card): ReturnType<PaidTask> {
    this.used = { item, count: owned(item) };
    await m.bag_m.useBagItem(0, m.bag_m.getBagItemByItemId(item) ?? undefined);
    return undefined;
  }

  private explain({ item }: Card): void {
    void openItemsTip(item);
  }
}

async function onBuy({ goods, price = [] }: Card): ReturnType<PaidTask> {
  return goods && !isShort(price) ? buyGoods(goods) : undefined;
}

/** Sold ones always, others as long as there is one. */
function allCards(): Card[] {
  const entries = m.st.generalCfgItem(General.poolCards)?.value2 ?? [];
  return entries.flatMap(([entry]): Card[] => {
    const id = Number(entry);
    const { item, discount } = m.st.getMakertGenensData(id) ?? {};
    if (item?.[0]) return [{ item: item[0][0], goods: id, price: discount }];
    return owned(id) > 0 ? [{ item: id }] : [];
  });
}

function rowOf({ item }: Card) {
  const count = owned(item);
  const [thing] = itemThing([item]);
  const state = m.st.getStateFight(m.st.GetItemData(item)?.state_id?.[1]);
  return {
    thing: { frame: thing?.frame, skin: thing?.skin, num: String(count) },
    name: thing?.name,
    gain: `${100 + (state?.num ?? 0) / 100}%`,
    btn_use: count > 0,
    btn_buy: count === 0,
  };
}
