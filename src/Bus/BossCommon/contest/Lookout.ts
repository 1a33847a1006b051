import { realClock } from '#engine';

/** ms between two looks. */
const pace = 1000;

/** Looks at the bosses once a second as long as any view shows them. */
export class Lookout {
  private readonly views = new Set<object>();

  private isAsking = false;

  /** `ask` runs for one look at a time, however slow the line is. */
  constructor(private readonly ask: () => Promise<unknown>) {}

  add(view: object): void {
    if (this.views.size === 0) realClock.loop(pace, this, this.look);
    this.views.add(view);
    void this.look();
  }

  remove(view: object): void {
    this.views.delete(view);
    if (this.views.size === 0) realClock.clear(this, this.look);
  }

  /** Without words when that can't be had. */
  private async look(): Promise<void> {
    if (this.isAsking) return;
    this.isAsking = true;
    await this.ask();
    this.isAsking = false;
  }
}
