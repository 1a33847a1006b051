import { type List, type Node, type Panel, realClock, set, stage, tween } from '#engine';

/** Way of the finger in stage units that turns a page. */
const swipe = 80;
/** ms */
const turnTime = 100;
/** Opacity of an arrow behind which there is no page. */
const dimmed = 0.2;

/** Turns pages that stand side by side, one at a time for a finger. */
export class PageTurner {
  count = 1;
  /** Another page is open. */
  pageHandler: ((page: number) => void) | null = null;
  private opened = 0;
  private pressedAt = 0;
  private pressedPage = 0;

  /**
   * `pitch` leads from the beginning of one page to that of the next; `arrows` at the left and right say whether there
   * are further pages, and turn to them.
   */
  constructor(
    private readonly scroller: Panel | List,
    private readonly pitch: number,
    private readonly arrows: readonly Node[] = [],
  ) {
    scroller.scroll = 'horizontal';
    set(scroller.scrollBar, { wheel: false });
    scroller.on('down', this.press, this);
    scroller.scrollBar.on('release', this.letGo, this);
    const [left, right] = arrows;
    left?.on('click', () => this.turnTo(this.page - 1), this);
    right?.on('click', () => this.turnTo(this.page + 1), this);
  }

  /** Index of the open page. */
  get page(): number {
    return this.opened;
  }

  turnTo(page: number): void {
    const { scrollBar } = this.scroller;
    scrollBar.stop();
    const target = this.opens(page);
    tween.to(scrollBar, { value: target * this.pitch }, turnTime, { clock: realClock, coverBefore: true });
  }

  /** The same at once. */
  jumpTo(page: number): void {
    const { scrollBar } = this.scroller;
    tween.stop(scrollBar);
    scrollBar.value = Math.min(scrollBar.max, this.opens(page) * this.pitch);
  }

  /** The page that opens, when one is asked for that may not be there. */
  private opens(asked: number): number {
    const last = this.count - 1;
    const page = Math.max(0, Math.min(last, asked));
    const [left, right] = this.arrows;
    if (left) left.alpha = page === 0 ? dimmed : 1;
    if (right) right.alpha = page === last ? dimmed : 1;
    if (page !== this.opened) {
      this.opened = page;
      this.pageHandler?.(page);
    }
    return page;
  }

  private press({ stageX }: { stageX: number }): void {
    this.pressedAt = stageX;
    this.pressedPage = Math.round(this.scroller.scrollBar.value / this.pitch);
  }

  private letGo(): void {
    const way = stage.pointer.x - this.pressedAt;
    const step = Math.abs(way) < swipe ? 0 : -Math.sign(way);
    this.turnTo(this.pressedPage + step);
  }
}
