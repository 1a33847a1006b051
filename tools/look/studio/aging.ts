import { type Scene3D, type Sprite3D, Vector3 } from '#d3';

/** An effect that is to have an age when all are photographed together. */
export interface Run {
  readonly effect: Sprite3D;
  /** ms. */
  readonly age: number;
  readonly at: readonly [x: number, y: number, z: number];
}

const frame = 1000 / 60;

/** Lets the oldest effect begin first, so that all reach their ages in one moment. `speed` is in units a second. */
export function letAge(scene: Scene3D, runs: readonly Run[], speed: number): void {
  for (let left = Math.max(...runs.map(({ age }) => age)); left > 0; left -= frame) {
    for (const { effect, age, at } of runs) {
      if (age < left) continue;
      const [x, y, z] = at;
      effect.localPosition = new Vector3(x, y, z + ((age - left) / 1000) * speed);
      effect.active = true;
    }
    scene.update(Math.min(frame, left) / 1000);
  }
}
