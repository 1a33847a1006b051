import type { Paint } from '../../../content/kit/paint';
import type { Place, Strip } from '../../../content/maps/kit/MapDraft';
import type { GroundPainter } from './GroundPainter';
import { grain, waves } from './noise';

/** Adds a flat shape; `over` lifts it above others of the same strip. */
type Pen = (corners: readonly Place[], paint: Paint, shade: number, over?: number) => void;
/** How far both edges of a band lie to the right of its line at a place. */
type Edges = (x: number, y: number) => readonly [left: number, right: number];
type Look = (x: number, y: number) => readonly [paint: Paint, shade: number, over?: number] | null;

/** Roads, ruts, painted marks and stains; `lift` keeps each over what was laid before it. */
export function paintStrip(painter: GroundPainter, strip: Strip, height: number, lift: number): void {
  const pen: Pen = (corners, paint, shade, over = 0) =>
    painter.shape(corners, height, lift + over, paint, shade);
  const kinds = { road, ruts, mark, crack, ditch, stain };
  kinds[strip.kind](pen, strip);
}

function road(pen: Pen, { points, width, paint }: Strip): void {
  const line = cut(rounded(points));
  const half = width / 2;
  const asphalt =
    (base: number, over: number): Look =>
    (x, y) => [paint, base + waves(x / 2, y / 2, 43) * 0.14, over];
  band(pen, line, () => [-half, half], asphalt(0.34, 0));
  for (const side of [-1, 1]) {
    const worn = (side * width) / 4;
    band(pen, line, () => [worn - width * 0.1, worn + width * 0.1], asphalt(0.26, 0.0003));
    // sand is blown over both sides
    const drift: Edges = (x, y) => {
      const inner = side * (half - waves(x / 3.2, y / 3.2, 47 + side) ** 2 * 1.7);
      const outer = side * (half + 0.12);
      return side < 0 ? [outer, inner] : [inner, outer];
    };
    band(pen, line, drift, (x, y) => ['dust', 0.3 + waves(x, y, 44) * 0.1, 0.0006]);
  }
}

/** Two tracks that fade out here and there. */
function ruts(pen: Pen, { points, width, paint }: Strip): void {
  const line = cut(rounded(points));
  for (const side of [-0.5, 0.5]) {
    const track: Edges = (x, y) => {
      const deep = Math.min(1, Math.max(0.05, waves(x / 2, y / 2, 40) * 3 - 0.9));
      return [side * width - deep * 0.13, side * width + deep * 0.13];
    };
    band(pen, line, track, (x, y) => [paint, 0.3 + grain(x, y, 48) * 0.14]);
  }
}

function mark(pen: Pen, { points, width, paint }: Strip): void {
  const whole: Edges = () => [-width / 2, width / 2];
  band(pen, cut(points), whole, (x, y) =>
    grain(x, y, 41) < 0.16 ? null : [paint, 0.34 + grain(x, y, 42) * 0.14],
  );
}

/** Jagged, and narrower the further it runs; its paint shines up from below. */
function crack(pen: Pen, { points, width, paint }: Strip): void {
  const line = cut(rounded(points), 0.45);
  const [startX, startY] = line[0] ?? [0, 0];
  const length = Math.max(1, ...line.map(([x, y]) => Math.hypot(x - startX, y - startY)));
  const gap =
    (share: number): Edges =>
    (x, y) => {
      const rest = Math.max(0, 1 - Math.hypot(x - startX, y - startY) / length);
      const off = (grain(x, y, 49) - 0.5) * 0.5;
      const half = (width / 2) * rest * share * (0.5 + grain(x, y, 50));
      return [off - half, off + half];
    };
  band(pen, line, gap(1), () => ['ink', 0.5]);
  band(pen, line, gap(0.4), () => [paint, 0.3, 0.0006]);
}

/** The ground is flat: what one sees of the far wall makes it deep. It closes at both ends. */
function ditch(pen: Pen, { points, width, paint }: Strip): void {
  const line = cut(rounded(points), 0.8);
  const ends = [line[0], line.at(-1)].flatMap((end) => (end ? [end] : []));
  const edges =
    (left: number, right: number): Edges =>
    (x, y) => {
      const open = Math.min(1, ...ends.map(([endX, endY]) => Math.hypot(x - endX, y - endY) / 3));
      const torn = (seed: number): number => (grain(x, y, seed) - 0.5) * 0.2;
      return [(left + torn(51)) * open * (width / 2), (right + torn(52)) * open * (width / 2)];
    };
  const layers: readonly [left: number, right: number, paint: Paint, shade: number][] = [
    [-1.25, 1.2, 'rock', 0.2],
    [-1, 1, 'rockDark', 0.5],
    [-0.72, 1, 'rockDark', 0.8],
    [-0.45, 1, 'ink', 0.6],
    [0.05, 0.7, paint, 0.34],
  ];
  for (const [i, [left, right, inside, shade]] of layers.entries()) {
    band(pen, line, edges(left, right), (x, y) => [inside, shade + grain(x, y, 53) * 0.12, i * 0.003]);
  }
}

function stain(pen: Pen, { points, width, paint }: Strip): void {
  for (const [x, y] of points) {
    const corners = (size: number) =>
      Array.from({ length: 9 }, (_, i): Place => {
        const angle = (i / 9) * Math.PI * 2;
        const reach = (width / 2) * size * (0.75 + grain(x + i, y, 46) * 0.5);
        return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
      });
    pen(corners(1), paint, 0.3);
    pen(corners(0.6), paint, 0.42, 0.0006);
  }
}

function band(pen: Pen, line: readonly Place[], edges: Edges, look: Look): void {
  const sides = line.map((place, i) => {
    const [x, y] = place;
    const [fromX, fromY] = line[i - 1] ?? place;
    const [toX, toY] = line[i + 1] ?? place;
    const length = Math.hypot(toX - fromX, toY - fromY) || 1;
    const [acrossX, acrossY] = [(toY - fromY) / length, (fromX - toX) / length];
    return edges(x, y).map((by): Place => [x + acrossX * by, y + acrossY * by]);
  });
  for (const [i, [left, right]] of sides.entries()) {
    const [nextLeft, nextRight] = sides[i + 1] ?? [];
    if (!left || !right || !nextLeft || !nextRight) continue;
    const found = look((left[0] + right[0]) / 2, (left[1] + right[1]) / 2);
    if (found) pen([left, nextLeft, nextRight, right], ...found);
  }
}

/** A line whose corners are cut off, and once more. */
function rounded(points: readonly Place[], times = 2): readonly Place[] {
  if (times === 0 || points.length < 3) return points;
  const cutOff = points.flatMap((point, i): Place[] => {
    const [before, after] = [points[i - 1], points[i + 1]];
    return before && after ? [between(point, before, 0.25), between(point, after, 0.25)] : [point];
  });
  return rounded(cutOff, times - 1);
}

/** A line with more points on it, so far from each other. */
const cut = (points: readonly Place[], pieceLength = 1.1): Place[] =>
  points.flatMap((to, i): Place[] => {
    const from = points[i - 1];
    if (!from) return [to];
    const count = Math.max(1, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / pieceLength));
    return Array.from({ length: count }, (_, k) => between(from, to, (k + 1) / count));
  });

export const between = ([ax, ay]: Place, [bx, by]: Place, share: number): Place => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
];
