import { effects } from './kit/Effect';
import { cracked } from './kit/ground';
import { burst, impact, slash } from './kit/hits';
import { joined, placed } from './kit/join';
import { charge } from './kit/lights';

// The guard strikes with shield and maul: heavy, golden, with dust.
effects({
  fx_guard_swing: slash({ tint: 'gold', size: 1.2, turn: [0, 0, -24], ms: 300, sparks: 4 }),
  fx_guard_hit: impact({ tint: 'gold', size: 0.95, sparks: 8, dust: 'dust', ms: 420 }),
  fx_maul_swing: slash({ tint: 'gold', size: 1.35, turn: [0, 0, 146], ms: 300, sparks: 4 }),
  fx_maul_hit: impact({ tint: 'gold', size: 1.1, sparks: 8, ring: true, dust: 'dust', ms: 420 }),
  fx_quake_lift: charge({ tint: 'gold', size: 0.8, ms: 400 }),
  fx_quake: joined(
    burst({ tint: 'gold', radius: 1.3, reach: 3, smoke: 'dust', ms: 600 }),
    placed({ at: [0, 0.01, 0] }, cracked({ tint: 'amber', radius: 2.2, ms: 600 })),
  ),
});
