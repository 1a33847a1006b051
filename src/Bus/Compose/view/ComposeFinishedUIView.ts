/*
 * Gives MadeView the layout of the workbench's result window, which ComposeModule opens from
 * present.
 */
import { ComposeFinishedViewLayout } from '#layouts/Scenes/Compose/ComposeFinishedView';
import { MadeView } from '../../Common/crafting/MadeView';

/** What the workbench has given. */
export class ComposeFinishedUIView extends MadeView {
  static readonly _name = 'ComposeFinishedUIView';
  static readonly layout = ComposeFinishedViewLayout;
}
