import { Script } from '#engine';

/** Something that is on or off, and changes by a tap. */
export abstract class SwitchScript extends Script {
  /** The player has changed it, or code that wants others to hear of it. */
  checkCb: ((isOn: boolean) => void) | null = null;
  protected isOn = false;

  /** Shows the state. */
  protected abstract draw(): void;

  override onEnable(): void {
    this.draw();
    this.owner.on('click', this.change, this);
  }

  /** `isTold` lets others hear of it. */
  protected turn(isOn: unknown, isTold: boolean): void {
    this.isOn = Boolean(isOn);
    this.draw();
    if (isTold) this.checkCb?.(this.isOn);
  }

  private change(): void {
    this.turn(!this.isOn, true);
  }
}
