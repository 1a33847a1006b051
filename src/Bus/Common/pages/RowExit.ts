import type { List, Node } from '#engine';
import { EffectUtil } from '#src/Torv/TorvCore/utils/EffectUtil';

/** A row that slides out of its list. Until it is gone, the page leaves the list as it is. */
export class RowExit {
  private isUnderWay = false;

  get isRunning(): boolean {
    return this.isUnderWay;
  }

  begin(list: List, row: Node, gone: () => void): void {
    const cell = list.cells.find((shown) => shown === row);
    if (!cell) return;
    this.isUnderWay = true;
    EffectUtil.tweenListDisappear(list, cell, () => {
      this.isUnderWay = false;
      gone();
    });
  }

  /** For a page that comes back: the row may have been on its way when it was hidden. */
  forget(): void {
    this.isUnderWay = false;
  }
}
