import { ReChargeViewLayout } from '#layouts/Scenes/shop/ReChargeView';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { IT_recharge } from '#tables';
import { tapRows } from '../../Common/touch/tapRows';
import { ReChargeTip } from './ReChargeTip';

const { common2, goods, shop } = ResConfig.engineUIRes.atlas;

/** Diamonds for money, and what comes along. */
export class ReChargeView extends UIPanel<ReChargeViewLayout> {
  static readonly _name = 'ReChargeView';
  static readonly layout = ReChargeViewLayout;
  static readonly ress = [common2, goods, shop];
  override layerType = LayerType.UseCommonTabViewLayer;
  private rechargeData: readonly IT_recharge[] = [];

  override afterInit(): void {
    const { list_grade, says } = this.ui;
    says.text = '签个字就行，\n这回不收钱。';
    this.rechargeData = [...m.st.getAllRechargeData().values()];
    list_grade.renderHandler = (cell, index) => {
      const { gift = [] } = this.rechargeData[index] ?? {};
      const things = gift.map(([id, count]) => ({
        icon: m.st.GetItemData(id)?.src ?? '',
        price: String(count),
      }));
      cell.getChildByName('list_free').fill(things);
    };
    list_grade.fill(this.rechargeData.map(recordOf));
    tapRows(
      list_grade,
      () => this.rechargeData,
      (tableData) => void openWith(ReChargeTip, { tableData }),
    );
  }
}

const recordOf = ({ tips: title, gain, src: icon }: IT_recharge) => ({ title, price: `X${gain}`, icon });
