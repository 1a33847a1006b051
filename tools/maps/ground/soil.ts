import type { Paint } from '../../../content/kit/paint';
import type { Floor, Ground, Place } from '../../../content/maps/kit/MapDraft';
import { isIn, type Terrain } from '../Terrain';
import type { GroundPainter } from './GroundPainter';
import { grain, waves } from './noise';

/** Paints of loose ground: of most of it, of patches, and where it runs out into the dust. */
const soils: Partial<Record<Ground, readonly [Paint, Paint, Paint]>> = {
  dust: ['dust', 'dustLight', 'dust'],
  mud: ['mud', 'dustDark', 'dustDark'],
  gravel: ['rock', 'rockDark', 'dustDark'],
  grass: ['grass', 'dust', 'dust'],
  salt: ['plaster', 'bone', 'concrete'],
};
export const isSoil = (ground: Ground): boolean => soils[ground] !== undefined;

/** Length of the facets. */
const facet = 1.15;
/** Ground beyond the grid, in cells: the view never ends at a void. */
export const surroundings = 14;

type Corner = readonly [...Place, height: number];

/** Loose ground under everything, as facets. */
export function paintSoil(
  painter: GroundPainter,
  floors: readonly Floor[],
  terrain: Terrain,
  size: readonly [columns: number, rows: number],
): void {
  const loose = floors.filter(({ ground, height }) => height === 0 && isSoil(ground));
  const raised = floors.filter(({ height }) => height > 0);
  const [columns, rows] = size.map((length) => Math.ceil((length + surroundings * 2) / facet));
  const corner = (column: number, row: number): Corner => {
    const x = (column + (grain(column, row, 1) - 0.5) * 0.6) * facet - surroundings;
    const y = (row + (grain(column, row, 2) - 0.5) * 0.6) * facet - surroundings;
    return [x, y, terrain.duneAt([x, y])];
  };
  for (let column = 0; column < (columns ?? 0); column++) {
    for (let row = 0; row < (rows ?? 0); row++) {
      const [a, b] = [corner(column, row), corner(column + 1, row)];
      const [c, d] = [corner(column + 1, row + 1), corner(column, row + 1)];
      const paint = paintAt(loose, (a[0] + c[0]) / 2, (a[1] + c[1]) / 2);
      const halves =
        grain(column, row, 3) < 0.5
          ? [
              [a, b, c],
              [a, c, d],
            ]
          : [
              [a, b, d],
              [b, c, d],
            ];
      for (const [i, half] of halves.entries()) {
        if (raised.some(({ rect }) => half.every(([x, y]) => isIn(rect, x, y)))) continue;
        const uneven = (grain(column, row, 5 + i) - 0.5) * 0.07;
        painter.slope(
          half,
          paint,
          half.map((place) => shadeAt(place) + uneven),
        );
      }
    }
  }
}

/** Hollows are darker than crests. */
const shadeAt = ([x, y, height]: Corner): number =>
  0.42 - waves(x / 6, y / 6, 4) * 0.2 - waves(x / 1.7, y / 1.7, 11) * 0.08 - height * 0.05;

/** Paint at a place: the borders between kinds of ground are ragged, and soft. */
function paintAt(floors: readonly Floor[], x: number, y: number): Paint {
  const off = (seed: number): number => (waves(x / 2, y / 2, seed) - 0.5) * 2.4;
  const [overX, overY] = [x + off(6), y + off(7)];
  const floor = floors.findLast(({ rect }) => isIn(rect, overX, overY));
  const [most, patches, rim] = soils[floor?.ground ?? 'dust'] ?? ['dust', 'dust', 'dust'];
  const [left, top, width, depth] = floor?.rect ?? [0, 0, 0, 0];
  const inside = Math.min(overX - left, overY - top, left + width - overX, top + depth - overY);
  if (inside < 1.3) return rim;
  return waves(x / 3, y / 3, 8) + grain(x, y, 9) * 0.25 > 0.92 ? patches : most;
}
