import { exponentialOut, type Node, tween } from '#engine';
import type { MainViewLayout } from '#layouts/Scenes/MainView';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { outlastTap } from '../../../Common/touch/outlastTap';
import type { BtnItem } from '../../BtnItem';
import { ButtonList } from './ButtonList';

const turnTime = 500;
const fadeTime = 200;

/** What opens over the foot of the main screen: more buttons. */
export class MoreBox {
  private readonly buttons: ButtonList;

  constructor(
    private readonly ui: MainViewLayout,
    /** True when it leads to a page; then the box is closed when the player comes back. */
    onClick: (item: BtnItem) => Promise<boolean>,
    private readonly onTurn: () => void,
  ) {
    this.buttons = new ButtonList(ui.cultivateBtnList, async (item) => {
      if (await onClick(item)) this.close();
    });
    this.buttons.onDot = () => this.showDot();
    this.buttons.onCell = (_, item) => {
      item.node = ui.moreBtn;
    };
    ui.moreBtn.on('click', this.toggle, this);
    ui.closeMoreBoxBg.on('click', this.close, this);
  }

  show(items: readonly BtnItem[], refresh: boolean): void {
    const { list } = this.buttons;
    if (refresh) {
      const rows = Math.max(1, Math.ceil(items.length / list.repeatX));
      list.repeatY = rows;
      list.height = rows * (list.cellHeight + list.gapY) - list.gapY;
      this.ui.moreWindow.height = list.height + 2 * (list.fromLayout('top') ?? 0);
    }
    this.buttons.show(items);
    this.showDot();
  }

  /** What shows a button while the box is open. */
  cellOf(id: number): Node | null {
    const { items, list } = this.buttons;
    return this.ui.moreBox.visible ? list.getCell(items.findIndex((item) => item.id === id)) : null;
  }

  close(): void {
    this.open(false);
  }

  private toggle(): void {
    outlastTap();
    if (this.ui.moreBox.visible) {
      this.close();
    } else if (this.buttons.items.length === 0) {
      showTipsDownToUp('没有更多功能', 30, false);
    } else {
      this.open(true);
      for (const cell of this.buttons.list.cells) {
        cell.alpha = 0;
        tween.to(cell, { alpha: 1 }, fadeTime, { coverBefore: true });
      }
    }
  }

  private open(isOpen: boolean): void {
    this.ui.moreBox.visible = isOpen;
    const icon: Node | null = this.ui.moreBtn.getChildByName('skin');
    const rotation = isOpen ? 45 : 0;
    if (icon) tween.to(icon, { rotation }, turnTime, { ease: exponentialOut, coverBefore: true });
    this.onTurn();
  }

  private showDot(): void {
    const dot = this.ui.moreBtn.getChildByName('dot');
    if (dot) dot.visible = this.buttons.hasDot;
  }
}
