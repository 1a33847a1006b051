/*
 * Merges pairs of kit effects into the two that mark a hero's new level and a fighter's fall, and
 * registers them on import, where a taken name throws.
 */
import { effects } from './kit/Effect';
import { pillar } from './kit/ground';
import { puff } from './kit/hits';
import { joined } from './kit/join';
import { embers, rising } from './kit/lights';

effects({
  /** A hero reaches the next level. */
  fx_sj: joined(
    pillar({ tint: 'gold', radius: 0.7, height: 3.2, ms: 1100 }),
    rising({ tint: 'gold', tile: 'chevron', radius: 0.5, ms: 1600, count: 7, size: 0.36 }),
  ),
  /** A fighter falls. */
  fx_dead: joined(
    puff({ tint: 'dust', glow: 'amber', size: 0.6, count: 5, ms: 700 }),
    embers({ tint: 'amber', radius: 0.35, ms: 950 }),
  ),
});
