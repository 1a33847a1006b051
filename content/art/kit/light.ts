import { pictures } from './Drawing';
import { drawing } from './shapes';

/** How many pictures an effect has, and their size. */
export interface Film {
  readonly width: number;
  readonly height: number;
  readonly count: number;
  /** The first picture follows the last. */
  readonly loop?: boolean;
}

/**
 * Draws the pictures of an effect, numbered from 00, into an atlas of its own. Time runs from 0 to 1; in a loop, 1 is
 * the first picture again.
 */
export function film(
  name: string,
  { width, height, count, loop }: Film,
  draw: (time: number, picture: number) => string,
): void {
  const last = loop ? count : count - 1;
  const frames = Array.from({ length: count }, (_, i) => [
    String(i).padStart(2, '0'),
    drawing(width, height, draw(i / last, i)),
  ]);
  pictures(name, Object.fromEntries(frames), { atlas: `AnimRes/uiAnimRes/ue/${name}.atlas` });
}

/** The share of a stretch of time that has passed. */
export const during = (time: number, from: number, to: number): number =>
  Math.min(1, Math.max(0, (time - from) / (to - from)));

/** Fast at first, then slower. */
export const easeOut = (share: number): number => 1 - (1 - share) ** 3;

/** Slow at first, then faster. */
export const easeIn = (share: number): number => share ** 3;

/** Numbers between 0 and 1 that look drawn by lot and are the same in every build. */
export const lot = (seed: number): number => {
  const value = Math.sin(seed * 127.1 + 311.7) * 43_758.5453;
  return value - Math.floor(value);
};

/** A soft light: full in the middle, nothing at its edge. */
export function glow(x: number, y: number, radius: number, color: string, opacity = 1): string {
  if (radius <= 0 || opacity <= 0) return '';
  const id = `glow${color.replace('#', '')}`;
  const stops = [1, 0.62, 0.3, 0.1, 0].map(
    (strength, i) => `<stop offset="${i / 4}" stop-color="${color}" stop-opacity="${strength}"/>`,
  );
  return (
    `<radialGradient id="${id}">${stops.join('')}</radialGradient>` +
    `<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})" fill-opacity="${opacity}"/>`
  );
}

export function ring(
  x: number,
  y: number,
  radius: number,
  width: number,
  color: string,
  opacity = 1,
): string {
  if (radius <= 0 || width <= 0 || opacity <= 0) return '';
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${color}" stroke-width="${width}" stroke-opacity="${opacity}"/>`;
}

/** A point at a distance from another; angles are degrees clockwise from the top. */
export function around(x: number, y: number, angle: number, distance: number): [x: number, y: number] {
  const radians = (angle * Math.PI) / 180;
  return [x + Math.sin(radians) * distance, y - Math.cos(radians) * distance];
}

/** A spark that flies from the first point to the second: thin behind, thick in front. */
export function spark(
  from: readonly [number, number],
  to: readonly [number, number],
  width: number,
  color: string,
  opacity = 1,
): string {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
  if (length === 0 || opacity <= 0) return '';
  const x = ((to[1] - from[1]) / length) * (width / 2);
  const y = ((from[0] - to[0]) / length) * (width / 2);
  const path = `M${from}L${to[0] + x},${to[1] + y}A${width / 2},${width / 2} 0 0 0 ${to[0] - x},${to[1] - y}Z`;
  return `<path d="${path}" fill="${color}" fill-opacity="${opacity}"/>`;
}

/** A part of a ring between two angles. */
export function arc(
  x: number,
  y: number,
  [inner, outer]: readonly [number, number],
  [from, to]: readonly [number, number],
  color: string,
  opacity = 1,
): string {
  if (opacity <= 0) return '';
  const large = to - from > 180 ? 1 : 0;
  const [a, b] = [around(x, y, from, outer), around(x, y, to, outer)];
  const [c, d] = [around(x, y, to, inner), around(x, y, from, inner)];
  const path = `M${a}A${outer},${outer} 0 ${large} 1 ${b}L${c}A${inner},${inner} 0 ${large} 0 ${d}Z`;
  return `<path d="${path}" fill="${color}" fill-opacity="${opacity}"/>`;
}
