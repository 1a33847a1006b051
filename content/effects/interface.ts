import type { Effect } from './kit/Effect';
import { interfaceEffects } from './kit/Effect';
import { breathes, dies, emitter, flash, glow, lasting, opens, shrinks, stays } from './kit/emitters';
import { halo } from './kit/halo';
import { impact } from './kit/hits';
import { joined, placed } from './kit/join';
import { lightning } from './kit/lightning';
import { liquid } from './kit/liquid';
import { tints } from './kit/tints';

/** An effect made in units of the world, with so many stage units for each of them. */
const enlarged = (size: number, effect: Effect): Effect => placed({ size }, effect);

interfaceEffects({
  /** Idle gains rise: lights stream up under the number. */
  income_up: {
    parts: [
      {
        at: [0, -30, 0],
        emitter: emitter({
          tile: 'spark',
          rate: 40,
          duration: 0.6,
          face: 'motion',
          shape: 'cone',
          extent: [90, 1, 90],
          speed: [90, 230],
          life: [0.35, 0.6],
          size: shrinks(34, 0.3),
          tint: breathes('gold'),
        }),
      },
    ],
  },
  /** … and arrive in the total. */
  income_flash: {
    parts: [
      { emitter: flash(0.4, { tile: 'glow', size: shrinks(170, 0.5), tint: dies('gold') }) },
      {
        emitter: emitter({
          tile: 'glint',
          burst: 10,
          shape: 'ball',
          extent: [60, 18, 1],
          speed: [20, 90],
          turn: [-90, 90],
          life: [0.3, 0.6],
          size: shrinks(38),
          tint: dies('gold'),
        }),
      },
    ],
  },
  /** The box of idle gains fills … */
  hand_box2: halo({ tint: 'amber', radius: 62, motes: 5 }),
  /** … and is nearly full. */
  hand_box3: halo({ tint: 'gold', radius: 74, motes: 9, rays: true }),
  /** Light around the report of a promotion, and behind the new rank. */
  promotion_glow: halo({ tint: 'energy', radius: 250, motes: 12 }),
  promotion_rays: halo({ tint: 'gold', radius: 110, motes: 9, rays: true }),
  gene_rare_1: halo({ tint: 'white', radius: 48, motes: 5 }),
  gene_rare_2: halo({ tint: 'blue', radius: 48, motes: 6 }),
  gene_rare_3: halo({ tint: 'violet', radius: 50, motes: 7, rays: true }),
  gene_rare_4: halo({ tint: 'gold', radius: 52, motes: 9, rays: true }),
  gene_rare_5: halo({ tint: 'red', radius: 54, motes: 11, rays: true }),
  lightning: enlarged(
    110,
    joined(
      lightning({ tint: 'cyan', size: 1, count: 7, ms: 800 }),
      impact({ tint: 'cyan', size: 0.9, sparks: 12, ring: true, ms: 500 }),
    ),
  ),
  /** Fills the round button: the clip runs from empty to full. */
  exppool: liquid({ tint: 'energy', width: 150, height: 130, bubbles: 6 }),
  /** The vessel of the pool's own screen. Its surface lies 510 above the origin. */
  exppool_large: placed(
    { at: [0, 305, 0] },
    liquid({ tint: 'energy', width: 230, height: 410, bubbles: 14 }),
  ),
  /** Runs along the line between two stages. */
  mapfire: {
    parts: [
      { emitter: glow(0.3, { tile: 'glow', size: stays(74), tint: [[0, tints.amber.full, 1]] }) },
      {
        at: [0, 12, 0],
        emitter: glow(0.5, { tile: 'flame', size: stays(52), tint: [[0, tints.amber.full, 1]] }),
      },
      {
        emitter: emitter({
          tile: 'glint',
          rate: 34,
          duration: 1,
          loop: true,
          space: 'world',
          speed: [8, 50],
          gravity: 40,
          turn: [-200, 200],
          life: [0.3, 0.8],
          size: shrinks(26),
          tint: dies('amber'),
        }),
      },
    ],
  },
  mapboom: enlarged(62, impact({ tint: 'amber', size: 1.1, sparks: 18, ring: true, dust: 'smoke', ms: 600 })),
  /** Calls to go on to the next chapter. */
  anniu_next: {
    parts: [
      {
        emitter: emitter({
          tile: 'wave',
          burst: 1,
          life: [1.2, 1.2],
          duration: 0.8,
          loop: true,
          size: opens(150, 0.6),
          tint: dies('amber', 0.9),
        }),
      },
      { emitter: lasting(6, { tile: 'rays', size: stays(190), turn: [30, 30] }, 'amber', 0.6) },
    ],
  },
  daily_active: halo({ tint: 'gold', radius: 60, motes: 10, rays: true }),
});
