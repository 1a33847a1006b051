import { human } from './kit/human';
import { drilling, listening, offering, scouting, writing } from './kit/moves/outpost';
import { coatSkirts, neckCloth } from './kit/parts/cloth';
import { face } from './kit/parts/heads';
import { arms, legs } from './kit/parts/limbs';
import { bandolier, clipboard, headscarf, pencil } from './kit/parts/outpost/depot';
import { greenLock, specimenJar, syringe } from './kit/parts/outpost/laboratory';
import { headphones, notebook } from './kit/parts/outpost/radio';
import { raven, ravenHood, spyglass } from './kit/parts/outpost/scout';
import { bareArms, drillHat, ladle } from './kit/parts/outpost/training';
import { radio } from './kit/parts/packs';
import { dyed } from './kit/parts/thing';
import { belt, coat, jacket } from './kit/parts/trunk';
import { coatTails, scarf } from './kit/rigs/hanging';

// Those of the outpost whom one knows by their names.

human('npc', 'scout', {
  body: { height: 1.7, shoulders: 0.36, build: 0.88 },
  colors: { main: 'asphalt', second: 'ink', trim: 'bone', glow: 'glowAmber', skin: 'skin2', hair: 'ink' },
  wear: [face, ravenHood, raven, jacket, belt, arms, legs, spyglass],
  moves: scouting,
});

human('npc', 'quartermaster', {
  body: { height: 1.66, shoulders: 0.4, build: 1.1 },
  colors: { main: 'khaki', second: 'olive', trim: 'red', glow: 'glowAmber', skin: 'skin3', hair: 'hairDark' },
  wear: [face, headscarf, jacket, bandolier, belt, arms, legs, clipboard, pencil],
  moves: writing,
});

human('npc', 'operator', {
  body: { height: 1.7, shoulders: 0.36, build: 0.88, head: 1.06 },
  colors: {
    main: 'blue',
    second: 'canvas',
    trim: 'yellow',
    glow: 'glowCyan',
    skin: 'skin0',
    hair: 'hairRed',
  },
  wear: [face, headphones, jacket, belt, arms, legs, neckCloth, radio, notebook],
  moves: listening,
  extras: [scarf],
});

human('npc', 'geneticist', {
  body: { height: 1.64, shoulders: 0.35, build: 0.88, head: 1.04 },
  colors: {
    main: 'bone',
    second: 'violet',
    trim: 'green',
    glow: 'glowGreen',
    skin: 'skin1',
    hair: 'hairLight',
  },
  wear: [face, greenLock, coat, belt, arms, legs, coatSkirts, specimenJar, syringe],
  moves: offering,
  extras: [coatTails],
});

human('npc', 'instructor', {
  body: { height: 1.8, shoulders: 0.54, build: 1.26, head: 0.96 },
  colors: {
    main: 'olive',
    second: 'redDark',
    trim: 'leather',
    glow: 'glowAmber',
    skin: 'skin2',
    hair: 'steelLight',
  },
  wear: [face, drillHat, jacket, belt, bareArms, dyed(legs, { second: 'oliveDark' }), ladle],
  moves: drilling,
});
