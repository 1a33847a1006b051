import { effects } from './kit/Effect';
import { impact, puff, slash } from './kit/hits';
import { after, joined } from './kit/join';
import { muzzle } from './kit/shots';

// Two red cuts, one after the other; between them the assassin is smoke.
effects({
  fx_blades_swing: joined(
    slash({ tint: 'red', size: 1.05, turn: [0, 0, 28], ms: 240, sparks: 0 }),
    after(90, slash({ tint: 'red', size: 1.05, turn: [0, 0, 152], ms: 240, sparks: 0 })),
  ),
  fx_blades_thrust: joined(
    muzzle({ tint: 'red', size: 0.6, ms: 200 }),
    after(120, muzzle({ tint: 'red', size: 0.75, ms: 180 })),
  ),
  fx_blades_hit: impact({ tint: 'red', size: 0.8, sparks: 9, ms: 340 }),
  fx_vanish: puff({ tint: 'smoke', glow: 'red', size: 1, ms: 600 }),
  fx_appear: puff({ tint: 'smoke', glow: 'red', size: 1.1, ms: 600 }),
  fx_backstab: joined(
    slash({ tint: 'red', size: 1.35, turn: [0, 0, 62], ms: 300, sparks: 8 }),
    after(120, impact({ tint: 'red', size: 1.25, sparks: 12, ring: true, ms: 400 })),
  ),
});
