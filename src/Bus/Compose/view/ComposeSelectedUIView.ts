import { ComposeSelectedViewLayout } from '#layouts/Scenes/Compose/ComposeSelectedView';
import { PickPieceView } from '../../Common/crafting/PickPieceView';

/** What can go into a place of the workbench. */
export class ComposeSelectedUIView extends PickPieceView {
  static readonly _name = 'ComposeSelectedUIView';
  static readonly layout = ComposeSelectedViewLayout;
  protected override readonly workshop = m.compose_m;
}
