import type { Paint } from '../../../content/kit/paint';
import type { Floor, Ground, Place } from '../../../content/maps/kit/MapDraft';
import { isIn } from '../Terrain';
import type { GroundPainter } from './GroundPainter';
import { grain, waves } from './noise';

/** Paints of loose ground, from its hollows to its crests. */
const soils: Partial<Record<Ground, readonly [Paint, Paint, Paint]>> = {
  dust: ['dustDark', 'dust', 'dustLight'],
  mud: ['mud', 'dustDark', 'dustDark'],
  gravel: ['rockDark', 'concreteDark', 'rock'],
  grass: ['oliveDark', 'grass', 'grass'],
};
export const isSoil = (ground: Ground): boolean => soils[ground] !== undefined;

/** Length of the facets. */
const facet = 1.3;
/** Ground beyond the grid, in cells: the view never ends at a void. */
export const surroundings = 14;

/** Loose ground under everything, as facets; beyond the grid it rises to dunes. */
export function paintSoil(
  painter: GroundPainter,
  floors: readonly Floor[],
  size: readonly [number, number],
): void {
  const loose = floors.filter(({ ground, height }) => height === 0 && isSoil(ground));
  const covered = floors.filter(({ height }) => height > 0);
  const [columns, rows] = size.map((length) => Math.ceil((length + surroundings * 2) / facet)) as [
    number,
    number,
  ];
  const corner = (column: number, row: number): readonly [...Place, number] => {
    const x = (column + (grain(column, row, 1) - 0.5) * 0.6) * facet - surroundings;
    const y = (row + (grain(column, row, 2) - 0.5) * 0.6) * facet - surroundings;
    return [x, y, duneAt(x, y, size)];
  };
  for (let column = 0; column < columns; column++) {
    for (let row = 0; row < rows; row++) {
      const [a, b, c, d] = [
        corner(column, row),
        corner(column + 1, row),
        corner(column + 1, row + 1),
        corner(column, row + 1),
      ];
      const slants = grain(column, row, 3) < 0.5;
      for (const [i, facet] of (slants
        ? [
            [a, b, c],
            [a, c, d],
          ]
        : [
            [a, b, d],
            [b, c, d],
          ]
      ).entries()) {
        if (covered.some(({ rect }) => facet.every(([x, y]) => isIn(rect, x, y)))) continue;
        const x = facet.reduce((sum, [value]) => sum + value / 3, 0);
        const y = facet.reduce((sum, [, value]) => sum + value / 3, 0);
        const rise = facet.reduce((most, [, , height]) => Math.max(most, height), 0);
        const paint = paintAt(loose, x, y);
        const shade = 0.3 + (waves(x / 5, y / 5, 4) - 0.5) * 0.16 + (grain(column, row, 5 + i) - 0.5) * 0.1;
        painter.slope(facet, paint, shade - rise * 0.02);
      }
    }
  }
}

/** Paint of the ground at a place: the borders between kinds are ragged. */
function paintAt(floors: readonly Floor[], x: number, y: number): Paint {
  const [offX, offY] = [waves(x / 2, y / 2, 6) - 0.5, waves(x / 2, y / 2, 7) - 0.5];
  const floor = floors.findLast(({ rect }) => isIn(rect, x + offX * 2.4, y + offY * 2.4));
  const paints = soils[floor?.ground ?? 'dust'] ?? ['dust', 'dust', 'dust'];
  const height = waves(x / 4, y / 4, 8) * 0.75 + grain(x, y, 9) * 0.25;
  return paints[height < 0.36 ? 0 : height < 0.66 ? 1 : 2];
}

/** The ground is level on the grid and a little beyond. */
function duneAt(x: number, y: number, [columns, rows]: readonly [number, number]): number {
  const away = Math.max(-x, -y, x - columns, y - rows);
  return away < 2 ? 0 : (away - 2) * 0.22 * waves(x / 3.5, y / 3.5, 10);
}
