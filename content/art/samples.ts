import { pictures } from './kit/Drawing';
import { icon } from './kit/icons';
import { digitStrip } from './kit/lettering';
import { keyPicture } from './kit/scenery';
import { color, paint } from './palette';

/** Icons of the controls page. */
export const samples = pictures('uiRes/samples', {
  button: icon('click', color.gold),
  bag: icon('knapsack', color.gold),
  text: icon('quill-ink', color.gold),
  motion: icon('settings-knobs', color.gold),
  battle: icon('crossed-swords', color.gold),
  diamond: icon('gems', color.energy),
  coin: icon('two-coins', color.gold),
  medal: icon('medal', color.amber),
  power: icon('battle-gear', color.gold),
  gift: icon('gift-trap', color.gold),
  calendar: icon('calendar', color.gold),
  shop: icon('shop', color.gold),
  lock: icon('padlock', color.caption),
  soldier: icon('visored-helm'),
  gunner: icon('targeting'),
  machine: icon('robot-helmet'),
  hunter: icon('hood'),
  sword: icon('broadsword'),
  gun: icon('bolter-gun'),
  potion: icon('health-potion'),
  gene: icon('dna2'),
  gems: icon('gems'),
  gears: icon('gears'),
  armor: icon('chest-armor'),
  greaves: icon('leg-armor'),
  wing: icon('winged-leg'),
  ring: icon('ring'),
  necklace: icon('necklace'),
  boots: icon('boots'),
  processor: icon('processor'),
  isotope: icon('radioactive'),
  vial: icon('vial'),
  bandage: icon('bandage-roll'),
  battery: icon('battery-pack'),
  eye: icon('cyber-eye'),
  mecha: icon('mecha-head'),
  jetpack: icon('jetpack'),
  chest: icon('locked-chest'),
  charge: icon('energise'),
  ingot: icon('metal-bar'),
  pills: icon('medicines'),
  digits: digitStrip(34, 48, { size: 48, fill: paint('gold'), outline: '#5a2503' }),
});

pictures(
  'uiRes/samples',
  {
    'battlefield.jpg': keyPicture(750, 1334, {
      seed: 8,
      sky: ['#54707c', '#8d8a74', '#b08a5e'],
      ground: '#3a3226',
      horizon: 0.45,
    }),
  },
  { atlas: null },
);
