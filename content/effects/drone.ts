import { effects } from './kit/Effect';
import { impact, slash } from './kit/hits';
import { joined } from './kit/join';
import { charge, rising } from './kit/lights';
import { tracer } from './kit/shots';

// The drones that fly beside a squad: two guns, a lance, and one heavy shot.
effects({
  fx_uav_round: tracer({ tint: 'amber', tail: 0.18, size: 0.24 }),
  fx_uav_hit: impact({ tint: 'amber', size: 0.6, sparks: 6, ms: 340 }),
  fx_uav_lance: tracer({ tint: 'red', tail: 0.32, size: 0.2 }),
  fx_uav_pierce: impact({ tint: 'red', size: 0.8, sparks: 9, dust: 'dust', ms: 380 }),
  fx_uav_shell: tracer({ tint: 'gold', tail: 0.26, size: 0.46 }),
  fx_uav_blast: impact({ tint: 'gold', size: 1.4, sparks: 14, ring: true, dust: 'dust', ms: 520 }),
});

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
