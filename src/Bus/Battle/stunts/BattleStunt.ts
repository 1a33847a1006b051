import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { BlackScreen } from './BlackScreen';
import { CameraSwing } from './CameraSwing';
import { Highlight } from './Highlight';
import { MotionBlur } from './MotionBlur';
import { Shake } from './Shake';
import { SlowMotion } from './SlowMotion';

/** What fights do to the whole screen. Times are in ms; a second stunt of a kind takes the place of the first. */
export class BattleStunt {
  private static one: BattleStunt | undefined;

  private readonly light = new Highlight();
  private readonly dark = new BlackScreen();
  private readonly blur = new MotionBlur();
  private readonly shake = new Shake();
  private readonly slowness = new SlowMotion();
  private readonly swing = new CameraSwing();

  static get ins(): BattleStunt {
    BattleStunt.one ??= new BattleStunt();
    return BattleStunt.one;
  }

  /** Everything goes dark but for somebody. */
  blackScreen(duration = 3000, entity?: IEntity): void {
    if (duration <= 0) return;
    this.dark.play(duration);
    this.hightLight(duration, entity);
  }

  hightLight(duration: number, entity?: IEntity): void {
    if (duration > 0 && entity?.node) this.light.play(duration, entity.node);
  }

  /** Everything flies apart from somebody. */
  motionBlur(duration = 1000, entity?: IEntity, level = 10, radius = 0.5): void {
    if (duration > 0 && entity?.node) this.blur.play(duration, entity.node, level, radius);
  }

  /** The camera leaps forward by `level` units and back, `interval` ms each way. */
  screenVibrate(duration = 1000, level = 1, interval = 100): void {
    if (duration > 0) this.shake.play(duration, level, interval);
  }

  /** The game slows down in `duration`, stays so for `delay`, and takes as long to speed up again. */
  timeScale(duration = 0, level = 0.2, delay = 1000): void {
    this.slowness.play(duration, level, delay);
  }

  /** Lets a finger swing the camera around whom it follows, so many degrees each way; it comes back in `backTime`. */
  openRotateAround(target: IEntity | undefined, angle = 35, backTime = 500): void {
    if (target) this.swing.open(angle, backTime);
  }

  closeRotateAround(): void {
    this.swing.close();
  }
}
