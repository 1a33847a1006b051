import { afterglow } from './daylight';
import { fog, gradient, shine, wash, washAcross } from './kit/atmosphere';
import { pictures } from './kit/Drawing';
import { glyph, signs } from './kit/icons';
import { drawing } from './kit/shapes';
import { city, heaven, type Land } from './land';
import { color, paint } from './palette';

/** Where each of them once worked. */
signs('uiRes/neutralBossCopy', {
  group_1: 'monster-grasp',
  group_2: 'film-projector',
  group_3: 'spectacles',
  group_4: 'milk-carton',
  group_5: 'key-lock',
  group_6: 'cooking-pot',
  group_7: 'sofa',
  group_8: 'paw',
  group_9: 'umbrella',
  group_10: 'microphone',
  group_11: 'whistle',
  group_12: 'sewing-needle',
  group_13: 'boots',
});

const [width, height] = [702, 330];
const land: Land = { seed: 52, light: afterglow, sun: [560, 880] };
const horizon = 230;

/** A street lamp and the ring of light under it, in which the boss stands. */
const spotlight = (x: number) =>
  `<path d="M${x + 92},${horizon + 66}V22Q${x + 92},6 ${x + 70},6H${x + 30}" fill="none" stroke="#10161e" stroke-width="7"/>` +
  `<path d="M${x + 8},4H${x + 46}L${x + 40},16H${x + 14}Z" fill="#ffe9b0"/>` +
  `${gradient('cone', [
    [0, '#ffe2a0', 0.5],
    [1, '#ffe2a0', 0.04],
  ])}<path d="M${x + 12},16H${x + 42}L${x + 128},${horizon + 72}H${x - 88}Z" fill="url(#cone)"/>` +
  shine(x + 20, horizon + 66, 130, 30, [
    [0, '#ffca85', 0.75],
    [0.6, '#c98a52', 0.35],
    [1, '#c98a52', 0],
  ]);

pictures(
  'uiRes/neutralBossCopy',
  {
    'street.jpg': drawing(
      width,
      height,
      `<g transform="translate(0,${horizon - 950})">${heaven(land)}${city(land, 'far', 960, 150)}${city(land, 'middle', 965, 190, (x) => 0.35 + Math.abs(x - 0.6))}</g>` +
        fog(horizon - 80, 120, afterglow.fog, 8, 0.55) +
        wash(horizon, height - horizon, [
          [0, '#6b4640'],
          [0.3, '#3b2c31'],
          [1, '#141820'],
        ]) +
        spotlight(112) +
        washAcross(width, height, [
          [0, color.ink, 0],
          [0.34, color.ink, 0.05],
          [0.5, color.ink, 0.78],
          [1, color.ink, 0.9],
        ]),
    ),
  },
  { atlas: null },
);

/** One of six seats of a fight: taken, or free. */
pictures('uiRes/neutralBossCopy', {
  seat_taken: drawing(34, 34, glyph('person', 0, 0, 34, paint('brass'))),
  seat_free: drawing(34, 34, glyph('person', 0, 0, 34, '#3c556d')),
});
