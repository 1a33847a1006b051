import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import { ServerTime } from '#src/Sys/ServerTime';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { DotQuery } from '../Common/opening/askDot';
import { onceOpen } from '../Common/opening/onceOpen';
import { renewDaily } from '../Common/opening/renewDaily';
import { watchDot } from '../Common/opening/watchDot';
import { canPay } from '../Common/prices/purse';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { type GiftOffer, giftOffers, isFree } from './giftChains';
import { buysLeft, type GoodsOffer, offerOf } from './goodsOffers';
import { GeneShopView } from './UI/GeneShopView';
import { GiftShopView } from './UI/GiftShopView';
import { PropShopView } from './UI/PropShopView';
import { ReChargeView } from './UI/ReChargeView';

const mainButton = 203;

const recharge = '充值';
const coinTypes = [TopCoinType.gold_coin, TopCoinType.diamond];

/** Ids of the goods, from the first on and below the last. */
const props = [10001, 20000] as const;
const genes = [20001, 30000] as const;

/** The shop: gifts of the day, supplies, and genes for each class. The server keeps what was bought. */
export class ShopControl implements AppModule {
  static readonly _name = 'shop';
  readonly purchases = new Held(10340002, { id: 0 });
  /** For the red dots, which are asked with each change of money: the genes as they were last told. */
  private geneData: readonly GoodsOffer[] = [];

  start(): void {}

  afterStart(): void {
    onceOpen(UIViewOpenID.UI_SHOP, this.setTabConfig, this);
  }

  /** After a login the purchases may be others. */
  checkShopRedDot(): void {
    if (m.YMain.get_is_open(UIViewOpenID.UI_SHOP)) void this.purchases.load();
  }

  // Openers: false while the shop is closed, which the player hears
  readonly showGiftShopView = () => this.show(GiftShopView._name);
  readonly showPropShopView = () => this.show(PropShopView._name);
  readonly showGeneShopView = () => this.show(GeneShopView._name);

  /** Diamonds for money: the page lies over whatever the player is at, and leads back there. */
  showReChargeView(): Promise<void> {
    return m.common_tab.showAbove(ReChargeView, {
      type: TabViewType.Shop,
      showName: recharge,
      viewTitle: recharge,
      coinTypes,
    });
  }

  /** Orders something for money; what it brings comes by pushes. */
  order(product_id: number): Promise<Answer<unknown>> {
    return ask(10420001, { product_id });
  }

  // What is on sale
  getGiftData(): GiftOffer[] {
    return giftOffers(m.st.getAllMarketGiftData().values(), (id) => this.recordOf(id));
  }
  getPropData(): GoodsOffer[] {
    return this.getShopItemData(props);
  }
  getGeneData(): GoodsOffer[] {
    return this.getShopItemData(genes);
  }

  /** How many of some goods can still be bought. */
  remainBuyNum(id: number): number {
    const row = m.st.getMakertGenensData(id);
    return row ? buysLeft(row, this.findhasBuyNum(id)) : 0;
  }

  findhasBuyNum(id: number): number {
    return this.recordOf(id)?.goods_value ?? 0;
  }

  /** The classes: first those of the player's heroes. */
  getHeroData(): number[] {
    const all = m.st.getHeroCreateItem(1)?.create_id ?? [];
    return [...new Set([...this.ownClasses, ...all.flat()])];
  }

  // Red dots
  /** Something waits, or a gene can be had. */
  ShopShowRedDot(): boolean {
    return this.showShopRedDot() || this.geneShopRedState;
  }
  /** A gift costs nothing. */
  showShopRedDot(): boolean {
    return this.purchases.known() !== undefined && this.getGiftData().some(isFree);
  }
  get geneShopRedState(): boolean {
    return this.ownClasses.some((job) => this.getGeneJobRed(job));
  }
  /** The player can pay for the first gene on sale for a class that he has. */
  getGeneJobRed(job: number): boolean {
    const first = this.geneData.find(({ row, resetAt }) => !resetAt && row.hero_id?.includes(job));
    return this.ownClasses.includes(job) && canPay(first?.row.discount);
  }

  private get ownClasses(): number[] {
    return m.role_m.getRolesArr()?.map(({ role_id }) => role_id) ?? [];
  }

  private recordOf(id: number) {
    return this.purchases.value?.buy_list.find(({ goods_id }) => goods_id === id);
  }

  private getShopItemData([from, to]: readonly [number, number]): GoodsOffer[] {
    const { serverTime: now, nextDay, nextWeek } = ServerTime;
    const rows = [...m.st.getAllPropShopData().values()].filter(({ id }) => id >= from && id < to);
    return rows.flatMap((row) => {
      const [heroes, level] = row.buy_lv ?? [0, 0];
      return m.YMain.isLimit(level, heroes)
        ? offerOf(row, this.recordOf(row.id), { now, nextDay, nextWeek })
        : [];
    });
  }

  private async show(page: string): Promise<boolean> {
    // closed, it says when it opens
    if (!m.YMain.get_is_open(UIViewOpenID.UI_SHOP)) {
      return (await m.main_m.openViewById(UIViewOpenID.UI_SHOP)) ?? false;
    }
    await m.common_tab.showETabViewByType(TabViewType.Shop, page, true);
    return true;
  }

  private setTabConfig(): void {
    this.add(GiftShopView, Language.SHOP_GIFT, 'meirilibao', () => this.showShopRedDot());
    this.add(PropShopView, Language.SHOP_PROP, 'daojushangcheng');
    this.add(GeneShopView, Language.SHOP_GENE, 'jiyinshangcheng', () => this.geneShopRedState);
    addTab(TabViewType.Shop, ReChargeView, recharge, 'uiRes/main-view/recharge.png', { coinTypes });
    const { changed } = this.purchases;
    changed.add(() => {
      this.geneData = this.getGeneData();
    });
    watchDot(mainButton, changed, m.YMain.coinItemChange);
    renewDaily(this.purchases);
  }

  private add(page: ViewClass<UIPanel>, name: number, icon: string, isShowDot?: DotQuery): void {
    addTab(TabViewType.Shop, page, m.st.getLanguage(name), `uiRes/common-tabs-icon/icon_sys_${icon}.png`, {
      coinTypes: [TopCoinType.honner, TopCoinType.gold_coin, TopCoinType.diamond],
      ...(isShowDot && { isShowDot }),
    });
  }
}

declare global {
  interface Registry {
    shop: ShopControl;
  }
}
