import { TreasureShopViewLayout } from '#layouts/Scenes/Treasures/TreasureShopView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { TopCoinSkin } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { Toast } from '#src/core/utils/Toast';
import { ServerTime } from '#src/Sys/ServerTime';
import { closing } from '../../../Common/goods/detailTips';
import { LiveView } from '../../../Common/pages/LiveView';
import { canPay } from '../../../Common/prices/purse';
import { tapRows } from '../../../Common/touch/tapRows';
import type { Ware } from '../Trader';
import { showTimeLeft } from './showTimeLeft';

/** The trader who has followed the hunt. */
export class TreasureShopView extends LiveView<TreasureShopViewLayout> {
  static readonly _name = 'TreasureShopView';
  static readonly layout = TreasureShopViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods, ResConfig.engineUIRes.atlas.shop];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.active_m.hunt.treasuresData.changed, m.YMain.coinItemChange];
  private wares: readonly Ware[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { geneList } = this.ui;
    geneList.renderHandler = (cell, index) => {
      cell.getChildByName('normal').grey = this.wares[index]?.left === 0;
    };
    tapRows(
      geneList,
      () => this.wares,
      (ware) => ware.left > 0 && void this.offer(ware),
    );
  }

  override afterShow(): void {
    super.afterShow();
    ServerTime.on(this.countDown, this);
    this.countDown();
  }

  override afterHide(): void {
    ServerTime.off(this.countDown, this);
    super.afterHide();
  }

  protected override draw(): void {
    const { ui } = this;
    this.wares = m.active_m.hunt.trader.wares;
    ui.says.text = this.wares.some(({ left }) => left > 0)
      ? '券是矿工的，\n车也是，都没来取。'
      : '卖空了，\n车轻了好走。';
    ui.geneList.fill(this.wares.map(recordOf));
  }

  private async offer({ row }: Ware): Promise<void> {
    const tip = await (await m.tip_m.showDetail())?.ware(row.goods_id, row.price);
    tip?.comp_BtnArray(closing([[m.st.getLanguage(Language.SHOP_BUY), () => this.buy(row.id)]]));
  }

  private buy(id: number): Promise<void> {
    return this.press(this.ui.geneList, async () => {
      const answer = await m.active_m.hunt.trader.buy(id);
      if (answer.ok) Toast.Show(m.st.getLanguage(Language.SHOP_GIFT_BUY_SUCCESS));
      return answer;
    });
  }

  private countDown(): void {
    showTimeLeft(this.ui, '他开走之前还有');
  }
}

function recordOf({ row, left }: Ware) {
  const { goods_id, frequency, price } = row;
  const { name = '', rare = 0, src = '' } = m.st.GetItemData(goods_id) ?? {};
  const color = canPay([price]) ? Colors.WHITE_BRIGHT : Colors.LOSS;
  return {
    normal: {
      title: name,
      rare: rareFrameSrc[rare],
      icon: src,
      limit: `限购(${left}/${frequency})`,
      curprice: { icon: TopCoinSkin[price[0]] ?? '', price: { text: String(price[1]), color } },
    },
    reset: left === 0,
  };
}
