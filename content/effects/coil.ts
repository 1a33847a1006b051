import { effects } from './kit/Effect';
import { impact, slash } from './kit/hits';
import { joined } from './kit/join';
import { lightning, strike } from './kit/lightning';
import { charge } from './kit/lights';
import { muzzle, tracer } from './kit/shots';

// Violet sparks from the coils on the back.
effects({
  fx_coil_punch: joined(
    muzzle({ tint: 'violet', size: 0.5, ms: 220 }),
    lightning({ tint: 'violet', size: 1, count: 4, ms: 260 }),
  ),
  fx_coil_hook: joined(
    slash({ tint: 'violet', size: 0.9, turn: [0, 0, 40], ms: 260, sparks: 0 }),
    lightning({ tint: 'violet', size: 0.8, count: 3, ms: 260 }),
  ),
  fx_coil_hit: joined(
    impact({ tint: 'violet', size: 0.85, sparks: 6, ms: 340 }),
    lightning({ tint: 'violet', size: 1, count: 3, ms: 340 }),
  ),
  fx_chain_load: joined(
    charge({ tint: 'violet', size: 0.8, ms: 400 }),
    lightning({ tint: 'violet', size: 0.9, count: 4, ms: 400 }),
  ),
  fx_chain_flash: tracer({ tint: 'violet', tail: 0.35, size: 0.4 }),
  fx_chain_hit: joined(
    strike({ tint: 'violet', height: 4, ms: 420 }),
    impact({ tint: 'violet', size: 1.05, sparks: 12, ring: true, ms: 420 }),
  ),
});
