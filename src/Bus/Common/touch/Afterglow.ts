import { realClock } from '#engine';

/** The moment after something new has come under the finger: a tap may still be meant for what stood there before. */
export class Afterglow {
  private end = Number.NEGATIVE_INFINITY;

  /** In ms; a double tap is quicker. Who taps one thing many times in a row needs longer to notice. */
  constructor(private readonly time = 400) {}

  /** Lasts from now on, and as long as `change` is still on its way to the screen. */
  begin(change?: Promise<unknown>): void {
    this.end = change ? Number.POSITIVE_INFINITY : realClock.now + this.time;
    void change?.finally(() => this.begin());
  }

  get isOver(): boolean {
    return realClock.now >= this.end;
  }
}
