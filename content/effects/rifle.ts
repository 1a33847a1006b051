/*
 * Registers a rifle's effects on import, from the flash at the muzzle through the flying round to
 * the impact, for plain and sniped shots.
 */
import { effects } from './kit/Effect';
import { impact } from './kit/hits';
import { joined } from './kit/join';
import { charge } from './kit/lights';
import { beam, muzzle, tracer } from './kit/shots';

// Impacts grow in size and sparks together: 0.5 and 6 for a graze, 0.85 and 14 for a hit, 1.5 and
// 22 when sniped.
effects({
  fx_rifle_fire: muzzle({ tint: 'amber', size: 0.6, ms: 180 }),
  fx_rifle_round: tracer({ tint: 'amber', tail: 0.25 }),
  fx_rifle_graze: impact({ tint: 'amber', size: 0.5, sparks: 6, ms: 300 }),
  fx_rifle_hit: impact({ tint: 'amber', size: 0.85, sparks: 14, ring: true, ms: 420 }),
  fx_snipe_aim: charge({ tint: 'red', size: 0.5, ms: 400 }),
  fx_snipe_fire: joined(
    muzzle({ tint: 'amber', size: 1, ms: 280 }),
    beam({ tint: 'amber', width: 0.24, length: 9, ms: 260 }),
  ),
  fx_snipe_round: tracer({ tint: 'amber', tail: 0.5, size: 0.5 }),
  fx_snipe_hit: impact({ tint: 'amber', size: 1.5, sparks: 22, ring: true, dust: 'smoke', ms: 560 }),
});
