import type { Node } from '#engine';
import type { PropShopViewLayout } from '#layouts/Scenes/shop/PropShopView';
import { ColorGroup } from '#src/Const/Colors';
import { TopCoinSkin } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { Tools } from '#src/core/utils/Tools';
import { ServerTime } from '#src/Sys/ServerTime';
import type { IT_marketItemgene } from '#tables';
import { geneThing, itemThing } from '../../Common/goods/things';
import { setStars } from '../../Common/growth/setStars';
import { canPay } from '../../Common/prices/purse';
import { tapRows } from '../../Common/touch/tapRows';
import type { GoodsOffer } from '../goodsOffers';
import { ShopPage } from './ShopPage';

type GoodsList = PropShopViewLayout['geneList'];
type Cell = GoodsList['cells'][number];

/** Goods that come back some time after they were sold out. */
export abstract class GoodsPage<L extends Node & { readonly geneList: GoodsList }> extends ShopPage<L> {
  private offers: readonly GoodsOffer[] = [];
  /** Stands behind the time until goods come back. */
  protected abstract readonly resetText: number;
  /** Stands behind the number of a limit. */
  protected readonly unit: string = '';

  protected abstract choose(offer: GoodsOffer): void;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { geneList } = this.ui;
    geneList.renderHandler = (cell, index) => {
      setStars(cell.getChildByName('normal').getChildByName('stars'));
      this.drawWait(cell, index);
    };
    tapRows(
      geneList,
      () => this.offers,
      (offer) => this.choose(offer),
    );
  }

  override afterShow(): void {
    super.afterShow();
    ServerTime.on(this.countDown, this);
  }

  override afterHide(): void {
    ServerTime.off(this.countDown, this);
    super.afterHide();
  }

  protected override get list(): Node {
    return this.ui.geneList;
  }

  protected fill(offers: readonly GoodsOffer[]): void {
    this.offers = offers;
    this.ui.geneList.fill(offers.map((offer) => this.recordOf(offer)));
  }

  /** Writes the time into the rows on the screen; the list stays as it is until something comes back. */
  private countDown(): void {
    for (const cell of this.ui.geneList.cells) this.drawWait(cell, cell.index);
    const now = ServerTime.serverTime;
    if (!this.offers.some(({ resetAt = Infinity }) => resetAt <= now)) return;
    this.redraw();
    void this.load();
  }

  private drawWait(cell: Cell, index: number): void {
    const { resetAt } = this.offers[index] ?? {};
    if (!resetAt) return;
    const wait = cell.getChildByName('reset').getChildByName('wait');
    wait.getChildByName('time').text = Tools.formatSecondsToTime((resetAt - ServerTime.serverTime) / 1000);
    wait.getChildByName('end').text = m.st.getLanguage(this.resetText);
  }

  private recordOf({ row, resetAt }: GoodsOffer) {
    const [gene] = row.gene_commodity ?? [];
    const [thing] = row.item?.[0] ? itemThing(row.item[0]) : gene ? geneThing(gene) : [];
    const { frame = '', skin = '', name = '', num = '', color = '', stars = 0 } = thing ?? {};
    const [[money, amount] = [0, 0]] = row.discount;
    const [old] = row.original ?? [];
    return {
      normal: {
        grey: resetAt !== undefined,
        rare: frame,
        icon: skin,
        stars: { data: stars },
        title: { text: `${name}${num && ` ${num}`}`, ...(color && { color }) },
        limit: this.limitOf(row),
        oldprice: old ? { visible: true, icon: TopCoinSkin[old[0]] ?? '', price: String(old[1]) } : false,
        curprice: resetAt
          ? false
          : {
              visible: true,
              icon: TopCoinSkin[money] ?? '',
              price: {
                text: String(amount),
                color: canPay(row.discount)
                  ? ColorGroup.COLOR_GENE_SHOP_CAN_BUY
                  : ColorGroup.COLOR_GENE_SHOP_NO_BUY,
              },
            },
      },
      reset: resetAt !== undefined,
    };
  }

  /** The limit of a day or week, and how much of it is used. */
  private limitOf({ id, daily_purchase, weekly_purchase }: IT_marketItemgene): string {
    const most = daily_purchase || weekly_purchase;
    if (!most) return '';
    const period = m.st.getLanguage(daily_purchase ? Language.SHOP_DAY_LIMIT : Language.SHOP_WEEK_LIMIT);
    return `${period}${most}${this.unit}(${m.shop.findhasBuyNum(id)}/${most})`;
  }
}
