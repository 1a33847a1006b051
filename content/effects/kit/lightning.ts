/*
 * Builds bolts from one tile, either many small ones over a while or a single tall one that stands
 * still and fades.
 */
import type { Effect } from './Effect';
import { dies, emitter, flash, stays } from './emitters';
import type { TintName } from './tints';

/** Short discharges in all ways. */
export const lightning = ({
  tint,
  size,
  count,
  ms,
}: {
  tint: TintName;
  size: number;
  /**
   * Bolts in all. Six in 1000 ms come at 12 each second for half a second, and live for at most
   * the other half.
   */
  count: number;
  ms: number;
}): Effect => ({
  parts: [
    {
      emitter: emitter({
        tile: 'bolt',
        rate: count / (ms / 2000),
        duration: ms / 2000,
        face: 'motion',
        shape: 'ball',
        extent: [size * 0.3, size * 0.3, size * 0.3],
        speed: [0.2, 0.5],
        life: [ms / 2500, ms / 2000],
        size: stays(size),
        tint: dies(tint),
      }),
    },
  ],
});

/** One from the sky. */
export const strike = ({ tint, height, ms }: { tint: TintName; height: number; ms: number }): Effect => ({
  parts: [
    {
      at: [0, height / 2 - 1, 0],
      emitter: flash(ms / 1000, { tile: 'bolt', size: stays(height), tint: dies(tint) }),
    },
  ],
});
