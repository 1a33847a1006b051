import type { Node } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { PopUpWindowComp } from '../PopUpWindowComp';
import { LiveView } from './LiveView';

type WithWindow = Node &
  ({ readonly popView: Node } | { readonly popWin: Node } | { readonly longPopWindow: Node });

/** A view in the usual window, which closes by its cross or by a tap beside it. */
export abstract class PopupView<L extends WithWindow> extends LiveView<L> {
  override layerType = LayerType.PopUpUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    if (this.popup) this.popup.closeCb = () => this.close();
  }

  /** What the cross does. */
  protected close(): void {
    this.onHide();
  }

  /** Windows that are filled once have nothing to follow. */
  protected override draw(): void {}

  protected get popup(): PopUpWindowComp | null {
    const { ui } = this;
    const window = 'popView' in ui ? ui.popView : 'popWin' in ui ? ui.popWin : ui.longPopWindow;
    return window.getScript(PopUpWindowComp);
  }
}
