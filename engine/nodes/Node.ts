import type { LayoutNode } from '../layout/LayoutFile';
import type { LayoutRoot } from '../layout/LayoutRoot';
import { fillFromRecord, type RecordState } from '../layout/records';
import { leaveHover } from '../pointer/hover';
import type { PointerInfo } from '../pointer/PointerInfo';
import type { Scroller } from '../pointer/Scroller';
import type { Script } from '../scripts/Script';
import { ScriptList } from '../scripts/ScriptList';
import { gameClock, realClock } from '../time/clocks';
import { dropCalls } from '../time/later';
import { tween } from '../time/tween';
import { fromParent, type Point, toParent } from './coordinates';
import { Painted } from './Painted';
import { findBelow, findByPath } from './search';
import { settle } from './settling';

/** Properties whose layout value can be asked for. */
type LayoutKey =
  | 'x'
  | 'y'
  | 'width'
  | 'height'
  | 'top'
  | 'bottom'
  | 'left'
  | 'right'
  | 'centerX'
  | 'centerY'
  | 'alpha'
  | 'scaleX'
  | 'scaleY';

/** Hears a node's pointer events after the node's own listeners: a list those of its cells. */
export interface PointerWatcher {
  readonly watching: boolean;
  watch(event: PointerInfo): void;
}

/** One thing on the stage; controls, boxes and the stage itself are nodes. */
export class Node extends Painted {
  name = '';
  /** False lets touches pass to what lies behind, for this node and all in it. */
  touchable = true;
  /** Whether the own rectangle takes touches: with listeners only, always, or never. */
  hit: 'auto' | 'area' | 'through' = 'auto';
  /** Replaces the test for the own rectangle; own coordinates. */
  hitTest: ((x: number, y: number) => boolean) | null = null;
  /** True while the stage is an ancestor. */
  onStage = false;
  /** The list whose cell this is. */
  watcher: PointerWatcher | null = null;
  /** What the layout file says of this node. */
  layout: LayoutNode | null = null;
  /** What the last record filled here. */
  filled: RecordState | null = null;

  protected override readonly nodes: Node[] = [];
  /** The nodes as they are drawn, when `zOrder` makes that another order. */
  private sorted: Node[] | null = null;
  private scripts: ScriptList | null = null;
  private ownData: unknown = null;
  /** The last of coming onto and leaving the stage that this node was told. */
  private told = false;

  get children(): readonly Node[] {
    return this.nodes;
  }

  /** Root of the view around this node; cells and placed layouts belong to their view. */
  get view(): LayoutRoot | null {
    let view: LayoutRoot | null = null;
    for (let node: Node | null = this; node; node = node.parent) if (node.isRoot()) view = node;
    return view;
  }

  /** Any value; a record also fills the children. */
  get data(): unknown {
    return this.ownData;
  }
  set data(value: unknown) {
    if (this.destroyed) return;
    this.ownData = value;
    fillFromRecord(this, value);
  }

  /** Takes a child from wherever it is; one that is here already moves to the top or to the index. */
  addChild<T extends Node>(child: T, index = this.nodes.length): T {
    if (this.destroyed || child.destroyed || child.contains(this)) return child;
    if (child.parent === this) {
      this.nodes.splice(this.nodes.indexOf(child), 1);
      this.attach(child, index);
      return child;
    }
    child.remove();
    this.attach(child, index);
    child.spreadGrey(this.display.grey === true);
    child.parentChanged();
    child.settleStage(this.onStage);
    return child;
  }

  removeChild(child: Node): void {
    if (child.parent !== this) return;
    this.detach(child);
    child.settleStage(false);
  }

  removeChildren(): void {
    for (const child of [...this.children]) child.remove();
  }

  /** Leaves the parent; everything in it stays alive. */
  remove(): void {
    this.parent?.removeChild(this);
  }

  /** Ends this node and all in it, with their listeners, timers and tweens. Pictures are shared and stay. */
  destroy(): void {
    if (this.destroyed) return;
    this.remove();
    this.end();
  }

  getChildByName(name: string): Node | null {
    return this.children.find((child) => child.name === name) ?? null;
  }

  /** "main_box/list": children of children. */
  find(path: string): Node | null {
    return findByPath<Node>(this, path);
  }

  /** First node of that name at any depth, level by level. */
  findDeep(name: string): Node | null {
    return findBelow<Node>(this, name);
  }

  /** Whether a node is this one, or anywhere below it. */
  contains(node: Node): boolean {
    for (let above: Node | null = node; above; above = above.parent) if (above === this) return true;
    return false;
  }

  /** What the layout file gave, whatever was written since. */
  fromLayout(key: LayoutKey): number | null {
    const value = this.layout?.props?.[key];
    return typeof value === 'number' ? value : null;
  }

  toStage(x: number, y: number): Point {
    settle();
    const point = { x, y };
    for (let node: Node | null = this; node?.parent; node = node.parent) toParent(node, point);
    return point;
  }

  fromStage(x: number, y: number): Point {
    settle();
    return this.parent ? fromParent(this, this.parent.fromStage(x, y)) : { x, y };
  }

  addScript<S extends Script>(type: new () => S): S {
    this.scripts ??= new ScriptList(this);
    const script = this.scripts.add(type);
    if (this.onStage) this.scripts.enable();
    return script;
  }

  getScript<S extends Script>(type: new () => S): S | null {
    return this.scripts?.get(type) ?? null;
  }

  /** The children in drawing order. */
  get drawn(): readonly Node[] {
    return this.sorted ?? this.nodes;
  }

  /** Property that takes a record's text or number; null when it is not for this kind. */
  valueKey(_value: string | number): string | null {
    return 'data';
  }

  /** Property that takes a record's true or false. */
  get flagKey(): string {
    return 'visible';
  }

  /** Keeps a record whose fields are filled in by the record around it. */
  keepData(value: unknown): void {
    this.ownData = value;
  }

  /** True when the layer itself does something with this node's pointer events; see `react`. */
  get reacts(): boolean {
    return this.scroller !== null || this.watcher?.watching === true;
  }

  /** Whether it does so at a place of the node, in own coordinates. */
  reactsAt(_x: number, _y: number): boolean {
    return this.reacts;
  }

  /** True while the node's own pointer listeners must not run. */
  get silent(): boolean {
    return false;
  }

  /** True when a press on this node never becomes the scrolling of something around it. */
  get keepsPress(): boolean {
    return false;
  }

  /** How finger and wheel move the content; null when the node doesn't scroll. */
  get scroller(): Scroller | null {
    return null;
  }

  /** What the layer does on a pointer event, before the listeners and whatever becomes of them. */
  react(_event: PointerInfo): void {}

  /** True for the root of a layout. */
  isRoot(): this is LayoutRoot {
    return false;
  }

  /** The node came onto the stage; runs before its scripts. */
  protected enteredStage(): void {}

  /** The node left the stage; runs after its scripts. */
  protected leftStage(): void {}

  /** The node is about to end, alone or with one above it: what it holds outside of the tree goes. */
  protected release(): void {}

  /** A stage unit takes another number of canvas pixels: what is rasterised is drawn again. */
  pixelScaleChanged(): void {}

  protected override sortChildren(): void {
    const sorted = this.nodes.some((child) => child.zOrder !== 0)
      ? [...this.nodes].sort((a, b) => a.zOrder - b.zOrder)
      : null;
    if (!sorted && !this.sorted) return;
    this.sorted = sorted;
    const { display } = this;
    (sorted ?? this.nodes).forEach((child, rank) => {
      child.display.zIndex = rank;
    });
    display.sortDirty = true;
    display.sortChildren();
    display.sortableChildren = false;
  }

  protected override tellChildren(): void {
    for (const child of this.nodes) child.parentChanged();
  }

  private attach(child: Node, index: number): void {
    const place = Math.min(Math.max(0, index), this.nodes.length);
    if (place === this.nodes.length) this.nodes.push(child);
    else this.nodes.splice(place, 0, child);
    child.parent = this;
    this.display.addChildAt(child.display, place);
    if (this.sorted || child.zOrder !== 0) this.orderChanged();
    this.childChanged();
  }

  private detach(child: Node): void {
    this.nodes.splice(this.nodes.indexOf(child), 1);
    this.display.removeChild(child.display);
    child.parent = null;
    if (this.sorted) this.orderChanged();
    this.childChanged();
  }

  /** Tells the subtree that it came onto the stage or left it: parents before children. */
  private settleStage(onStage: boolean): void {
    if (onStage === this.onStage) return;
    const subtree: Node[] = [];
    this.collect(subtree, onStage);
    for (const node of subtree) if (node.onStage === onStage) node.tellStage();
  }

  private collect(subtree: Node[], onStage: boolean): void {
    this.onStage = onStage;
    subtree.push(this);
    for (const child of this.nodes) child.collect(subtree, onStage);
  }

  private tellStage(): void {
    if (this.told === this.onStage) return;
    this.told = this.onStage;
    if (this.told) {
      this.enteredStage();
      this.scripts?.enable();
    } else {
      leaveHover(this);
      this.scripts?.disable();
      this.leftStage();
    }
  }

  private end(): void {
    this.release();
    this.scripts?.destroy();
    this.destroyed = true;
    this.onStage = false;
    this.offAll();
    gameClock.clearAll(this);
    realClock.clearAll(this);
    dropCalls(this);
    tween.stop(this);
    // the display stays usable, so that late calls on this node do no harm; without a parent it goes with the node
    this.display.isRenderGroup = false;
    for (const child of this.nodes) child.end();
  }
}
