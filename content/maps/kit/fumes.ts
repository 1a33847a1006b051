import { breathes, emitter, glow } from '../../effects/kit/emitters';
import type { Point } from '../../kit/solids';
import type { Fume } from './Thing';

/** A fire of some height. */
export const fire = (at: Point, size: number): Fume => ({
  at: [at[0], at[1] + size * 0.42, at[2]],
  emitter: glow(0.8, { tile: 'flame', size: [[0, size]], tint: [[0, '#ff8a2a', 0.95]] }),
});

/** Smoke that rises slowly and thins out. */
export const smoke = (at: Point, size: number): Fume => ({
  at,
  emitter: emitter({
    tile: 'smoke',
    rate: 1.6,
    duration: 4,
    loop: true,
    life: [3.4, 4.2],
    shape: 'disc',
    extent: [size * 0.2, 0, size * 0.2],
    speed: [0.5, 0.75],
    turn: [-20, 20],
    size: [
      [0, size * 0.5],
      [1, size * 2],
    ],
    tint: [
      [0, '#4a4540', 0],
      [0.2, '#5a534c', 0.42],
      [1, '#7d6a58', 0],
    ],
  }),
});

/** Sparks over a fire. */
export const embers = (at: Point): Fume => ({
  at,
  emitter: emitter({
    tile: 'haze',
    rate: 5,
    duration: 3,
    loop: true,
    life: [1, 1.8],
    shape: 'cone',
    extent: [0.15, 1, 0.5],
    speed: [0.8, 1.4],
    size: [
      [0, 0.09],
      [1, 0.03],
    ],
    tint: breathes('amber'),
  }),
});
