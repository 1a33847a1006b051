import type { Container } from 'pixi.js';
import { type Cut, cutToRect, cutToShape } from '../render/cuts';
import { Picture } from '../render/Picture';
import type { Rect } from './coordinates';
import type { Node } from './Node';
import { Placed } from './Placed';

/** The look of a node: opacity, colour, order, and what cuts it. */
export abstract class Painted extends Placed {
  private ownAlpha = 1;
  private ownGrey = false;
  private ownZOrder = 0;
  private ownClip: Rect | null = null;
  private clipCut: Cut | null = null;
  private ownMask: Node | null = null;
  private maskCut: Cut | null = null;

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

  /** Visible part in own coordinates. */
  get clip(): Rect | null {
    return this.ownClip;
  }
  set clip(value: Rect | null) {
    this.ownClip = value;
    this.clipCut?.remove();
    this.clipCut = value && cutToRect(this.display, value, this.rotation !== 0);
  }

  /** Picture or shape that cuts this node. */
  get mask(): Node | null {
    return this.ownMask;
  }
  set mask(value: Node | null) {
    if (value === this.ownMask) return;
    this.ownMask = value;
    this.maskCut?.remove();
    this.maskCut = value?.cut(this.display) ?? null;
  }

  override get rotation(): number {
    return super.rotation;
  }
  override set rotation(value: number) {
    const turned = (value !== 0) !== (super.rotation !== 0);
    super.rotation = value;
    if (turned && this.ownClip) this.clip = this.ownClip;
  }

  /** Cuts a display by the form of this node. */
  cut(display: Container): Cut {
    return cutToShape(display, this.display);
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

  /** The node ends: nothing cuts it any more. */
  protected endCuts(): void {
    this.clipCut?.remove();
    this.maskCut?.remove();
  }
}
