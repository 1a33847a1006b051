import { dusk } from '../daylight';
import { fog, gradient, shine, wash, washAcross } from '../kit/atmosphere';
import { pictures } from '../kit/Drawing';
import { lot } from '../kit/light';
import { drawing } from '../kit/shapes';
import { city, heaven, type Land } from '../land';
import { color } from '../palette';

/** Where a guild meets its boss: in the light of its own lorries. */

const [width, height] = [702, 630];
const land: Land = { seed: 61, light: dusk, sun: [196, 800] };
const horizon = 372;

/** Headlights that come from beyond the picture's edge. */
const headlight = (x: number, y: number, to: readonly [number, number]) =>
  `${gradient(
    `beam${x}`,
    [
      [0, '#fff0c4', 0.7],
      [1, '#fff0c4', 0],
    ],
    `gradientUnits="userSpaceOnUse" x1="${x}" y1="${y}" x2="${to[0]}" y2="${to[1]}"`,
  )}<path d="M${x},${y - 5}L${to[0]},${to[1] - 76}V${to[1] + 60}L${x},${y + 5}Z" fill="url(#beam${x})"/>${shine(
    x,
    y,
    34,
    26,
    [
      [0, '#fffbe8'],
      [0.4, '#ffe2a0', 0.7],
      [1, '#ffe2a0', 0],
    ],
  )}`;

/** Somebody seen from behind, with what he has brought; its feet are at `y`. */
const comrade = (x: number, y: number, size: number, seed: number) => {
  const at = (dx: number, dy: number) => `${(x + dx * size).toFixed(1)},${(y - dy * size).toFixed(1)}`;
  const body = `M${at(-11, 0)}L${at(-13, 34)}L${at(-17, 38)}L${at(-15, 62)}L${at(-6, 68)}L${at(-6, 73)}L${at(-10, 77)}L${at(-10, 87)}L${at(-5, 93)}L${at(5, 93)}L${at(10, 87)}L${at(10, 77)}L${at(6, 73)}L${at(6, 68)}L${at(15, 62)}L${at(17, 38)}L${at(13, 34)}L${at(11, 0)}L${at(3, 0)}L${at(1, 30)}L${at(-1, 30)}L${at(-3, 0)}Z`;
  const kind = Math.floor(lot(seed) * 4);
  const tool = [
    `M${at(16, 44)}L${at(30, 104)}`,
    `M${at(-15, 46)}L${at(-26, 96)}`,
    `M${at(12, 58)}L${at(24, 76)}L${at(20, 100)}`,
    `M${at(-12, 56)}L${at(12, 66)}`,
  ][kind];
  return (
    `<path d="${tool}" stroke="#0b0f15" stroke-width="${5 * size}" fill="none"/>` +
    `<path d="${body}" fill="#0e131a"/>` +
    `<path d="M${at(10, 78)}L${at(10, 87)}L${at(5, 93)}L${at(-5, 93)}M${at(-15, 62)}L${at(-6, 68)}M${at(6, 68)}L${at(15, 62)}L${at(17, 38)}" fill="none" stroke="#ffb45c" stroke-opacity="0.85" stroke-width="${2 * size}"/>`
  );
};

pictures(
  'uiRes/guild',
  {
    'boss_ground.jpg': drawing(
      width,
      height,
      `<g transform="translate(0,${horizon - 950})">${heaven(land)}${city(land, 'far', 958, 150)}${city(land, 'middle', 965, 150, (x) => 0.3 + Math.abs(x - 0.3))}</g>${fog(horizon - 90, 130, dusk.fog, 4, 0.6)}${wash(
        horizon,
        height - horizon,
        [
          [0, '#8a6446'],
          [0.35, '#4a3a34'],
          [1, '#12171f'],
        ],
      )}${headlight(6, 470, [360, 340])}${headlight(430, 476, [90, 330])}${shine(200, 512, 230, 46, [
        [0, '#ffdf9e', 0.65],
        [0.6, '#e0a25c', 0.25],
        [1, '#e0a25c', 0],
      ])}${washAcross(width, height, [
        [0.4, color.ink, 0],
        [0.62, color.ink, 0.8],
        [1, color.ink, 0.92],
      ])}`,
    ),
  },
  { atlas: null },
);

/** Who has come already, before the boss's feet. */
pictures('uiRes/guild', {
  boss_crowd: drawing(
    420,
    130,
    [26, 82, 134, 190, 246, 300, 352, 398]
      .map((x, i) => comrade(x, 142 + lot(i + 5) * 14, 1 + lot(i + 9) * 0.24, i * 3 + 2))
      .join(''),
  ),
});
