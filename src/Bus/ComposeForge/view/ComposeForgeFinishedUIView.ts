/*
 * Gives MadeView the layout of the forge's result window, which ComposeForgeModule opens from
 * present.
 */
import { ComposeForgeFinishedViewLayout } from '#layouts/Scenes/ComposeForge/ComposeForgeFinishedView';
import { MadeView } from '../../Common/crafting/MadeView';

/** What the forge has given. */
export class ComposeForgeFinishedUIView extends MadeView {
  static readonly _name = 'ComposeForgeFinishedUIView';
  static readonly layout = ComposeForgeFinishedViewLayout;
}
