/*
 * Builds the effects of the interface for finds, a new level and the money tree, and hands them to
 * interfaceEffects as soon as the module is imported. Sizes here run to tens and hundreds, so kit
 * effects whose own sizes are near 1 go through placed with a size of 70 or 90. The helper find
 * derives rays, glow, and the speed and size of the glints from one size, while the number of
 * sparks is set apart. The helper swing makes the keys of a clip, 0.13 apart, which end at 0 so
 * that the part comes back to its place.
 */
import type { Effect } from './kit/Effect';
import { interfaceEffects } from './kit/Effect';
import { breathes, dies, emitter, flash, opens, shrinks } from './kit/emitters';
import { halo } from './kit/halo';
import { impact } from './kit/hits';
import { joined, placed } from './kit/join';
import { embers } from './kit/lights';
import type { TintName } from './kit/tints';

/** A find shows: the better it is, the more light it brings. */
const find = (tint: TintName, size: number, sparks: number): Effect => ({
  parts: [
    { emitter: flash(0.8, { tile: 'rays', size: opens(size * 2, 0.4), turn: [50, 50], tint: dies(tint) }) },
    { emitter: flash(0.4, { tile: 'glow', size: shrinks(size * 1.5, 0.5), tint: dies(tint) }) },
    {
      emitter: emitter({
        tile: 'glint',
        burst: sparks,
        speed: [size * 0.6, size * 1.8],
        drag: 3,
        turn: [-120, 120],
        life: [0.4, 0.8],
        size: shrinks(size * 0.36),
        tint: dies(tint),
      }),
    },
  ],
});

/** From side to side, less each time. */
const swing = (width: number) =>
  [0, 1, -0.8, 0.6, -0.4, 0.2, 0].map((way, i) => [i * 0.13, [way * width, 0, 0]] as const);

// Delays and durations within an effect have to fit together. In treasure_refresh the sparks have
// negative speeds, so they run inwards; they are emitted for 0.5 and live 0.35 to 0.5, so the glow
// at 0.58 and the wave at 0.6 start while the last of them still arrive. Change one of these and
// the flash no longer marks the meeting. In money_tree both clips find their part by the name
// "crown", so it must change in all three places. There swing(34) gives 0, 34, -27.2, 20.4, -13.6,
// 6.8, 0, and swing(0) the same keys without any movement.
interfaceEffects({
  /** The cover of a cell burns away … */
  treasure_fire: joined(
    {
      parts: [
        {
          emitter: emitter({
            tile: 'flame',
            rate: 34,
            duration: 0.35,
            shape: 'box',
            extent: [38, 34, 1],
            speed: [20, 60],
            life: [0.2, 0.35],
            size: shrinks(62, 0.4),
            tint: dies('amber'),
          }),
        },
      ],
    },
    placed({ size: 90 }, embers({ tint: 'amber', radius: 0.4, ms: 700 })),
  ),
  /** … and what lay below is worth this much. */
  treasure_gold: find('gold', 104, 18),
  treasure_blue: find('blue', 92, 12),
  treasure_white: find('white', 76, 7),
  treasure_unlock: placed({ size: 70 }, impact({ tint: 'gold', size: 1, sparks: 16, ring: true, ms: 700 })),
  /** All cells meet in the middle and part again. */
  treasure_refresh: {
    parts: [
      {
        emitter: emitter({
          tile: 'spark',
          rate: 130,
          duration: 0.5,
          face: 'motion',
          shape: 'ball',
          extent: [340, 230, 1],
          speed: [-620, -420],
          life: [0.35, 0.5],
          size: shrinks(70, 0.4),
          tint: breathes('amber'),
        }),
      },
      {
        emitter: flash(0.5, { tile: 'wave', delay: 0.6, size: opens(520, 0.1), tint: dies('amber') }),
      },
      { emitter: flash(0.4, { tile: 'glow', delay: 0.58, size: shrinks(330, 0.4), tint: dies('amber') }) },
    ],
  },
  vip_lv_up: find('gold', 190, 26),
  /** Confetti of light that goes on under the words. */
  vip_lv_up_lizi: {
    parts: [
      {
        emitter: emitter({
          tile: 'shard',
          rate: 16,
          duration: 1,
          loop: true,
          delay: -1,
          shape: 'box',
          extent: [170, 10, 1],
          speed: [10, 40],
          gravity: -40,
          turn: [-180, 180],
          life: [0.9, 1.6],
          size: [
            [0, 0],
            [0.2, 17],
            [1, 6],
          ],
          tint: breathes('gold'),
        }),
      },
    ],
  },
  /** Tokens fall out of the money tree; its clip "shake" throws them from side to side. */
  money_tree: {
    animator: { state: 'rest' },
    clips: {
      rest: { moves: [{ part: 'crown', what: 'at', keys: swing(0) }] },
      shake: { moves: [{ part: 'crown', what: 'at', keys: swing(34) }] },
    },
    parts: [
      {
        name: 'crown',
        parts: [
          { emitter: flash(0.7, { tile: 'haze', size: shrinks(620, 0.6), tint: dies('gold', 0.5) }) },
          {
            emitter: emitter({
              tile: 'glint',
              rate: 46,
              duration: 1,
              shape: 'box',
              extent: [230, 120, 1],
              speed: [0, 30],
              gravity: 420,
              turn: [-200, 200],
              life: [0.7, 1.1],
              size: shrinks(54, 0.5),
              tint: breathes('gold'),
            }),
          },
        ],
      },
    ],
  },
  pray_icon_1: halo({ tint: 'gold', radius: 50, motes: 6, light: 0.14 }),
  pray_icon_2: halo({ tint: 'amber', radius: 30, motes: 2, light: 0.1 }),
});
