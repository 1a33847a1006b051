/** Milliseconds between two ticks. */
const period = 1000 / 60;
/** What a frame makes up for at most; the rest of a stall is dropped. */
const mostTicks = 15;

/** What fell due since the last look at a clock. */
export interface ClockStep {
  tickCount: number;
  frameCount: number;
}

/** Turns time into ticks of one length. */
export class Clock {
  /** Seconds. */
  readonly lastTickDelta = period / 1000;
  /** Seconds. */
  lastFrameDelta = 0;
  private last = 0;
  /** Milliseconds that no tick has used yet; below 0 when the last one came early. */
  private left = 0;
  private readonly step: ClockStep = { tickCount: 0, frameCount: 0 };

  /** `time` answers the milliseconds that have passed since any moment. */
  constructor(private readonly time = (): number => performance.now()) {}

  /** Makes this the clock of the world. */
  initialize(): void {
    clock = this;
    this.reset();
  }

  get now(): number {
    return this.time();
  }

  /** Time counts from now on. */
  reset(): void {
    this.last = this.now;
    this.left = 0;
  }

  /** The answer is the same object at each call. */
  update(now: number): Readonly<ClockStep> {
    const passed = Math.min(Math.max(0, now - this.last), mostTicks * period);
    this.last = now;
    this.lastFrameDelta = passed / 1000;
    this.left += passed;
    // to the nearest one, so that frames that come a little early or late have one tick each
    this.step.tickCount = Math.max(0, Math.round(this.left / period));
    this.left -= this.step.tickCount * period;
    this.step.frameCount = 1;
    return this.step;
  }
}

/** The clock of the world. */
export let clock = new Clock();
