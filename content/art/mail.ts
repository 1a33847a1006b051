import { gradient } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { icon } from './kit/icons';
import { drawing, rect, sliced } from './kit/shapes';
import { color } from './palette';

const [size, fold] = [96, 26];

/** A sheet that somebody has folded and carried: bone paper with a bent corner. */
const sheet = sliced(
  size,
  size,
  `${fold + 4},${fold + 4},24,24`,
  gradient('sheet', [
    [0, '#efe6cf'],
    [1, '#ddd1b4'],
  ]) +
    `<path d="M0,0H${size - fold}L${size},${fold}V${size}H0Z" fill="url(#sheet)"/>` +
    `<path d="M${size - fold},0V${fold}H${size}Z" fill="#bfb08c"/>` +
    rect(0, size - 3, size, 3, '#b7a883'),
);

pictures('uiRes/Email', {
  paper: sheet,
  img_mail_a: icon('scroll-unfurled', color.caption, 64),
  img_icon_53: icon('envelope', color.gold, 64),
  attached: icon('paper-clip', color.bone, 40),
  stamp: drawing(
    96,
    96,
    `<g fill="none" stroke="#9c4a35" stroke-opacity="0.55" stroke-width="3"><circle cx="48" cy="48" r="42"/><circle cx="48" cy="48" r="31" stroke-width="1.5"/></g>` +
      `<text x="48" y="57" font-size="26" text-anchor="middle" fill="#9c4a35" fill-opacity="0.6">黎明</text>`,
  ),
});
