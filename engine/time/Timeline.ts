import type { Ease } from './ease';
import { type NumberProps, type Running, tween } from './tween';

interface Part {
  readonly start: number;
  run(): Running;
}

/** Several tweens placed along one line of time, on the game clock. */
export class Timeline {
  private readonly parts: Part[] = [];
  private cursor = 0;
  private running: Running[] = [];

  /** Starts at the cursor plus `offset`; the cursor moves to the later of itself and this end. */
  to<T extends object>(
    target: T,
    props: NumberProps<T>,
    duration: number,
    { ease, offset = 0 }: { ease?: Ease; offset?: number } = {},
  ): this {
    const start = Math.max(0, this.cursor + offset);
    const options = ease ? { ease, delay: start } : { delay: start };
    this.parts.push({ start, run: () => tween.to(target, props, duration, options) });
    this.cursor = Math.max(this.cursor, start + Math.max(0, duration));
    return this;
  }

  wait(ms: number): this {
    this.cursor += ms;
    return this;
  }

  /** Runs from the beginning; `onEnd` comes when the cursor's time is over. */
  play(onEnd?: () => void): void {
    this.stop();
    this.running = this.parts.map((part) => part.run());
    const end = tween.to({}, {}, this.cursor, { onEnd: () => this.end(onEnd) });
    this.running.push(end);
  }

  /** Ends it where it stands, without `onEnd`. */
  stop(): void {
    for (const one of this.running) one.stop();
    this.running = [];
  }

  private end(onEnd?: () => void): void {
    this.running = [];
    onEnd?.();
  }
}
