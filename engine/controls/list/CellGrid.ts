import { buildLayout, buildPart, layoutFile } from '../../layout/build';
import type { LayoutNode } from '../../layout/LayoutFile';
import { Box } from '../../nodes/Box';
import type { Point, Rect } from '../../nodes/coordinates';
import { askToDraw, type Drawable } from '../../nodes/drawing';
import type { Node } from '../../nodes/Node';
import type { Size } from '../../nodes/Placed';
import { settle, tellWhenSettled } from '../../nodes/settling';
import type { Scroller } from '../../pointer/Scroller';
import type { ScrollBar } from '../ScrollBar';
import { Scrolling, type ScrollMode } from '../Scrolling';
import type { Cell } from './Cell';
import { CellPool } from './CellPool';
import { Lines } from './Lines';

/** What cells are made from: a node of a layout, a layout path, a class. */
export type CellTemplate = LayoutNode | string | (new () => Node);

/** A foreign node that stands between two lines and pushes later ones on. */
export interface Inset {
  readonly node: Node;
  /** It stands behind the line of this record. */
  readonly after: number;
  /** Moves the node, not the records. */
  readonly space?: number;
  /** In front of that line in place of behind it. */
  readonly before?: boolean;
}

/** Carries the cells and moves when the list scrolls. */
class Content extends Box {
  constructor(private readonly changed: () => void) {
    super();
    this.hit = 'through';
  }

  override childChanged(): void {
    this.changed();
  }
}

/** The places of a list's cells: makes as many as show, reuses them, scrolls. */
export abstract class CellGrid<C extends Cell> extends Box implements Drawable {
  protected readonly content = new Content(() => this.followInset());
  protected readonly pool = new CellPool<C>();

  private template: CellTemplate | null = null;
  private columns: number | null = null;
  private rows: number | null = null;
  private spaceX = 0;
  private spaceY = 0;
  private lengthOfLine: ((line: number) => number) | null = null;
  private foreign: Inset | null = null;
  private insetLength = 0;
  /** Size of the first cell, for templates that declare none. */
  private probed: Size | null = null;
  private lines = new Lines(0, 0, 0, null);
  /** The grid or the scroll position has changed since the cells were placed. */
  private misplaced = true;
  private readonly frame: Rect = { x: 0, y: 0, width: 0, height: 0 };
  private readonly scrolling = new Scrolling(this, () => this.scrolled());

  /** Number of records; null before there were any. */
  protected abstract get count(): number | null;

  /** A cell shows this index from now on. */
  protected abstract cellTaken(cell: C, index: number): void;

  abstract drawContent(): void;

  /** Cells across and down; not set, as many as fit into the size, and one for a rest. */
  get repeatX(): number {
    return (
      this.columns ??
      fitting(this.setWidth, this.cellSize.width, this.spaceX) ??
      (this.sideways ? this.lineCount : 1)
    );
  }
  set repeatX(value: number) {
    this.columns = value;
    this.gridChanged();
  }
  get repeatY(): number {
    return (
      this.rows ??
      fitting(this.setHeight, this.cellSize.height, this.spaceY) ??
      (this.sideways ? 1 : this.lineCount)
    );
  }
  set repeatY(value: number) {
    this.rows = value;
    this.gridChanged();
  }
  get gapX(): number {
    return this.spaceX;
  }
  set gapX(value: number) {
    this.spaceX = value;
    this.gridChanged();
  }
  get gapY(): number {
    return this.spaceY;
  }
  set gapY(value: number) {
    this.spaceY = value;
    this.gridChanged();
  }

  get cellTemplate(): CellTemplate | null {
    return this.template;
  }
  set cellTemplate(value: CellTemplate | null) {
    this.template = value;
    this.probed = null;
    this.pool.clear();
    this.gridChanged();
  }
  /** Size that the template declares; 0 when it declares none. */
  get cellWidth(): number {
    return declared(this.template, 'width');
  }
  get cellHeight(): number {
    return declared(this.template, 'height');
  }

  get scroll(): ScrollMode {
    return this.scrolling.mode;
  }
  set scroll(mode: ScrollMode) {
    this.scrolling.mode = mode;
    this.content.display.isRenderGroup = mode !== 'none';
    this.clip = mode === 'none' ? null : this.frame;
    this.gridChanged();
  }
  get scrollBar(): ScrollBar {
    return this.scrolling.bar;
  }
  override get scroller(): Scroller | null {
    return this.scroll === 'none' ? null : this.scrolling;
  }

  /** Length of each line when they differ; asked again at every `refresh`. */
  get lineLength(): ((line: number) => number) | null {
    return this.lengthOfLine;
  }
  set lineLength(value: ((line: number) => number) | null) {
    this.lengthOfLine = value;
    this.gridChanged();
  }

  get inset(): Inset | null {
    return this.foreign;
  }
  set inset(value: Inset | null) {
    if (this.foreign && this.foreign.node !== value?.node) this.content.removeChild(this.foreign.node);
    this.foreign = value;
    if (value && value.node.parent !== this.content) this.content.addChild(value.node, 0);
    this.followInset();
    this.gridChanged();
  }

  /** Puts a record's line first, as far as the range allows. */
  scrollTo(index: number): void {
    settle();
    const { x, y } = this.placeOf(index);
    this.scrollBar.value = this.sideways ? x : y;
  }

  /** Scrolls just as far as it takes to show a record's whole cell, and the inset that belongs to it. */
  reveal(index: number): void {
    settle();
    const { x, y } = this.placeOf(index);
    const { width, height } = this.cellSize;
    const [place, length, room] = this.sideways
      ? [x, width, this.frame.width]
      : [y, height, this.frame.height];
    const inset = this.foreign?.after === index ? this.insetLength : 0;
    const start = this.foreign?.before ? place - inset : place;
    this.scrollBar.value = Math.max(Math.min(this.scrollBar.value, start), start + length + inset - room);
  }

  override getChildByName(name: string): Node | null {
    this.placeCells();
    return super.getChildByName(name) ?? this.content.getChildByName(name);
  }

  protected override release(): void {
    this.pool.clear();
  }

  override settled(): void {
    if (this.scroll !== 'none') {
      this.scrollBar.max = this.contentLength() - (this.sideways ? this.frame.width : this.frame.height);
    }
    super.settled();
  }

  /** A node for one record. */
  protected createCell(): Node {
    const { template } = this;
    if (typeof template === 'function') return new template();
    const cell = typeof template === 'string' ? buildLayout(template) : template && buildPart(template);
    return cell ?? new Box();
  }

  /** Where a record's cell stands in the content. */
  protected placeOf(index: number): Point {
    const { perLine } = this;
    const along =
      this.lines.startOf(Math.floor(index / perLine)) + (this.isBehindInset(index) ? this.insetLength : 0);
    const { width, height } = this.cellSize;
    const across = (index % perLine) * (this.sideways ? height + this.spaceY : width + this.spaceX);
    return this.sideways ? { x: along, y: across } : { x: across, y: along };
  }

  /** The first record of the line at a place along the scroll axis. */
  protected indexAt(value: number): number {
    let place = value;
    if (this.foreign) {
      const start = this.insetStart();
      if (place > start) place = Math.max(start, place - this.insetLength);
    }
    return this.lines.lineAt(place) * this.perLine;
  }

  /** Length of all lines and what stands between them. */
  protected contentLength(): number {
    const { total } = this.lines;
    return this.foreign ? Math.max(total, this.insetStart()) + this.insetLength : total;
  }

  /** Size, number or grid of the cells has changed. */
  protected gridChanged(): void {
    this.misplaced = true;
    this.contentChanged();
    tellWhenSettled(this);
    askToDraw(this);
  }

  /** Gives every index in sight a cell, and each cell its place unless it has it already. */
  protected placeCells(): void {
    settle();
    if (!this.misplaced || !this.template || this.destroyed) return;
    this.misplaced = false;
    if (!this.content.parent) super.addChild(this.content);
    const [first, end] = this.window();
    this.pool.keep(first, end);
    for (let index = first; index < end; index++) {
      const cell = this.pool.shown.get(index) ?? this.take(index);
      this.pool.put(cell, this.placeOf(index));
    }
  }

  /** A cell for an index that has none: one that was taken out of sight, else a new one. */
  private take(index: number): C {
    let cell = this.pool.reuse();
    if (!cell) {
      cell = this.content.addChild(this.createCell()) as C;
      if (!this.probed) {
        this.probed = { width: cell.width, height: cell.height };
        if (this.cellWidth === 0 || this.cellHeight === 0) this.gridChanged();
      }
    }
    this.pool.show(cell, index);
    this.cellTaken(cell, index);
    return cell;
  }

  protected override arrange(): void {
    const { width, height } = this.cellSize;
    this.lines = this.sideways
      ? new Lines(this.lineCount, width, this.spaceX, this.lengthOfLine)
      : new Lines(this.lineCount, height, this.spaceY, this.lengthOfLine);
  }

  protected override measure(): Size {
    const { width, height } = this.cellSize;
    const across = this.repeatX * (width + this.spaceX) - this.spaceX;
    const down = this.repeatY * (height + this.spaceY) - this.spaceY;
    const length = this.lengthOfLine || this.foreign ? this.contentLength() : 0;
    return this.sideways
      ? { width: Math.max(across, length), height: down }
      : { width: across, height: Math.max(down, length) };
  }

  protected override sizeChanged(width: number, height: number): void {
    super.sizeChanged(width, height);
    this.frame.width = width;
    this.frame.height = height;
    this.misplaced = true;
    tellWhenSettled(this);
    askToDraw(this);
  }

  override childChanged(): void {}

  /** Lines stand side by side, and the cells of each one below the other. */
  protected get sideways(): boolean {
    return this.scrolling.mode === 'horizontal';
  }

  private get perLine(): number {
    return Math.max(1, this.sideways ? this.repeatY : this.repeatX);
  }

  /** Lines that the records take; before there are any, those of the layout's sample. */
  private get lineCount(): number {
    const { count } = this;
    const repeat = this.sideways ? this.columns : this.rows;
    if (count === null) return this.scroll === 'none' ? (repeat ?? 1) : 0;
    return Math.ceil(count / this.perLine);
  }

  protected get cellSize(): Size {
    const { cellWidth, cellHeight, probed } = this;
    return { width: cellWidth || (probed?.width ?? 0), height: cellHeight || (probed?.height ?? 0) };
  }

  /** The indexes that have a cell: from the first up to but without the second. */
  private window(): readonly [first: number, end: number] {
    const repeat = Math.max(1, this.sideways ? this.repeatX : this.repeatY);
    const count = this.count ?? this.lineCount * this.perLine;
    if (this.scroll === 'none') return [0, Math.min(count, repeat * this.perLine)];
    const { value } = this.scrollBar;
    const first = this.indexAt(value);
    const last = this.indexAt(value + (this.sideways ? this.frame.width : this.frame.height));
    const end = Math.max(last + this.perLine, first + (repeat + 1) * this.perLine);
    // with room for every record nothing is left out, in sight or not
    return repeat * this.perLine >= count ? [0, count] : [first, Math.min(count, end)];
  }

  private insetStart(): number {
    const { after = 0, before = false } = this.foreign ?? {};
    return this.lines.startOf(Math.floor(after / this.perLine) + (before ? 0 : 1));
  }

  private isBehindInset(index: number): boolean {
    if (!this.foreign) return false;
    return this.foreign.before ? index >= this.foreign.after : index > this.foreign.after;
  }

  /** The inset stands at its line; a change of its length moves the records behind it. */
  private followInset(): void {
    const { foreign } = this;
    const length = foreign ? (this.sideways ? foreign.node.width : foreign.node.height) : 0;
    if (length !== this.insetLength) {
      this.insetLength = length;
      this.gridChanged();
    }
    if (!foreign) return;
    const start = this.insetStart() + (foreign.space ?? 0);
    if (this.sideways) foreign.node.moveTo(start, foreign.node.settledY);
    else foreign.node.moveTo(foreign.node.settledX, start);
  }

  private scrolled(): void {
    this.scrolling.place(this.content);
    this.misplaced = true;
    askToDraw(this);
  }
}

/** How many cells fit into a length, and one for a rest; null without a length. */
function fitting(length: number | null, cell: number, gap: number): number | null {
  if (length === null || cell + gap <= 0) return null;
  return Math.max(1, Math.ceil((length + gap) / (cell + gap) - 0.001));
}

function declared(template: CellTemplate | null, key: 'width' | 'height'): number {
  const layout = typeof template === 'string' ? layoutFile(template) : template;
  const size = layout && 'props' in layout ? layout.props?.[key] : 0;
  return typeof size === 'number' ? size : 0;
}
