import { type Cell, type Node, set, tween } from '#engine';
import { MainViewState } from '#src/Const/MainViewState';
import type { BtnGroup, BtnItem } from '../../BtnItem';
import type { ButtonList } from './ButtonList';

/** ms; each button moves a little faster than the one before it. */
const foldTime = 500;
const foldStep = 50;

/** A column of buttons at an edge of the main screen. More of them make further columns. */
export class SideColumn {
  isOpen = true;
  /** Folded away. */
  private hidden: readonly BtnItem[] = [];
  /** `onHiddenDot` hears whether something waits behind a button that is folded away. */
  constructor(
    readonly buttons: ButtonList,
    private readonly onHiddenDot: (hasDot: boolean) => void = () => {},
  ) {}

  /** Buttons in a column. */
  get rows(): number {
    return this.buttons.list.repeatY;
  }

  /** Where the buttons of the first column end. */
  get bottom(): number {
    const { list, items } = this.buttons;
    return Math.min(items.length, this.rows) * (list.cellHeight + list.gapY);
  }

  /** Whether some buttons go when it is folded. */
  get canFold(): boolean {
    return !this.isOpen || this.buttons.items.some(({ cfg }) => !cfg.fixed);
  }

  /** Shows the buttons of the state; while folded only those that stay. */
  show(group: BtnGroup, state: MainViewState | undefined, refresh: boolean): void {
    const { list } = this.buttons;
    const all = listOf(group, state);
    const items = this.isOpen ? all : all.filter(({ cfg }) => cfg.fixed);
    this.hidden = this.isOpen ? [] : all.filter(({ cfg }) => !cfg.fixed);
    if (refresh) {
      const columns = Math.max(1, Math.ceil(items.length / this.rows));
      list.repeatX = columns;
      list.width = columns * (list.cellWidth + list.gapX) - list.gapX;
    }
    this.buttons.show(items);
    this.tellHidden();
    for (const item of this.hidden) item.askDot(() => this.tellHidden());
  }

  /** Lets those grow in that had been folded away. */
  unfold(): void {
    for (const cell of this.folding()) {
      putBack(cell);
      tween.from(cell, folded(cell), timeOf(cell));
    }
  }

  /** Shrinks those that do not stay; completes when they are gone. */
  async fold(): Promise<void> {
    const cells = this.folding();
    cells.forEach(putBack);
    await Promise.all(cells.map((cell) => tween.to(cell, folded(cell), timeOf(cell)).ended));
    cells.forEach(putBack);
  }

  private tellHidden(): void {
    this.onHiddenDot(this.hidden.some(({ hasDot }) => hasDot));
  }

  private folding(): Cell[] {
    return this.buttons.list.cells.filter(({ index }) => !this.buttons.items[index]?.cfg.fixed);
  }
}

function listOf({ main = [], field = [] }: BtnGroup, state: MainViewState | undefined): readonly BtnItem[] {
  if (state === MainViewState.MAIN_CITY) return main;
  return state === MainViewState.FIELD ? field : [];
}

const timeOf = ({ index }: Cell): number => Math.max(0, foldTime - foldStep * index);

/** The cell's place is at the head of the column while it is folded away. */
const folded = ({ y }: Node) => ({ scaleY: 0, alpha: 0, offsetY: -y });

/** Ends its movement where it belongs. */
function putBack(cell: Node): void {
  tween.stop(cell);
  set(cell, { scaleY: 1, alpha: 1, offsetY: 0 });
}
