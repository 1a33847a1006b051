import { human } from './kit/human';
import { blades } from './kit/moves/blades';
import { command } from './kit/moves/command';
import { fists } from './kit/moves/fists';
import { rifle } from './kit/moves/rifle';
import { shield } from './kit/moves/shield';
import { coatSkirts, neckCloth } from './kit/parts/cloth';
import { escort } from './kit/parts/drone';
import { cowl, face, mask, ponytail } from './kit/parts/heads';
import { slitHelmet, visorHelmet } from './kit/parts/helmets';
import { arms, bigFists, legs } from './kit/parts/limbs';
import { cell, coils, radio } from './kit/parts/packs';
import { guardPlate, heavyPauldrons, lightPauldrons } from './kit/parts/shoulders';
import { belt, coat, cuirass, jacket, tassets } from './kit/parts/trunk';
import {
  bladeMiddle,
  longRifle,
  maul,
  maulHead,
  rifleGrip,
  rifleMuzzle,
  towerShield,
  twinBlades,
} from './kit/parts/weapons';
import { coatTails, drone, hair, scarf } from './kit/rigs/hanging';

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
  moves: shield,
  muzzle: maulHead,
  laden: true,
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
  wear: [face, mask, jacket, belt, lightPauldrons, arms, legs, neckCloth, twinBlades],
  moves: blades,
  muzzle: bladeMiddle,
  extras: [scarf],
});

human('hero', 'kongzhizhe', {
  body: { height: 1.72, shoulders: 0.4, build: 1 },
  colors: {
    main: 'green',
    second: 'oliveDark',
    trim: 'white',
    glow: 'glowCyan',
    skin: 'skin2',
    hair: 'hairDark',
  },
  wear: [cowl, jacket, belt, arms, legs, radio, escort],
  moves: command,
  extras: [drone],
});

human('hero', 'leiting', {
  body: { height: 1.76, shoulders: 0.48, build: 1.1 },
  colors: { main: 'violet', second: 'ink', trim: 'steel', glow: 'glowCyan', skin: 'skin1', hair: 'hairDark' },
  wear: [visorHelmet, cuirass, belt, heavyPauldrons, bigFists, legs, coils],
  moves: fists,
});

human('hero', 'nvqiangshou', {
  body: { height: 1.7, shoulders: 0.36, build: 0.9 },
  colors: {
    main: 'white',
    second: 'steelDark',
    trim: 'amber',
    glow: 'glowAmber',
    skin: 'skin0',
    hair: 'hairRed',
  },
  wear: [face, ponytail, coat, belt, lightPauldrons, arms, legs, coatSkirts, longRifle],
  moves: rifle,
  grip: rifleGrip,
  muzzle: rifleMuzzle,
  extras: [hair, coatTails],
});
