import { realClock } from '#engine';

/** In ms; a double tap is quicker. */
const time = 400;

/** The moment after something new has come under the finger: a tap may still be meant for what stood there before. */
export class Afterglow {
  private end = Number.NEGATIVE_INFINITY;

  /** Lasts from now on, and as long as `change` is still on its way to the screen. */
  begin(change?: Promise<unknown>): void {
    this.end = change ? Number.POSITIVE_INFINITY : realClock.now + time;
    void change?.finally(() => this.begin());
  }

  get isOver(): boolean {
    return realClock.now >= this.end;
  }
}
