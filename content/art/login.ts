import { pictures, repeat } from './kit/Drawing';
import { icon } from './kit/icons';
import { circle, drawing } from './kit/shapes';
import { color } from './palette';
import { ui } from './ui';

/** Lamp of a server: red, yellow, green, grey. Its fill tells the states apart without their colours. */
const lamps = [
  { fill: color.loss, share: 1 },
  { fill: color.gold, share: 0.6 },
  { fill: color.gain, share: 0.3 },
  { fill: '#7d8b99', share: 0 },
];

/** Pictures of the login screens. */
export const login = pictures('uiRes/loginPre', {
  lamp: {
    ...drawing(
      lamps.length * 32,
      32,
      lamps.map(({ fill }, i) => circle(i * 32 + 16, 16, 9, { fill })).join(''),
    ),
    frames: lamps.length,
  },
  tick: icon('check-mark', color.gain, 40),
  back: icon('return-arrow', color.gold),
  notice: icon('megaphone', color.gold),
  forum: icon('conversation', color.gold),
});

/** The login shows before the atlas of these is there. */
repeat('res/atlas/uiRes/loginPre.atlas', [
  ui.popup,
  ui.accent,
  ui.closeButton,
  ui.primaryButton,
  ui.button,
  ui.input,
  ui.checkBox,
  ui.tab,
  ui.tip,
  ui.row,
  ui.selectedRow,
  ui.pill,
]);
