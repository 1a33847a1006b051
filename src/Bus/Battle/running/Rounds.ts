import { gameClock } from '#engine';

/** Length of a round in ms. */
export const roundTime = 100;

/** Calls for each 100 ms of the game's clock. After a long frame it makes up for the rounds that fell into it. */
export class Rounds {
  /** ms that no round has used yet. */
  private left = 0;

  constructor(private readonly play: () => void) {}

  /** The first one waits for `delay` ms more. */
  start(delay = 0): void {
    this.left = -delay;
    gameClock.everyFrame(this, this.advance);
  }

  /** Also in the middle of a frame. */
  stop(): void {
    this.left = Number.NEGATIVE_INFINITY;
    gameClock.clear(this, this.advance);
  }

  private advance(ms: number): void {
    this.left += ms;
    while (this.left >= roundTime) {
      this.left -= roundTime;
      this.play();
    }
  }
}
