import { Box } from '../nodes/Box';
import type { Size } from '../nodes/Placed';
import { set } from '../nodes/set';
import { tellWhenSettled } from '../nodes/settling';
import { Label, type LabelStyle } from '../text/Label';
import { Button } from './Button';

/** Room above and below a label that is higher than its item's picture. */
const padding = 8;

/** As high as its picture, or as its label needs. */
class Item extends Button {
  get neededHeight(): number {
    return this.label ? this.labelHeight + 2 * padding : 0;
  }

  override childChanged(): void {
    this.contentChanged();
  }

  protected override measure(): Size {
    const { width, height } = super.measure();
    return { width, height: Math.max(height, this.neededHeight) };
  }
}

/** Exclusive choice: tabs, radio groups, page dots. */
export class Tab extends Box {
  /** Look of all labels; each key may be written at any time. */
  readonly labelStyle: LabelStyle;

  private readonly items: Item[] = [];
  private readonly style: Partial<LabelStyle> = { wordWrap: true };
  private texts: readonly string[] = [];
  private upright = false;
  private space = 0;
  private picture = '';
  private gridText = '';
  private selected = -1;

  constructor() {
    super();
    this.labelStyle = new Proxy(set(new Label(), this.style), {
      set: (look, key, value) => {
        Object.assign(this.style, { [key]: value });
        this.restyle();
        return Reflect.set(look, key, value, look);
      },
    });
  }

  get labels(): readonly string[] {
    return this.texts;
  }
  set labels(value: readonly string[]) {
    this.texts = value;
    this.count = value.length;
  }

  /** Number of items when they have no labels. */
  get count(): number {
    return this.items.length;
  }
  set count(value: number) {
    while (this.items.length > value) this.items.pop()?.destroy();
    while (this.items.length < value) {
      const index = this.items.length;
      const item = this.addChild(new Item());
      item.name = `item${index}`;
      item.selected = index === this.selected;
      item.on('click', this.choose, this, [index]);
      this.items.push(item);
    }
    this.restyle();
  }

  get direction(): 'horizontal' | 'vertical' {
    return this.upright ? 'vertical' : 'horizontal';
  }
  set direction(value: 'horizontal' | 'vertical') {
    this.upright = value === 'vertical';
    this.restyle();
  }

  get gap(): number {
    return this.space;
  }
  set gap(value: number) {
    this.space = value;
    this.restyle();
  }

  /** Picture of an item, with its states from top to bottom: normal, pressed, selected. */
  get skin(): string {
    return this.picture;
  }
  set skin(path: string) {
    this.picture = path;
    this.restyle();
  }

  /** Nine parts of an item's picture, as on an image. */
  get grid(): string {
    return this.gridText;
  }
  set grid(value: string) {
    this.gridText = value;
    this.restyle();
  }

  /** −1 is none. `change` comes whenever the index changes, by tap or by code. */
  get selectedIndex(): number {
    return this.selected;
  }
  set selectedIndex(index: number) {
    if (index === this.selected) return;
    this.selected = index;
    for (const [i, item] of this.items.entries()) item.selected = i === index;
    this.emit('change', index);
  }

  override valueKey(): string {
    return 'selectedIndex';
  }

  override settled(): void {
    this.placeItems();
    super.settled();
  }

  protected override sizeChanged(width: number, height: number): void {
    super.sizeChanged(width, height);
    tellWhenSettled(this);
  }

  private choose(index: number): void {
    this.selectedIndex = index;
  }

  private restyle(): void {
    for (const [i, item] of this.items.entries()) {
      item.states = 3;
      item.skin = this.picture;
      item.grid = this.gridText;
      item.label = this.texts[i] ?? '';
      set(item.labelStyle, this.style);
    }
    tellWhenSettled(this);
  }

  /** Items share the group's set length; long labels make them higher. */
  private placeItems(): void {
    const { items, upright, space, setWidth, setHeight } = this;
    const shared =
      setWidth === null || upright ? setWidth : (setWidth - space * (items.length - 1)) / items.length;
    let start = 0;
    for (const item of items) {
      item.width = shared;
      item.height = upright || item.neededHeight > (setHeight ?? 0) ? null : setHeight;
      item.moveTo(upright ? 0 : start, upright ? start : 0);
      start += (upright ? item.height : item.width) + space;
    }
  }
}
