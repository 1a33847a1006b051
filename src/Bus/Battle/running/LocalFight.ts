import { pause } from '#src/Torv/TorvCore/utils/pause';
import type { FightKind } from '../CopyType';
import type { FightRunner, FightTurns } from './FightTurns';
import { tellLost } from './tellLost';

export interface LocalFightSetup {
  readonly mapId: number;
  readonly kind?: FightKind | undefined;
}

interface PresentFight {
  /** Settles when all is set up; with false when there is no fight. */
  readonly isSetUp: Promise<boolean>;
  stop?: Promise<void>;
}

/**
 * A fight that is fought here until somebody stops it. Whoever stops it, or waits for it, means the fight that there is
 * now, and never touches the next one.
 */
export abstract class LocalFight<Setup extends LocalFightSetup> implements FightRunner {
  private present: PresentFight | undefined;
  private isRunning = false;

  constructor(private readonly turns: FightTurns) {}

  /** The fight is set up, and goes on. */
  get isReady(): boolean {
    return this.isRunning;
  }

  /** False when the fight can't be had, or was stopped or replaced before it began. */
  startFight(setup: Setup): Promise<boolean> {
    const lastIsGone = this.end();
    const isSetUp = this.setUp(setup, lastIsGone, this.turns.begin(this, setup.kind));
    this.present = { isSetUp: isSetUp.catch(() => false) };
    return isSetUp;
  }

  /** Ends the fight, a running one after so many ms; several callers share one end. Done at once when there is none. */
  stopFight(delay = 0): Promise<void> {
    const { present } = this;
    if (!present) return Promise.resolve();
    present.stop ??= this.stop(present, delay);
    return present.stop;
  }

  async end(): Promise<void> {
    const { present } = this;
    if (this.isRunning) {
      this.isRunning = false;
      this.present = undefined;
      this.clear();
      return;
    }
    // files that load can't be called off
    await present?.isSetUp;
    if (this.present === present) this.present = undefined;
  }

  /** Settles when the fight goes on; with false when there is none, or it has ended meanwhile. */
  protected async isGoingOn(): Promise<boolean> {
    const { present } = this;
    return present !== undefined && (await present.isSetUp) && present === this.present;
  }

  /** Loads all that the fight needs. The answer begins it; without one there is none. */
  protected abstract prepare(setup: Setup, isWanted: () => boolean): Promise<(() => void) | undefined>;

  /** Takes away all that the fight, or its preparation, has brought. */
  protected abstract clear(): void;

  private async setUp(
    setup: Setup,
    lastIsGone: Promise<void>,
    turn: Promise<() => boolean>,
  ): Promise<boolean> {
    await lastIsGone;
    const isWanted = await turn;
    if (!isWanted()) return false;
    try {
      const begin = await this.prepare(setup, isWanted);
      if (!begin || !isWanted()) return false;
      begin();
      this.isRunning = true;
      return true;
    } finally {
      m.YMain.hideChangeWait();
      if (!this.isRunning) {
        this.clear();
        if (isWanted()) tellLost(setup.mapId);
      }
    }
  }

  private async stop(fight: PresentFight, delay: number): Promise<void> {
    if (delay > 0 && this.isRunning) await pause(delay);
    if (fight !== this.present) return;
    this.turns.giveUp(this);
    await this.end();
  }
}
