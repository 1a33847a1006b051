import { effects } from './kit/Effect';
import { aura, blaze, closing, cloud, frozen, shield, sign, sprouting, swarm } from './kit/states';

// What lasts as long as a state does, on a point of whoever has it.
effects({
  fx_state_power: aura({ tint: 'red', radius: 0.75 }),
  fx_state_speed: aura({ tint: 'cyan', radius: 0.65 }),
  fx_state_slow: closing({ tint: 'blue', radius: 0.8 }),
  fx_state_smoke: cloud({ tint: 'smoke', radius: 0.6 }),
  fx_state_guard: shield({ tint: 'gold', radius: 0.95 }),
  fx_state_crust: shield({ tint: 'dust', radius: 0.8 }),
  fx_state_poison: cloud({ tint: 'toxin', radius: 0.7 }),
  fx_state_burn: blaze({ tint: 'amber', radius: 0.4 }),
  fx_state_frost: frozen({ tint: 'energy', radius: 0.55 }),
  fx_state_regrowth: sprouting({ tint: 'green', radius: 0.6 }),

  // over the head
  fx_state_stun: swarm({ tint: 'gold', radius: 0.3 }),
  fx_state_silence: sign({ tint: 'violet', tile: 'mute' }),
  fx_state_taunt: sign({ tint: 'red', tile: 'provoked' }),
});
