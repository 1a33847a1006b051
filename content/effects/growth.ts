import { effects } from './kit/Effect';
import { pillar, rising } from './kit/fields';
import { puff } from './kit/hits';
import { joined } from './kit/join';

effects({
  /** A hero reaches the next level. */
  fx_sj: joined(
    pillar({ tint: 'gold', radius: 0.7, height: 3.2, ms: 1100 }),
    rising({ tint: 'gold', tile: 'chevron', radius: 0.5, ms: 1600, count: 7, size: 0.36 }),
  ),
  /** A fighter falls. */
  fx_dead: puff({ tint: 'smoke', glow: 'amber', size: 0.9, ms: 900 }),
});
