/** Allows each user so many uses within a stretch of time. */
export class RateLimit<User> {
  private uses = new Map<User, number>();
  private end = 0;

  /** `period` in ms. */
  constructor(
    private readonly limit: number,
    private readonly period: number,
  ) {}

  /** Takes one use; false when none is left. */
  take(user: User): boolean {
    const time = Date.now();
    // a clock that was set back must not stretch the period
    if (time >= this.end || time < this.end - this.period) {
      this.uses = new Map();
      this.end = time + this.period;
    }
    const uses = (this.uses.get(user) ?? 0) + 1;
    this.uses.set(user, uses);
    return uses <= this.limit;
  }

  /** Gives all uses back. */
  forgive(user: User): void {
    this.uses.delete(user);
  }
}
