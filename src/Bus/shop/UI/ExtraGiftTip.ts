import { ExtraGiftTipLayout } from '#layouts/Scenes/shop/ExtraGiftTip';
import type { IT_marketGift } from '#tables';
import { showRewards } from '../../Common/goods/showRewards';
import { PopupView } from '../../Common/pages/PopupView';

/** What waits at the end of a chain of gifts. */
export class ExtraGiftTip extends PopupView<ExtraGiftTipLayout> {
  static readonly _name = 'ExtraGiftTip';
  static readonly layout = ExtraGiftTipLayout;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.btn_ok.on('click', this.onHide, this);
  }

  override onUpdateUI({ item: items }: IT_marketGift): void {
    showRewards(this.ui.list_item, { items });
  }
}
