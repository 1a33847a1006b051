import { human } from './kit/human';
import { command } from './kit/moves/command';
import { rifle } from './kit/moves/rifle';
import { shield } from './kit/moves/shield';
import { claws, remembered, smash } from './kit/moves/wild';
import { coatSkirts } from './kit/parts/cloth';
import { escort } from './kit/parts/drone';
import { cap, fieldHelmet } from './kit/parts/folk';
import { clawedArms, gaunt, ghoul, tornLegs } from './kit/parts/ghoul';
import { cowl } from './kit/parts/heads';
import { arms, bigFists, legs } from './kit/parts/limbs';
import { crate, waterBottle } from './kit/parts/trades';
import { belt, coat, jacket } from './kit/parts/trunk';
import { longRifle, rifleGrip, rifleMuzzle, towerShield } from './kit/parts/weapons';
import { coatTails, drone } from './kit/rigs/hanging';

// The dead, who wear what they wore at work.

const dead = { skin: 'flesh', hair: 'hairDark', glow: 'glowGreen' } as const;

human('monster', 'walker', {
  body: { height: 1.74, shoulders: 0.38, build: 1, head: 1.04, arms: 1.14 },
  colors: { ...dead, main: 'rot', second: 'steel', trim: 'woodDark' },
  wear: [ghoul, gaunt, clawedArms, tornLegs],
  moves: claws,
});

human('monster', 'security', {
  body: { height: 1.84, shoulders: 0.48, build: 1.12 },
  colors: { ...dead, main: 'steelDark', second: 'ink', trim: 'yellow' },
  wear: [ghoul, cap, gaunt, clawedArms, tornLegs, towerShield],
  moves: remembered(shield),
});

human('monster', 'porter', {
  body: { height: 1.9, shoulders: 0.62, build: 1.34, arms: 1.16 },
  colors: { ...dead, main: 'rot', second: 'brick', trim: 'amber' },
  wear: [ghoul, gaunt, bigFists, tornLegs, crate],
  moves: smash,
});

human('monster', 'carrier', {
  body: { height: 1.7, shoulders: 0.4, build: 1.04 },
  colors: { ...dead, main: 'rot', second: 'teal', trim: 'white', glow: 'glowCyan' },
  wear: [ghoul, gaunt, clawedArms, tornLegs, waterBottle],
  moves: claws,
});

human('monster', 'patrol', {
  body: { height: 1.76, shoulders: 0.42, build: 1 },
  colors: { ...dead, main: 'oliveDark', second: 'khaki', trim: 'rust', glow: 'glowRed' },
  wear: [ghoul, fieldHelmet, jacket, belt, arms, legs, longRifle],
  moves: remembered(rifle),
  grip: rifleGrip,
  muzzle: rifleMuzzle,
});

/** Alive, and tired of the lamps. */
human('monster', 'lights_out', {
  body: { height: 1.8, shoulders: 0.4, build: 1 },
  colors: { ...dead, main: 'ink', second: 'asphalt', trim: 'steel', skin: 'skin2', glow: 'glowRed' },
  wear: [cowl, coat, belt, arms, legs, coatSkirts, escort],
  moves: remembered(command),
  extras: [drone, coatTails],
});
