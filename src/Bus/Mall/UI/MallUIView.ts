/*
 * Shows the goods of one shop, sells them and has them replaced for a price. The goods live in a
 * Shelf, which the view takes from m.Mall_m at each show and listens to until it is hidden. load
 * asks that shelf for its goods; draw makes cells of them, along with the trader's words and the
 * price of a refresh. Buying and refreshing go through the shelf too, which takes in the reply.
 */
import { set } from '#engine';
import { MallViewLayout } from '#layouts/Scenes/shop/MallView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { Toast } from '#src/core/utils/Toast';
import { closing, openItemsTip } from '../../Common/goods/detailTips';
import { LiveView } from '../../Common/pages/LiveView';
import { isShort, owned } from '../../Common/prices/purse';
import { tapRows } from '../../Common/touch/tapRows';
import { type MallGoodsCell, mallGoodsCell } from './MallGoodsCell';
import { storyOf } from './storyOf';

/** Kind of the tip that tells about goods of a mystery shop. */
const mysteryGoods = 4;

/** What the wandering trader has in one of his shops today. */
export class MallUIView extends LiveView<MallViewLayout> {
  static readonly _name = 'MallUIView';
  static readonly layout = MallViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  /** The shop is another one at each show, until then this one's. */
  private shelf = m.Mall_m.shelf;
  private cells: readonly MallGoodsCell[] = [];
  /**
   * Both bear on what draw shows: the colours of the prices and how many of the refresh item are
   * owned.
   */
  protected override readonly follows = [m.YMain.coinItemChange, m.bag_m.item_num_change];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_goods, btn_refresh, cost_box } = this.ui;
    list_goods.renderHandler = (cell, index) => {
      const isSoldOut = this.cells[index]?.isSoldOut ?? false;
      // Written for both states, so a cell that gets other goods loses its grey. The sold-out mark
      // itself keeps its colour.
      for (const part of cell.children) part.grey = isSoldOut && part.name !== 'ifSoldOut';
    };
    tapRows(
      list_goods,
      () => this.cells,
      (goods) => void this.offer(goods),
    );
    btn_refresh.on('click', this.refresh, this);
    cost_box.on('click', () => void openItemsTip(this.cost[0]), this);
  }

  override afterShow(): void {
    // afterHide takes the listener off this same field, so the shelf must not be swapped between
    // the two.
    this.shelf = m.Mall_m.shelf;
    this.shelf.changed.add(this.redraw, this);
    this.ui.list_goods.scrollBar.value = 0;
    super.afterShow();
  }

  override afterHide(): void {
    this.shelf.changed.remove(this.redraw, this);
    super.afterHide();
  }

  protected override load() {
    return this.shelf.load();
  }

  protected override draw(): void {
    const { list_goods, cost_box, cost_num, says } = this.ui;
    // Set before the list is filled, because the render handler and the taps look goods up here.
    // Goods missing from the tables are dropped, so an index counts cells, not the server's
    // entries.
    this.cells = this.shelf.goods.flatMap(mallGoodsCell);
    list_goods.fill(this.cells.map(({ look }) => look));
    says.text = storyOf(this.cells);
    const [item, count] = this.cost;
    const { src = '', rare = 1 } = m.st.GetItemData(item) ?? {};
    cost_box.data = { frame: rareFrameSrc[rare] ?? '', icon: src };
    const has = owned(item);
    set(cost_num, { text: `${has}/${count}`, color: has >= count ? Colors.GAIN : Colors.LOSS });
  }

  /** What other goods cost: the server names the item, the table how many. */
  private get cost(): readonly [item: number, count: number] {
    const [item, count] = m.st.getMallItem(m.Mall_m.ShopId)?.cost_item ?? [0, 1];
    // An item_id of 0 counts as not given, like a shelf without a value: the table's item stands
    // in.
    return [this.shelf.value?.item_fresh?.item_id || item, count];
  }

  /** Tells what goods are, and sells them. */
  private async offer({ row, isSoldOut }: MallGoodsCell): Promise<void> {
    if (isSoldOut) {
      Toast.Show(m.st.getLanguage(Language.MALL_SHOP_SELL_ALL));
      return;
    }
    // Held across the awaits: if another tab is selected meanwhile, the purchase still goes to the
    // shop these goods came from.
    const { shelf } = this;
    const tip = await (await m.tip_m.showDetail())?.shop(mysteryGoods, row.id);
    const buy = (): Promise<void> =>
      this.press(this.ui.list_goods, async () => {
        // Checked at the press, not when the tip opens, so coins spent in between count. When
        // short, no request goes out.
        if (isShort([row.price])) return undefined;
        const answer = await shelf.buy(row.id);
        if (answer.ok) Toast.Show(m.st.getLanguage(Language.SHOP_GIFT_BUY_SUCCESS));
        return answer;
      });
    tip?.comp_BtnArray(closing([[m.st.getLanguage(Language.MALL_SHOP_BUY_TITLE), buy]]));
  }

  private refresh(): void {
    const { shelf } = this;
    // The shelf is fixed at the click, while the cost is read when the task runs.
    const task = async () => (isShort([this.cost]) ? undefined : shelf.refresh());
    void this.press(this.ui.btn_refresh, task);
  }
}
