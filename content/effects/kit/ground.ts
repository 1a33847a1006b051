import type { Effect } from './Effect';
import { flash, opens } from './emitters';
import { type TintName, tints } from './tints';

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
