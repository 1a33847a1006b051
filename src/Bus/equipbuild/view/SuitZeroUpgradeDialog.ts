import { EquipBuildUpgradeDialogLayout } from '#layouts/Scenes/equipbuild/EquipBuildUpgradeDialog';
import { StepDialog } from './StepDialog';

/** The first level of a piece. */
export class SuitZeroUpgradeDialog extends StepDialog<EquipBuildUpgradeDialogLayout> {
  static readonly _name = 'SuitZeroUpgradeDialog';
  static readonly layout = EquipBuildUpgradeDialogLayout;
}
