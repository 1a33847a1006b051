import { ResetDlgLayout } from '#layouts/Scenes/Nature/resetDlg';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { PopupView } from '../../Common/pages/PopupView';
import { showPrice } from '../../Common/prices/showPrice';

const resetBook = 20093;

/** Asks whether the shown hero should forget all his talents, for a book. */
export class ResetDialog extends PopupView<ResetDlgLayout> {
  static readonly _name = 'resetDlg';
  static readonly layout = ResetDlgLayout;
  protected override readonly follows = [m.bag_m.item_num_change];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_confirm, btn_cancel } = this.ui;
    btn_cancel.on('click', this.onHide, this);
    btn_confirm.on('click', () => void this.press(btn_confirm, () => this.reset()), this);
  }

  protected override draw(): void {
    showPrice(this.ui.wood, [[resetBook, 1]]);
  }

  private async reset(): Promise<Answer<unknown>> {
    const answer = await m.nature_m.model.resetNature();
    if (answer.ok) this.onHide();
    return answer;
  }
}
