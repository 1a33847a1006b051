import { EquipBuildStrongDialogLayout } from '#layouts/Scenes/equipbuild/EquipBuildStrongDialog';
import type { SuitPiece } from '../suits';
import { cellOf, StepDialog } from './StepDialog';

/** The next level of a piece that the hero has. */
export class SuitUpgradeDialog extends StepDialog<EquipBuildStrongDialogLayout> {
  static readonly _name = 'SuitUpgradeDialog';
  static readonly layout = EquipBuildStrongDialogLayout;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.linkToSet(this.ui.box_part1, 'now');
  }

  protected override show(held: SuitPiece): void {
    super.show(held);
    this.ui.box_part1.data = cellOf(held);
  }
}
