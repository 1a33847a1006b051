import { pictures } from './kit/Drawing';
import { each } from './kit/icons';
import { digit, digitStrip, type Lettering } from './kit/lettering';
import { paint } from './palette';

const amber = (size: number): Lettering => ({ size, fill: paint('gold'), outline: '#5a2503' });
const steel = (size: number): Lettering => ({ size, fill: paint('steelLight'), outline: '#22313f' });

/** File names that end in their digit. */
function digits(prefix: string, from = 0, to = 9): Record<string, number> {
  return Object.fromEntries(Array.from({ length: to - from + 1 }, (_, i) => [prefix + (from + i), from + i]));
}

/** Upper or lower half of a large digit: the two slide in from either side. */
function half(number: number, part: 'top' | 'bottom') {
  const whole = digit(number, 90, 124, amber(120));
  const shift = part === 'top' ? 0 : -62;
  return { ...whole, height: 62, svg: `<g transform="translate(0,${shift})">${whole.svg}</g>` };
}

pictures('uiRes/common2', {
  fclip_battle_num: digitStrip(36, 52, amber(52)),
  ...each(digits('ty_fclip_VIP_'), (n) => digit(n, 20, 28, amber(28))),
  '3_top': half(3, 'top'),
  '3_bottom': half(3, 'bottom'),
  '2_top': half(2, 'top'),
  '2_bottom': half(2, 'bottom'),
  '1_top': half(1, 'top'),
  '1_bottom': half(1, 'bottom'),
});
pictures(
  'uiRes/neutralBossCopy',
  each(digits('fclip_climb_'), (n) => digit(n, 34, 44, steel(46))),
);
pictures(
  'uiRes/ride',
  each(digits('img_carfont_lv'), (n) => digit(n, 44, 60, amber(60))),
);
pictures(
  'uiRes/shop',
  each(digits('fclip_vip_upgrade_'), (n) => digit(n, 84, 116, amber(120))),
);
pictures(
  'uiRes/login',
  // the first hero's number is in the second picture
  each(digits('fclip_unlock_0', 2, 6), (n) => digit(n - 1, 60, 80, amber(84))),
);
