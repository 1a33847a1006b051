import { realClock, sound } from '#engine';

/** Shortest time in ms between two starts. */
const shortest = 100;

/** Keeps the sounds of many requests at once from piling up. */
export class StartGuard {
  private last = Number.NEGATIVE_INFINITY;

  /** Whether a sound may start now; if so, the next one has to wait. */
  accepts(): boolean {
    if (sound.muted || realClock.now - this.last < shortest) return false;
    this.last = realClock.now;
    return true;
  }
}
