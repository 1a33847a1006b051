import { type Cell, Image, List, type Node } from '#engine';

/** A button at the side of a fight. */
export interface SideButton {
  /** Path of its picture. */
  readonly icon: string;
  readonly title: string;
  readonly cb: () => void;
}

/** Buttons at the right edge of a fight, from top to bottom. */
export class BattleRightListRunTime extends List<Node, SideButton> {
  private buttons: readonly SideButton[] = [];

  override pointerHandler: List['pointerHandler'] = ({ kind }, index) => {
    if (kind === 'click') this.buttons[index]?.cb();
  };

  /** In place of the earlier ones. */
  setBtnList(buttons: readonly SideButton[]): void {
    this.buttons = buttons;
    this.fill(buttons);
  }

  protected override drawCell(cell: Cell<Node>, index: number): void {
    super.drawCell(cell, index);
    const icon = cell.find('click/icon');
    if (icon instanceof Image) icon.skin = this.buttons[index]?.icon ?? '';
  }
}
