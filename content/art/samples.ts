import { dust } from './daylight';
import { fog, wash } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { rubble } from './kit/ground';
import { icon } from './kit/icons';
import { digitStrip } from './kit/lettering';
import { drawing } from './kit/shapes';
import { city, heaven, type Land } from './land';
import { color, paint } from './palette';

/** Icons of the controls page. */
export const samples = pictures('uiRes/samples', {
  button: icon('click', color.gold),
  bag: icon('knapsack', color.gold),
  text: icon('quill-ink', color.gold),
  motion: icon('settings-knobs', color.gold),
  paint: icon('paint-roller', color.gold),
  battle: icon('crossed-swords', color.gold),
  map: icon('treasure-map', color.gold),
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

/** A field before the ruins, for figures that fight. */
const field: Land = { seed: 8, light: dust, sun: [480, 480] };
const battlefield = [
  heaven(field),
  city(field, 'far', 610, 200),
  fog(480, 160, dust.fog, 5, 0.8),
  city({ ...field, seed: 9 }, 'middle', 630, 190),
  wash(620, 714, [
    [0, '#c49c5c'],
    [0.25, '#7d6443'],
    [1, '#2b251d'],
  ]),
  fog(560, 130, dust.fog, 7, 0.8),
  rubble(3, [-20, 750], () => 690, 26, '#5e4a33', dust.rim),
];

pictures('uiRes/samples', { 'battlefield.jpg': drawing(750, 1334, battlefield.join('')) }, { atlas: null });
