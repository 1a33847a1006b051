import { pictures } from './kit/Drawing';
import { icon } from './kit/icons';
import { digitStrip } from './kit/lettering';
import { color, paint } from './palette';

/** Icons of the controls page. */
export const samples = pictures('uiRes/samples', {
  button: icon('click', color.gold),
  text: icon('quill-ink', color.gold),
  motion: icon('settings-knobs', color.gold),
  paint: icon('paint-roller', color.gold),
  battle: icon('crossed-swords', color.gold),
  diamond: icon('gems', color.energy),
  coin: icon('two-coins', color.gold),
  medal: icon('medal', color.amber),
  gift: icon('gift-trap', color.gold),
  calendar: icon('calendar', color.gold),
  shop: icon('shop', color.gold),
  soldier: icon('visored-helm'),
  gunner: icon('targeting'),
  machine: icon('robot-helmet'),
  sword: icon('broadsword'),
  gun: icon('bolter-gun'),
  potion: icon('health-potion'),
  gene: icon('dna2'),
  gems: icon('gems'),
  armor: icon('chest-armor'),
  ring: icon('ring'),
  boots: icon('boots'),
  chest: icon('locked-chest'),
  digits: digitStrip(34, 48, { size: 48, fill: paint('gold'), outline: '#5a2503' }),
});
