import { call } from '../../events/call';
import type { Only } from '../../layout/Part';
import { askToDraw, forgetToDraw } from '../../nodes/drawing';
import type { Node, PointerWatcher } from '../../nodes/Node';
import type { PointerInfo } from '../../pointer/PointerInfo';
import type { Cell } from './Cell';
import { CellGrid } from './CellGrid';

/** Written as a method, so that any list can be handed over where its cells don't matter. */
interface CellDrawing<N extends Node> {
  draw(cell: Cell<N>, index: number): void;
}

/**
 * Shows records in cells; new data never disturbs a finger, a selection or a movement under way. Layout classes say
 * what a cell has in it, and records are held to that.
 */
export class List<N extends Node = Node, Record = unknown>
  extends CellGrid<Cell<N>>
  implements PointerWatcher
{
  /** Runs when a cell is drawn, after the record has filled it. */
  renderHandler: CellDrawing<N>['draw'] | null = null;
  /** Runs when the selected index changes, −1 included. */
  selectHandler: ((index: number) => void) | null = null;
  /** Every pointer event on a cell, after the cell's own listeners. */
  pointerHandler: ((event: PointerInfo, index: number) => void) | null = null;
  /** Taps select. Code can always select. */
  selectEnable = false;

  private records: readonly (Record | null)[] | null = null;
  private selected = -1;
  private drawAll = false;
  private readonly drawSome = new Set<number>();
  private drawing = false;

  /** The records, by reference; null before there were any. */
  get array(): readonly (Record | null)[] | null {
    return this.records;
  }

  /** Shows these records from now on; null or [] empties the list. */
  fill<R extends Record | null>(records: (readonly R[] & readonly Only<R, Record>[]) | null): void {
    this.records = records ?? [];
    if (this.selected >= this.length) this.selected = this.length - 1;
    this.gridChanged();
    this.refresh();
  }

  get length(): number {
    return this.records?.length ?? 0;
  }

  /** The cells that show a record, in its order; all drawn. */
  get cells(): readonly Cell<N>[] {
    this.drawNow();
    return [...this.pool.shown].sort(([a], [b]) => a - b).map(([, cell]) => cell);
  }

  get selectedIndex(): number {
    return this.selected;
  }
  set selectedIndex(index: number) {
    this.select(index);
  }

  /** Replaces one record and draws its cell. */
  setRecord<R extends Record | null>(index: number, record: R & Only<R, Record>): void {
    if (!this.records || index < 0 || index >= this.records.length) return;
    (this.records as unknown[])[index] = record;
    this.refresh(index);
  }

  /** Sets −1 and runs nothing. */
  clearSelection(): void {
    this.selected = -1;
  }

  /** Draws all cells, or that of one index, in this frame. */
  refresh(index?: number): void {
    if (index !== undefined) {
      this.drawSome.add(index);
    } else {
      this.drawAll = true;
      if (this.lineLength) this.gridChanged();
    }
    askToDraw(this);
  }

  /** The cell that shows a record now; null when none does. */
  getCell(index: number): Cell<N> | null {
    this.drawNow();
    return this.pool.shown.get(index) ?? null;
  }

  drawContent(): void {
    if (this.drawing || this.destroyed) return;
    this.drawing = true;
    try {
      this.placeCells();
      const due = this.drawAll ? [...this.pool.shown.keys()] : [...this.drawSome];
      this.drawAll = false;
      this.drawSome.clear();
      if (!this.records) return;
      for (const index of due) {
        const cell = this.pool.shown.get(index);
        if (cell) this.drawCell(cell, index);
      }
    } finally {
      this.drawing = false;
    }
  }

  /** True while taps on cells mean something to the list. */
  get watching(): boolean {
    return this.selectEnable || this.pointerHandler !== null;
  }

  watch(event: PointerInfo): void {
    const { index } = event.node as Cell;
    if (event.kind === 'click' && this.selectEnable) this.selectedIndex = index;
    if (this.pointerHandler) call(this, this.pointerHandler, [event, index]);
  }

  protected override get count(): number | null {
    return this.records?.length ?? null;
  }

  protected override cellTaken(cell: Cell<N>, index: number): void {
    cell.watcher = this;
    this.drawSome.add(index);
  }

  /** What a write of the selected index does. */
  protected select(index: number): void {
    if (index === this.selected) return;
    this.selected = index;
    if (this.selectHandler) call(this, this.selectHandler, [index]);
    this.emit('change', index);
  }

  protected drawCell(cell: Cell<N>, index: number): void {
    const record = this.records?.[index] ?? null;
    (cell as Node).data = record;
    if (this.renderHandler) call(this, this.renderHandler, [cell, index]);
    this.emit('render', { cell, index });
  }

  protected override enteredStage(): void {
    super.enteredStage();
    askToDraw(this);
  }

  /** Carries out a pending draw for somebody who asks for a cell. */
  private drawNow(): void {
    if (this.drawing) return;
    forgetToDraw(this);
    this.drawContent();
  }
}
