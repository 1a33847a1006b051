import type { Place } from '../../../content/maps/kit/MapDraft';

/** Squares of a grid over a piece of ground, each with a value from 0 to 1. */
export class Plot {
  readonly values: Float32Array;

  /** `left` and `top` are the ground's corner, in cells. */
  constructor(
    readonly left: number,
    readonly top: number,
    readonly columns: number,
    readonly rows: number,
    /** Squares along a cell. */
    readonly fine: number,
  ) {
    this.values = new Float32Array(columns * rows);
  }

  /** Sets the squares within a triangle to 1, but for those that `spare` names. */
  fill(corners: readonly [Place, Place, Place], spare?: (x: number, y: number) => boolean): void {
    const toSquares = ([x, y]: Place): Place => [(x - this.left) * this.fine, (y - this.top) * this.fine];
    const [a, b, c] = [toSquares(corners[0]), toSquares(corners[1]), toSquares(corners[2])];
    const area = (b[0] - a[0]) * (c[1] - a[1]) - (c[0] - a[0]) * (b[1] - a[1]);
    if (area === 0) return;
    const last = (value: number, count: number) => Math.min(count - 1, Math.ceil(value));
    const right = last(Math.max(a[0], b[0], c[0]), this.columns);
    const bottom = last(Math.max(a[1], b[1], c[1]), this.rows);
    for (let row = Math.max(0, Math.floor(Math.min(a[1], b[1], c[1]))); row <= bottom; row++) {
      for (let column = Math.max(0, Math.floor(Math.min(a[0], b[0], c[0]))); column <= right; column++) {
        const [x, y] = [column + 0.5, row + 0.5];
        const u = ((x - a[0]) * (c[1] - a[1]) - (c[0] - a[0]) * (y - a[1])) / area;
        const v = ((b[0] - a[0]) * (y - a[1]) - (x - a[0]) * (b[1] - a[1])) / area;
        if (u < 0 || v < 0 || u + v > 1) continue;
        if (spare?.(x / this.fine + this.left, y / this.fine + this.top)) continue;
        this.values[row * this.columns + column] = 1;
      }
    }
  }

  /** Softens all edges; `reach` in cells. */
  soften(reach: number): this {
    const radius = Math.max(1, Math.round(reach * this.fine));
    for (let pass = 0; pass < 2; pass++) {
      this.blur(radius, this.columns, this.rows, 1, this.columns);
      this.blur(radius, this.rows, this.columns, this.columns, 1);
    }
    return this;
  }

  private blur(radius: number, length: number, lines: number, step: number, next: number): void {
    const line = new Float32Array(length);
    for (let i = 0; i < lines; i++) {
      const start = i * next;
      let sum = 0;
      for (let k = -radius; k < length; k++) {
        if (k + radius < length) sum += this.values[start + (k + radius) * step] ?? 0;
        if (k - radius - 1 >= 0) sum -= this.values[start + (k - radius - 1) * step] ?? 0;
        if (k >= 0) line[k] = sum / (radius * 2 + 1);
      }
      for (let k = 0; k < length; k++) this.values[start + k * step] = line[k] ?? 0;
    }
  }
}
