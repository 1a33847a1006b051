import type { Point } from '../../nodes/coordinates';
import type { Node } from '../../nodes/Node';
import type { Cell } from './Cell';

/** The cells of a list: those that show a record, and those that wait out of sight for their next one. */
export class CellPool<C extends Cell> {
  /** The cells in use, by the index that they show. */
  readonly shown = new Map<number, C>();
  private readonly spare: C[] = [];
  /** Where each cell was put; it may have been moved since. */
  private readonly places = new Map<C, Point>();

  /** Takes all cells out of sight but those from the first index up to the end. */
  keep(first: number, end: number): void {
    for (const [index, cell] of this.shown) {
      if (index >= first && index < end) continue;
      this.shown.delete(index);
      this.spare.push(cell);
      cell.visible = false;
    }
  }

  /** A cell that was taken out of sight; undefined when there is none. */
  reuse(): C | undefined {
    const cell = this.spare.pop();
    if (cell) cell.visible = true;
    return cell;
  }

  /** The cell shows this index from now on. */
  show(cell: C, index: number): void {
    this.places.delete(cell);
    this.shown.set(index, cell);
    cell.name = `item${index}`;
    cell.index = index;
  }

  /** Moves a cell to its place, unless it was put there before. */
  put(cell: C, place: Point): void {
    const before = this.places.get(cell);
    if (before?.x === place.x && before.y === place.y) return;
    this.places.set(cell, place);
    cell.moveTo(place.x + cell.pivotX * cell.scaleX, place.y + cell.pivotY * cell.scaleY);
  }

  /** Ends all cells. */
  clear(): void {
    for (const cell of [...this.shown.values(), ...this.spare]) {
      freeForeignNodes(cell);
      cell.destroy();
    }
    this.shown.clear();
    this.spare.length = 0;
    this.places.clear();
  }
}

/** Nodes that code has put into a cell leave it before the cell is destroyed: they belong to somebody else. */
function freeForeignNodes(node: Node): void {
  if (!node.layout) return;
  for (const child of [...node.children]) {
    if (child.layout) freeForeignNodes(child);
    else child.remove();
  }
}
