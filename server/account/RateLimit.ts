/** Allows so many uses per name within a stretch of time. */
export class RateLimit {
  private uses = new Map<string, number>();
  private end = 0;

  /** `period` in ms. */
  constructor(
    private readonly limit: number,
    private readonly period: number,
  ) {}

  /** Counts one use. */
  use(name: string): void {
    this.uses.set(name, this.count(name) + 1);
  }

  isReached(name: string): boolean {
    return this.count(name) >= this.limit;
  }

  private count(name: string): number {
    if (Date.now() >= this.end) {
      this.uses = new Map();
      this.end = Date.now() + this.period;
    }
    return this.uses.get(name) ?? 0;
  }
}
