import { realClock } from '#engine';

/** ms between two looks. */
const pace = 1000;

/** Looks at the bosses once a second as long as any view shows them. */
export class Lookout<Seen = unknown> {
  private readonly views = new Set<object>();
  private asked: Promise<Seen> | undefined;

  constructor(private readonly ask: () => Promise<Seen>) {}

  add(view: object): void {
    if (this.views.size === 0) realClock.loop(pace, this, this.look);
    this.views.add(view);
    void this.look();
  }

  remove(view: object): void {
    this.views.delete(view);
    if (this.views.size === 0) realClock.clear(this, this.look);
  }

  /** One look at a time, however slow the line is: whoever wants another one meanwhile gets the same answer. */
  look(): Promise<Seen> {
    this.asked ??= this.ask().finally(() => {
      this.asked = undefined;
    });
    return this.asked;
  }
}
