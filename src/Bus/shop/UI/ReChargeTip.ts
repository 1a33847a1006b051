import { RechargeTipLayout } from '#layouts/Scenes/shop/RechargeTip';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { IT_recharge } from '#tables';
import { tellOnTap } from '../../Common/goods/tellOnTap';
import { itemThing } from '../../Common/goods/things';
import { paidTap } from '../../Common/touch/busy';
import { outlastTap } from '../../Common/touch/outlastTap';

/** Asks once more before an order goes out. */
export class ReChargeTip extends UIPanel<RechargeTipLayout> {
  static readonly _name = 'ReChargeTip';
  static readonly layout = RechargeTipLayout;
  override layerType = LayerType.PopUpUILayer;
  private curData: IT_recharge | undefined;

  override afterInit(): void {
    const { btn_ok, btn_close } = this.ui;
    btn_ok.on('click', this.onClickRecharge, this);
    btn_close.on('click', this.onHide, this);
  }

  override onUpdateUI({ tableData }: { tableData: IT_recharge }): void {
    this.curData = tableData;
    // this is real money
    outlastTap(paidTap);
    const { gain, gift = [] } = tableData;
    const { content_desc, list_item } = this.ui;
    const text = (id: number): string => m.st.getLanguage(id);
    const amount = `<span color='#FC9A30'>${gain}</span>`;
    content_desc.markup =
      text(Language.SHOP_PROP_BUY_DINNER) + amount + text(Language.SHOP_GRECHARGE_BUG_TIPS);
    const things = gift.flatMap(([id, count]) =>
      itemThing([id, count]).map((thing) => ({ ...thing, count })),
    );
    list_item.fill(things.map(({ frame, skin: icon, count }) => ({ frame, icon, num: `X${count}` })));
    tellOnTap(list_item, things);
  }

  private async onClickRecharge(): Promise<void> {
    if (!this.curData || !this.isShow()) return;
    this.onHide();
    // offers lie below
    outlastTap();
    explain(await m.shop.order(this.curData.id));
  }
}
