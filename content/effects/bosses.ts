import { effects } from './kit/Effect';
import { cracked, groundRing, pillar } from './kit/ground';
import { burst, impact, slash } from './kit/hits';
import { after, joined, placed } from './kit/join';
import { lightning, strike } from './kit/lightning';
import { charge, embers } from './kit/lights';
import { beam } from './kit/shots';

// One picture for each old job.
effects({
  fx_furnace: joined(
    burst({ tint: 'amber', radius: 1.5, reach: 2.5, smoke: 'smoke', ms: 600 }),
    placed({ at: [0, 0.01, 0] }, cracked({ tint: 'red', radius: 2.4, ms: 600 })),
  ),
  fx_headlights: joined(
    placed({ at: [0.5, 0, 0.4] }, beam({ tint: 'gold', width: 0.7, length: 8, ms: 560 })),
    placed({ at: [-0.5, 0, 0.4] }, beam({ tint: 'gold', width: 0.7, length: 8, ms: 560 })),
  ),
  fx_run_over: impact({ tint: 'gold', size: 1.2, sparks: 12, ring: true, dust: 'dust', ms: 480 }),
  fx_lantern: charge({ tint: 'gold', size: 1.6, ms: 600 }),
  fx_beckon: joined(
    pillar({ tint: 'gold', radius: 0.5, height: 2.4, ms: 560 }),
    groundRing({ tint: 'gold', radius: 0.9, ms: 500 }),
  ),
  fx_power_cut: joined(
    strike({ tint: 'cyan', height: 4, ms: 420 }),
    lightning({ tint: 'cyan', size: 1, count: 4, ms: 440 }),
  ),
  fx_seedlings: joined(
    burst({ tint: 'green', radius: 1.1, reach: 2.5, smoke: 'toxin', ms: 600 }),
    placed({ at: [0, 0.02, 0] }, groundRing({ tint: 'red', radius: 2.2, ms: 560 })),
  ),
  fx_crystal: joined(
    pillar({ tint: 'energy', radius: 0.9, height: 2.4, ms: 540 }),
    placed({ at: [0, 0.01, 0] }, cracked({ tint: 'energy', radius: 1.8, ms: 560 })),
  ),
  fx_roll_call: joined(
    impact({ tint: 'red', size: 1.6, sparks: 16, ring: true, ms: 520 }),
    after(40, impact({ tint: 'white', size: 1, sparks: 0, ring: true, ms: 460 })),
  ),
  fx_landing_light: beam({ tint: 'white', width: 1.4, length: 12, ms: 560 }),
  fx_hush: joined(
    groundRing({ tint: 'violet', radius: 4.5, ms: 600 }),
    embers({ tint: 'violet', radius: 0.8, ms: 560 }),
  ),
  fx_seat_belt: joined(
    slash({ tint: 'cyan', size: 0.8, turn: [0, 0, 50], ms: 420, sparks: 0 }),
    slash({ tint: 'cyan', size: 0.8, turn: [0, 0, 130], ms: 420, sparks: 0 }),
    placed({ at: [0, -0.9, 0] }, groundRing({ tint: 'cyan', radius: 0.8, ms: 460 })),
  ),
});
