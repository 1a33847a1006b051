import type { Node } from '#engine';
import type { MainViewLayout } from '#layouts/Scenes/MainView';
import type { BtnItem } from '../../BtnItem';

/** Icon of buttons whose row names none. */
export const defaultBottomIcon = 'uiRes/main-view/icon_02.png';

interface ButtonRecord {
  readonly name: string;
  readonly skin: string;
  readonly dot: boolean;
}

/** Buttons of the main screen in a list, each with its red dot. */
export class ButtonList {
  items: readonly BtnItem[] = [];
  /** Runs when a cell is drawn. */
  onCell: ((cell: Node, item: BtnItem) => void) | null = null;
  /** Runs when a dot has changed. */
  onDot: (() => void) | null = null;

  constructor(
    readonly list: MainViewLayout['flostBtnList'],
    onClick: (item: BtnItem, cell: Node | null) => void,
  ) {
    list.renderHandler = (cell, index) => {
      const item = this.items[index];
      if (!item) return;
      item.node = cell;
      this.onCell?.(cell, item);
    };
    list.pointerHandler = ({ kind }, index) => {
      const item = this.items[index];
      if (kind === 'click' && item) onClick(item, list.getCell(index));
    };
  }

  get hasDot(): boolean {
    return this.items.some(({ hasDot }) => hasDot);
  }

  /** Shows these buttons, and asks for their dots. */
  show(items: readonly BtnItem[] = []): void {
    this.items = items;
    this.list.fill(items.map(recordOf));
    this.askDots();
  }

  askDots(): void {
    for (const item of this.items) item.askDot(() => this.redraw(item));
  }

  /** The answer may come when the list shows others. */
  private redraw(item: BtnItem): void {
    this.list.setRecord(this.items.indexOf(item), recordOf(item));
    this.onDot?.();
  }
}

export const recordOf = ({ cfg: { name, icon }, hasDot }: BtnItem): ButtonRecord => ({
  name,
  skin: icon?.trim() || defaultBottomIcon,
  dot: hasDot,
});
