import { human } from './kit/human';
import { command } from './kit/moves/command';
import { wield } from './kit/moves/wield';
import { claws, remembered, smash } from './kit/moves/wild';
import { coatSkirts, neckCloth } from './kit/parts/cloth';
import { escort } from './kit/parts/drone';
import { apron, cap } from './kit/parts/folk';
import { ghoul } from './kit/parts/ghoul';
import { face, ponytail } from './kit/parts/heads';
import { boulderArms, hulk, stumps } from './kit/parts/hulk';
import { furnace, sledge, stoveDoor } from './kit/parts/jobs/works';
import { arms, bigFists, legs } from './kit/parts/limbs';
import { coils } from './kit/parts/packs';
import { lightPauldrons } from './kit/parts/shoulders';
import { lantern, luggage, steeringWheel, tripod } from './kit/parts/trades';
import { belt, coat } from './kit/parts/trunk';
import { coatTails, drone, hair, scarf } from './kit/rigs/hanging';

// Bosses go on with their old jobs; each shows his from afar.

const giant = { height: 2.5, shoulders: 1.16, build: 1.62, head: 0.8, arms: 1.32 };
const tall = { height: 2.7, shoulders: 0.66, build: 1.3, head: 1.2, arms: 1.16 };
const skin = { skin: 'flesh', hair: 'hairDark' } as const;

human('boss', 'keeper', {
  body: giant,
  colors: { ...skin, main: 'rustDark', second: 'ink', trim: 'iron', glow: 'glowAmber' },
  wear: [hulk, stoveDoor, boulderArms, stumps, apron, furnace, sledge],
  moves: wield,
});

human('boss', 'driver', {
  body: { ...giant, height: 2.4, build: 1.5 },
  colors: { ...skin, main: 'blue', second: 'steelDark', trim: 'chrome', glow: 'glowAmber' },
  wear: [hulk, cap, boulderArms, stumps, steeringWheel],
  moves: smash,
});

human('boss', 'pilot', {
  body: tall,
  colors: { ...skin, main: 'yellow', second: 'steelDark', trim: 'white', glow: 'glowAmber' },
  wear: [ghoul, coat, belt, arms, legs, coatSkirts, lantern],
  moves: claws,
  extras: [coatTails],
});

human('boss', 'meter_reader', {
  body: { ...giant, height: 2.35, build: 1.46 },
  colors: { ...skin, main: 'steel', second: 'steelDark', trim: 'yellow', glow: 'glowCyan' },
  wear: [hulk, bigFists, stumps, coils],
  moves: smash,
});

human('boss', 'forester', {
  body: { ...giant, height: 2.6 },
  colors: { ...skin, main: 'woodDark', second: 'oliveDark', trim: 'green', glow: 'glowRed' },
  wear: [hulk, boulderArms, stumps],
  moves: smash,
});

human('boss', 'surveyor', {
  body: giant,
  colors: { ...skin, main: 'rockDark', second: 'red', trim: 'blue', glow: 'glowCyan' },
  wear: [hulk, boulderArms, stumps, tripod],
  moves: smash,
});

human('boss', 'teacher', {
  body: { ...tall, shoulders: 0.6 },
  colors: { ...skin, main: 'redDark', second: 'ink', trim: 'bone', glow: 'glowGreen', hair: 'steelLight' },
  wear: [ghoul, ponytail, coat, belt, arms, legs, coatSkirts, neckCloth],
  moves: claws,
  extras: [hair, scarf, coatTails],
});

/** Alive; she was the voice of headquarters. */
human('boss', 'wen_di', {
  body: { height: 1.9, shoulders: 0.38, build: 0.96 },
  colors: {
    main: 'violet',
    second: 'ink',
    trim: 'chrome',
    glow: 'glowCyan',
    skin: 'skin0',
    hair: 'white',
  },
  wear: [face, ponytail, coat, belt, lightPauldrons, arms, legs, coatSkirts, escort],
  moves: remembered(command),
  extras: [drone, hair, coatTails],
});

human('boss', 'purser', {
  body: { ...tall, height: 2.5, shoulders: 0.74, build: 1.5 },
  colors: { ...skin, main: 'teal', second: 'white', trim: 'amber', glow: 'glowCyan' },
  wear: [ghoul, cap, coat, belt, bigFists, legs, coatSkirts, neckCloth],
  moves: smash,
  extras: [scarf, coatTails],
});

human('boss', 'latecomer', {
  body: { ...giant, height: 2.3, build: 1.4 },
  colors: { ...skin, main: 'rot', second: 'cloth', trim: 'canvas', glow: 'glowGreen' },
  wear: [hulk, bigFists, stumps, luggage],
  moves: smash,
});
