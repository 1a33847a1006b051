import { PropShopViewLayout } from '#layouts/Scenes/shop/PropShopView';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import type { GoodsOffer } from '../goodsOffers';
import { GoodsPage } from './GoodsPage';
import { ShopType } from './ShopPage';

/** Supplies, of which several can be bought at once. */
export class PropShopView extends GoodsPage<PropShopViewLayout> {
  static readonly _name = 'PropShopView';
  static readonly layout = PropShopViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  protected override readonly resetText = Language.SHOP_PROP_RESER_HEAD;
  protected override readonly unit = m.st.getLanguage(Language.SHOP_PROP_COUNT_INFO);

  protected override draw(): void {
    this.fill(m.shop.purchases.value ? m.shop.getPropData() : []);
  }

  protected override choose({ row, resetAt }: GoodsOffer): void {
    void this.offer(ShopType.prop, row, resetAt ? 0 : m.shop.remainBuyNum(row.id));
  }
}
