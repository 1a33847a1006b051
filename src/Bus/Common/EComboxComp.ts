import { Label, type List, type Node, Script } from '#engine';
import { tapBeside } from './touch/tapBeside';

/** One of the choices; records may have more fields. */
interface ComboItem {
  readonly label?: string;
}

type Render = (cell: Node, index: number) => void;

/** Drawn over whatever stands beside it while its list is open. */
const openOrder = 100;

/** A box that shows the present choice, and a list of all of them that opens from it. */
export class EComboxComp extends Script {
  /** Has a "bg" in it. */
  list: List | null = null;
  selectBox: Node | null = null;
  isOpenInDown = false;
  /** Whether the present choice can be made again, where that brings something back. */
  isRepeatable = false;
  private items: readonly ComboItem[] = [];
  private selected = -1;
  private isEnabled = true;
  private selectCb: ((item: ComboItem | undefined, index: number) => void) | null = null;
  private renderSelected: Render = (box, index) => {
    const label = box.getChildByName('label');
    const item = this.items[index];
    if (item && label instanceof Label) label.text = item.label ?? '';
  };
  private clickCb = (list: List, _node: Node): void => {
    if (!this.isEnabled) return;
    if (list.visible) this.hideList();
    else this.openList();
  };
  private stopWatching = (): void => {};

  get datas(): readonly ComboItem[] {
    return this.items;
  }
  set datas(items: readonly ComboItem[]) {
    this.items = items;
    const { list } = this;
    if (!list) return;
    // as high as the layout allows, or as its rows need
    list.height = Math.min(list.fromLayout('height') ?? 0, items.length * list.cellHeight);
    list.fill(items);
  }

  get selectIndex(): number {
    return this.selected;
  }
  /** Selects as the player would. */
  set selectIndex(index: number) {
    this.show(index);
    this.selectCb?.(this.items[index], index);
  }

  get selectData(): ComboItem | undefined {
    return this.items[this.selected];
  }
  /** Shows one of the items; nobody hears of it. */
  set selectData(item: ComboItem | undefined) {
    const index = item ? this.items.indexOf(item) : -1;
    if (index >= 0) this.show(index);
  }

  set enable(value: boolean) {
    this.isEnabled = value;
    if (!value) this.hideList();
  }

  setListRenderHandler(handler: Render, caller?: object): void {
    if (this.list) this.list.renderHandler = handler.bind(caller);
  }

  /** Draws the present choice, which otherwise shows its `label`. */
  setSelectBoxRenderHandler(handler: Render, caller?: object): void {
    this.renderSelected = handler.bind(caller);
  }

  /** What a tap on the box does, in place of opening the list. */
  setClickCb(clickCb: (list: List, node: Node) => void): void {
    this.clickCb = clickCb;
  }

  /** Once, when the draw handlers are set. */
  init(selectCb: (item: ComboItem | undefined, index: number) => void): void {
    this.selectCb = selectCb;
    const { list, owner } = this;
    if (!list) return;
    const bg = list.getChildByName('bg');
    if (bg) bg.zOrder = -1;
    list.pointerHandler = (event, index) => {
      if (event.kind !== 'click') return;
      // the box below would open the list again
      event.stop();
      if (index !== this.selected || this.isRepeatable) this.selectIndex = index;
      this.hideList();
    };
    owner.on('click', () => this.clickCb(list, owner), this);
    this.hideList();
  }

  override onDisable(): void {
    this.hideList();
  }

  openList(): void {
    this.turn(true);
    this.stopWatching = tapBeside(this.owner, () => this.hideList());
  }

  hideList(): void {
    this.stopWatching();
    this.turn(false);
  }

  private turn(isOpen: boolean): void {
    if (this.list) this.list.visible = isOpen;
    this.owner.zOrder = isOpen ? openOrder : 0;
    const arrow = this.owner.getChildByName('openBtn');
    if (arrow) arrow.rotation = isOpen === this.isOpenInDown ? 180 : 0;
  }

  private show(index: number): void {
    this.selected = index;
    const { selectBox } = this;
    if (!selectBox) return;
    selectBox.data = this.items[index] ?? null;
    this.renderSelected(selectBox, index);
  }
}
