import { EquipBuildMaxLvDialogLayout } from '#layouts/Scenes/equipbuild/EquipBuildMaxLvDialog';
import type { SuitPiece } from '../suits';
import { describeSet } from './describeSet';
import { PieceDialog } from './PieceDialog';
import { cellOf } from './StepDialog';
import { showTiers } from './showTiers';

/** A piece of the highest level, with its set. */
export class EquipBuildMaxLvDialog extends PieceDialog<EquipBuildMaxLvDialogLayout> {
  static readonly _name = 'EquipBuildMaxLvDialog';
  static readonly layout = EquipBuildMaxLvDialogLayout;

  protected override show(piece: SuitPiece): void {
    const { box_part, txt_suitname, vbox } = this.ui;
    const set = describeSet(this.place.suit, this.pieces, piece);
    box_part.data = cellOf(piece);
    txt_suitname.text = set?.title ?? '';
    showTiers(vbox, set?.tiers ?? []);
  }
}
