import type { Drawing } from './Drawing';
import { shade } from './figure';
import { circle, drawing, rect } from './shapes';

/** The land outside the outposts, for backgrounds and large pictures. */
export interface Scenery {
  /** Another number, another place. */
  readonly seed: number;
  /** Colours of the sky from the top to the horizon. */
  readonly sky: readonly [string, string, string];
  /** Colour of the ground in front; what is farther off takes on the colour of the horizon. */
  readonly ground: string;
  /** Height of the horizon as a share of the picture. */
  readonly horizon: number;
}

/** Dusk over ridges and the ruins of a city; `front` is drawn over it. */
export function keyPicture(width: number, height: number, scenery: Scenery, front = ''): Drawing {
  const { seed, sky, ground, horizon } = scenery;
  const random = randomFrom(seed);
  const line = height * horizon;
  const stops = sky.map((color, i) => `<stop offset="${i / 2}" stop-color="${color}"/>`).join('');
  const haze = (share: number) => mix(sky[2], ground, share);
  const sun = width * (0.25 + random() * 0.5);
  const middle = line - height * 0.05;
  const svg = [
    `<linearGradient id="sky" x2="0" y2="1">${stops}</linearGradient>`,
    rect(0, 0, width, line + 2, 'url(#sky)'),
    '<radialGradient id="glow"><stop stop-color="#fff0cf" stop-opacity="0.85"/>' +
      '<stop offset="0.25" stop-color="#ffe2b0" stop-opacity="0.4"/><stop offset="1" stop-color="#ffe2b0" stop-opacity="0"/></radialGradient>',
    circle(sun, middle, width * 0.6, { fill: 'url(#glow)' }),
    circle(sun, middle, width * 0.055, { fill: '#fff3d9' }),
    ridge(width, line, height * 0.11, haze(0.25), random),
    ridge(width, line, height * 0.07, haze(0.42), random),
    ruins(width, line, height * 0.17, haze(0.6), random),
    rect(0, line, width, height - line, haze(0.72)),
    ridge(width, line + height * 0.05, height * 0.03, haze(0.8), random, height),
    ridge(width, line + height * 0.2, height * 0.05, haze(0.9), random, height),
    ridge(width, line + height * 0.42, height * 0.05, ground, random, height),
    front,
  ];
  return drawing(width, height, svg.join(''));
}

type Random = () => number;

/** The same numbers, 0 to 1, for the same seed. */
function randomFrom(seed: number): Random {
  let state = seed * 7919 + 17;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

/** Peaks as high as `rise` above `base`; each has a bright and a dark side. */
function ridge(
  width: number,
  base: number,
  rise: number,
  color: string,
  random: Random,
  bottom = base + 2,
): string {
  let svg = '';
  let outline = `M0,${bottom}V${base}`;
  for (let x = 0; x < width; ) {
    const half = rise * (0.9 + random() * 1.6);
    const top = base - rise * (0.35 + random() * 0.65);
    const peak = x + half;
    outline += `L${peak.toFixed()},${top.toFixed()}L${(peak + half).toFixed()},${base}`;
    const side = peak + half * (0.15 + random() * 0.3);
    svg += `<path d="M${peak.toFixed()},${top.toFixed()}L${(peak + half).toFixed()},${base}H${side.toFixed()}Z" fill="${shade(color, -0.14)}"/>`;
    x = peak + half * 0.55;
  }
  return `<path d="${outline}V${bottom}Z" fill="${color}"/>${svg}`;
}

/** Towers of a city, in two rows; some have lost their tops, in a few a light still burns. */
function ruins(width: number, base: number, rise: number, color: string, random: Random): string {
  const rows = [
    { wall: shade(color, 0.2), share: 1 },
    { wall: color, share: 0.6 },
  ];
  return rows.map(({ wall, share }) => row(width, base, rise * share, wall, random)).join('');
}

function row(width: number, base: number, rise: number, wall: string, random: Random): string {
  let svg = '';
  for (let x = -width * 0.03; x < width; ) {
    const wide = width * (0.05 + random() * 0.05);
    const high = rise * (0.25 + random() ** 1.6 * 0.75);
    const broken = random() < 0.4 ? high * (0.12 + random() * 0.2) : 0;
    const top = base - high;
    const side = x + wide * 0.68;
    svg += `<path d="M${x},${base}V${top + broken}L${x + wide * 0.25},${top + broken * 0.5}L${x + wide * 0.4},${top + broken * 0.8}L${side},${top}V${base}Z" fill="${wall}"/>`;
    svg += rect(side, top, wide * 0.32, high, shade(wall, -0.2));
    if (random() < 0.25) svg += rect(x + wide * 0.5, top - rise * 0.12, wide * 0.04, rise * 0.12, wall);
    if (random() < 0.3) svg += rect(x + wide * 0.2, top + high * 0.45, wide * 0.12, wide * 0.09, '#ffc86b');
    x += wide * (random() < 0.35 ? 1.9 : 1.04);
  }
  return svg;
}

function mix(from: string, to: string, share: number): string {
  const part = (color: string, at: number) => Number.parseInt(color.slice(at, at + 2), 16);
  const parts = [1, 3, 5].map((at) => Math.round(part(from, at) * (1 - share) + part(to, at) * share));
  return `#${parts.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
