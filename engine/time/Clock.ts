import { call, type Handler } from '../events/call';
import { Steps } from './Steps';

interface Timer {
  readonly owner: object;
  readonly method: Handler;
  readonly args: readonly unknown[];
  /** Time at which it is called next. */
  due: number;
  /** 0 for a single call. */
  readonly period: number;
  cleared: boolean;
}

interface FrameCall {
  readonly owner: object;
  readonly method: (ms: number) => void;
  /** Called every n-th frame. */
  readonly every: number;
  frames: number;
  /** Since the last call. */
  ms: number;
  cleared: boolean;
}

/** Timers and frame calls on one course of time. The key of a timer is its owner and method. */
export class Clock {
  /** Time in ms at the start of the frame. */
  now = 0;
  /** Length of the last frame in ms. */
  delta = 16;

  /** Run by the frame after the timers, in this order. */
  readonly tweens = new Steps();
  readonly animations = new Steps();
  /** Run after the frame calls. */
  readonly scenes = new Steps();

  private timers: Timer[] = [];
  private frameCalls: FrameCall[] = [];

  /** Calls once after a delay; never at once, never early. */
  once(delay: number, owner: object, method: Handler, ...args: unknown[]): void {
    this.start(delay, 0, owner, method, args);
  }

  /** Calls again and again at the given mean rate; calls missed in a stall are dropped. */
  loop(period: number, owner: object, method: Handler, ...args: unknown[]): void {
    const length = Math.max(1, period);
    this.start(length, length, owner, method, args);
  }

  /** Calls every n-th frame with the milliseconds since the last call. */
  everyFrame(owner: object, method: (ms: number) => void, n = 1): void {
    this.clear(owner, method);
    this.frameCalls.push({ owner, method, every: n, frames: 0, ms: 0, cleared: false });
  }

  clear(owner: object, method: Handler): void {
    for (const one of this.timers) if (one.owner === owner && one.method === method) one.cleared = true;
    for (const one of this.frameCalls) if (one.owner === owner && one.method === method) one.cleared = true;
  }

  clearAll(owner: object): void {
    for (const one of this.timers) if (one.owner === owner) one.cleared = true;
    for (const one of this.frameCalls) if (one.owner === owner) one.cleared = true;
  }

  /** Moves on and calls what is due. The frame does this. */
  advance(ms: number): void {
    this.delta = ms;
    this.now += ms;
    this.runTimers();
    this.tweens.run(ms);
    this.animations.run(ms);
    this.runFrameCalls(ms);
    this.scenes.run(ms);
  }

  /** Time right now, which is later than `now` between two frames. */
  instant(): number {
    return this.now;
  }

  private start(
    delay: number,
    period: number,
    owner: object,
    method: Handler,
    args: readonly unknown[],
  ): void {
    this.clear(owner, method);
    const due = this.instant() + Math.max(0, delay);
    this.timers.push({ owner, method, args, due, period, cleared: false });
  }

  private runTimers(): void {
    const due: Timer[] | null = this.takeDue();
    if (!due) return;
    for (const timer of due) {
      if (timer.cleared) continue;
      if (timer.period === 0) {
        timer.cleared = true;
      } else {
        timer.due += timer.period;
        if (timer.due <= this.now) {
          timer.due += Math.ceil((this.now - timer.due + 1e-6) / timer.period) * timer.period;
        }
      }
      call(timer.owner, timer.method, timer.args);
    }
  }

  /** Timers that are due, by due time and then by age; forgets the cleared ones. */
  private takeDue(): Timer[] | null {
    const { timers } = this;
    let due: Timer[] | null = null;
    let kept = 0;
    // runs in every frame: by index, which makes no garbage
    for (let i = 0; i < timers.length; i++) {
      const timer = timers[i];
      if (!timer || timer.cleared) continue;
      timers[kept++] = timer;
      if (timer.due <= this.now) {
        due ??= [];
        due.push(timer);
      }
    }
    if (kept < timers.length) timers.length = kept;
    return due?.sort((a, b) => a.due - b.due) ?? null;
  }

  private runFrameCalls(ms: number): void {
    const { frameCalls } = this;
    const { length } = frameCalls;
    for (let i = 0; i < length; i++) {
      const one = frameCalls[i];
      if (!one || one.cleared) continue;
      one.ms += ms;
      if (++one.frames < one.every) continue;
      const passed = one.ms;
      one.ms = 0;
      one.frames = 0;
      call(one.owner, one.method, [passed]);
    }
    if (frameCalls.some(isCleared)) this.frameCalls = frameCalls.filter((one) => !one.cleared);
  }
}

const isCleared = (one: FrameCall): boolean => one.cleared;
