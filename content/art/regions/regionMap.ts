import { mapEdge, mapSize, routeOf } from '../../tables/kit/road/route';
import { stops } from '../kit/atmosphere';
import { stroke, through } from '../kit/fromAbove';
import { glyph } from '../kit/icons';
import { letters } from '../kit/lettering';
import { rect } from '../kit/shapes';
import type { Point } from '../kit/silhouette';
import { terrain } from '../kit/terrain';
import { color } from '../palette';
import type { Ground, Way } from './Ground';

const { width, height } = mapSize;

/** The stages of each place of a region. */
const stretches = [
  [0, 4],
  [4, 8],
  [8, 10],
] as const;

/** A place lies beside its stages, on the side that has more room. */
function placeOf(route: readonly Point[], [from, to]: readonly [number, number]): Point {
  const stages = route.slice(from, to);
  const x = stages.reduce((sum, stage) => sum + stage[0], 0) / stages.length;
  const [top, bottom] = [Math.min(...stages.map(([, y]) => y)), Math.max(...stages.map(([, y]) => y))];
  return [
    Math.round(x),
    Math.round(top + bottom > height ? Math.max(330, top - 230) : Math.min(1330, bottom + 200)),
  ];
}

function wayOf(chapter: number): Way {
  const route = routeOf(chapter).map(([x, y]): Point => [x + mapEdge, y]);
  const [first, second, third] = stretches;
  return { route, places: [placeOf(route, first), placeOf(route, second), placeOf(route, third)] };
}

/** A silhouette over the name of a place, as a hand has drawn them on the map. */
function sign(icon: string, name: string, [x, y]: Point): string {
  const lettering = { size: 34, fill: '#ffe9c4', outline: color.ink };
  return (
    `<circle cx="${x}" cy="${y}" r="120" fill="url(#spot)"/>` +
    glyph(icon, x - 44, y - 70, 88, '#ffe9c4') +
    letters(name, x, y + 56, lettering, 'middle')
  );
}

/** Lines by which people find a place on a map. */
const grid = (step: number): string => {
  const upright = Array.from(
    { length: Math.floor(width / step) },
    (_, i) => `M${(i + 1) * step},0V${height}`,
  );
  const across = Array.from({ length: Math.floor(height / step) }, (_, i) => `M0,${(i + 1) * step}H${width}`);
  return stroke([...upright, ...across].join(''), 1.5, '#ffe9c4', 0.09);
};

/** A region of the road as a map: its ground, what stands there, the old road, and the names of its places. */
export function regionMap(chapter: number, ground: Ground, places: readonly string[]): string {
  const way = wayOf(chapter);
  const road = through([
    [-40, way.route[0]?.[1] ?? 0],
    ...way.route,
    [width + 40, way.route.at(-1)?.[1] ?? 0],
  ]);
  const spot = `<radialGradient id="spot">${stops([
    [0, color.ink, 0.62],
    [0.55, color.ink, 0.4],
    [1, color.ink, 0],
  ])}</radialGradient>`;
  return [
    terrain(width, height, { ...ground, seed: chapter * 3 + 1, shaping: ground.shaping?.(way) ?? '' }),
    stroke(road, 34, '#120d08', 0.32),
    stroke(road, 22, '#d9b27a', 0.2),
    ground.things(way),
    rect(0, 0, width, height, '#0d131b24'),
    grid(215),
    spot,
    ...way.places.map((at, i) => sign(ground.signs[i] ?? '', places[i] ?? '', at)),
  ].join('');
}
