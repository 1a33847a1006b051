import { BagLayout } from '#layouts/Dev/Bag';
import { PagedGrid } from '#src/Bus/Common/pages/PagedGrid';
import { ItemWindow } from './ItemWindow';
import { frames, icon } from './samples';

const icons = (
  'sword gun potion gene gems gears armor greaves wing ring necklace boots processor isotope vial ' +
  'bandage battery eye mecha jetpack chest charge ingot pills gene'
).split(' ');
const rarities = [4, 3, 1, 5, 2, 1, 3, 2, 7, 6];
const emptyCell = { frame: 'uiRes/common2/ui_cell_empty.png' };
const capacity = 105;

/** A bag of three pages, turned by a swipe. */
export class BagPage extends BagLayout {
  private readonly items = icons.map((name, i) => ({
    frame: frames[rarities[i % rarities.length] ?? 0],
    skin: icon(name),
    num: i % 3 ? `${((i * 7) % 99) + 2}` : '',
  }));
  private readonly window = new ItemWindow();
  private readonly pages = new PagedGrid(this.panel_pages, this.first_page);

  constructor() {
    super();
    this.pages.clickHandler = (index) => {
      const item = this.items[index];
      if (item) this.window.show(item);
    };
    this.pages.dots = this.tab_page;
    this.btn_sort.on('click', this.sort, this);
    this.fill();
  }

  private fill(): void {
    this.txt_count.text = `${this.items.length}/${capacity}`;
    this.pages.show(Array.from({ length: capacity }, (_, i) => this.items[i] ?? emptyCell));
  }

  private sort(): void {
    this.items.sort((a, b) => frames.indexOf(b.frame ?? '') - frames.indexOf(a.frame ?? ''));
    this.fill();
  }
}
