import type { Node } from '#engine';
import type { BtnItem } from '../../BtnItem';

/** A place of the main screen that shows one button. */
export class ButtonBox {
  item: BtnItem | undefined;

  constructor(
    readonly node: Node,
    onClick: (item: BtnItem | undefined) => void,
    /** What of the button is drawn besides its dot. */
    private readonly draw: (item: BtnItem) => void = () => {},
  ) {
    node.on('click', () => onClick(this.item), this);
  }

  show(item: BtnItem | undefined): void {
    if (!item) return;
    this.item = item;
    item.node = this.node;
    this.draw(item);
    this.showDot(item);
    item.askDot(() => this.showDot(item));
  }

  /** The answer may come when the box shows another button. */
  private showDot(item: BtnItem): void {
    const dot = this.node.getChildByName('dot');
    if (dot && item === this.item) dot.visible = item.hasDot;
  }
}
