/*
 * Builds what is seen when something strikes, cuts, explodes or vanishes. Every effect is a list
 * of short bursts that share one `ms`, with flashes ending early and sparks, shards or smoke
 * lasting longest. Impact, burst and puff get their smoke from the one helper `puffs`, so a change
 * there shows in all three. Slash has no smoke and nests its parts to tilt them as one.
 */
import type { Angles } from '../../kit/solids';
import { floor } from '../../kit/surfaces';
import type { Effect, Part } from './Effect';
import { dies, emitter, flash, opens, shrinks } from './emitters';
import { type TintName, tints } from './tints';

/** Where something strikes: a star, sparks, and a ring of light if wanted. */
export function impact({
  tint,
  size = 1,
  sparks,
  ring = false,
  dust,
  ms,
}: {
  tint: TintName;
  size?: number;
  sparks: number;
  /**
   * Adds a ring that faces the camera, unlike the one of `burst`, which lies on the ground.
   */
  ring?: boolean;
  /** Colour of what is torn off. */
  dust?: TintName;
  ms: number;
}): Effect {
  const seconds = ms / 1000;
  // Without `dust` the list starts empty. `puffs` is a constant set further down, which works
  // because it is read when `impact` is called, after the module has loaded.
  const parts: Part[] = dust ? [{ emitter: puffs(dust, size, seconds, 5) }] : [];
  parts.push(
    { emitter: flash(seconds * 0.45, { tile: 'flash', size: shrinks(size * 1.9, 0.5), tint: dies(tint) }) },
    {
      emitter: emitter({
        tile: 'spark',
        burst: sparks,
        face: 'motion',
        speed: [size * 2.6, size * 6.5],
        drag: 3.5,
        gravity: 7,
        life: [seconds * 0.5, seconds],
        size: shrinks(size * 0.6, 0.25),
        tint: dies(tint),
      }),
    },
  );
  // With size 1 the ring opens from 0.68 to 1.7 in half the time, at strength 0.8 so that the
  // flash stays brighter.
  if (ring)
    parts.push({
      emitter: flash(seconds * 0.5, { tile: 'wave', size: opens(size * 1.7, 0.4), tint: dies(tint, 0.8) }),
    });
  return { parts };
}

/** Smoke that is thrown up and breaks apart. */
const puffs = (tint: TintName, size: number, seconds: number, count: number) =>
  emitter({
    tile: 'smoke',
    blend: 'alpha',
    burst: count,
    shape: 'ball',
    extent: [size * 0.2, size * 0.15, size * 0.2],
    speed: [size * 0.8, size * 2],
    drag: 4,
    gravity: -0.6,
    turn: [-60, 60],
    life: [seconds * 0.75, seconds],
    size: opens(size * 0.75, 0.5),
    tint: [
      [0, tints[tint].light, 0.4],
      [0.15, tints[tint].light, 0.9],
      [0.5, tints[tint].full, 0.75],
      [1, tints[tint].deep, 0],
    ],
  });

/** The way of a blade before the fighter. `turn` tilts it from lying flat, swung from left to right. */
export function slash({
  tint,
  size,
  turn = [0, 0, 0],
  ms,
  sparks = 6,
}: {
  tint: TintName;
  size: number;
  /**
   * Goes on the outer part, so the blade and its sparks tilt together. Without it the blade lies
   * flat.
   */
  turn?: Angles;
  ms: number;
  sparks?: number;
}): Effect {
  const seconds = ms / 1000;
  // The blade is a mesh already built at `size * 2`, so its size curve is a factor, from 0.92 to
  // 1.06, and not a length. The sparks start near its front edge: at 1.7 for size 2.
  return {
    parts: [
      {
        turn,
        parts: [
          {
            surface: floor(size * 2),
            emitter: flash(seconds * 0.8, {
              tile: 'slash',
              face: 'mesh',
              size: [
                [0, 0.92],
                [1, 1.06],
              ],
              tint: dies(tint),
            }),
          },
          {
            at: [0, 0, size * 0.85],
            emitter: emitter({
              tile: 'spark',
              burst: sparks,
              face: 'motion',
              speed: [size * 2, size * 4.5],
              drag: 4,
              gravity: 5,
              life: [seconds * 0.4, seconds],
              size: shrinks(size * 0.34, 0.2),
              tint: dies(tint),
            }),
          },
        ],
      },
    ],
  };
}

/** An explosion that stands on the ground. */
export function burst({
  tint,
  radius,
  reach = radius,
  smoke = 'smoke',
  ms,
}: {
  tint: TintName;
  radius: number;
  /** How far the ring on the ground runs. */
  reach?: number;
  /**
   * Colours the smoke alone; flash, ring and shards keep `tint`.
   */
  smoke?: TintName;
  ms: number;
}): Effect {
  const seconds = ms / 1000;
  // Heights follow the radius: with 2 the flash sits at 0.7, the smoke at 0.5 and the shards at
  // 0.4. `reach` changes the ring only, so a reach of 3 runs it from 1.2 to 6 while the rest stays
  // as it is.
  return {
    parts: [
      {
        at: [0, radius * 0.35, 0],
        emitter: flash(seconds * 0.4, { tile: 'flash', size: shrinks(radius * 2.6, 0.6), tint: dies(tint) }),
      },
      {
        at: [0, 0.05, 0],
        emitter: flash(seconds * 0.6, {
          tile: 'wave',
          face: 'ground',
          size: opens(reach * 2, 0.2),
          tint: dies(tint),
        }),
      },
      { at: [0, radius * 0.25, 0], emitter: puffs(smoke, radius, seconds, 8) },
      {
        at: [0, radius * 0.2, 0],
        emitter: emitter({
          tile: 'shard',
          burst: 12,
          shape: 'cone',
          extent: [radius * 0.2, radius * 0.7, radius * 0.9],
          speed: [radius * 3, radius * 5.5],
          gravity: 12,
          turn: [-500, 500],
          life: [seconds * 0.7, seconds],
          size: shrinks(radius * 0.2, 0.3),
          tint: dies(tint),
        }),
      },
    ],
  };
}

/** Someone goes or comes in smoke. */
export function puff({
  tint,
  glow,
  size,
  count = 9,
  ms,
}: {
  tint: TintName;
  glow: TintName;
  size: number;
  /**
   * Counts the puffs of smoke; the sparks stay at 10.
   */
  count?: number;
  ms: number;
}): Effect {
  const seconds = ms / 1000;
  // Sparks are gone after 0.7 of the time at the latest, and smoke lives for at least 0.75 of it,
  // so the smoke is left alone at the end.
  return {
    parts: [
      { emitter: puffs(tint, size, seconds, count) },
      {
        emitter: emitter({
          tile: 'spark',
          burst: 10,
          face: 'motion',
          speed: [size * 2, size * 5],
          drag: 4,
          life: [seconds * 0.3, seconds * 0.7],
          size: shrinks(size * 0.4, 0.2),
          tint: dies(glow),
        }),
      },
    ],
  };
}
