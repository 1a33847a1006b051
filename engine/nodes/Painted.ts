import { ClipEffect } from '../render/ClipPipe';
import { Picture } from '../render/Picture';
import type { Rect } from './coordinates';
import type { Node } from './Node';
import { Placed } from './Placed';

/** The look of a node: opacity, colour, order, and what cuts it. */
export abstract class Painted extends Placed {
  private ownAlpha = 1;
  private ownGrey = false;
  private ownZOrder = 0;
  private ownClip: ClipEffect | null = null;

  /** Every node below this one, in child order. */
  protected abstract readonly nodes: readonly Node[];

  get alpha(): number {
    return this.ownAlpha;
  }
  set alpha(value: number) {
    this.ownAlpha = value;
    this.display.alpha = Math.min(1, Math.max(0, value));
  }

  get visible(): boolean {
    return this.display.visible;
  }
  set visible(value: boolean) {
    if (value === this.display.visible) return;
    this.display.visible = value;
    this.changedInParent();
  }

  /** True for what lies under something that hides it: it is there as ever, but nobody draws it. */
  get covered(): boolean {
    return !this.display.renderable;
  }
  set covered(value: boolean) {
    this.display.renderable = !value;
  }

  /** False while it or something above it is invisible or covered. */
  get seen(): boolean {
    return this.visible && !this.covered && (this.parent?.seen ?? true);
  }

  /** Draws this node and everything in it without colour. */
  get grey(): boolean {
    return this.ownGrey;
  }
  set grey(value: boolean) {
    if (value === this.ownGrey) return;
    this.ownGrey = value;
    this.greyChanged();
  }

  /** Children of a higher value are drawn above, equal ones in child order. */
  get zOrder(): number {
    return this.ownZOrder;
  }
  set zOrder(value: number) {
    if (value === this.ownZOrder) return;
    this.ownZOrder = value;
    this.parent?.orderChanged();
  }

  /** Visible part in own coordinates; only nodes that stand upright can be cut. */
  get clip(): Rect | null {
    return this.ownClip?.rect ?? null;
  }
  set clip(value: Rect | null) {
    if (this.ownClip) this.display.removeEffect(this.ownClip);
    this.ownClip = value && new ClipEffect(value);
    if (this.ownClip) this.display.addEffect(this.ownClip);
  }

  /** Whether this node itself asks to be drawn grey. */
  protected get drawnGrey(): boolean {
    return this.ownGrey;
  }

  protected greyChanged(): void {
    this.spreadGrey(this.parent?.display.grey === true);
  }

  /** Takes over whether the node above is drawn grey, for this node and all in it. */
  protected spreadGrey(above: boolean): void {
    const grey = above || this.drawnGrey;
    const { display } = this;
    if ((display.grey ?? false) === grey) return;
    display.grey = grey;
    if (display instanceof Picture) display.redraw();
    for (const child of this.nodes) child.spreadGrey(grey);
  }
}
