import type { Node } from '#engine';
import { SwitchScript } from './SwitchScript';

/** A box with a tick. */
export class CheckBoxComp extends SwitchScript {
  /** The tick. */
  checkState: Node | null = null;

  get isCheck(): boolean {
    return this.isOn;
  }
  set isCheck(value: boolean) {
    this.isOn = value;
  }

  /** Ticks it as the player would. */
  setCheck(isCheck: unknown): void {
    this.turn(isCheck, true);
  }

  /** Shows what the records say. */
  setCheckShow(isCheck: unknown): void {
    this.turn(isCheck, false);
  }

  protected override draw(): void {
    if (this.checkState) this.checkState.visible = this.isOn;
  }
}
