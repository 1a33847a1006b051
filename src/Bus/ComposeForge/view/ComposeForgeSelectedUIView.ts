import { ComposeForgeSelectedViewLayout } from '#layouts/Scenes/ComposeForge/ComposeForgeSelectedView';
import { PickPieceView } from '../../Common/crafting/PickPieceView';

/** What can go into a place of the forge. */
export class ComposeForgeSelectedUIView extends PickPieceView {
  static readonly _name = 'ComposeForgeSelectedUIView';
  static readonly layout = ComposeForgeSelectedViewLayout;
  protected override readonly workshop = m.composeForge_m;
}
