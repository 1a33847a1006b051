import { gameClock, type Running, realClock, tween } from '#engine';

/** Slows the game clock, and with it rounds, clips, shots and effects. */
export class SlowMotion {
  private course: Running | undefined;

  play(duration: number, level: number, delay: number): void {
    this.course?.stop();
    this.course = turnTo(level, duration, 0, () => {
      this.course = turnTo(1, duration, delay);
    });
  }
}

/** The game clock can't time its own speed. */
const turnTo = (scale: number, duration: number, delay: number, onEnd?: () => void): Running =>
  tween.to(gameClock, { scale }, duration, { clock: realClock, delay, onEnd });
