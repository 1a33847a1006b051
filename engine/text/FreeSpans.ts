/**
 * Hands out stretches of a length and takes them back. The free ones stay sorted by start and
 * never touch each other, because `give` joins neighbours; so `whole` needs to look at the first
 * one only.
 */
interface Span {
  start: number;
  end: number;
}

/** The free stretches of a length, in order. */
export class FreeSpans {
  private readonly spans: Span[];

  constructor(private readonly length: number) {
    this.spans = [{ start: 0, end: length }];
  }

  /** True when nothing is taken. */
  get whole(): boolean {
    const [first] = this.spans;
    return first !== undefined && first.end - first.start === this.length;
  }

  /** Takes the first stretch that is long enough; gives its start, or null. */
  take(length: number): number | null {
    // Without a fit the index is -1, which finds no span and so gives null.
    const index = this.spans.findIndex(({ start, end }) => end - start >= length);
    const span = this.spans[index];
    if (!span) return null;
    const { start } = span;
    span.start += length;
    if (span.start === span.end) this.spans.splice(index, 1);
    return start;
  }

  /**
   * The stretch must be one that is taken; this isn't checked here. With 0–10 and 20–30 free,
   * `give(10, 10)` joins both sides: the first span becomes 0–30 and the second goes.
   */
  give(start: number, length: number): void {
    const end = start + length;
    const after = this.spans.findIndex((span) => span.start >= end);
    const index = after < 0 ? this.spans.length : after;
    const before = this.spans[index - 1];
    const next = this.spans[index];
    const joinsBefore = before?.end === start;
    const joinsNext = next?.start === end;
    if (before && joinsBefore) {
      before.end = next && joinsNext ? next.end : end;
      if (joinsNext) this.spans.splice(index, 1);
    } else if (next && joinsNext) {
      next.start = start;
    } else {
      this.spans.splice(index, 0, { start, end });
    }
  }
}
