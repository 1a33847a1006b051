import { Script, tween } from '#engine';

/** ms */
const duration = 100;

/** Lets a button shrink about its middle while it is pressed. */
export class ButtonScaleDown extends Script {
  /** Scale under the finger. */
  toScale = 0.8;
  /** Scale at rest. */
  fromScale = 1;
  private isDown = false;

  override onEnable(): void {
    this.scaleTo(this.fromScale, 0);
    this.owner.on('down', this.buttonDown, this);
    this.owner.on('up', this.buttonUp, this);
    // also when the finger leaves it, or begins to scroll
    this.owner.on('out', this.buttonUp, this);
  }

  override onDisable(): void {
    this.isDown = false;
    this.scaleTo(this.fromScale, 0);
  }

  buttonDown(): void {
    this.isDown = true;
    this.scaleTo(this.toScale);
  }

  /** Also for what takes the button from under the finger. */
  buttonUp(): void {
    if (!this.isDown) return;
    this.isDown = false;
    this.scaleTo(this.fromScale);
  }

  /** The place stays the layout's own; the offset keeps the middle where it is. */
  private scaleTo(scale: number, ms = duration): void {
    const { owner } = this;
    const offsetX = (owner.width / 2 - owner.pivotX) * (1 - scale);
    const offsetY = (owner.height / 2 - owner.pivotY) * (1 - scale);
    tween.to(owner, { scaleX: scale, scaleY: scale, offsetX, offsetY }, ms, { coverBefore: true });
  }
}
