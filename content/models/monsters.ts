import { beast } from './kit/beast';
import { crawler } from './kit/crawler';
import { human } from './kit/human';
import { smash } from './kit/moves/wild';
import { beastLegs, fangs, lean, spikes } from './kit/parts/beast';
import { carapace, manyEyes, pincers, shell, stilts, sting } from './kit/parts/crawler';
import { antennaTail } from './kit/parts/hounds';
import { boulderArms, hulk, stumps } from './kit/parts/hulk';

// What the dust has made of beasts.

beast('monster', 'hound', {
  body: { height: 0.84, length: 0.78, build: 1.16, head: 0.46 },
  colors: {
    main: 'flesh',
    second: 'redDark',
    trim: 'bone',
    glow: 'glowGreen',
    skin: 'rot',
    hair: 'hairDark',
  },
  parts: [lean, beastLegs, fangs, spikes],
});

beast('monster', 'rat', {
  body: { height: 0.42, length: 0.66, build: 0.94, head: 0.42 },
  colors: {
    main: 'asphalt',
    second: 'hide',
    trim: 'flesh',
    glow: 'glowRed',
    skin: 'flesh',
    hair: 'hairDark',
  },
  parts: [lean, beastLegs, fangs, antennaTail],
});

human('boss', 'brute', {
  body: { height: 2.5, shoulders: 1.16, build: 1.62, head: 0.8, arms: 1.32 },
  colors: {
    main: 'rot',
    second: 'oliveDark',
    trim: 'rock',
    glow: 'glowGreen',
    skin: 'flesh',
    hair: 'hairDark',
  },
  wear: [hulk, boulderArms, stumps],
  moves: smash,
});

crawler('stinger', {
  body: { height: 0.52, length: 0.9, width: 0.6 },
  colors: { main: 'rust', second: 'rustDark', trim: 'bone', glow: 'glowGreen', skin: 'flesh', hair: 'ink' },
  parts: [shell, manyEyes, pincers, stilts, sting],
});

crawler('crab', {
  body: { height: 0.5, length: 0.72, width: 0.86 },
  colors: {
    main: 'teal',
    second: 'steelDark',
    trim: 'bone',
    glow: 'glowAmber',
    skin: 'bone',
    hair: 'ink',
  },
  parts: [carapace, manyEyes, pincers, stilts],
});
