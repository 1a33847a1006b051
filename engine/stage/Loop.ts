import { makeTicks } from './hiddenTicks';

const hiddenInterval = 50;
/** ms between two frames while a list moves: eyes and fingers notice every one that is missing there. */
const quickInterval = 1000 / 60;

/** Calls for a frame with each picture of the screen, or by ticks while the page is hidden. */
export class Loop {
  /** Frames a second at the most. */
  limit = 30;

  private last = 0;
  private due = 0;
  private request = 0;
  private readonly ticks = makeTicks(() => this.run(performance.now()));

  /** `frame` gets the milliseconds since the last one. */
  constructor(private readonly frame: (ms: number) => void) {}

  start(): void {
    this.stop();
    this.last = performance.now();
    this.due = this.last + 1000 / this.limit;
    if (document.hidden) this.ticks(hiddenInterval);
    else this.request = requestAnimationFrame(this.onScreen);
  }

  stop(): void {
    cancelAnimationFrame(this.request);
    this.ticks(0);
  }

  /** A list moves: the next frame comes as soon as at 60 frames a second, whatever the limit. */
  hasten(): void {
    this.due = Math.min(this.due, this.last + quickInterval);
  }

  /** The page was hidden or shown. */
  follow(): void {
    const { last } = this;
    this.start();
    this.last = last;
  }

  private readonly onScreen = (time: number): void => {
    this.request = requestAnimationFrame(this.onScreen);
    // a picture may come a little early, and must not be left out for that
    if (time < this.due - 2) return;
    const interval = 1000 / this.limit;
    this.due = Math.max(this.due, time - interval) + interval;
    this.run(time);
  };

  private run(time: number): void {
    const ms = time - this.last;
    this.last = Math.max(time, this.last);
    this.frame(Math.max(1, ms));
  }
}
