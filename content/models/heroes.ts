import { human } from './kit/human';
import { rifle } from './kit/moves/rifle';
import { cowl, face, mask, ponytail, slitHelmet, visorHelmet } from './kit/parts/heads';
import { arms, bigFists, legs } from './kit/parts/limbs';
import { cell, coils, radio } from './kit/parts/packs';
import { guardPlate, heavyPauldrons, lightPauldrons } from './kit/parts/shoulders';
import { belt, cuirass, jacket, tassets } from './kit/parts/trunk';
import { longRifle, maul, towerShield, twinBlades } from './kit/parts/weapons';

human('hero', 'tanke', {
  body: { height: 1.78, shoulders: 0.5, build: 1.12 },
  colors: {
    main: 'blue',
    second: 'steelDark',
    trim: 'amber',
    glow: 'glowAmber',
    skin: 'skin1',
    hair: 'hairDark',
  },
  wear: [slitHelmet, cuirass, belt, tassets, heavyPauldrons, guardPlate, arms, legs, cell, towerShield, maul],
  moves: rifle,
  pace: 4,
  grip: { at: [0.03, -0.42, 0], turn: [0, 0, 0] },
});

human('hero', 'cike', {
  body: { height: 1.68, shoulders: 0.38, build: 0.95 },
  colors: {
    main: 'red',
    second: 'ink',
    trim: 'steelDark',
    glow: 'glowAmber',
    skin: 'skin1',
    hair: 'hairDark',
  },
  wear: [face, mask, jacket, belt, lightPauldrons, arms, legs, twinBlades],
  moves: rifle,
  pace: 4,
  grip: { at: [0.03, -0.42, 0], turn: [0, 0, 0] },
});

human('hero', 'kongzhizhe', {
  body: { height: 1.72, shoulders: 0.4, build: 1 },
  colors: {
    main: 'green',
    second: 'oliveDark',
    trim: 'khaki',
    glow: 'glowCyan',
    skin: 'skin2',
    hair: 'hairDark',
  },
  wear: [cowl, jacket, belt, arms, legs, radio],
  moves: rifle,
  pace: 4,
  grip: { at: [0.03, -0.42, 0], turn: [0, 0, 0] },
});

human('hero', 'leiting', {
  body: { height: 1.76, shoulders: 0.48, build: 1.1 },
  colors: { main: 'violet', second: 'ink', trim: 'steel', glow: 'glowCyan', skin: 'skin1', hair: 'hairDark' },
  wear: [visorHelmet, cuirass, belt, heavyPauldrons, bigFists, legs, coils],
  moves: rifle,
  pace: 4,
  grip: { at: [0.03, -0.42, 0], turn: [0, 0, 0] },
});

human('hero', 'nvqiangshou', {
  body: { height: 1.7, shoulders: 0.36, build: 0.9 },
  colors: {
    main: 'sand',
    second: 'cloth',
    trim: 'leather',
    glow: 'glowAmber',
    skin: 'skin0',
    hair: 'hairRed',
  },
  wear: [face, ponytail, jacket, belt, lightPauldrons, arms, legs, longRifle],
  moves: rifle,
  pace: 4,
  grip: { at: [0.03, -0.42, 0], turn: [0, 0, 0] },
});
