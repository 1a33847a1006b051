import type { Node } from '#engine';
import { SwitchScript } from './SwitchScript';

/** A switch with a picture and a word for each of its two positions. */
export class TriggleBoxComp extends SwitchScript {
  checkOn: Node | null = null;
  checkOnLabel: Node | null = null;
  checkOff: Node | null = null;
  checkOffLabel: Node | null = null;

  get isTriggle(): boolean {
    return this.isOn;
  }
  set isTriggle(value: boolean) {
    this.isOn = value;
  }

  /** Turns it as the player would. */
  setTriggle(isTriggle: unknown): void {
    this.turn(isTriggle, true);
  }

  /** Shows what the records say. */
  setTriggleShow(isTriggle: unknown): void {
    this.turn(isTriggle, false);
  }

  protected override draw(): void {
    for (const node of [this.checkOn, this.checkOnLabel]) if (node) node.visible = this.isOn;
    for (const node of [this.checkOff, this.checkOffLabel]) if (node) node.visible = !this.isOn;
  }
}
