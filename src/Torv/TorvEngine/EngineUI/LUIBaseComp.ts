import type { Node } from '#engine';
import { UIBaseComp } from '#src/Torv/TorvCore/UI/UIBaseComp';

/** A view whose root stays where it is and is made visible and invisible. */
export class LUIBaseComp<L extends Node = Node> extends UIBaseComp<L> {
  override onShow(): void {
    super.onShow();
    this.ui.visible = true;
  }

  override onHide(): void {
    super.onHide();
    this.ui.visible = false;
  }
}
