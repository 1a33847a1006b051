import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import type { FightKind } from '../CopyType';

/** Runs the fights of one family, one at a time: by report, against a boss, in waves, in the idle field. */
export interface FightRunner {
  /** Ends its fight and takes away what belongs to it; done at once when it has none. */
  end(): Promise<unknown>;
}

/** Sees to it that there is one fight at a time. Every start goes through here. */
export class FightTurns {
  private readonly turn = new Latest();
  private runner: FightRunner | undefined;
  /** Settles when all that others had begun is gone. */
  private ended: Promise<unknown> = Promise.resolve();

  /** `onBegin` prepares what a kind of fight needs. */
  constructor(private readonly onBegin: (kind: FightKind | undefined) => void) {}

  /**
   * Begins a fight that the player sees: ends what others have begun, and takes city and field away. A runner replaces
   * its own last fight by itself. Ask the result after each wait: it tells whether this fight is still wanted.
   */
  async begin(runner: FightRunner, kind?: FightKind): Promise<() => boolean> {
    const isWanted = await this.take(runner);
    if (!isWanted()) return isWanted;
    m.maincity_m.hide();
    this.onBegin(kind);
    return isWanted;
  }

  /** The same for a fight that nobody sees: the player stays where he is. */
  async take(runner: FightRunner): Promise<() => boolean> {
    const isWanted = this.turn.begin();
    const last = this.runner;
    this.runner = runner;
    if (last && last !== runner) this.ended = Promise.allSettled([this.ended, last.end()]);
    await this.ended;
    return isWanted;
  }

  /** What a runner still sets up isn't wanted any more. */
  giveUp(runner: FightRunner): void {
    if (this.runner === runner) this.turn.end();
  }
}
