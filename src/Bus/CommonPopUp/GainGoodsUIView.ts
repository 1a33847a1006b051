import { GainGoodsViewLayout } from '#layouts/Scenes/Bag/GainGoodsView';
import { ResConfig } from '#src/Config/ResConfig';
import type { Goods } from '#src/Its/Goods';
import { EffectUtil } from '#src/Torv/TorvCore/utils/EffectUtil';
import { showRewards } from '../Common/goods/showRewards';
import { fitRows } from '../Common/pages/fitRows';
import { PopupView } from '../Common/pages/PopupView';
import { reaction } from '../Common/touch/busy';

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
export class GainGoodsUIView extends PopupView<GainGoodsViewLayout> {
  static readonly _name = 'GainGoodsUIView';
  static readonly layout = GainGoodsViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  private gains: Gain[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.btn_sure.on('click', this.close, this);
    // many come in a row
    if (this.popup) this.popup.shieldTime = reaction;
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
    super.afterHide();
    this.gains = [];
  }

  protected override close(): void {
    const { gains } = this;
    this.onHide();
    for (const { closeCb } of gains) closeCb?.();
  }
}
