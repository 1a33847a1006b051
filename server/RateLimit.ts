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
    if (Date.now() >= this.end) {
      this.uses = new Map();
      this.end = Date.now() + this.period;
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
