import { rect } from './shapes';

/** Land as it looks from above, lit from the upper left. */
export interface Terrain {
  readonly seed: number;
  /** Size of its hills and dents, as a share of a pixel. */
  readonly grain: number;
  /** From the lowest ground, which is flat, to the highest. */
  readonly colors: readonly string[];
  /** What raises the ground (white) and lowers it (black). */
  readonly shaping: string;
  /** How steep it is; 1 when not given. */
  readonly relief?: number;
}

/** Lines of equal height between the lowest and the highest ground. */
const contours = 14;

/** Fills a picture with land. */
export function terrain(
  width: number,
  height: number,
  { seed, grain, colors, shaping, relief = 1 }: Terrain,
): string {
  const channel = (at: number) =>
    colors.map((tint) => (Number.parseInt(tint.slice(at, at + 2), 16) / 255).toFixed(3)).join(' ');
  const tints = ['R', 'G', 'B'].map(
    (name, i) => `<feFunc${name} type="table" tableValues="${channel(1 + 2 * i)}"/>`,
  );
  const lines = Array.from({ length: contours * 10 }, (_, i) => (i % 10 === 5 ? 0.16 : 0));
  // what is blurred lets the ground shine through at the picture's edges
  const blur = (deviation: number, ground: string, result: string) =>
    `<feGaussianBlur stdDeviation="${deviation}" result="soft"/><feFlood flood-color="${ground}"/>` +
    `<feMerge result="${result}"><feMergeNode/><feMergeNode in="soft"/></feMerge>`;
  return (
    '<filter id="terrain" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">' +
    `${blur(26, '#808080', 'form')}<feTurbulence type="fractalNoise" baseFrequency="${grain}" numOctaves="5" seed="${seed}"/>` +
    '<feColorMatrix values="1.2 0 0 0 -0.1  1.2 0 0 0 -0.1  1.2 0 0 0 -0.1  0 0 0 0 1" result="noise"/>' +
    '<feComposite in="form" in2="noise" operator="arithmetic" k2="0.9" k3="0.8" k4="-0.36" result="height"/>' +
    '<feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  1 0 0 0 0" result="map"/>' +
    `<feDiffuseLighting surfaceScale="${30 * relief}" diffuseConstant="1.3" lighting-color="#fff">` +
    `<feDistantLight azimuth="225" elevation="52"/></feDiffuseLighting>${blur(1, '#fff', 'light')}` +
    `<feComponentTransfer in="height">${tints.join('')}</feComponentTransfer>` +
    '<feComposite in2="light" operator="arithmetic" k1="1" result="ground"/>' +
    `<feComponentTransfer in="map"><feFuncA type="discrete" tableValues="${lines.join(' ')}"/></feComponentTransfer>` +
    '<feComposite in2="SourceAlpha" operator="in" result="lines"/><feFlood flood-color="#ffe9c4"/>' +
    '<feComposite in2="lines" operator="in" result="contours"/>' +
    '<feMerge><feMergeNode in="ground"/><feMergeNode in="contours"/></feMerge></filter>' +
    `<g filter="url(#terrain)">${rect(0, 0, width, height, '#808080')}${shaping}</g>`
  );
}
