import { GainGoodsViewLayout } from '#layouts/Scenes/Bag/GainGoodsView';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import type { Goods } from '#src/Its/Goods';
import { EffectUtil } from '#src/Torv/TorvCore/utils/EffectUtil';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showRewards } from '../Common/goods/showRewards';
import { PopUpWindowComp } from '../Common/PopUpWindowComp';
import { fitRows } from '../Common/pages/fitRows';

export interface Gain {
  readonly goods: Goods;
  /** Runs when the player has closed the window. */
  readonly closeCb?: (() => void) | undefined;
}

/** Rows of rewards that the window has room for; the others scroll. */
const rows = 4;
/** ms from one reward to the next. */
const stagger = 50;

/** Shows what the player has been given; what comes while it is open joins the rest. */
export class GainGoodsUIView extends UIPanel<GainGoodsViewLayout> {
  static readonly _name = 'GainGoodsUIView';
  static readonly layout = GainGoodsViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.PopUpUILayer;
  private gains: Gain[] = [];

  override afterInit(): void {
    const popup = this.ui.popView.getScript(PopUpWindowComp);
    if (popup) popup.closeCb = () => this.close();
    this.ui.btn_sure.on('click', this.close, this);
  }

  override onUpdateUI(gain: Gain): void {
    this.gains.push(gain);
    const { sel_list, contentBg } = this.ui;
    showRewards(sel_list, {
      items: this.gains.flatMap(({ goods }) => goods.items ?? []),
      genes: this.gains.flatMap(({ goods }) => goods.genes ?? []),
    });
    fitRows(sel_list, rows);
    contentBg.height = sel_list.y + sel_list.height + 164;
    for (const cell of sel_list.cells) EffectUtil.tweenListItemAppear(cell, cell.index * stagger);
  }

  override afterHide(): void {
    this.gains = [];
  }

  private close(): void {
    const { gains } = this;
    this.onHide();
    for (const { closeCb } of gains) closeCb?.();
  }
}
