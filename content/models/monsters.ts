import { beast } from './kit/beast';
import { crawler } from './kit/crawler';
import { human } from './kit/human';
import { addModel } from './kit/Model';
import { hunting } from './kit/moves/hover';
import { claws, smash } from './kit/moves/wild';
import { beastLegs, fangs, lean, spikes } from './kit/parts/beast';
import { manyEyes, pincers, shell, stilts, sting } from './kit/parts/crawler';
import { clawedArms, gaunt, ghoul, tornLegs } from './kit/parts/ghoul';
import { boulderArms, hulk, stumps } from './kit/parts/hulk';
import { sentry } from './kit/parts/sentry';
import { pointsOf } from './kit/points';
import { floaterRig } from './kit/rigs/simple';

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

human('monster', 'walker', {
  body: { height: 1.74, shoulders: 0.38, build: 1, head: 1.04, arms: 1.14 },
  colors: {
    main: 'rot',
    second: 'steel',
    trim: 'woodDark',
    glow: 'glowGreen',
    skin: 'flesh',
    hair: 'hairDark',
  },
  wear: [ghoul, gaunt, clawedArms, tornLegs],
  moves: claws,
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

addModel({
  name: 'sentry',
  kind: 'monster',
  rig: floaterRig(1.25, 0.8),
  solids: sentry(
    { main: 'iron', second: 'ink', trim: 'rust', glow: 'glowGreen', skin: 'steel', hair: 'ink' },
    0.8,
  ),
  points: {
    ...pointsOf(1.8, 1.25, 0.4),
    gun: { at: [0, -0.1, 0.5], bone: 'pod_R' },
    arrow: { at: [0, -0.1, 0.5], bone: 'pod_L' },
  },
  clips: hunting(1.25),
  shadow: 0.5,
});
