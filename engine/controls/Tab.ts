import type { Node } from '../nodes/Node';
import { Stack } from '../nodes/Stack';
import { set } from '../nodes/set';
import { Button } from './Button';

/** Exclusive choice among equal pictures: page dots, ticks. */
export class Tab extends Stack {
  private readonly items: Button[] = [];
  private upright = false;
  private picture = '';
  private selected = -1;

  get count(): number {
    return this.items.length;
  }
  set count(value: number) {
    while (this.items.length > value) this.items.pop()?.destroy();
    while (this.items.length < value) {
      const index = this.items.length;
      const item = this.addChild(new Button());
      set(item, { name: `item${index}`, states: 3, skin: this.picture, selected: index === this.selected });
      item.on('click', this.choose, this, [index]);
      this.items.push(item);
    }
  }

  get direction(): 'horizontal' | 'vertical' {
    return this.upright ? 'vertical' : 'horizontal';
  }
  set direction(value: 'horizontal' | 'vertical') {
    this.upright = value === 'vertical';
    this.contentChanged();
  }

  /** Picture of an item, with its states from top to bottom: normal, pressed, selected. */
  get skin(): string {
    return this.picture;
  }
  set skin(path: string) {
    this.picture = path;
    for (const item of this.items) item.skin = path;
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

  protected override put(item: Node, start: number): number {
    item.moveTo(this.upright ? 0 : start, this.upright ? start : 0);
    return start + (this.upright ? item.settledHeight : item.settledWidth);
  }

  private choose(index: number): void {
    this.selectedIndex = index;
  }
}
