import { effects } from './kit/Effect';
import { impact, slash } from './kit/hits';
import { after, joined } from './kit/join';
import { charge } from './kit/lights';
import { muzzle, tracer } from './kit/shots';

// Ordinary blows are small and pale, so that the heroes' colours stay on top.
effects({
  // Jaws: one cut from above, one from below.
  fx_bite: joined(
    slash({ tint: 'white', size: 0.8, turn: [0, 0, 80], ms: 240, sparks: 0 }),
    after(60, slash({ tint: 'white', size: 0.8, turn: [0, 0, -100], ms: 240, sparks: 0 })),
  ),
  fx_bite_hit: impact({ tint: 'red', size: 0.7, sparks: 8, ms: 320 }),
  fx_claw: joined(
    slash({ tint: 'dust', size: 1, turn: [0, 0, -110], ms: 260, sparks: 0 }),
    after(50, slash({ tint: 'dust', size: 0.7, turn: [0, 0, -110], ms: 240, sparks: 0 })),
  ),
  fx_claw_hit: impact({ tint: 'red', size: 0.6, sparks: 5, ms: 320 }),
  fx_fist_hit: impact({ tint: 'white', size: 0.9, sparks: 4, ring: true, dust: 'dust', ms: 460 }),
  fx_pinch_hit: impact({ tint: 'white', size: 0.7, sparks: 10, ms: 360 }),

  // The dust makes green.
  fx_sting_hit: impact({ tint: 'toxin', size: 0.7, sparks: 8, ring: true, ms: 360 }),
  fx_spit_load: charge({ tint: 'toxin', size: 0.5, ms: 300 }),
  fx_spit: tracer({ tint: 'toxin', tail: 0.4, size: 0.45 }),
  fx_spit_hit: impact({ tint: 'toxin', size: 1, sparks: 10, dust: 'toxin', ms: 560 }),

  // Weapons and tools of the old world.
  fx_baton: slash({ tint: 'white', size: 0.9, turn: [0, 0, -30], ms: 300, sparks: 0 }),
  fx_baton_hit: impact({ tint: 'blue', size: 0.7, sparks: 8, ms: 340 }),
  fx_bolt_fire: muzzle({ tint: 'red', size: 0.4, ms: 160 }),
  fx_bolt: tracer({ tint: 'red', tail: 0.14, size: 0.2 }),
  fx_bolt_hit: impact({ tint: 'red', size: 0.55, sparks: 5, ms: 300 }),
  fx_patrol_round: tracer({ tint: 'white', tail: 0.16, size: 0.2 }),
  fx_patrol_hit: impact({ tint: 'white', size: 0.6, sparks: 6, ms: 340 }),
  fx_water: tracer({ tint: 'blue', tail: 0.3, size: 0.42 }),
  fx_water_hit: impact({ tint: 'blue', size: 0.8, sparks: 14, ring: true, ms: 420 }),
  fx_sweep: joined(
    slash({ tint: 'dust', size: 1.2, ms: 360, sparks: 0 }),
    after(60, slash({ tint: 'dust', size: 1.2, turn: [0, 180, 0], ms: 360, sparks: 0 })),
  ),
  fx_weld: muzzle({ tint: 'cyan', size: 0.5, ms: 300 }),
  fx_weld_hit: impact({ tint: 'amber', size: 0.6, sparks: 18, ms: 400 }),
  fx_dark_call: charge({ tint: 'smoke', size: 0.6, ms: 260 }),
  fx_dark: tracer({ tint: 'smoke', tail: 0.3, size: 0.5 }),
  fx_dark_hit: impact({ tint: 'smoke', size: 0.8, sparks: 5, dust: 'smoke', ms: 400 }),
});
