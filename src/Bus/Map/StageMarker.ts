import { Image, set, sineIn, stage, strongIn, tween } from '#engine';
import { FlyObjEffect } from '#src/Torv/TorvEngine/utils/tweenEffects/motions';

/** Points at the place of the next fight, and flies to the next one. */
export class StageMarker {
  readonly image = set(new Image(), { skin: 'uiRes/battle/img_checkpoint_battle.png' });

  /** Floats up and down from here on. */
  float(x: number, y: number): void {
    this.stop();
    set(this.image, { x, y });
    void FlyObjEffect(this.image, 300, 30);
  }

  /** Leaves the screen and comes down at another place; stopped on the way, it never arrives. */
  async flyTo(x: number, y: number, [up, down]: readonly [number, number]): Promise<void> {
    this.stop();
    const { image } = this;
    await tween.to(image, { y: -stage.height }, up, { ease: strongIn }).ended;
    image.x = x;
    await tween.to(image, { y }, down, { ease: sineIn }).ended;
  }

  /** Stands for a while. */
  async rest(ms: number): Promise<void> {
    await tween.to(this.image, {}, ms).ended;
  }

  stop(): void {
    tween.stop(this.image);
  }
}
