import type { Node } from '#engine';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { Toast } from '#src/core/utils/Toast';
import type { Pairs } from '#src/Its/Goods';
import { closing } from '../../Common/goods/detailTips';
import { LiveView } from '../../Common/pages/LiveView';
import { buyGoods } from '../../Common/prices/buyGoods';
import { isShort } from '../../Common/prices/purse';

/** Goods by the kinds of their tips. */
export enum ShopType {
  prop = 1,
  gene = 2,
  gift = 3,
}

interface Goods {
  readonly id: number;
  readonly discount: Pairs;
}

/** A page of the shop: a tap on goods tells what they are, and sells them. */
export abstract class ShopPage<L extends Node> extends LiveView<L> {
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.shop.purchases.changed, m.YMain.coinItemChange];

  /** Waits while something is bought. */
  protected abstract get list(): Node;

  protected override load() {
    return m.shop.purchases.load();
  }

  /** Tells what goods are; `most` can be bought at once, none of what is sold out. */
  protected async offer(type: ShopType, goods: Goods, most: number): Promise<void> {
    const tip = await (await m.tip_m.showDetail())?.shop(type, goods.id, most);
    const name = m.st.getLanguage(Language.SHOP_PROP_BUY_DINNER);
    if (most > 0) tip?.comp_BtnArray(closing([[name, ({ count }) => this.buy(goods, count)]]));
  }

  /** A count that was cleared means one. */
  protected buy({ id, discount }: Goods, count = 1): Promise<void> {
    const several = count || 1;
    return this.press(this.list, async () => {
      if (isShort(discount.map(([money, amount]) => [money, amount * several]))) return undefined;
      const answer = await buyGoods(id, several);
      if (!answer.ok) return answer;
      Toast.Show(m.st.getLanguage(Language.SHOP_GIFT_BUY_SUCCESS));
      await m.shop.purchases.load();
      this.sold(id);
      return answer;
    });
  }

  /** Comes before the page draws what is on sale next. */
  protected sold(_id: number): void {}
}
