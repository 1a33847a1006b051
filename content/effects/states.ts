import { effects } from './kit/Effect';
import { groundRing } from './kit/ground';
import { puff } from './kit/hits';
import { joined } from './kit/join';
import { aura, cloud, shield, swarm } from './kit/states';

// What lasts as long as a state does, on a point of whoever has it.
effects({
  fx_state_power: aura({ tint: 'red', radius: 0.75 }),
  fx_state_speed: aura({ tint: 'cyan', radius: 0.65 }),
  fx_state_guard: shield({ tint: 'gold', radius: 0.95 }),
  fx_state_poison: cloud({ tint: 'toxin', radius: 0.7 }),
  /** Over the head. */
  fx_state_stun: swarm({ tint: 'gold', radius: 0.3 }),
  /** Someone drops into the fight. */
  fx_land: joined(
    groundRing({ tint: 'dust', radius: 1.3, ms: 380 }),
    puff({ tint: 'dust', glow: 'amber', size: 0.7, count: 7, ms: 560 }),
  ),
});
