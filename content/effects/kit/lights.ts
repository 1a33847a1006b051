/*
 * Builds three effects of light that end by themselves: one draws sparks in to a point, the others
 * send signs or bits upwards. Each turns `ms` into seconds and sets births and lives as shares of
 * it, so that the parts stay in step when the length changes.
 */
import type { Effect } from './Effect';
import { breathes, burns, dies, emitter, flash, opens, shrinks } from './emitters';
import type { TileName } from './tiles';
import { type TintName, tints } from './tints';

/** Power that gathers at a point before it is let go. */
export function charge({ tint, size, ms }: { tint: TintName; size: number; ms: number }): Effect {
  // Must not be zero, since the rate of the sparks divides by it.
  const seconds = ms / 1000;
  // The glow keeps one colour at full strength, so its end is made by size alone: the last key
  // brings it to 0.
  return {
    parts: [
      {
        emitter: flash(seconds, {
          tile: 'glow',
          size: [
            [0, size * 0.5],
            [0.85, size * 1.5],
            [1, 0],
          ],
          tint: burns(tint),
        }),
      },
      {
        emitter: emitter({
          tile: 'spark',
          rate: 16 / (seconds * 0.6),
          duration: seconds * 0.6,
          face: 'motion',
          shape: 'ring',
          extent: [size * 1.4, size * 1.1, size * 1.4],
          speed: [-size * 4.2, -size * 3.4],
          life: [seconds * 0.3, seconds * 0.4],
          size: shrinks(size * 0.6, 0.4),
          tint: breathes(tint),
        }),
      },
    ],
  };
}

/** Signs that rise from the ground, such as those of healing. */
export function rising({
  tint,
  tile,
  radius,
  ms,
  count = 9,
  size = 0.3,
}: {
  tint: TintName;
  tile: TileName;
  radius: number;
  ms: number;
  /**
   * A total, spread over the first 0.45 of the time. The rate follows from it, so a longer effect
   * has sparser signs and not more of them.
   */
  count?: number;
  size?: number;
}): Effect {
  const seconds = ms / 1000;
  // Signs keep full strength until 60% of their life and only then fade, so that their picture can
  // be read.
  return {
    parts: [
      {
        at: [0, 0.25, 0],
        emitter: emitter({
          tile,
          rate: count / (seconds * 0.45),
          duration: seconds * 0.45,
          shape: 'cone',
          extent: [radius, 1, radius],
          speed: [1.4, 2.6],
          drag: 1.2,
          life: [seconds * 0.4, seconds * 0.55],
          size: [
            [0, 0],
            [0.15, size * 1.2],
            [0.3, size],
            [1, size * 0.8],
          ],
          tint: [
            [0, tints[tint].light, 1],
            [0.6, tints[tint].full, 1],
            [1, tints[tint].full, 0],
          ],
        }),
      },
      {
        at: [0, 0.04, 0],
        emitter: flash(seconds, {
          tile: 'dial',
          face: 'ground',
          turn: [70, 70],
          size: opens(radius * 2.6, 0.5),
          tint: dies(tint),
        }),
      },
    ],
  };
}

/** Glowing bits that float up and go out. */
export function embers({ tint, radius, ms }: { tint: TintName; radius: number; ms: number }): Effect {
  // The shortest life is 0.6 of this, the longest all of it.
  const seconds = ms / 1000;
  // The bits start slowly, at 0.2 to 0.7, and the negative gravity then carries them up ever
  // faster.
  return {
    parts: [
      {
        emitter: emitter({
          tile: 'glint',
          burst: 14,
          shape: 'ball',
          extent: [radius, radius, radius],
          speed: [0.2, 0.7],
          gravity: -2.6,
          turn: [-160, 160],
          life: [seconds * 0.6, seconds],
          size: shrinks(0.34),
          tint: dies(tint),
        }),
      },
    ],
  };
}
