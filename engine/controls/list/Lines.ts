/** Where the lines of a list stand along its scroll axis. */
export class Lines {
  /** Start of each line, and behind the last one the end; only for lines that differ. */
  private readonly starts: number[] | null;

  /** `lengthOf` is null when all lines are equally long. */
  constructor(
    readonly count: number,
    private readonly length: number,
    private readonly gap: number,
    lengthOf: ((line: number) => number) | null,
  ) {
    if (!lengthOf) {
      this.starts = null;
      return;
    }
    this.starts = [0];
    let start = 0;
    for (let line = 0; line < count; line++) {
      start += lengthOf(line) + gap;
      this.starts.push(start);
    }
  }

  startOf(line: number): number {
    return this.starts ? (this.starts[line] ?? 0) : line * (this.length + this.gap);
  }

  /** From the first line's start to the last one's end. */
  get total(): number {
    return this.count === 0 ? 0 : this.startOf(this.count) - this.gap;
  }

  /** The line that covers a place, or the one before it in a gap. */
  lineAt(place: number): number {
    if (this.count === 0) return 0;
    let line = 0;
    if (this.starts) {
      let end = this.count;
      while (line < end - 1) {
        const middle = (line + end) >> 1;
        if (this.startOf(middle) <= place) line = middle;
        else end = middle;
      }
    } else {
      line = Math.floor(place / (this.length + this.gap || 1));
    }
    return Math.min(this.count - 1, Math.max(0, line));
  }
}
