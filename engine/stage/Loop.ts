import { makeTicks } from './hiddenTicks';

const hiddenInterval = 50;
/** Frames a second while a list moves: eyes and fingers notice every one that is missing there. */
const quick = 60;

/** Has time pass, and draws, with each picture of the screen; or by ticks while the page is hidden. */
export class Loop {
  /** Frames a second at the most. */
  limit = 30;

  private last = 0;
  /** When the last frame was due; the next ones keep its time. */
  private beat = 0;
  private isHasty = false;
  private requests: readonly number[] = [];
  /** Time has passed that no picture shows yet. */
  private isUndrawn = false;
  private readonly ticks = makeTicks(() => {
    this.pass(performance.now());
    this.draw();
  });

  /** `passTime` gets the milliseconds since the last frame. */
  constructor(
    private readonly passTime: (ms: number) => void,
    private readonly showFrame: () => void,
  ) {}

  start(): void {
    this.stop();
    this.last = performance.now();
    this.beat = this.last;
    if (document.hidden) this.ticks(hiddenInterval);
    else this.ask();
  }

  stop(): void {
    for (const request of this.requests) cancelAnimationFrame(request);
    this.ticks(0);
  }

  /** A list moves: the next frame comes as soon as at 60 frames a second, whatever the limit. */
  hasten(): void {
    this.isHasty = true;
  }

  /** The page was hidden or shown. */
  follow(): void {
    const { last } = this;
    this.start();
    this.last = last;
  }

  /**
   * Two calls for the same picture: whoever awaits something that ends in the first goes on before the second. Else
   * what has gone and what comes in its place would have an empty frame between them.
   */
  private ask(): void {
    this.requests = [requestAnimationFrame(this.onScreen), requestAnimationFrame(this.draw)];
  }

  private readonly onScreen = (time: number): void => {
    this.ask();
    const interval = 1000 / (this.isHasty ? quick : this.limit);
    const due = this.beat + interval;
    // a picture may come a little early, and must not be left out for that
    if (time < due - 2) return;
    this.beat = Math.max(due, time - interval);
    this.isHasty = false;
    this.pass(time);
  };

  private pass(time: number): void {
    const ms = time - this.last;
    this.last = Math.max(time, this.last);
    this.isUndrawn = true;
    this.passTime(Math.max(1, ms));
  }

  private readonly draw = (): void => {
    if (!this.isUndrawn) return;
    this.isUndrawn = false;
    this.showFrame();
  };
}
