import type { PointerInfo } from '../pointer/PointerInfo';
import { Button } from './Button';

/** Ticked or not. A tap sends `change`; writing `selected` sends nothing. */
export class Check extends Button {
  override get flagKey(): string {
    return 'selected';
  }

  override react(event: PointerInfo): void {
    super.react(event);
    if (event.kind !== 'click' || this.disabled) return;
    this.selected = !this.selected;
    this.emit('change');
  }
}
