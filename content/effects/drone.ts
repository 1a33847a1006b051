import { effects } from './kit/Effect';
import { impact, slash } from './kit/hits';
import { joined } from './kit/join';
import { charge, rising } from './kit/lights';
import { tracer } from './kit/shots';

// The controller's drone: cyan when it stings, green when it mends.
effects({
  fx_drone_call: charge({ tint: 'cyan', size: 0.6, ms: 260 }),
  fx_drone_sting: tracer({ tint: 'cyan', tail: 0.3, size: 0.26 }),
  fx_drone_hit: impact({ tint: 'cyan', size: 0.75, sparks: 8, ring: true, ms: 360 }),
  fx_drone_saw: tracer({ tint: 'cyan', tail: 0.16, size: 0.42 }),
  fx_drone_cut: joined(
    slash({ tint: 'cyan', size: 0.7, turn: [0, 0, 70], ms: 280, sparks: 0 }),
    impact({ tint: 'cyan', size: 0.6, sparks: 12, ms: 360 }),
  ),
  fx_repair_call: charge({ tint: 'green', size: 0.6, ms: 400 }),
  fx_repair: rising({ tint: 'green', tile: 'plus', radius: 0.65, ms: 1300 }),
});
