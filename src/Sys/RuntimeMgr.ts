import { gameClock, realClock } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { Listeners } from '#src/Torv/TorvCore/utils/Listeners';

/** What is called once a frame. */
export interface Looping {
  /** `ms` passed on the game clock, which is slowed and paused; `realMs` in reality. */
  onLoop(ms: number, realMs: number): void;
}

/** Calls registered objects with every frame of the game clock. */
export class RuntimeMgr extends Module {
  static readonly _name = 'rtMgr';
  readonly #loops = new Listeners();

  override start(): void {
    gameClock.everyFrame(this, this.#onFrame);
  }

  add(object: Looping): void {
    this.#loops.add(object.onLoop, object);
  }

  remove(object: Looping): void {
    this.#loops.remove(object.onLoop, object);
  }

  /** Length of the last frame in real milliseconds; never 0. */
  get detlatime(): number {
    return realClock.delta;
  }

  #onFrame(ms: number): void {
    this.#loops.run('onLoop', [ms, realClock.delta]);
  }
}

declare global {
  interface Registry {
    rtMgr: RuntimeMgr;
  }
}
