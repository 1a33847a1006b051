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
  const line = cut(kind === 'mark' ? points : rounded(points));
  if (kind === 'ruts') {
    for (const side of [-0.5, 0.5]) {
      band(
        painter,
        line,
        side * width,
        0.24,
        height,
        lift,
        (x, y) => (waves(x / 2, y / 2, 40) < 0.34 ? null : [paint, 0.3 + grain(x, y, 48) * 0.16]),
        0.1,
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
  const asphalt =
    (base: number): Look =>
    (x, y) => [paint, base + waves(x / 2, y / 2, 43) * 0.14];
  band(painter, line, 0, width, height, lift, asphalt(0.34), 0.5);
  // worn by wheels, with sand blown over its sides
  for (const side of [-1, 1]) {
    band(painter, line, (side * width) / 4, width * 0.2, height, lift + 0.0004, asphalt(0.24), 0.16);
    const drift: Look = (x, y) => (waves(x / 2.4, y / 2.4, 47 + side) < 0.42 ? null : ['dust', 0.36]);
    band(painter, line, side * (width / 2 - 0.25), 0.7, height, lift + 0.0008, drift, 0.8);
  }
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

/** A line whose corners are cut off, and once more. */
function rounded(points: readonly Place[], times = 2): readonly Place[] {
  if (times === 0 || points.length < 3) return points;
  const between = ([ax, ay]: Place, [bx, by]: Place): Place => [ax * 0.75 + bx * 0.25, ay * 0.75 + by * 0.25];
  const cutOff = points.flatMap((point, i): Place[] => {
    const [before, after] = [points[i - 1], points[i + 1]];
    return before && after ? [between(point, before), between(point, after)] : [point];
  });
  return rounded(cutOff, times - 1);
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
  painter.shape(corners(1), height, lift, paint, 0.3);
  painter.shape(corners(0.6), height, lift + 0.0007, paint, 0.42);
}
