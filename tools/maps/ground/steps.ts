import type { Floor, MapDraft, Place, Rect } from '../../../content/maps/kit/MapDraft';
import { levelsOf } from '../Terrain';
import type { GroundPainter } from './GroundPainter';
import { cornersOf } from './pavement';

/** Sides of terraces and the treads that lead up to them. */
export function paintSteps(painter: GroundPainter, { floors, stairs }: MapDraft): void {
  for (const floor of floors) if (floor.height > 0) paintEdge(painter, floor);
  for (const stair of stairs) {
    const treads = levelsOf(stair);
    for (const [i, { rect, height }] of treads.entries()) {
      const next = treads[i + 1];
      painter.shape(cornersOf(rect), height, 0, 'concrete', 0.16 + (i % 2) * 0.06);
      paintSides(painter, rect, [0, height], next ? 0.62 : 0.55);
    }
  }
}

/** The wall below a terrace, with a bright edge around its top. */
function paintEdge(painter: GroundPainter, { rect, height, ground }: Floor): void {
  const paint = ground === 'plates' ? 'steelDark' : ground === 'planks' ? 'woodDark' : 'concreteDark';
  paintSides(painter, rect, [0, height], 0.6, paint);
  const [x, y, width, depth] = rect;
  const edge = 0.14;
  const rim: Rect[] = [
    [x, y, width, edge],
    [x, y + depth - edge, width, edge],
    [x, y + edge, edge, depth - edge * 2],
    [x + width - edge, y + edge, edge, depth - edge * 2],
  ];
  for (const piece of rim) painter.shape(cornersOf(piece), height, 0.012, paint, 0.08);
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
