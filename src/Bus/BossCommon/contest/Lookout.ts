import { realClock } from '#engine';

/** ms between two looks. */
const pace = 1000;

/** Looks at the bosses once a second as long as any view shows them. */
export class Lookout {
  private readonly views = new Set<object>();

  constructor(private readonly look: () => unknown) {}

  add(view: object): void {
    if (this.views.size === 0) realClock.loop(pace, this, this.look);
    this.views.add(view);
    this.look();
  }

  remove(view: object): void {
    this.views.delete(view);
    if (this.views.size === 0) realClock.clear(this, this.look);
  }
}
