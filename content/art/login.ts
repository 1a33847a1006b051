import { pictures, repeat } from './kit/Drawing';
import { icon } from './kit/icons';
import { glow } from './kit/light';
import { circle, drawing } from './kit/shapes';
import { color } from './palette';
import { ui } from './ui';

const lampSize = 36;

/** Lamps of a server: red, yellow, green, and one that is out. */
const lamps = [color.loss, color.gold, color.gain, ''].map((tint, i) => {
  const x = i * lampSize + lampSize / 2;
  const y = lampSize / 2;
  if (!tint) return circle(x, y, 8, { fill: '#10171f', line: color.caption });
  return (
    glow(x, y, 16, tint, 0.6) +
    circle(x, y, 8, { fill: tint }) +
    circle(x - 2, y - 2.5, 2.6, { fill: '#fff', opacity: 0.75 })
  );
});

/** Pictures of the login screens. */
export const login = pictures('uiRes/loginPre', {
  lamp: { ...drawing(lamps.length * lampSize, lampSize, lamps.join('')), frames: lamps.length },
  tick: icon('check-mark', color.gain, 40),
  back: icon('return-arrow', color.gold),
  notice: icon('megaphone', color.gold),
  forum: icon('conversation', color.gold),
});

/** The login shows before the atlas of these is there. */
repeat('res/atlas/uiRes/loginPre.atlas', [
  ui.shade,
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
