import { realClock } from '#engine';
import { inRow, manyTaps } from './busy';

/** The moment after something new has come under the finger: a tap may still be meant for what stood there before. */
export class Afterglow {
  private end = Number.NEGATIVE_INFINITY;

  /** In ms. */
  constructor(private readonly time = manyTaps) {}

  /** Lasts from now on, and as long as `change` is still on its way to the screen. */
  begin(change?: Promise<unknown>): void {
    this.end = change ? Number.POSITIVE_INFINITY : realClock.now + this.time;
    void change?.finally(() => this.begin());
  }

  get isOver(): boolean {
    return realClock.now >= this.end;
  }

  /** Whether a tap that has just come was meant for what stood there before, and so are those that follow it in a row. */
  swallows(): boolean {
    if (this.isOver) return false;
    this.end = Math.max(this.end, realClock.now + inRow);
    return true;
  }
}
