import { gradient } from '../kit/atmosphere';
import { pictures } from '../kit/Drawing';
import { cut, drawing, foot, sliced } from '../kit/shapes';
import { color, paint } from '../palette';

/** The way along which the guild's boxes bring more and more. */

const cable =
  '<path d="M16,96Q56,92 70,56T124,16" fill="none" stroke="#05080c" stroke-width="13" stroke-linecap="round"/>' +
  `${gradient('lit', [
    [0, '#ffe2a0'],
    [1, '#f08a28'],
  ])}<path d="M16,96Q56,92 70,56T124,16" fill="none" stroke="url(#lit)" stroke-width="6" stroke-linecap="round"/>` +
  '<path d="M16,96Q56,92 70,56T124,16" fill="none" stroke="#fff7dc" stroke-width="2" stroke-dasharray="2 12" stroke-linecap="round"/>';

pictures('uiRes/guild1', {
  /** Between two steps, from the lower to the upper. */
  clip_feat_02: drawing(141, 111, cable),
  /** Around a step that can be taken. */
  clip_feat_03: sliced(
    66,
    66,
    '21,21,21,21',
    cut([0, 0, 66, 66, 14], { line: '#ffb24a', lineWidth: 9, opacity: 0.28 }) +
      cut([3, 3, 60, 60, 12], { line: '#ffd58a', lineWidth: 4 }),
  ),
  ty_btn_02: sliced(
    72,
    72,
    '18,18,18,18',
    cut([0, 0, 72, 72, 14], { fill: paint('amberDark'), line: color.amber }) +
      foot([0, 0, 72, 72, 14], 4, { fill: color.amber }),
  ),
  ty_btn_02_bg: sliced(72, 72, '18,18,18,18', cut([0, 0, 72, 72, 14], { fill: '#121a24', line: '#2f4256' })),
});
