import { type PointerInfo, strongOut, tween } from '#engine';
import { BagLayout } from '#layouts/Dev/Bag';
import { ItemWindow } from './ItemWindow';
import { frames, icon } from './samples';

const icons = (
  'sword gun potion gene gems gears armor greaves wing ring necklace boots processor isotope vial ' +
  'bandage battery eye mecha jetpack chest charge ingot pills gene'
).split(' ');
const rarities = [4, 3, 1, 5, 2, 1, 3, 2, 7, 6];
const emptyCell = { frame: 'uiRes/common2/ui_cell_empty.png' };
const pageSize = 35;
/** Width of a page and the gap to the next. */
const pitch = 647;

/** A bag of three pages, turned by a swipe. */
export class BagPage extends BagLayout {
  private readonly items = icons.map((name, i) => ({
    frame: frames[rarities[i % rarities.length] ?? 0],
    skin: icon(name),
    num: i % 3 ? `${((i * 7) % 99) + 2}` : '',
  }));
  private readonly window = new ItemWindow();
  private page = 0;
  /** Where the finger came down; null between swipes. */
  private pressed: number | null = null;

  constructor() {
    super();
    this.fill();
    this.btn_sort.on('click', this.sort, this);
    this.panel_pages.on('down', this.startSwipe, this);
    this.panel_pages.on('up', this.endSwipe, this);
    this.panel_pages.on('out', this.endSwipe, this);
    this.tab_page.on('change', this.turnTo, this);
  }

  private get grids() {
    return [this.page0, this.page1, this.page2];
  }

  private fill(): void {
    this.txt_count.text = `${this.items.length}/${pageSize * this.grids.length}`;
    this.grids.forEach((grid, page) => {
      grid.fill(Array.from({ length: pageSize }, (_, i) => this.items[page * pageSize + i] ?? emptyCell));
      grid.pointerHandler = (event, index) => {
        const item = this.items[page * pageSize + index];
        if (event.kind === 'click' && item) this.window.show(item);
      };
    });
  }

  private sort(): void {
    this.items.sort((a, b) => frames.indexOf(b.frame ?? '') - frames.indexOf(a.frame ?? ''));
    this.fill();
  }

  private startSwipe(event: PointerInfo): void {
    this.pressed = event.stageX;
  }

  private endSwipe(event: PointerInfo): void {
    if (this.pressed === null) return;
    const moved = this.pressed - event.stageX;
    this.pressed = null;
    const page = this.page + (Math.abs(moved) > 60 ? Math.sign(moved) : 0);
    this.tab_page.selectedIndex = Math.min(this.grids.length - 1, Math.max(0, page));
    this.turnTo(this.tab_page.selectedIndex);
  }

  private turnTo(page: number): void {
    this.page = page;
    const { scrollBar } = this.panel_pages;
    scrollBar.stop();
    tween.to(scrollBar, { value: page * pitch }, 250, { ease: strongOut, coverBefore: true });
  }
}
