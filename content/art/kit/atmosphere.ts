import { lot } from './light';
import { rect } from './shapes';

/** Large pictures are as wide as the stage, and as high as the longest screen. */
export const width = 750;
export const height = 1667;

/** Name of a gradient or filter: by what it holds, so that a picture stays the same when others change. */
function nameOf(kind: string, content: string): string {
  let hash = 0;
  for (let i = 0; i < content.length; i++) hash = (hash * 31 + content.charCodeAt(i)) | 0;
  return kind + (hash >>> 0).toString(36);
}

/** A colour of a gradient: its place, 0 to 1, and how much it covers. */
export type Stop = readonly [at: number, color: string, opacity?: number];

export function stops(list: readonly Stop[]): string {
  return list
    .map(
      ([at, color, opacity = 1]) => `<stop offset="${at}" stop-color="${color}" stop-opacity="${opacity}"/>`,
    )
    .join('');
}

/** Colours that a shape names as "url(#id)"; `way` tells where they run to, else they run down. */
export const gradient = (id: string, list: readonly Stop[], way = 'x2="0" y2="1"'): string =>
  `<linearGradient id="${id}" ${way}>${stops(list)}</linearGradient>`;

/** A band across the picture whose colour changes from top to bottom. */
export function wash(y: number, thickness: number, list: readonly Stop[]): string {
  const id = nameOf('wash', stops(list));
  return gradient(id, list) + rect(0, y, width, thickness, `url(#${id})`);
}

/** The same from left to right, over a whole picture of this size. */
export function washAcross(width: number, height: number, list: readonly Stop[]): string {
  const id = nameOf('across', stops(list));
  return gradient(id, list, 'x2="1"') + rect(0, 0, width, height, `url(#${id})`);
}

/** Light that spreads from a place; the ellipse is as large as the light reaches. */
export function shine(x: number, y: number, rx: number, ry: number, list: readonly Stop[]): string {
  const colors = stops(list);
  const id = nameOf('shine', colors);
  return `<radialGradient id="${id}">${colors}</radialGradient><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#${id})"/>`;
}

interface Mist {
  readonly seed: number;
  readonly color: string;
  /** Sizes of its shapes: across and upright, as shares of a pixel. */
  readonly grain: readonly [across: number, upright: number];
  /** Below the first share of the noise is nothing, from the second on it covers all; closer means harder edges. */
  readonly edge: readonly [from: number, to: number];
  readonly opacity?: number;
}

/** Clouds, fog, dust: noise of one colour, as thick as the shapes that it is drawn into. */
export function mist(shape: string, look: Mist): string {
  const { seed, color, grain, edge, opacity = 1 } = look;
  const [from, to] = edge;
  const id = nameOf('mist', JSON.stringify(look));
  const slope = 1 / (to - from);
  return (
    `<filter id="${id}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">` +
    `<feTurbulence type="fractalNoise" baseFrequency="${grain.join(' ')}" numOctaves="5" seed="${seed}"/>` +
    `<feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  ${slope} 0 0 0 ${-from * slope}" result="noise"/>` +
    `<feFlood flood-color="${color}" flood-opacity="${opacity}"/><feComposite in2="noise" operator="in"/>` +
    `<feComposite in2="SourceAlpha" operator="in"/></filter><g filter="url(#${id})">${shape}</g>`
  );
}

/** Softens a drawing. */
export function blurred(svg: string, deviation: number): string {
  const id = nameOf('blur', String(deviation));
  return `<filter id="${id}" x="-30%" y="-30%" width="160%" height="160%" color-interpolation-filters="sRGB"><feGaussianBlur stdDeviation="${deviation}"/></filter><g filter="url(#${id})">${svg}</g>`;
}

/** A bank of fog that is thickest in its middle. */
export function fog(y: number, thickness: number, color: string, seed: number, opacity: number): string {
  const bank = wash(y, thickness, [
    [0, '#fff', 0],
    [0.5, '#fff'],
    [1, '#fff', 0],
  ]);
  return mist(bank, { seed, color, grain: [0.003, 0.012], edge: [0.25, 0.75], opacity });
}

/** Beams that break through the clouds. */
export function rays([x, y]: readonly [number, number], color: string): string {
  const id = nameOf('rays', `${x},${y}${color}`);
  const fade: Stop[] = [
    [0, color, 0.3],
    [0.5, color, 0.13],
    [1, color, 0],
  ];
  const beams = [-64, -47, -30, -12, 9, 27, 44, 66].map((turn, i) => {
    const path = `M${x},${y}l${-20 - (i % 3) * 16},-700h${40 + (i % 4) * 26}Z`;
    return `<path d="${path}" transform="rotate(${turn} ${x} ${y})" fill="url(#${id})"/>`;
  });
  return (
    `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="700">${stops(fade)}</radialGradient>` +
    blurred(beams.join(''), 8)
  );
}

/** Sparks in the air, most of them small. */
export function embers(seed: number, color: string, [top, bottom]: readonly [number, number]): string {
  return Array.from({ length: 40 }, (_, i) => {
    const r = (n: number) => lot(seed * 17 + i * 5 + n);
    const place = `cx="${(r(0) * width).toFixed(1)}" cy="${(top + r(1) * (bottom - top)).toFixed(1)}"`;
    return `<circle ${place} r="${(0.8 + r(2) ** 4 * 2.6).toFixed(1)}" fill="${color}" fill-opacity="${(0.3 + r(3) * 0.6).toFixed(2)}"/>`;
  }).join('');
}
