import { backOut, type Cell, List, type Node, type Panel, realClock, set, type Tab, tween } from '#engine';
import { PageTurner } from './PageTurner';

/** How far the pages rise when they open, and how long (ms) that takes. */
const rise = 99;
const riseTime = 500;

/**
 * Records in cells on pages that a finger turns, one at a time. The layout gives the first page, a list in the panel;
 * the others are like it.
 */
export class PagedGrid<N extends Node = Node, Record = unknown> {
  /** Runs when a cell is drawn, after the record has filled it; the index counts through all pages. */
  renderHandler: ((cell: Cell<N>, index: number) => void) | null = null;
  /** A tap on a cell. */
  clickHandler: ((index: number) => void) | null = null;

  private readonly pages: List<N>[] = [];
  private readonly perPage: number;
  /** From the beginning of one page to that of the next. */
  private readonly pitch: number;
  private records: readonly Record[] = [];
  /** Pages whose cells are older than the records. */
  private readonly stale = new Set<number>();
  private readonly turner: PageTurner;
  private pageDots: Tab | null = null;

  /** `arrows` at the left and right say whether there are further pages, and turn to them. */
  constructor(
    private readonly panel: Panel,
    private readonly first: List<N, Record>,
    arrows: readonly Node[] = [],
  ) {
    this.perPage = first.repeatX * first.repeatY;
    this.pitch = first.width + first.gapX;
    this.turner = new PageTurner(panel, this.pitch, arrows);
    panel.scrollBar.on('change', this.fillSeen, this);
    this.addPage(first);
  }

  /** Index of the open page. */
  get page(): number {
    return this.turner.page;
  }

  /** Has dots tell which page is open, and open the one that is tapped. A single page has none. */
  set dots(dots: Tab) {
    this.pageDots = dots;
    dots.on('change', this.turnTo, this);
    this.turner.pageHandler = (page) => {
      dots.selectedIndex = page;
    };
  }

  get pageCount(): number {
    return Math.max(1, Math.ceil(this.records.length / this.perPage));
  }

  /** Shows these records; the open page stays open as long as there is one. */
  show(records: readonly Record[]): void {
    this.records = records;
    while (this.pages.length < this.pageCount) this.addPage(this.nextPage());
    this.pages.forEach((page, index) => {
      page.visible = index < this.pageCount;
      this.stale.add(index);
    });
    this.turner.count = this.pageCount;
    if (this.pageDots) set(this.pageDots, { count: this.pageCount, visible: this.pageCount > 1 });
    this.jumpTo(this.page);
  }

  /** Draws the cells of the records anew. */
  refresh(): void {
    for (const page of this.pages) page.refresh();
  }

  /** Opens the first page, and lets it rise to its place. */
  open(): void {
    this.jumpTo(0);
    const { panel } = this;
    const edge = panel.top === null ? 'y' : 'top';
    const place = panel.fromLayout(edge) ?? 0;
    panel[edge] = place + rise;
    tween.to(panel, { [edge]: place }, riseTime, { ease: backOut, clock: realClock, coverBefore: true });
  }

  turnTo(page: number): void {
    this.turner.turnTo(page);
  }

  private jumpTo(page: number): void {
    this.turner.jumpTo(page);
    this.fillSeen();
  }

  /** Pages get their cells when they come into sight: a full bag opens as fast as an empty one. */
  private fillSeen(): void {
    const at = this.panel.scrollBar.value / this.pitch;
    for (const index of [Math.floor(at), Math.ceil(at)]) {
      if (!this.stale.delete(index)) continue;
      this.pages[index]?.fill(this.records.slice(index * this.perPage, (index + 1) * this.perPage));
    }
  }

  private nextPage(): List<N> {
    const { first, panel } = this;
    const page = panel.addChild(new List<N>());
    const { cellTemplate, repeatX, repeatY, gapX, gapY, width, height, y } = first;
    const x = first.x + this.pages.length * this.pitch;
    return set(page, { cellTemplate, repeatX, repeatY, gapX, gapY, width, height, x, y });
  }

  private addPage(page: List<N>): void {
    const start = this.pages.length * this.perPage;
    this.pages.push(page);
    page.renderHandler = (cell, index) => this.renderHandler?.(cell, start + index);
    page.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') this.clickHandler?.(start + index);
    };
  }
}
