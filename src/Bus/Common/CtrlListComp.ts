import { type List, type Node, Script, type Tab } from '#engine';
import { PageTurner } from './pages/PageTurner';

/** A list that shows one record at a time, as a page. The finger turns them, and so do arrows and dots. */
export class CtrlListComp extends Script {
  /** Its cells are as wide as the list. */
  list: List | null = null;
  leftBtn: Node | null = null;
  rightBtn: Node | null = null;
  /** One for each page. */
  dots: Tab | null = null;
  private turner: PageTurner | null = null;
  private forcusCb: ((index: number) => void) | null = null;

  override onAwake(): void {
    this.getTurner();
  }

  getList(): List | null {
    return this.list;
  }

  setListRenderHandler(handler: List['renderHandler']): void {
    if (this.list) this.list.renderHandler = handler;
  }

  /** Shows these records; the open page stays open as long as there is one. */
  setListData(pages: readonly unknown[]): void {
    const turner = this.getTurner();
    this.list?.fill(pages);
    if (this.dots) this.dots.count = pages.length;
    for (const turn of [this.leftBtn, this.rightBtn, this.dots]) if (turn) turn.visible = pages.length > 1;
    if (!turner) return;
    turner.count = pages.length;
    turner.jumpTo(turner.page);
    if (pages.length > 0) this.show(turner.page);
  }

  /** Calls with the page that has come into sight. */
  onForcus(cb: (index: number) => void): void {
    this.forcusCb = cb;
  }

  forcusIndex(index: number): void {
    this.getTurner()?.turnTo(index);
  }

  private getTurner(): PageTurner | null {
    const { list, leftBtn, rightBtn, dots } = this;
    if (this.turner || !list) return this.turner;
    const arrows = [leftBtn, rightBtn].filter((arrow) => arrow !== null);
    const turner = new PageTurner(list, list.cellWidth + list.gapX, arrows);
    turner.pageHandler = (page) => this.show(page);
    dots?.on('change', (page: number) => turner.turnTo(page), this);
    this.turner = turner;
    return turner;
  }

  private show(page: number): void {
    if (this.dots) this.dots.selectedIndex = page;
    this.forcusCb?.(page);
  }
}
