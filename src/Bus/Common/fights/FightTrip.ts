import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { closeWindows } from '../pages/closeWindows';
import { loadViews } from './loadViews';

/** What a trip is made of. */
interface Steps {
  /** Lead out of the fight, and on from its result: without their files nobody sets out. */
  readonly views?: readonly ViewClass[];
  /**
   * Leads into the fight; done when the fight is on, with false when it can't be had. Ask `isOn` after each wait: the
   * player may have turned back.
   */
  readonly start: (isOn: () => boolean) => Promise<boolean>;
  /** Takes away all that belongs to the fight, however far its start has come. */
  readonly stop: () => unknown;
  /** Leads the player to where he came from. */
  readonly home: () => unknown;
}

/** The way from a page into a fight and back. However many ask for the end, the player goes back once. */
export class FightTrip {
  /** The player is in the fight, or on his way there. */
  isAway = false;
  private readonly latest = new Latest();
  private ending: Promise<void> = Promise.resolve();

  constructor(private readonly steps: Steps) {}

  /** True when the fight is on. Else it can't be had and the player is back, or he was away already. */
  async go(): Promise<boolean> {
    if (this.isAway) return false;
    this.isAway = true;
    const isOn = this.latest.begin();
    await this.ending;
    const { views = [], start } = this.steps;
    const setOut = async (): Promise<boolean> => (await loadViews(views)) && isOn() && start(isOn);
    if (isOn() && (await attempt(setOut)) && isOn()) return true;
    await (isOn() ? this.end() : this.ending);
    return false;
  }

  /** Settles when the player is back; at once when he isn't away. */
  end(): Promise<void> {
    if (this.isAway) {
      this.isAway = false;
      this.latest.end();
      this.ending = this.leadBack(this.ending);
    }
    return this.ending;
  }

  /** A step that fails keeps nobody from getting home. */
  private async leadBack(before: Promise<void>): Promise<void> {
    await before;
    await attempt(closeWindows);
    const { views = [], stop, home } = this.steps;
    await attempt(stop);
    for (const view of views) await attempt(() => m.uiMgr.hideUI(view));
    await attempt(home);
  }
}

async function attempt<T>(step: () => T): Promise<Awaited<T> | undefined> {
  try {
    return await step();
  } catch (error) {
    reportError(error);
    return undefined;
  }
}
