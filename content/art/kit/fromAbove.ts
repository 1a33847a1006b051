import { lot } from './light';
import type { Point } from './silhouette';

/** Where something is scattered: thick in its middle, thin at its edge. */
export interface Field {
  readonly seed: number;
  readonly at: Point;
  readonly reach: Point;
  readonly colors: readonly string[];
}

/** Things that stand in rows: houses, cars, containers. */
export interface Rows extends Field {
  /** Length and breadth of one; some are a little smaller. */
  readonly size: Point;
  /** Free space between two, as a share of their size. */
  readonly gap: number;
  /** Degrees by which the rows are turned. */
  readonly turn: number;
  /** Degrees by which each stands askew. */
  readonly askew?: number;
  /** Length of the shadows. */
  readonly height?: number;
}

const shade = '#05080c';

/** Everything of one colour in one path. */
function paths(parts: ReadonlyMap<string, string>, opacity = 1): string {
  return [...parts]
    .map(([fill, path]) => `<path d="${path}" fill="${fill}" fill-opacity="${opacity}"/>`)
    .join('');
}

export function rowsOf({ seed, at, reach, colors, size, gap, turn, askew = 0, height = 6 }: Rows): string {
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  const [stepX, stepY] = [size[0] * (1 + gap), size[1] * (1 + gap)];
  const bodies = new Map<string, string>();
  let shadows = '';
  let lights = '';
  const across = Math.ceil(Math.max(...reach) / stepX);
  const down = Math.ceil(Math.max(...reach) / stepY);
  for (let row = -down; row <= down; row++) {
    for (let column = -across; column <= across; column++) {
      const r = (n: number) => lot(seed * 97 + row * 131 + column * 17 + n);
      const [u, v] = [column * stepX, row * stepY];
      const [x, y] = [at[0] + u * cos - v * sin, at[1] + u * sin + v * cos];
      const away = Math.hypot((x - at[0]) / reach[0], (y - at[1]) / reach[1]);
      if (away > 1 || r(1) < away ** 2 + 0.12) continue;
      const angle = ((turn + (r(2) - 0.5) * 2 * askew) * Math.PI) / 180;
      const [long, broad] = [size[0] * (0.6 + 0.4 * r(3)), size[1] * (0.6 + 0.4 * r(4))];
      const corner = (a: number, b: number, shift = 0) => {
        const [dx, dy] = [(a * long) / 2, (b * broad) / 2];
        const px = x + dx * Math.cos(angle) - dy * Math.sin(angle) + shift;
        return `${px.toFixed(1)},${(y + dx * Math.sin(angle) + dy * Math.cos(angle) + shift).toFixed(1)}`;
      };
      const outline = (shift: number) =>
        `M${corner(-1, -1, shift)}L${corner(1, -1, shift)}L${corner(1, 1, shift)}L${corner(-1, 1, shift)}Z`;
      const fill = colors[Math.floor(r(5) * colors.length)] ?? shade;
      bodies.set(fill, (bodies.get(fill) ?? '') + outline(0));
      shadows += outline(height);
      lights += `M${corner(-1, 1)}L${corner(-1, -1)}L${corner(1, -1)}`;
    }
  }
  return (
    `<path d="${shadows}" fill="${shade}" fill-opacity="0.5"/>${paths(bodies)}` +
    `<path d="${lights}" fill="none" stroke="#ffe9c4" stroke-opacity="0.35" stroke-width="1.6"/>`
  );
}

/** Trees, bushes, stones: round things of `size`. */
export function crownsOf({
  seed,
  at,
  reach,
  colors,
  size,
  count,
}: Field & { readonly size: number; readonly count: number }): string {
  const bodies = new Map<string, string>();
  const disc = (x: number, y: number, radius: number) =>
    `M${(x - radius).toFixed(1)},${y.toFixed(1)}a${radius.toFixed(1)},${radius.toFixed(1)} 0 1 0 ${(radius * 2).toFixed(1)},0a${radius.toFixed(1)},${radius.toFixed(1)} 0 1 0 ${(-radius * 2).toFixed(1)},0Z`;
  let shadows = '';
  let lights = '';
  for (let i = 0; i < count; i++) {
    const r = (n: number) => lot(seed * 61 + i * 7 + n);
    const away = Math.sqrt(r(1)) * (0.5 + 0.5 * r(2));
    const angle = r(3) * Math.PI * 2;
    const [x, y] = [at[0] + Math.cos(angle) * reach[0] * away, at[1] + Math.sin(angle) * reach[1] * away];
    const radius = size * (0.45 + 0.55 * r(4));
    const fill = colors[Math.floor(r(5) * colors.length)] ?? shade;
    bodies.set(fill, (bodies.get(fill) ?? '') + disc(x, y, radius));
    shadows += disc(x + radius * 0.5, y + radius * 0.5, radius);
    lights += disc(x - radius * 0.25, y - radius * 0.25, radius * 0.5);
  }
  return (
    `<path d="${shadows}" fill="${shade}" fill-opacity="0.4"/>${paths(bodies)}` +
    `<path d="${lights}" fill="#ffe9c4" fill-opacity="0.16"/>`
  );
}

/** A soft line through all points, as data of a path. */
export function through(points: readonly Point[]): string {
  const at = (i: number): Point => points[Math.min(points.length - 1, Math.max(0, i))] ?? [0, 0];
  const curves = points.slice(1).map((to, i) => {
    const [before, from, after] = [at(i - 1), at(i), at(i + 2)];
    const lean = (a: Point, b: Point, c: Point, sign: number) =>
      `${(a[0] + (sign * (c[0] - b[0])) / 6).toFixed(1)},${(a[1] + (sign * (c[1] - b[1])) / 6).toFixed(1)}`;
    return `C${lean(from, before, to, 1)} ${lean(to, from, after, -1)} ${to.join()}`;
  });
  return `M${at(0).join()}${curves.join('')}`;
}

/** A line as broad as a road, a river or a wall. */
export const stroke = (path: string, width: number, color: string, opacity = 1, more = ''): string =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linejoin="round" stroke-linecap="round" ${more}/>`;
