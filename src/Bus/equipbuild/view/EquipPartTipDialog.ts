import { EquipPartTipDialogLayout } from '#layouts/Scenes/equipbuild/EquipPartTipDialog';
import { Toast } from '#src/core/utils/Toast';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { showRewards } from '../../Common/goods/showRewards';
import type { SuitPiece } from '../suits';
import { PieceDialog } from './PieceDialog';

/** Asks whether a piece is to be taken apart, and shows what comes back. */
export class EquipPartTipDialog extends PieceDialog<EquipPartTipDialogLayout> {
  static readonly _name = 'EquipPartTipDialog';
  static readonly layout = EquipPartTipDialogLayout;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.btn_cancel.on('click', this.close, this);
    this.onConfirm(this.ui.btn_ok, (piece) => this.split(piece));
  }

  protected override show({ returned }: SuitPiece): void {
    showRewards(this.ui.list_cost, { items: returned });
  }

  private async split({ id }: SuitPiece): Promise<void> {
    const { hid, suit } = this.place;
    this.close();
    const answer = await m.equipbuild_m.split(hid, suit, id);
    if (answer.ok) Toast.Show('拆解成功！');
    else explain(answer);
  }
}
