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
    this.ui.btn_ok.on('click', () => void this.confirmSplit(), this);
  }

  protected override show({ returned }: SuitPiece): void {
    showRewards(this.ui.list_cost, { items: returned });
  }

  private async confirmSplit(): Promise<void> {
    const { piece, place } = this;
    if (!piece) return;
    this.close();
    const answer = await m.equipbuild_m.split(place.hid, place.suit, piece.id);
    if (answer.ok) Toast.Show('拆解成功！');
    else explain(answer);
  }
}
