import { Clock } from './Clock';

/** Real time: time-outs, heartbeat, scrolling, and what must end while the game stands still. */
class RealClock extends Clock {
  /** Browser time at the start of the frame. */
  private frameStart = performance.now();

  override advance(ms: number): void {
    this.frameStart = performance.now();
    super.advance(ms);
  }

  /** Milliseconds since the frame began. */
  sinceFrame(): number {
    return Math.max(0, performance.now() - this.frameStart);
  }

  override instant(): number {
    return this.now + this.sinceFrame();
  }
}

/** Time of the game: can be slowed, sped up and stopped. */
class GameClock extends Clock {
  /** Stretches everything that runs on this clock; 0 stands still. */
  scale = 1;
  private stopped = false;
  private resumed = false;

  get paused(): boolean {
    return this.stopped;
  }

  pause(): void {
    this.stopped = true;
  }

  /** The first frame afterwards has a length of 0, so nothing jumps. */
  resume(): void {
    if (!this.stopped) return;
    this.stopped = false;
    this.resumed = true;
  }

  override advance(ms: number): void {
    if (this.stopped) return;
    const passed = this.resumed ? 0 : ms * this.scale;
    this.resumed = false;
    super.advance(passed);
  }

  override instant(): number {
    return this.stopped || this.resumed ? this.now : this.now + realClock.sinceFrame() * this.scale;
  }
}

export type { GameClock, RealClock };

export const realClock = new RealClock();
export const gameClock = new GameClock();
