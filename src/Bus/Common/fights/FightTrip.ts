import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import type { ViewType } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { closeWindows } from '../pages/closeWindows';
import { attempt } from './attempt';
import { hideWay } from './hideWay';
import { loadViews } from './loadViews';

/** What a trip is made of. */
interface Steps {
  /** Lead out of the fight, and on from its result: without their files nobody sets out. */
  readonly views?: readonly ViewType[];
  /**
   * Leads into the fight; done when the fight is on, with false when it can't be had. Ask `isOn` after each wait: the
   * player may have turned back. Call `leave` once the fight is known: it closes the page, and the loading picture hides
   * the rest of the way. Who hasn't left stays where he is.
   */
  readonly start: (isOn: () => boolean, leave: () => void) => Promise<boolean>;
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
  /** The page that he came from is closed. */
  private hasLeft = false;

  constructor(private readonly steps: Steps) {}

  /** True when the fight is on. Else it can't be had and the player is back, or he was away already. */
  async go(): Promise<boolean> {
    if (this.isAway) return false;
    this.isAway = true;
    const isOn = this.latest.begin();
    await this.ending;
    // nothing else is begun from the page
    if (isOn() && (await hideWay((cover) => attempt(() => this.setOut(isOn, cover)))) && isOn()) return true;
    await (isOn() ? this.end() : this.ending);
    return false;
  }

  /** Settles when the player is back; at once when he isn't away. `isSeen`: he still sees the fight while it stops. */
  end(isSeen = false): Promise<void> {
    if (this.isAway) {
      this.isAway = false;
      this.latest.end();
      const before = this.ending;
      this.ending = hideWay((cover) => this.leadBack(before, cover, isSeen));
    }
    return this.ending;
  }

  private async setOut(isOn: () => boolean, cover: () => void): Promise<boolean> {
    const { views = [], start } = this.steps;
    const leave = (): void => {
      if (!isOn()) return;
      this.hasLeft = true;
      cover();
      closeWindows();
    };
    return (await loadViews(views)) && isOn() && start(isOn, leave);
  }

  /** A step that fails keeps nobody from getting home. */
  private async leadBack(before: Promise<void>, cover: () => void, isSeen: boolean): Promise<void> {
    const { views = [], stop, home } = this.steps;
    if (this.hasLeft && !isSeen) cover();
    await before;
    const { hasLeft } = this;
    this.hasLeft = false;
    if (hasLeft) await attempt(closeWindows);
    await attempt(stop);
    if (hasLeft) cover();
    for (const view of views) await attempt(() => m.uiMgr.hideUI(view));
    if (hasLeft) await attempt(home);
  }
}
