import { type Ease, type NumberProps, tween } from '#engine';

type Start = <T extends object>(
  target: T,
  props: NumberProps<T>,
  /** ms */
  duration: number,
  /** On which `complete` runs. */
  caller?: object | null,
  /** Linear when absent. */
  ease?: Ease | null,
  complete?: (() => void) | null,
  delay?: number,
  /** Stops all earlier tweens of the target. */
  coverBefore?: boolean,
  autoRecover?: boolean,
) => Promise<void>;

/** Tweens that can be awaited. One that is stopped, or whose node is destroyed, never completes. */
export class Tween {
  /** To these values, from those that the target has when the delay is over. */
  static readonly to = starter('to');
  /** Writes these values and goes back to those that the target had. */
  static readonly from = starter('from');

  /** Stops all tweens of a target, waiting ones too. */
  static clearTween(target: object): void {
    tween.stop(target);
  }
}

function starter(direction: 'to' | 'from'): Start {
  return (target, props, duration, caller, ease, complete, delay, coverBefore) => {
    const onEnd = (): void => complete?.call(caller);
    return tween[direction](target, props, duration, { ease: ease ?? undefined, delay, coverBefore, onEnd })
      .ended;
  };
}
