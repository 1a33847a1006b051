/*
 * Builds the light of a shot: at the barrel, on the round, and as a ray. Muzzle and beam are
 * single bursts that end with `ms`, while tracer loops and has no end of its own. Flame and ray
 * are drawn on a `lance` mesh that holds their measures, so their size curves are factors around
 * 1.
 */
import { lance } from '../../kit/surfaces';
import type { Effect } from './Effect';
import { burns, dies, emitter, flash, glow, shrinks, stays } from './emitters';
import { type TintName, tints } from './tints';

/** y, the way of cones and discs, turned to the front. */
const ahead = [90, 0, 0] as const;

/** Fire from a barrel. */
export function muzzle({ tint, size, ms }: { tint: TintName; size: number; ms: number }): Effect {
  const seconds = ms / 1000;
  // The flash goes first, at half the time, then the flame at 0.6, and the sparks last. Only the
  // sparks need `ahead`, since their cone points along y by itself.
  return {
    parts: [
      { emitter: flash(seconds * 0.5, { tile: 'flash', size: shrinks(size * 1.7, 0.55), tint: dies(tint) }) },
      {
        surface: lance(size * 0.62, size * 1.9),
        emitter: flash(seconds * 0.6, {
          tile: 'flame',
          face: 'mesh',
          size: shrinks(1, 0.6),
          tint: dies(tint),
        }),
      },
      {
        turn: ahead,
        emitter: emitter({
          tile: 'spark',
          burst: 7,
          face: 'motion',
          shape: 'cone',
          extent: [size * 0.05, size, size * 0.55],
          speed: [size * 7, size * 15],
          drag: 4,
          life: [seconds * 0.5, seconds],
          size: shrinks(size * 0.6, 0.2),
          tint: dies(tint),
        }),
      },
    ],
  };
}

/** A round in flight, with the light that it leaves behind for `tail` seconds. */
export function tracer({ tint, tail, size = 0.34 }: { tint: TintName; tail: number; size?: number }): Effect {
  const { light, full, deep } = tints[tint];
  // The trail is in world space, so what it has left stays in place while the round flies on; in
  // local space it would move along. It thins to nothing over `tail` seconds.
  return {
    parts: [
      { emitter: glow(0.12, { tile: 'glow', size: stays(size * 2.1), tint: burns(tint) }) },
      {
        emitter: emitter({
          tile: 'beam',
          face: 'trail',
          space: 'world',
          life: [tail, tail],
          duration: 1,
          loop: true,
          size: [
            [0, size],
            [0.25, size * 0.8],
            [1, 0],
          ],
          tint: [
            [0, light, 1],
            [0.3, full, 0.9],
            [1, deep, 0],
          ],
        }),
      },
    ],
  };
}

/** A ray that stands to the front for a moment. */
export function beam({
  tint,
  width,
  length,
  ms,
}: {
  tint: TintName;
  width: number;
  length: number;
  ms: number;
}): Effect {
  const seconds = ms / 1000;
  // The ray keeps its width and length and just fades, while the glow at its start shrinks from 4
  // times the width to 1.6 times.
  return {
    parts: [
      {
        surface: lance(width, length),
        emitter: flash(seconds, { tile: 'beam', face: 'mesh', size: stays(1), tint: dies(tint) }),
      },
      { emitter: flash(seconds, { tile: 'glow', size: shrinks(width * 4, 0.4), tint: dies(tint) }) },
    ],
  };
}
