/*
 * Builds effects that belong to the ground, as plain values made of one to three parts. Each is a
 * single burst without a loop, timed by `ms`, and ends by itself as its tint fades to nothing.
 * Cracks keep their full strength for the first 30% and then cool into the deep smoke colour,
 * while the ring and the pillar die down from the start.
 */
import type { Effect } from './Effect';
import { dies, emitter, flash, opens, shrinks } from './emitters';
import { type TintName, tints } from './tints';

/** A ring on the ground that runs out. */
export function groundRing({ tint, radius, ms }: { tint: TintName; radius: number; ms: number }): Effect {
  // `ms` is in milliseconds, but the lives of emitters are in seconds.
  const seconds = ms / 1000;
  // Sizes are widths, hence twice the radius for the wave. The haze stays a little smaller, 1.9
  // times, and starts at strength 0.7 to leave the wave as the clear edge.
  return {
    parts: [
      {
        at: [0, 0.05, 0],
        emitter: flash(seconds, {
          tile: 'wave',
          face: 'ground',
          size: opens(radius * 2, 0.2),
          tint: dies(tint),
        }),
      },
      {
        at: [0, 0.04, 0],
        emitter: flash(seconds * 0.8, {
          tile: 'haze',
          face: 'ground',
          size: opens(radius * 1.9, 0.3),
          tint: dies(tint, 0.7),
        }),
      },
    ],
  };
}

/** Light that shoots up from the ground. */
export function pillar({
  tint,
  radius,
  height,
  ms,
}: {
  tint: TintName;
  radius: number;
  height: number;
  ms: number;
}): Effect {
  const seconds = ms / 1000;
  // No part is given a life beyond `seconds`, so a caller can count on `ms` as the length of the
  // whole.
  return {
    parts: [
      {
        at: [0, height * 0.45, 0],
        emitter: flash(seconds, {
          tile: 'pillar',
          size: [
            [0, height * 0.3],
            [0.15, height],
            [1, height * 1.1],
          ],
          tint: dies(tint),
        }),
      },
      {
        at: [0, 0.04, 0],
        emitter: flash(seconds * 0.7, {
          tile: 'wave',
          face: 'ground',
          size: opens(radius * 2.4),
          tint: dies(tint),
        }),
      },
      {
        emitter: emitter({
          tile: 'spark',
          burst: 18,
          face: 'motion',
          shape: 'cone',
          extent: [radius, 1, radius * 1.1],
          speed: [height * 0.7, height * 2],
          drag: 2,
          life: [seconds * 0.4, seconds],
          size: shrinks(0.5, 0.3),
          tint: dies(tint),
        }),
      },
    ],
  };
}

/** Cracks that glow for a moment. */
export const cracked = ({ tint, radius, ms }: { tint: TintName; radius: number; ms: number }): Effect => ({
  parts: [
    {
      at: [0, 0.03, 0],
      emitter: flash(ms / 1000, {
        tile: 'cracks',
        face: 'ground',
        size: opens(radius * 2, 0.5),
        tint: [
          [0, tints[tint].light, 1],
          [0.3, tints[tint].full, 1],
          [0.7, tints.smoke.deep, 0.8],
          [1, tints.smoke.deep, 0],
        ],
      }),
    },
  ],
});
