import { pictures } from './kit/Drawing';
import { circle, drawing } from './kit/shapes';
import { color, paint } from './palette';

/** Marks at the four sides of the stick's field. */
const arrows = [0, 90, 180, 270]
  .map((angle) => `<path d="M84,22L96,10L108,22" transform="rotate(${angle},96,96)"/>`)
  .join('');

/** The joystick: its field, and the knob under the finger. */
export const rocker = pictures('uiRes/rocker', {
  img_rod_a: drawing(
    192,
    192,
    `${circle(96, 96, 94, { fill: '#0b1017', line: color.edgeBright, lineWidth: 3, opacity: 0.5 })}
    ${circle(96, 96, 58, { line: color.edgeBright, opacity: 0.35 })}
    <g fill="none" stroke="${color.amber}" stroke-width="5" stroke-opacity="0.85">${arrows}</g>`,
  ),
  img_rod_b: drawing(
    88,
    88,
    `${circle(44, 44, 42, { fill: paint('steelLight'), line: color.ink, lineWidth: 3 })}
    ${circle(44, 44, 28, { fill: paint('amber'), line: '#00000066' })}`,
  ),
});
