import { BattleAcountDialogLayout } from '#layouts/Scenes/battlequick/BattleAcountDialog';
import type { vorlane_pt } from '#messages';
import { ResConfig } from '#src/Config/ResConfig';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { showSpoils } from '../../Common/goods/showSpoils';
import { QuickBattleView } from './QuickBattleView';

const { atlas } = ResConfig.engineUIRes;

/** Rows of things that are in sight at once, and how many of them melted ones may take. */
const [rows, meltedRows] = [5.6, 2];
/** Room for the button. */
const foot = 156;

/** What a quick battle has brought. */
export class BattleAcountDialog extends QuickBattleView<BattleAcountDialogLayout> {
  static readonly _name = 'BattleAcountDialog';
  static readonly layout = BattleAcountDialogLayout;
  static readonly ress = [atlas.battleQuick, atlas.headicon, atlas.goods];
  protected override readonly overText = '当前次数已用完！';
  private result: vorlane_pt.Sc_10320002 | undefined;

  override onUpdateUI(result: vorlane_pt.Sc_10320002): void {
    this.result = result;
    this.redraw();
  }

  protected override draw(): void {
    super.draw();
    const { ui, result } = this;
    if (!result) return;
    const { instance_map, war_time, rapid_award } = result;
    ui.mapName.text = m.st.getBattleItem(instance_map)?.name ?? '';
    ui.battleTime.text = `${Math.floor(war_time / 60)}分钟`;
    ui.expNum.text = numTranfer(rapid_award?.exp ?? 0);
    ui.coinNum.text = numTranfer(rapid_award?.gold ?? 0, 0);
    const hasMelted = showSpoils(ui.list_smelt, rapid_award?.melt_goods, meltedRows) > 0;
    ui.box_title.visible = ui.list_smelt.visible = hasMelted;
    showSpoils(ui.list_outline, rapid_award?.goods, hasMelted ? rows - meltedRows : rows);
    ui.contentBg.height = ui.found.y + ui.found.height + foot;
  }

  /** Once the day's battles are over the last price stays. */
  protected override get pricedAfter(): number {
    return super.pricedAfter - (m.battle_q.left > 0 ? 0 : 1);
  }
}
