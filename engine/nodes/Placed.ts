import { Container } from 'pixi.js';
import { Emitter } from '../events/Emitter';
import type { Node } from './Node';
import { noPlacement, type Placement, startOnAxis, stretchOnAxis } from './Placement';
import { settle, tellWhenSettled, type Unsettled, unsettle } from './settling';

export interface Size {
  width: number;
  height: number;
}

/** What is out of date on a node. */
const sizeStale = 1;
const placeStale = 2;
const orderStale = 4;

/** The geometry of a node: size, place, relative layout. */
export abstract class Placed extends Emitter implements Unsettled {
  /** What PixiJS draws for this node; nobody outside the engine layer touches it. */
  readonly display: Container;
  parent: Node | null = null;
  destroyed = false;

  private currentX = 0;
  private currentY = 0;
  private currentWidth = 0;
  private currentHeight = 0;
  private writtenWidth: number | null = null;
  private writtenHeight: number | null = null;
  /** Share of the size, or pixels when fixed. */
  private originX = 0;
  private originY = 0;
  private originXFixed = false;
  private originYFixed = false;
  private placement: Placement | null = null;
  private stale = 0;
  /** The size has changed since the listeners heard of it. */
  private resized = false;
  private shiftX = 0;
  private shiftY = 0;

  constructor(display: Container = new Container()) {
    super();
    this.display = display;
  }

  get x(): number {
    settle();
    return this.currentX;
  }
  set x(value: number) {
    this.settlePlacement();
    this.moveTo(value, this.currentY);
  }
  get y(): number {
    settle();
    return this.currentY;
  }
  set y(value: number) {
    this.settlePlacement();
    this.moveTo(this.currentX, value);
  }

  /** Added to the place when the node is drawn and hit; x, y and the relative layout know nothing of it. */
  get offsetX(): number {
    return this.shiftX;
  }
  set offsetX(value: number) {
    this.shiftX = value;
    this.drawAt();
  }
  get offsetY(): number {
    return this.shiftY;
  }
  set offsetY(value: number) {
    this.shiftY = value;
    this.drawAt();
  }

  get scaleX(): number {
    return this.display.scale.x;
  }
  set scaleX(value: number) {
    this.display.scale.x = value;
    this.changedInParent();
  }
  get scaleY(): number {
    return this.display.scale.y;
  }
  set scaleY(value: number) {
    this.display.scale.y = value;
    this.changedInParent();
  }
  get rotation(): number {
    return this.display.angle;
  }
  set rotation(value: number) {
    this.display.angle = value;
    this.changedInParent();
  }

  /** Unscaled size. Writing null gives it back to the content. */
  get width(): number {
    settle();
    return this.currentWidth;
  }
  set width(value: number | null) {
    if (value === this.writtenWidth) return;
    this.writtenWidth = value;
    this.contentChanged();
  }
  get height(): number {
    settle();
    return this.currentHeight;
  }
  set height(value: number | null) {
    if (value === this.writtenHeight) return;
    this.writtenHeight = value;
    this.contentChanged();
  }

  /** Share of the own size, 0 to 1, that x and y place; follows the size. */
  get anchorX(): number {
    return this.originXFixed ? 0 : this.originX;
  }
  set anchorX(value: number) {
    this.originX = value;
    this.originXFixed = false;
    this.originChanged();
  }
  get anchorY(): number {
    return this.originYFixed ? 0 : this.originY;
  }
  set anchorY(value: number) {
    this.originY = value;
    this.originYFixed = false;
    this.originChanged();
  }

  /** The same point in pixels; fixed, and replaces the anchor on its axis. */
  get pivotX(): number {
    settle();
    return this.display.pivot.x;
  }
  set pivotX(value: number) {
    this.originX = value;
    this.originXFixed = true;
    this.originChanged();
  }
  get pivotY(): number {
    settle();
    return this.display.pivot.y;
  }
  set pivotY(value: number) {
    this.originY = value;
    this.originYFixed = true;
    this.originChanged();
  }

  /** Relative layout: distances to the parent's edges or from its middle; null is off. */
  get top(): number | null {
    return this.placement?.top ?? null;
  }
  set top(value: number | null) {
    this.place('top', value);
  }
  get bottom(): number | null {
    return this.placement?.bottom ?? null;
  }
  set bottom(value: number | null) {
    this.place('bottom', value);
  }
  get left(): number | null {
    return this.placement?.left ?? null;
  }
  set left(value: number | null) {
    this.place('left', value);
  }
  get right(): number | null {
    return this.placement?.right ?? null;
  }
  set right(value: number | null) {
    this.place('right', value);
  }
  get centerX(): number | null {
    return this.placement?.centerX ?? null;
  }
  set centerX(value: number | null) {
    this.place('centerX', value);
  }
  get centerY(): number | null {
    return this.placement?.centerY ?? null;
  }
  set centerY(value: number | null) {
    this.place('centerY', value);
  }

  /** Relative layout as a whole, for parents that follow their content. */
  get relative(): Readonly<Placement> {
    return this.placement ?? noPlacement;
  }

  /** The sizes that code or the relative layout has set; null follows the content. */
  get setWidth(): number | null {
    return this.writtenWidth;
  }
  get setHeight(): number | null {
    return this.writtenHeight;
  }

  /** The place as it stands, without settling. */
  get settledX(): number {
    return this.currentX;
  }
  get settledY(): number {
    return this.currentY;
  }

  /** The size as it stands, without settling; for use while sizes are being worked out. */
  get settledWidth(): number {
    return this.currentWidth;
  }
  get settledHeight(): number {
    return this.currentHeight;
  }

  /** Something that the size comes from has changed. */
  contentChanged(): void {
    this.mark(sizeStale);
  }

  /** A child came, went, moved, or changed its size or visibility. */
  childChanged(): void {}

  /** The order in which children are drawn has changed. */
  orderChanged(): void {
    this.mark(orderStale);
  }

  /** The parent has another size, or there is another parent. */
  parentChanged(): void {
    if (this.placement && this.parent) this.mark(placeStale);
  }

  /** It may run code of features: an error there counts as uncaught, and the next change settles the node again. */
  settleSelf(): void {
    if (this.destroyed) return;
    try {
      this.settleSize();
      if (this.stale & placeStale) this.settlePlace();
      if (this.stale & orderStale) {
        this.stale &= ~orderStale;
        this.sortChildren();
      }
    } catch (error) {
      this.stale = 0;
      reportError(error);
    }
  }

  /** Brings the size up to date; parents that measure their children call it. */
  settleSize(): void {
    if (!(this.stale & sizeStale)) return;
    this.arrange();
    this.stale &= ~sizeStale;
    const { writtenWidth, writtenHeight } = this;
    let width = writtenWidth ?? 0;
    let height = writtenHeight ?? 0;
    if (writtenWidth === null || writtenHeight === null) {
      const content = this.measure();
      width = writtenWidth ?? content.width;
      height = writtenHeight ?? content.height;
    }
    if (width === this.currentWidth && height === this.currentHeight) return;
    this.currentWidth = width;
    this.currentHeight = height;
    if (this.originX !== 0 || this.originY !== 0) this.updatePivot();
    this.sizeChanged(width, height);
    this.tellChildren();
    if (this.placement && this.parent) this.mark(placeStale);
    this.changedInParent();
    this.resized = true;
    if (this.has('resize')) tellWhenSettled(this);
  }

  settled(): void {
    if (this.resized) this.emit('resize');
    this.resized = false;
  }

  /** Places the children; runs before the size is worked out. */
  protected arrange(): void {}

  /** Size of the content; asked for only while width or height is not set. */
  protected measure(): Size {
    return noSize;
  }

  /** The size is another; what is drawn follows here. */
  protected sizeChanged(_width: number, _height: number): void {}

  protected abstract sortChildren(): void;

  /** The children that are placed relative to this node's size follow it. */
  protected abstract tellChildren(): void;

  /** Moves without touching the relative layout. */
  moveTo(x: number, y: number): void {
    if (x === this.currentX && y === this.currentY) return;
    this.currentX = x;
    this.currentY = y;
    this.drawAt();
  }

  protected changedInParent(): void {
    this.parent?.childChanged();
  }

  private drawAt(): void {
    this.display.position.set(this.currentX + this.shiftX, this.currentY + this.shiftY);
    this.changedInParent();
  }

  private mark(what: number): void {
    if (this.stale === 0) unsettle(this);
    this.stale |= what;
  }

  private place(key: keyof Placement, value: number | null): void {
    if (value === null && !this.placement) return;
    this.placement ??= { ...noPlacement };
    this.placement[key] = value;
    this.parentChanged();
  }

  /** Relative layout that is still due must not overwrite what is written now. */
  private settlePlacement(): void {
    if (this.placement) settle();
  }

  private originChanged(): void {
    this.updatePivot();
    this.changedInParent();
  }

  private updatePivot(): void {
    const x = this.originXFixed ? this.originX : this.originX * this.currentWidth;
    const y = this.originYFixed ? this.originY : this.originY * this.currentHeight;
    const { pivot } = this.display;
    if (pivot.x !== x || pivot.y !== y) pivot.set(x, y);
  }

  /** Applies the relative layout: across first, because a text's height may follow from its width. */
  private settlePlace(): void {
    this.stale &= ~placeStale;
    const { placement, parent } = this;
    if (!placement || !parent) return;
    parent.settleSize();
    const { top, bottom, left, right, centerX, centerY } = placement;
    const { pivot } = this.display;

    this.width = stretchOnAxis(left, right, centerX, parent.currentWidth) ?? this.writtenWidth;
    this.settleSize();
    const x = startOnAxis(left, right, centerX, this.currentWidth, parent.currentWidth);

    this.height = stretchOnAxis(top, bottom, centerY, parent.currentHeight) ?? this.writtenHeight;
    this.settleSize();
    const y = startOnAxis(top, bottom, centerY, this.currentHeight, parent.currentHeight);

    this.stale &= ~placeStale;
    this.moveTo(x === null ? this.currentX : x + pivot.x, y === null ? this.currentY : y + pivot.y);
  }
}

const noSize: Size = { width: 0, height: 0 };
