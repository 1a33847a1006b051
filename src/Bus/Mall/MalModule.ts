/*
 * Turns the server's list of mystery shops into tabs of the common tab view and keeps a shelf of
 * goods by shop. The listened-for message goes through shopsIn, which settles the shops to offer,
 * and on to setShopTypeInfo, which makes their shelves and tabs. Selecting a tab stores its shop
 * in ShopId and shows the one shared view again, which then reads `shelf`. While there are no
 * shelves, openMall refuses.
 */
import type { vorlane_pt } from '#messages';
import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { TabViewType } from '../const/TabViewType';
import { MallType } from './MallType';
import { Shelf } from './Shelf';
import { MallUIView } from './UI/MallUIView';

type ShopInfo = Pick<vorlane_pt.Pt_ShopInfo, 'shop_id' | 'shop_type' | 'shop_lvl'>;

const { diamond, gold_coin, honner, guildCoin } = TopCoinType;

interface Kind {
  readonly title: number;
  readonly icon: string;
  /** What its goods cost, beside diamonds and gold. */
  readonly coin?: TopCoinType;
}

const blackMarket: Kind = { title: Language.SHOP_TITLE_1, icon: 'main-view/icon_sys_heishi' };
const kinds: { readonly [type: number]: Kind } = {
  [MallType.BLACK_MARKET]: blackMarket,
  [MallType.ARENA_MARKET]: {
    title: Language.SHOP_TITLE_2,
    icon: 'common-tabs-icon/icon_sys_jingjichang',
    coin: honner,
  },
  [MallType.GUILD_MARKET]: {
    title: Language.SHOP_TITLE_3,
    icon: 'common-tabs-icon/icon_sys_bingtuanshangcheng',
    coin: guildCoin,
  },
};

/** The mystery shops: the server tells which ones the player has, and each has a tab. */
export class MalModule implements AppModule {
  static readonly _name = 'Mall_m';
  /** The shop whose tab was selected last. */
  ShopId = 0;
  /**
   * By shop id. setShopTypeInfo skips ids found here, so a repeated message adds no second tab.
   */
  private readonly shelves = new Map<number, Shelf>();

  start(): void {}

  ListenGetCanOpenShop(): void {
    // A success without a body is handled like a failure: its code goes to showNetError.
    m.netMgr.tagLogOn(10050004, (isOk, push, code) => {
      if (isOk && push) this.setShopTypeInfo(this.shopsIn(push.shop_info));
      else m.netMgr.showNetError(code);
    });
  }

  /** What the chosen shop offers. */
  get shelf(): Shelf {
    // What is made here is stored, so later reads for the same shop give the same Shelf and
    // listeners stay on the right one.
    const shelf = this.shelves.get(this.ShopId) ?? new Shelf(this.ShopId);
    this.shelves.set(this.ShopId, shelf);
    return shelf;
  }

  async openMall(): Promise<void> {
    if (this.shelves.size > 0) await m.common_tab.showETabViewByType(TabViewType.Mall);
    else refuse('骆叔还在路上，等一会儿');
  }

  closeMall(): void {
    m.uiMgr.hideUI(MallUIView);
  }

  /** A lone shop is the highest of its kind: the lower ones are open too. */
  getTabShopTypeInfo({ shop_type, shop_lvl }: ShopInfo): ShopInfo[] {
    // The ids come from the table. A lone shop of type 2 and level 3 gives the type 2 rows of
    // levels 1 to 3, and nothing if the table has none.
    const rows = [...m.st.getAllMall().values()].filter(
      ({ type, lvl }) => type === shop_type && lvl <= shop_lvl,
    );
    return this.sortByLv(rows.map(({ id, type, lvl }) => ({ shop_id: id, shop_type: type, shop_lvl: lvl })));
  }

  sortByLv(shops: readonly ShopInfo[]): ShopInfo[] {
    // Sorts a copy, as sort would reorder the caller's list in place.
    return [...shops].sort((a, b) => a.shop_lvl - b.shop_lvl);
  }

  /** Gives each shop a tab, once. */
  setShopTypeInfo(shops: readonly ShopInfo[]): void {
    for (const { shop_id, shop_type } of shops) {
      const name = m.st.getMallItem(shop_id)?.shop_name;
      if (this.shelves.has(shop_id) || !name) continue;
      this.shelves.set(shop_id, new Shelf(shop_id));
      // A type without an entry looks like the black market, with no third coin.
      const { title, icon, coin } = kinds[shop_type] ?? blackMarket;
      m.common_tab.registETabBtn({
        type: TabViewType.Mall,
        showName: name,
        viewTitle: m.st.getLanguage(title),
        icon: `uiRes/${icon}.png`,
        uiKey: String(shop_id),
        coinTypes: coin ? [diamond, gold_coin, coin] : [diamond, gold_coin],
        onSelect: () => this.select(shop_id),
        onClickBackBtn: () => this.closeMall(),
      });
    }
  }

  private shopsIn(told: readonly ShopInfo[]): ShopInfo[] {
    const [first] = told;
    return first && told.length === 1 ? this.getTabShopTypeInfo(first) : this.sortByLv(told);
  }

  /** The page shows anew, with another shop: it is the same one for all. */
  private async select(shop: number): Promise<boolean> {
    // ShopId has to change before showUI, because the view picks its shelf by it in afterShow.
    this.closeMall();
    this.ShopId = shop;
    return (await m.uiMgr.showUI(MallUIView)) !== undefined;
  }
}

declare global {
  interface Registry {
    Mall_m: MalModule;
  }
}
