import { worldPlaces } from '../../tables/kit/road/worldPlaces';
import { blurred } from '../kit/atmosphere';
import { crownsOf, rowsOf, stroke, through } from '../kit/fromAbove';
import { glyph } from '../kit/icons';
import type { Point } from '../kit/silhouette';
import { terrain } from '../kit/terrain';
import { grounds } from './grounds';

export const worldSize = { width: 2280, height: 1667 } as const;

/** Middles of the regions: their names are 245 × 47. */
const middles = worldPlaces.map(([x, y]): Point => [x + 122, y + 24]);

/** Coasts: the sea lies in the north-west and between the two lands. */
const land = () => {
  const [white, coast] = ['#fff', '#000'];
  return (
    stroke(
      through([
        [-100, 260],
        [180, 420],
        [420, 330],
        [760, 250],
        [1100, 120],
        [1300, -80],
      ]),
      300,
      coast,
    ) +
    stroke(
      through([
        [1980, -80],
        [1850, 420],
        [1900, 830],
        [1930, 1200],
        [1800, 1750],
      ]),
      210,
      coast,
    ) +
    middles
      .map(([x, y]) => `<ellipse cx="${x}" cy="${y}" rx="150" ry="120" fill="${white}" fill-opacity="0.3"/>`)
      .join('')
  );
};

/** What each region is known for, over its own colour. */
function region(middle: Point, i: number): string {
  const { colors = [], signs } = grounds[i] ?? {};
  const [x, y] = middle;
  const tint = `<ellipse cx="${x}" cy="${y}" rx="170" ry="140" fill="${colors[3] ?? '#888888'}" fill-opacity="0.5"/>`;
  const sign = signs?.[[0, 2, 2, 0, 1, 2, 2, 0, 0, 2, 2, 1, 0][i] ?? 0] ?? 'island';
  return (
    blurred(tint, 34) +
    (i === 1 || i === 7 || i === 11
      ? rowsOf({
          seed: 200 + i,
          at: middle,
          reach: [150, 130],
          size: [20, 15],
          gap: 0.5,
          turn: 12 * i,
          height: 5,
          colors: ['#6a6762', '#7d766a', '#565a5e'],
        })
      : crownsOf({
          seed: 200 + i,
          at: middle,
          reach: [170, 150],
          size: 6,
          count: 70,
          colors: [colors[1] ?? '#333333', colors[2] ?? '#444444'],
        })) +
    `<circle cx="${x}" cy="${y + 72}" r="44" fill="#0d131b" fill-opacity="0.42"/>${glyph(sign, x - 31, y + 41, 62, '#ffe9c4')}`
  );
}

/** Both lands with the road through them. */
export function worldMap(): string {
  const { width, height } = worldSize;
  const road = through(middles);
  return [
    terrain(width, height, {
      seed: 15,
      grain: 0.0034,
      colors: ['#173440', '#2d4142', '#54503c', '#7b6748', '#a88a62'],
      shaping: land(),
    }),
    ...middles.map(region),
    stroke(road, 12, '#120d08', 0.45),
    stroke(road, 5, '#ffd489', 0.75, 'stroke-dasharray="3 17"'),
  ].join('');
}
