import { call } from '../events/call';
import type { Clock } from './Clock';
import { gameClock } from './clocks';
import { type Ease, linear } from './ease';
import type { Stepper } from './Steps';

/** The numeric properties of an object that a tween may change. */
export type NumberProps<T> = {
  [K in keyof T as NonNullable<T[K]> extends number ? K : never]?: number;
};

export interface TweenOptions {
  /** Linear when absent. */
  ease?: Ease;
  delay?: number;
  /** Stops all earlier tweens of the target first. */
  coverBefore?: boolean;
  /** The game clock when absent. */
  clock?: Clock;
  onUpdate?: () => void;
  onEnd?: () => void;
}

/** A tween under way. */
export interface Running {
  /** Settles at its end, after `onEnd`; never, when it was stopped or its node destroyed. */
  readonly ended: Promise<void>;
  /** Ends it where it stands, without `onEnd`. */
  stop(): void;
}

interface Course {
  readonly key: string;
  begin: number;
  end: number;
}

type Numbers = Record<string, number>;

/** Tweens of each target; those of a target that is gone go with it. */
const running = new WeakMap<object, Tween[]>();

class Tween implements Stepper, Running {
  /** Clock time at which the delay is over. */
  private readonly start: number;
  private started = false;
  /** Who waits for the end; null when it is over. */
  private waiting: (() => void)[] | null = [];
  private readonly ease: Ease;
  private readonly clock: Clock;

  constructor(
    private readonly target: object,
    private courses: Course[],
    private readonly duration: number,
    private readonly options: TweenOptions,
  ) {
    this.ease = options.ease ?? linear;
    this.clock = options.clock ?? gameClock;
    this.start = this.clock.instant() + Math.max(0, options.delay ?? 0);
    if (options.coverBefore) tween.stop(target);
    const others = running.get(target);
    if (others) others.push(this);
    else running.set(target, [this]);
    this.clock.tweens.add(this);
  }

  get ended(): Promise<void> {
    return new Promise((settle) => {
      if (this.waiting) this.waiting.push(settle);
      else settle();
    });
  }

  step(): boolean {
    if ((this.target as { destroyed?: boolean }).destroyed) {
      this.stop();
      return false;
    }
    const elapsed = this.clock.now - this.start;
    if (elapsed <= 0) return true;
    if (!this.started) this.begin();
    const ended = elapsed >= this.duration;
    const values = this.target as Numbers;
    for (const { key, begin, end } of this.courses) {
      values[key] = ended ? end : this.ease(elapsed, begin, end - begin, this.duration);
    }
    if (this.options.onUpdate) call(this.target, this.options.onUpdate, []);
    if (!ended) return true;
    this.leave();
    if (this.options.onEnd) call(this.target, this.options.onEnd, []);
    for (const settle of this.waiting ?? []) settle();
    this.waiting = null;
    return false;
  }

  stop(): void {
    this.clock.tweens.remove(this);
    this.leave();
  }

  /** Leaves a property to somebody newer. */
  release(key: string): void {
    if (!this.started) return;
    this.courses = this.courses.filter((course) => course.key !== key);
  }

  /** The delay is over: starts from what the target has now and takes its properties from older tweens. */
  private begin(): void {
    const values = this.target as Numbers;
    for (const course of this.courses) {
      course.begin = values[course.key] ?? 0;
      takeFromTweens(this.target, course.key);
    }
    this.started = true;
  }

  private leave(): void {
    const others = running.get(this.target);
    if (!others) return;
    const index = others.indexOf(this);
    if (index >= 0) others.splice(index, 1);
    if (others.length === 0) running.delete(this.target);
  }
}

/** The tweens under way leave a property alone from now on; they still end at their time. */
export function takeFromTweens(target: object, key: string): void {
  for (const one of running.get(target) ?? []) one.release(key);
}

const coursesTo = (props: object): Course[] =>
  Object.entries(props as Numbers).map(([key, end]) => ({ key, begin: 0, end }));

export const tween = {
  /** To these values, from those that the target has when the delay is over. */
  to<T extends object>(
    target: T,
    props: NumberProps<T>,
    duration: number,
    options: TweenOptions = {},
  ): Running {
    return new Tween(target, coursesTo(props), duration, options);
  },

  /** Writes these values now and goes back to those that the target had. */
  from<T extends object>(
    target: T,
    props: NumberProps<T>,
    duration: number,
    options: TweenOptions = {},
  ): Running {
    const values = target as Numbers;
    const courses = coursesTo(props);
    const back = new Tween(target, courses, duration, options);
    for (const course of courses) {
      const start = course.end;
      course.end = values[course.key] ?? 0;
      values[course.key] = start;
    }
    return back;
  },

  /** Ends all tweens of a target, waiting ones too; no `onEnd`. */
  stop(target: object): void {
    for (const one of [...(running.get(target) ?? [])]) one.stop();
  },
};
