import { human } from './kit/human';
import { cowl, face, mask, ponytail, slitHelmet, visorHelmet } from './kit/parts/heads';
import { arms, bigFists, legs } from './kit/parts/limbs';
import { cell, coils, radio } from './kit/parts/packs';
import { guardPlate, heavyPauldrons, lightPauldrons } from './kit/parts/shoulders';
import { belt, cuirass, jacket, tassets } from './kit/parts/trunk';
import { longRifle, maul, towerShield, twinBlades } from './kit/parts/weapons';

const still = (pose: Readonly<Record<string, readonly [number, number, number]>>) => ({
  idle: { length: 2, loop: true, pose: () => pose },
});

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
  clips: still({
    'hips.at': [0, -0.06, 0],
    hips: [0, -25, 0],
    chest: [6, 15, 0],
    'foot_L.at': [0.12, 0, 0.2],
    'foot_R.at': [0.16, 0, -0.2],
    'foot_R.turn': [0, 40, 0],
    'hand_L.at': [-0.05, -0.55, 0.6],
    'hand_L.turn': [0, 0, 0],
    'hand_R.at': [0.35, -0.75, 0.15],
    'hand_R.turn': [10, 10, 0],
  }),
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
  clips: still({
    'hips.at': [0, -0.14, 0],
    hips: [8, -30, 0],
    chest: [16, 20, 0],
    skull: [-20, 10, 0],
    'foot_L.at': [0.16, 0, 0.3],
    'foot_R.at': [0.2, 0, -0.28],
    'foot_R.turn': [0, 50, 0],
    'hand_L.at': [0.3, -0.45, 0.5],
    'hand_L.turn': [-10, 30, 0],
    'hand_R.at': [0.5, -0.6, -0.2],
    'hand_R.turn': [20, 110, 0],
  }),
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
  clips: still({
    'hips.at': [0, -0.03, 0],
    'foot_L.at': [0.1, 0, 0.1],
    'foot_R.at': [0.1, 0, -0.1],
    'hand_L.at': [0.2, -0.3, 0.6],
    'hand_L.turn': [-60, 0, 0],
    'hand_R.at': [0.2, -0.9, 0.1],
  }),
});

human('hero', 'leiting', {
  body: { height: 1.76, shoulders: 0.48, build: 1.1 },
  colors: { main: 'violet', second: 'ink', trim: 'steel', glow: 'glowCyan', skin: 'skin1', hair: 'hairDark' },
  wear: [visorHelmet, cuirass, belt, heavyPauldrons, bigFists, legs, coils],
  clips: still({
    'hips.at': [0, -0.07, 0],
    'foot_L.at': [0.16, 0, 0.12],
    'foot_R.at': [0.16, 0, -0.12],
    'hand_L.at': [0.4, -0.7, 0.35],
    'hand_R.at': [0.4, -0.7, 0.35],
  }),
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
  clips: still({
    'hips.at': [0, -0.03, 0],
    hips: [0, -20, 0],
    chest: [0, -10, 0],
    'foot_L.at': [0.1, 0, 0.14],
    'foot_R.at': [0.1, 0, -0.12],
    'hand_L.at': [-0.2, -0.45, 0.55],
    'hand_R.at': [0.1, -0.62, 0.3],
    'hand_R.turn': [-50, -30, 0],
  }),
});
