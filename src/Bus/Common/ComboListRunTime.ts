import { List, type Node, type PointerInfo, set } from '#engine';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';

/**
 * A list whose chosen row opens a box below it, while the rows behind it give way. A second tap on the row closes
 * the box:
 *
 *     set(list, { selectEnable: true, combox: ui.detailsBox, judgeFunc: (index) => this.showDetails(index) });
 */
export class ComboListRuntime<N extends Node = Node, Record = unknown> extends List<N, Record> {
  /** Asked before the open row changes, −1 included; without it no row opens. */
  judgeFunc: ((index: number) => unknown) | null = null;
  /** Runs when the open row has changed. */
  updateHandler: (() => void) | null = null;
  /** Moves the box, not the rows: below 0 it starts under the edge of its row. */
  space = 0;
  /** The box opens above its row. */
  isFont = false;
  /** Names of parts that do something themselves: a tap on them leaves the open row alone. */
  buttons: readonly string[] = [];
  private box: Node | null = null;
  private readonly choice = new Latest();

  get combox(): Node | null {
    return this.box;
  }
  set combox(box: Node | null) {
    this.box = box;
    box?.remove();
    this.placeBox();
  }

  setComboxSize(width: number, height: number): void {
    if (this.box) set(this.box, { width, height });
  }

  /** Opens a row without asking. */
  forceSelect(index: number): void {
    super.select(index);
    if (this.box) this.updateHandler?.();
    this.placeBox();
    if (index >= 0) this.reveal(index);
  }

  override clearSelection(): void {
    super.clearSelection();
    this.placeBox();
  }

  override watch(event: PointerInfo): void {
    const { selectEnable } = this;
    this.selectEnable = selectEnable && !this.buttons.includes(event.target.name);
    super.watch(event);
    this.selectEnable = selectEnable;
  }

  protected override select(index: number): void {
    void this.choose(index);
  }

  /** The records may have become fewer. */
  protected override gridChanged(): void {
    super.gridChanged();
    if (this.inset && this.inset.after !== this.selectedIndex) this.placeBox();
  }

  private async choose(index: number): Promise<void> {
    const isNewest = this.choice.begin();
    if (!(await this.judgeFunc?.(index)) || !isNewest()) return;
    if (index !== this.selectedIndex) this.forceSelect(index);
    else if (index >= 0) this.selectedIndex = -1;
  }

  private placeBox(): void {
    const { box: node, selectedIndex: after, space, isFont: before } = this;
    this.inset = node && after >= 0 ? { node, after, space, before } : null;
  }
}
