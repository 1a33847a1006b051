import type { Vector3 } from 'three';

/** As many moments as the shaders know. */
const moments = 32;
/** Seconds that all of them cover. */
const memory = 1;

/** Where a moving emitter was during the last second: x, y, z and time of each moment, the latest first. */
export class Path {
  readonly values = new Float32Array(moments * 4);

  /** Forgets everything but the present. */
  clear(place: Vector3, time: number): void {
    for (let i = 0; i < moments; i++) this.write(i, place, time);
  }

  add(place: Vector3, time: number): void {
    const { values } = this;
    const second = values[7] ?? 0;
    if (time - second >= memory / (moments - 1)) values.copyWithin(4, 0, values.length - 4);
    this.write(0, place, time);
  }

  private write(moment: number, { x, y, z }: Vector3, time: number): void {
    const { values } = this;
    values[moment * 4] = x;
    values[moment * 4 + 1] = y;
    values[moment * 4 + 2] = z;
    values[moment * 4 + 3] = time;
  }
}
