/*
 * Importing this module is enough: its one call stores each effect in the shared map under
 * "d3Effects/" plus its key, and a key already taken there throws while loading. All but fx_crate
 * come from the kit's makers, some of them merged by joined() into one effect.
 */
import { block } from '../kit/solids';
import { effects } from './kit/Effect';
import { groundRing } from './kit/ground';
import { burst, impact } from './kit/hits';
import { after, joined } from './kit/join';
import { rising } from './kit/lights';
import { beam, muzzle } from './kit/shots';

// In fx_crate the amber block is 0.62 wide against 0.6 for the wood, so it stands out as a band
// instead of vanishing inside.
effects({
  /** The stamp comes down. */
  fx_stamp: joined(
    impact({ tint: 'red', size: 1.2, sparks: 10, ring: true, ms: 460 }),
    groundRing({ tint: 'red', radius: 0.9, ms: 400 }),
  ),
  /** Thirty years undelivered. */
  fx_crate: {
    parts: [
      {
        turn: [24, 30, 10],
        solids: [block('wood', [0.6, 0.56, 0.6], 0.03), block('amber', [0.62, 0.1, 0.62], 0.01)],
      },
    ],
  },
  fx_crate_hit: burst({ tint: 'amber', radius: 0.9, reach: 1.6, smoke: 'dust', ms: 560 }),
  fx_refill: rising({ tint: 'blue', tile: 'bubble', radius: 0.6, ms: 1200 }),
  fx_volley: joined(
    muzzle({ tint: 'white', size: 0.8, ms: 180 }),
    after(200, beam({ tint: 'white', width: 0.2, length: 8, ms: 200 })),
  ),
  fx_outbreak: burst({ tint: 'toxin', radius: 1.3, reach: 2.5, smoke: 'toxin', ms: 600 }),
  fx_siren: joined(
    groundRing({ tint: 'red', radius: 2.6, ms: 420 }),
    after(160, groundRing({ tint: 'red', radius: 2.6, ms: 420 })),
  ),
  /** The lamp goes out, and so does the talk. */
  fx_lights_out: joined(
    burst({ tint: 'smoke', radius: 1.1, reach: 2.2, ms: 600 }),
    groundRing({ tint: 'violet', radius: 1.6, ms: 500 }),
  ),
});
