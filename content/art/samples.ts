import { pictures } from './kit/Drawing';
import { glyph } from './kit/icons';
import { drawing } from './kit/shapes';
import { color } from './palette';

const icon = (name: string, fill: string = color.bone) => drawing(64, 64, glyph(name, 0, 0, 64, fill));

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
});
