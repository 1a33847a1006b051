import type { Vector3 } from 'three';
import { type Bitmap, emptyBitmap } from '../../art/Bitmap';

/** Points along one side of a pixel. */
const fine = 3;

/** Draws triangles that hide each other, with smooth edges. */
export class Canvas {
  private readonly across: number;
  private readonly depths: Float32Array;
  private readonly colors: Float32Array;
  private readonly below: Bitmap;

  constructor(
    private readonly width: number,
    private readonly height: number,
  ) {
    this.across = width * fine;
    const points = width * height * fine * fine;
    this.depths = new Float32Array(points).fill(-Infinity);
    this.colors = new Float32Array(points * 3);
    this.below = emptyBitmap(width, height);
  }

  /** A soft dark patch that lies on the ground, under everything else. */
  shadow(x: number, y: number, radius: number): void {
    for (let row = 0; row < this.height; row++) {
      for (let column = 0; column < this.width; column++) {
        const far = Math.hypot((column - x) / radius, (row - y) / radius / 0.16);
        if (far < 1) this.below.data[(row * this.width + column) * 4 + 3] = 150 * (1 - far) ** 0.7;
      }
    }
  }

  /** `z` grows towards the viewer; `colorAt` is asked with the shares of the second and third corner. */
  triangle(
    a: Vector3,
    b: Vector3,
    c: Vector3,
    colorAt: (second: number, third: number) => readonly number[],
  ): void {
    const area = (b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y);
    // seen from behind: y runs down here
    if (area >= -1e-6) return;
    const cells = (from: number, to: number, end: number) =>
      [Math.max(0, Math.floor(from * fine)), Math.min(end * fine - 1, Math.ceil(to * fine))] as const;
    const [left, right] = cells(Math.min(a.x, b.x, c.x), Math.max(a.x, b.x, c.x), this.width);
    const [top, bottom] = cells(Math.min(a.y, b.y, c.y), Math.max(a.y, b.y, c.y), this.height);
    for (let row = top; row <= bottom; row++) {
      const y = (row + 0.5) / fine - a.y;
      for (let column = left; column <= right; column++) {
        const x = (column + 0.5) / fine - a.x;
        const second = (x * (c.y - a.y) - (c.x - a.x) * y) / area;
        const third = ((b.x - a.x) * y - x * (b.y - a.y)) / area;
        if (second < 0 || third < 0 || second + third > 1) continue;
        const z = a.z + second * (b.z - a.z) + third * (c.z - a.z);
        const point = row * this.across + column;
        if (z <= (this.depths[point] ?? 0)) continue;
        this.depths[point] = z;
        this.colors.set(colorAt(second, third), point * 3);
      }
    }
  }

  bitmap(): Bitmap {
    const { data } = this.below;
    for (let pixel = 0; pixel < this.width * this.height; pixel++) {
      const sum = [0, 0, 0, 0];
      for (let i = 0; i < fine * fine; i++) {
        const row = Math.floor(pixel / this.width) * fine + Math.floor(i / fine);
        const point = row * this.across + (pixel % this.width) * fine + (i % fine);
        if (this.depths[point] === -Infinity) continue;
        for (let c = 0; c < 3; c++) sum[c] = (sum[c] ?? 0) + Math.min(255, this.colors[point * 3 + c] ?? 0);
        sum[3] = (sum[3] ?? 0) + 255;
      }
      const [red = 0, green = 0, blue = 0, alpha = 0] = sum.map((value) => value / fine ** 2);
      const under = data[pixel * 4 + 3] ?? 0;
      data.set([red, green, blue, alpha + under * (1 - alpha / 255)], pixel * 4);
    }
    return this.below;
  }
}
