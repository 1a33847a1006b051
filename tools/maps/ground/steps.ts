import type { Floor, MapDraft, Place, Rect } from '../../../content/maps/kit/MapDraft';
import { levelsOf } from '../Terrain';
import type { GroundPainter } from './GroundPainter';
import { cornersOf } from './pavement';

/** Width of the bright edge of a tread. */
const edge = 0.05;

/** Sides of terraces and the treads that lead up to them. */
export function paintSteps(painter: GroundPainter, { floors, stairs }: MapDraft): void {
  for (const floor of floors) if (floor.height > 0) paintEdge(painter, floor);
  for (const stair of stairs) {
    const treads = levelsOf(stair);
    for (const [i, { rect, height }] of treads.entries()) {
      const next = treads[i + 1];
      const [x, y, width, depth] = rect;
      painter.shape(cornersOf(rect), height, 0, 'concrete', 0.1);
      const inner: Rect = [x + edge, y + edge, width - edge * 2, depth - edge * 2];
      painter.shape(cornersOf(inner), height, 0.003, 'concrete', 0.36 + (i % 2) * 0.06);
      paintSides(painter, rect, [0, height], next ? 0.62 : 0.55);
    }
  }
}

/** The wall below a terrace, with a bright edge around its top. */
function paintEdge(painter: GroundPainter, { rect, height, ground }: Floor): void {
  const paint = ground === 'plates' ? 'steelDark' : ground === 'planks' ? 'woodDark' : 'concreteDark';
  paintSides(painter, rect, [0, height], 0.6, paint);
  const [x, y, width, depth] = rect;
  const rim = 0.14;
  const pieces: Rect[] = [
    [x, y, width, rim],
    [x, y + depth - rim, width, rim],
    [x, y + rim, rim, depth - rim * 2],
    [x + width - rim, y + rim, rim, depth - rim * 2],
  ];
  for (const piece of pieces) painter.shape(cornersOf(piece), height, 0.012, paint, 0.08);
}

function paintSides(
  painter: GroundPainter,
  rect: Rect,
  heights: readonly [number, number],
  shade: number,
  paint: Parameters<GroundPainter['side']>[3] = 'concreteDark',
): void {
  const corners = cornersOf(rect);
  for (const [i, from] of corners.entries()) {
    const to: Place = corners[(i + 1) % corners.length] ?? from;
    painter.side(from, to, heights, paint, [shade, shade - 0.3]);
  }
}
