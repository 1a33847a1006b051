import { YuekaDlgLayout } from '#layouts/Scenes/YueKa/yuekaDlg';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { LiveView } from '../../Common/pages/LiveView';
import { drawCard, pictures } from './drawCard';

const { common1, goods } = ResConfig.engineUIRes.atlas;

/** The card for a week, the one for a month, and what they bring. */
export class YueKaDlg extends LiveView<YuekaDlgLayout> {
  static readonly _name = 'YueKaDlg';
  static readonly layout = YuekaDlgLayout;
  static readonly ress = [common1, goods, ...pictures];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.yueka_m.cards.changed];

  override onClickMask(): void {
    m.common_tab.hideETabView();
  }

  protected override load() {
    return m.yueka_m.cards.load();
  }

  protected override draw(): void {
    const cards = [this.ui.reward0, this.ui.reward1];
    const { value } = m.yueka_m.cards;
    const held = value?.card_info ?? [];
    for (const row of m.st.getAllYueKa().values()) {
      const card = cards[row.id - 1];
      const { leave_days = 0 } = held.find(({ type, leave_days }) => type === row.id && leave_days > 0) ?? {};
      if (card) drawCard(card, row, leave_days);
      // it may be paid for
      if (card && !value) card.price.text = card.from.text = '';
    }
  }
}
