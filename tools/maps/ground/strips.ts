import type { Place, Strip } from '../../../content/maps/kit/MapDraft';
import type { GroundPainter } from './GroundPainter';
import { grain, waves } from './noise';

/** Length of the pieces that a strip is cut into. */
const pieceLength = 1.1;

/** Roads, ruts and painted marks; `lift` keeps each over what was laid before it. */
export function paintStrip(painter: GroundPainter, strip: Strip, height: number, lift: number): void {
  const { width, paint, kind, points } = strip;
  if (kind === 'stain') {
    for (const place of points) stain(painter, place, strip, height, lift);
    return;
  }
  const line = cut(points);
  if (kind === 'ruts') {
    for (const side of [-0.5, 0.5]) {
      band(painter, line, side * width, 0.26, height, lift, (x, y) =>
        waves(x / 2, y / 2, 40) < 0.3 ? null : [paint, 0.32],
      );
    }
    return;
  }
  if (kind === 'mark') {
    band(painter, line, 0, width, height, lift, (x, y) =>
      grain(x, y, 41) < 0.16 ? null : [paint, 0.34 + grain(x, y, 42) * 0.14],
    );
    return;
  }
  band(painter, line, 0, width, height, lift, (x, y) => [paint, 0.34 + waves(x / 3, y / 3, 43) * 0.1], 0.5);
}

type Look = (x: number, y: number) => readonly [Strip['paint'], shade: number] | null;

/** A band along a line, `off` its middle; `ragged` lets its edges run in and out. */
function band(
  painter: GroundPainter,
  line: readonly Place[],
  off: number,
  width: number,
  height: number,
  lift: number,
  look: Look,
  ragged = 0,
): void {
  const edges = line.map((place, i) => {
    const [x, y] = place;
    const [fromX, fromY] = line[i - 1] ?? place;
    const [toX, toY] = line[i + 1] ?? place;
    const length = Math.hypot(toX - fromX, toY - fromY) || 1;
    const [acrossX, acrossY] = [(toY - fromY) / length, (fromX - toX) / length];
    const at = (by: number): Place => [x + acrossX * by, y + acrossY * by];
    return [
      at(off - width / 2 - (grain(x, y, 44) - 0.5) * ragged),
      at(off + width / 2 + (grain(x, y, 45) - 0.5) * ragged),
    ] as const;
  });
  for (const [i, [left, right]] of edges.entries()) {
    const next = edges[i + 1];
    const found = next && look((left[0] + right[0]) / 2, (left[1] + right[1]) / 2);
    if (found) painter.shape([left, next[0], next[1], right], height, lift, ...found);
  }
}

/** A line with more points on it. */
function cut(points: readonly Place[]): Place[] {
  return points.flatMap((to, i): Place[] => {
    const from = points[i - 1];
    if (!from) return [to];
    const count = Math.max(1, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / pieceLength));
    return Array.from({ length: count }, (_, k) => {
      const share = (k + 1) / count;
      return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
    });
  });
}

function stain(painter: GroundPainter, [x, y]: Place, { width, paint }: Strip, height: number, lift: number) {
  const corners = (size: number) =>
    Array.from({ length: 9 }, (_, i): Place => {
      const angle = (i / 9) * Math.PI * 2;
      const reach = (width / 2) * size * (0.75 + grain(x + i, y, 46) * 0.5);
      return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
    });
  painter.shape(corners(1), height, lift, paint, 0.42);
  painter.shape(corners(0.6), height, lift + 0.0007, paint, 0.56);
}
