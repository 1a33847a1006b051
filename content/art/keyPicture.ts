import { embers, fog, height, wash, width } from './kit/atmosphere';
import type { Drawing } from './kit/Drawing';
import { longShadow, road, rubble } from './kit/ground';
import { drawing } from './kit/shapes';
import { rimLight } from './kit/silhouette';
import { city, giant, heaven, type Land } from './land';
import type { Landmark } from './landmarks';
import { squad } from './squad';

export interface KeyPicture extends Land {
  readonly landmark: Landmark;
  /** Where the landmark stands, and its size. */
  readonly at: readonly [x: number, y: number, scale: number];
  /** The farthest first. */
  readonly people: readonly (readonly [name: keyof typeof squad, x: number, y: number, scale: number])[];
}

/** The squad on the road to the ruins, against the evening light. */
export function keyPicture(picture: KeyPicture): Drawing {
  const { seed, light, sun, landmark, at, people } = picture;
  const [sunX] = sun;
  const toSun = sunX < width / 2 ? -1 : 1;
  const [, haze] = light.middle;
  const [, dust] = light.near;
  const svg = [
    heaven(picture),
    city(picture, 'far', 990, 270),
    fog(820, 240, light.far[1], seed + 1, 0.6),
    giant(picture, landmark, at),
    fog(860, 200, light.fog, seed + 2, 0.8),
    city({ ...picture, seed: seed + 1 }, 'middle', 1040, 300, (x) => 0.34 + 1.2 * Math.abs(x - sunX / width)),
    fog(940, 180, light.fog, seed + 3, 0.8),
    city({ ...picture, seed: seed + 2 }, 'near', 1090, 420, (x) => (x < 0.1 || x > 0.9 ? 1 : 0.12)),
    road({ seed, from: 1060, sunX, colors: light.ground, light: light.rim }),
    rubble(seed + 3, [-20, width], () => 1060, 15, haze, light.rim),
    fog(990, 170, light.fog, seed + 4, 0.9),
    rubble(seed, [-20, width], () => 1122, 24, dust, light.rim),
    ...people.map(([, x, y, scale]) => longShadow(x, y, 120 * scale, sunX)),
    rimLight('rim', toSun, haze, '#7f9fb8', 0.6),
    rimLight('contour', toSun, light.rim, '#7f9fb8', 1, 1.1),
    ...people.map(
      ([name, x, y, scale]) =>
        `<g transform="translate(${x},${y}) scale(${scale})" filter="url(#contour)">${squad[name]}</g>`,
    ),
    fog(1150, 190, light.fog, seed + 5, 0.35),
    rubble(seed + 1, [-30, 150], (x) => 1330 - x * 0.1, 56, '#0b0e13', dust),
    rubble(seed + 2, [610, 780], (x) => 1300 - (x - 600) * 0.1, 56, '#0b0e13', dust),
    embers(seed, light.rim, [1000, 1360]),
    // Ground for the buttons.
    wash(1280, 387, [
      [0, '#0b1017', 0],
      [0.5, '#0b1017', 0.75],
      [1, '#0b1017', 0.95],
    ]),
  ];
  return drawing(width, height, svg.join(''));
}
