/*
 * Each function here returns an Effect, a plain value with a list of parts, and starts nothing by
 * itself. Aura, cloud, shield and swarm take no time and are built from looping emitters, which is
 * why they have no end. Charge, pillar, rising, groundRing and embers take `ms`, turn it into
 * seconds and cut births and lives as shares of that, so that nothing outlasts it. Sizes and
 * heights mostly grow with the radius or size given. The pictures on the ground sit a few
 * hundredths above it, and tints come by name from the shared table.
 */
import { sharesOf } from '../../kit/paint';
import { coat } from '../../kit/panes';
import type { Effect } from './Effect';
import { breathes, burns, dies, emitter, flash, lasting, opens, shrinks, stays } from './emitters';
import { dome } from './surfaces';
import type { TileName } from './tiles';
import { type TintName, tints } from './tints';

/** Light at the feet of someone who is stronger than usual. It goes on until it is taken away. */
export const aura = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      at: [0, 0.04, 0],
      emitter: lasting(
        8,
        { tile: 'dial', face: 'ground', turn: [40, 40], size: stays(radius * 2) },
        tint,
        0.9,
      ),
    },
    {
      at: [0, 0.03, 0],
      emitter: lasting(2, { tile: 'haze', face: 'ground', size: stays(radius * 2.4) }, tint, 0.55),
    },
    {
      emitter: emitter({
        tile: 'spark',
        rate: 14,
        duration: 1,
        loop: true,
        delay: -1,
        face: 'motion',
        shape: 'cone',
        extent: [radius, 1, radius],
        speed: [0.9, 1.9],
        life: [0.6, 1.1],
        size: stays(0.26),
        tint: breathes(tint),
      }),
    },
  ],
});

/** Power that gathers at a point before it is let go. */
export function charge({ tint, size, ms }: { tint: TintName; size: number; ms: number }): Effect {
  // Sparks are born during the first 0.6 of this time and live for at most 0.4 of it, so the last
  // one is gone when the glow ends. The rate divides by it, so `ms` must be above zero. With 1000
  // ms the rate is 16 / 0.6, about 26.7 each second for 0.6 seconds, which makes 16 sparks;
  // another `ms` gives the same number.
  const seconds = ms / 1000;
  // The glow swells to 1.5 times `size` at 85% of the time and then drops to nothing, which marks
  // the moment of letting go. The speeds of the sparks are negative so that they run in from the
  // ring instead of out. With size 1 and 1000 ms a spark covers from 3.4 * 0.3 = 1.02 to 4.2 * 0.4
  // = 1.68, against a ring of 1.4.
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

/** Light that shoots up from the ground. */
export function pillar({
  tint,
  radius,
  height,
  ms,
}: {
  tint: TintName;
  radius: number;
  /**
   * Sets the speed of the sparks too, from 0.7 to 2 times this, so a taller pillar throws them
   * faster.
   */
  height: number;
  ms: number;
}): Effect {
  // The light lasts all of this time, the wave on the ground 0.7 of it, and the sparks between 0.4
  // and all of it.
  const seconds = ms / 1000;
  // With height 4 the light sits at 1.8, jumps from 1.2 to 4 in the first 15% of its life and then
  // creeps on to 4.4. That quick first step is what makes it shoot up; a later second key would
  // make it swell instead.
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
  /**
   * No blend is set for it below, so `emitter` chooses by the tile: soft ones add their light,
   * others cover what is behind them.
   */
  tile: TileName;
  radius: number;
  /**
   * Must be above zero, because the rate of the signs divides by it.
   */
  ms: number;
  /**
   * How many signs come in all, not each second. With 9 and 2000 ms the rate is 9 / 0.9 = 10 for
   * 0.9 seconds.
   */
  count?: number;
  /**
   * The size at which a sign settles. It pops up past it first: 0.3 goes from 0 to 0.36, back to
   * 0.3, and ends at 0.24.
   */
  size?: number;
}): Effect {
  // Births stop at 0.45 of this time and a sign lives for at most 0.55 of it. The two shares add
  // up to one, so raising either lets signs outlast the dial below them.
  const seconds = ms / 1000;
  // The dial opens from half its size, 1.3 to 2.6 for radius 1. Both bounds of its turn are equal,
  // which leaves no spread, while the signs have no turn of their own.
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

/** Gas or smoke that hangs in the air; it goes on until it is taken away. */
export const cloud = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      at: [0, radius * 0.3, 0],
      emitter: emitter({
        tile: 'smoke',
        rate: 7,
        duration: 1,
        loop: true,
        delay: -1,
        shape: 'disc',
        extent: [radius * 0.7, radius * 0.15, radius * 0.7],
        speed: [0.1, 0.4],
        turn: [-25, 25],
        life: [1.2, 2],
        size: opens(radius, 0.4),
        tint: [
          [0, tints[tint].full, 0],
          [0.25, tints[tint].full, 0.6],
          [1, tints[tint].deep, 0],
        ],
      }),
    },
    {
      at: [0, 0.04, 0],
      emitter: lasting(3, { tile: 'haze', face: 'ground', size: stays(radius * 2.6) }, tint, 0.6),
    },
  ],
});

/** A dome of cells around someone; it goes on until it is taken away. */
export const shield = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      surface: dome(radius * 0.98, radius * 1.57),
      material: coat('AlphaBlend_Fresnel', { _Color: [...sharesOf(tints[tint].full), 0.75], _RimPower: 2.2 }),
    },
    {
      surface: dome(radius, radius * 1.6, 4),
      emitter: lasting(2.4, { tile: 'cells', face: 'mesh', size: stays(1), blend: 'add' }, tint, 0.35),
    },
    {
      at: [0, 0.04, 0],
      emitter: lasting(3, { tile: 'wave', face: 'ground', size: stays(radius * 2.2) }, tint),
    },
  ],
});

/** Many small lights that whirl around; it goes on until it is taken away. */
export const swarm = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      emitter: emitter({
        tile: 'glint',
        rate: 26,
        duration: 1,
        loop: true,
        delay: -1,
        shape: 'ball',
        extent: [radius, radius * 0.8, radius],
        speed: [-0.7, 0.7],
        turn: [-200, 200],
        life: [0.5, 0.9],
        size: [
          [0, 0],
          [0.4, 0.26],
          [1, 0],
        ],
        tint: breathes(tint),
      }),
    },
  ],
});

/** A ring on the ground that runs out. */
export function groundRing({ tint, radius, ms }: { tint: TintName; radius: number; ms: number }): Effect {
  // The wave takes all of this time and the haze 0.8 of it, so the bright edge is what is seen
  // last.
  const seconds = ms / 1000;
  // The two pictures lie 0.01 apart in height, so that they do not share one plane. With radius 2
  // the wave starts at 0.8, has reached 2.78 after a fifth of its life and 3.68 after half, and
  // ends at 4, which is the width of the whole ring and not its radius.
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

/** Glowing bits that float up and go out. */
export function embers({ tint, radius, ms }: { tint: TintName; radius: number; ms: number }): Effect {
  // All bits are born at once and live for 0.6 to 1 of this time, so they go out one after another
  // instead of together.
  const seconds = ms / 1000;
  // Gravity is negative, which lifts the bits instead of pulling them down. Their size starts at
  // 0.34 whatever the radius is; a larger radius spreads the same 14 bits more thinly.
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
