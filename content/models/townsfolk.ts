import { human } from './kit/human';
import { commanding, explaining, tinkering, waiting } from './kit/moves/resident';
import { coatSkirts } from './kit/parts/cloth';
import { apron, beard, cap, fieldHelmet, headset, medicineBag, spanner, surgeon } from './kit/parts/folk';
import { face } from './kit/parts/heads';
import { arms, legs } from './kit/parts/limbs';
import { brimHat, peddlersPack } from './kit/parts/outpost/depot';
import { radio } from './kit/parts/packs';
import { lightPauldrons } from './kit/parts/shoulders';
import { belt, coat, jacket } from './kit/parts/trunk';
import { coatTails } from './kit/rigs/hanging';

human('npc', 'commander', {
  body: { height: 1.78, shoulders: 0.44, build: 1.04 },
  colors: {
    main: 'oliveDark',
    second: 'steelDark',
    trim: 'amber',
    glow: 'glowAmber',
    skin: 'skin1',
    hair: 'steelLight',
  },
  wear: [face, cap, coat, belt, lightPauldrons, arms, legs, coatSkirts],
  moves: commanding,
  extras: [coatTails],
});

human('npc', 'mechanic', {
  body: { height: 1.72, shoulders: 0.48, build: 1.16 },
  colors: {
    main: 'rust',
    second: 'cloth',
    trim: 'yellow',
    glow: 'glowAmber',
    skin: 'skin2',
    hair: 'hairRed',
  },
  wear: [face, beard, jacket, belt, apron, arms, legs, spanner],
  moves: tinkering,
});

human('npc', 'medic', {
  body: { height: 1.68, shoulders: 0.36, build: 0.9 },
  colors: { main: 'white', second: 'teal', trim: 'red', glow: 'glowCyan', skin: 'skin0', hair: 'hairDark' },
  wear: [face, surgeon, coat, belt, arms, legs, coatSkirts, medicineBag],
  moves: explaining,
  extras: [coatTails],
});

human('npc', 'trooper', {
  body: { height: 1.74, shoulders: 0.43, build: 1.02 },
  colors: {
    main: 'steel',
    second: 'oliveDark',
    trim: 'amber',
    glow: 'glowAmber',
    skin: 'skin3',
    hair: 'hairDark',
  },
  wear: [face, fieldHelmet, headset, jacket, belt, lightPauldrons, arms, legs, radio],
  moves: waiting,
});

human('npc', 'trader', {
  body: { height: 1.7, shoulders: 0.42, build: 1.12 },
  colors: {
    main: 'leather',
    second: 'canvas',
    trim: 'amber',
    glow: 'glowAmber',
    skin: 'skin1',
    hair: 'steelLight',
  },
  wear: [face, beard, brimHat, coat, belt, arms, legs, coatSkirts, peddlersPack],
  moves: explaining,
  extras: [coatTails],
});
