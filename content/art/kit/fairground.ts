import { glow, lot } from './light';

/** What machines of an old fairground are made of: brass tokens, bent pipes, bulbs. */

type Rgb = readonly [number, number, number];

/** Brass from the dark to the light. */
const brass: readonly (readonly [at: number, rgb: Rgb])[] = [
  [0, [58, 30, 10]],
  [0.3, [136, 78, 22]],
  [0.58, [226, 148, 40]],
  [0.8, [255, 203, 96]],
  [1, [255, 244, 206]],
];

/** The colour of brass in so much light, 0 to 1. */
export function brassIn(light: number): string {
  const share = Math.min(1, Math.max(0, light));
  const next = Math.max(
    1,
    brass.findIndex(([at]) => at >= share),
  );
  const [[from, a], [to, b]] = [brass[next - 1] ?? [0, [0, 0, 0]], brass[next] ?? [1, [0, 0, 0]]];
  const part = (share - from) / (to - from);
  return `rgb(${a.map((value, i) => Math.round(value + ((b[i] ?? 0) - value) * part)).join()})`;
}

/** A token that is seen from the side by `tilt`, 0 to 1, and lies turned by some degrees. */
export function token(
  x: number,
  y: number,
  radius: number,
  tilt: number,
  turn: number,
  light: number,
): string {
  const ry = radius * (1 - 0.68 * tilt);
  const at = (value: number) => value.toFixed(1);
  const oval = (scale: number, look: string, down = 0) =>
    `<ellipse cy="${at(down)}" rx="${at(radius * scale)}" ry="${at(ry * scale)}" ${look}/>`;
  return (
    `<g transform="translate(${at(x)},${at(y)}) rotate(${Math.round(turn)})">` +
    oval(1.06, `fill="${brassIn(light * 0.42)}"`, radius * 0.16) +
    oval(1, `fill="${brassIn(light)}"`) +
    oval(0.72, `fill="${brassIn(light * 0.86)}" stroke="${brassIn(light * 0.62)}" stroke-width="1.2"`) +
    '</g>'
  );
}

export interface Clump {
  readonly x: number;
  readonly y: number;
  readonly radius: number;
  /** Radius of one token. */
  readonly size?: number;
  /** How much light reaches it, 1 for the foremost. */
  readonly light?: number;
}

/** A ball of tokens that hang as leaves do, lit from the upper left. */
export function clump({ x, y, radius, size = 12, light = 1 }: Clump): string {
  const count = Math.round((radius / size) ** 2 * 1.75);
  const tokens = Array.from({ length: count }, (_, i) => {
    const seed = x * 3 + y * 7 + i;
    const reach = Math.sqrt(1 - i / count) * (0.96 + 0.1 * lot(seed));
    const angle = i * 2.39996 + lot(seed + 1) * 0.5;
    const [u, v] = [Math.cos(angle) * reach, Math.sin(angle) * reach];
    const front = Math.sqrt(Math.max(0, 1 - u * u - v * v));
    const lit = Math.max(0, -0.45 * u - 0.68 * v + 0.58 * front);
    const shade = (0.16 + 0.74 * lit + 0.2 * (lot(seed + 2) - 0.45)) * light;
    const turn = (Math.atan2(v, u) * 180) / Math.PI + 90 + 50 * (lot(seed + 3) - 0.5);
    const radii = size * (0.78 + 0.5 * lot(seed + 4));
    return token(x + u * radius, y + v * radius * 0.9, radii, 1 - 0.35 - 0.6 * front, turn, shade);
  });
  return tokens.join('');
}

/** A steel pipe along a path, lit from the left. */
export function pipe(
  path: string,
  width: number,
  tint: readonly string[] = ['#131c26', '#4b6074', '#a9c0d3'],
): string {
  const line = (color = '', share = 1, right = 0, opacity = 1) =>
    `<path d="${path}" transform="translate(${(right * width).toFixed(1)},0)" fill="none" stroke="${color}" stroke-width="${(width * share).toFixed(1)}" stroke-linecap="round" stroke-opacity="${opacity}"/>`;
  const [dark, middle, light] = tint;
  return (
    line('#05080c', 1.24) +
    line(dark) +
    line(middle, 0.62, -0.1) +
    line(light, 0.2, -0.2, 0.9) +
    line('#ffb35c', 0.08, 0.36, 0.7)
  );
}

/** A bulb that still burns, or one that has died. */
export function bulb(x: number, y: number, radius: number, isLit = true): string {
  const glass = (scale: number, fill: string) =>
    `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${(radius * scale).toFixed(1)}" fill="${fill}"/>`;
  if (!isLit) return glass(1, '#05080c') + glass(0.8, '#43423f') + glass(0.3, '#77746c');
  return (
    glow(x, y, radius * 4.2, '#ffb84d', 0.5) +
    glass(1, '#c9731a') +
    glass(0.82, '#ffd98a') +
    glass(0.45, '#fffbe9')
  );
}
