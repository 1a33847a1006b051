import { makeTicks } from './hiddenTicks';

const hiddenInterval = 50;
/** Frames a second while a list moves: eyes and fingers notice every one that is missing there. */
const quick = 60;

/** Calls for a frame with each picture of the screen, or by ticks while the page is hidden. */
export class Loop {
  /** Frames a second at the most. */
  limit = 30;

  private last = 0;
  /** When the last frame was due; the next ones keep its time. */
  private beat = 0;
  private isHasty = false;
  private request = 0;
  private readonly ticks = makeTicks(() => this.run(performance.now()));

  /** `frame` gets the milliseconds since the last one. */
  constructor(private readonly frame: (ms: number) => void) {}

  start(): void {
    this.stop();
    this.last = performance.now();
    this.beat = this.last;
    if (document.hidden) this.ticks(hiddenInterval);
    else this.request = requestAnimationFrame(this.onScreen);
  }

  stop(): void {
    cancelAnimationFrame(this.request);
    this.ticks(0);
  }

  /** A list moves: the next frame comes as soon as at 60 frames a second, whatever the limit. */
  hasten(): void {
    this.isHasty = true;
  }

  /** The last picture has gone: the next one of the screen calls for a frame, whatever the limit. */
  renew(): void {
    this.beat = Number.NEGATIVE_INFINITY;
  }

  /** The page was hidden or shown. */
  follow(): void {
    const { last } = this;
    this.start();
    this.last = last;
  }

  private readonly onScreen = (time: number): void => {
    this.request = requestAnimationFrame(this.onScreen);
    const interval = 1000 / (this.isHasty ? quick : this.limit);
    const due = this.beat + interval;
    // a picture may come a little early, and must not be left out for that
    if (time < due - 2) return;
    this.beat = Math.max(due, time - interval);
    this.isHasty = false;
    this.run(time);
  };

  private run(time: number): void {
    const ms = time - this.last;
    this.last = Math.max(time, this.last);
    this.frame(Math.max(1, ms));
  }
}
