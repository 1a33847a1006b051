import { effects } from './kit/Effect';
import { impact, slash } from './kit/hits';
import { after, joined } from './kit/join';
import { charge } from './kit/lights';
import { tracer } from './kit/shots';

effects({
  // Jaws: one cut from above, one from below.
  fx_bite: joined(
    slash({ tint: 'white', size: 0.8, turn: [0, 0, 80], ms: 240, sparks: 0 }),
    after(60, slash({ tint: 'white', size: 0.8, turn: [0, 0, -100], ms: 240, sparks: 0 })),
  ),
  fx_bite_hit: impact({ tint: 'red', size: 0.7, sparks: 8, ms: 320 }),
  fx_spit_load: charge({ tint: 'toxin', size: 0.5, ms: 300 }),
  fx_spit: tracer({ tint: 'toxin', tail: 0.4, size: 0.45 }),
  fx_spit_hit: impact({ tint: 'toxin', size: 1, sparks: 10, dust: 'toxin', ms: 560 }),
});
