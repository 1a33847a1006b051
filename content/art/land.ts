import type { Daylight } from './daylight';
import { gradient, height, mist, rays, shine, wash } from './kit/atmosphere';
import { skyline } from './kit/ruins';
import { rimLight } from './kit/silhouette';
import type { Landmark } from './landmarks';

/** A place outside the outposts, at some hour. */
export interface Land {
  /** Another number, other clouds and ruins. */
  readonly seed: number;
  readonly light: Daylight;
  readonly sun: readonly [x: number, y: number];
}

/** Breadth of the towers at a distance, and how much lies free between them. */
const rows = {
  far: { breadth: [22, 52], gap: 0.06 },
  middle: { breadth: [40, 80], gap: 0.3 },
  near: { breadth: [80, 130], gap: 1.2 },
} as const;

/** A row of ruins that stands on `base`; `shape` gives the height over the picture's breadth, 0 to 1. */
export function city(
  { seed, light, sun }: Land,
  distance: keyof typeof rows,
  base: number,
  rise: number,
  shape?: (share: number) => number,
): string {
  const row = { ...rows[distance], colors: light[distance], lit: light.rim, sunX: sun[0] };
  return skyline({ ...row, seed, base, rise, ...(shape && { shape }) });
}

/** Sky, clouds and sun. */
export function heaven({ seed, light, sun }: Land): string {
  const [x, y] = sun;
  const [disc, near, wide] = light.sun;
  const sheet = (from: number, high: number) =>
    wash(from, high, [
      [0, '#fff', 0],
      [0.55, '#fff', 0.9],
      [1, '#fff', 0],
    ]);
  return [
    wash(0, height, light.sky),
    shine(x, y, 640, 560, [
      [0, disc, 0.95],
      [0.1, near, 0.75],
      [0.35, wide, 0.35],
      [1, wide, 0],
    ]),
    mist(sheet(60, 800), {
      seed,
      color: light.cloud,
      grain: [0.0022, 0.011],
      edge: [0.46, 0.7],
      opacity: 0.8,
    }),
    mist(sheet(360, 460), {
      seed: seed + 5,
      color: near,
      grain: [0.002, 0.016],
      edge: [0.5, 0.72],
      opacity: 0.75,
    }),
    shine(x, y, 62, 62, [
      [0, disc],
      [0.8, disc],
      [1, near, 0],
    ]),
    rays(sun, near),
  ].join('');
}

/** Something huge, half lost in the haze. */
export function giant(
  { seed, light, sun }: Land,
  { parts, lights }: Landmark,
  [x, y, scale]: readonly [x: number, y: number, scale: number],
): string {
  const [top, foot] = light.middle;
  const haze = gradient(
    'far',
    [
      [0, top],
      [0.45, top],
      [0.95, foot],
    ],
    'gradientUnits="userSpaceOnUse" x1="0" y1="-560" x2="0" y2="0"',
  );
  const body = parts.map(
    (part) => `<path d="${part}" fill="url(#far)" fill-rule="evenodd" filter="url(#farRim)"/>`,
  );
  const lamps = lights.map(
    (lamp) =>
      shine(lamp.x, lamp.y, lamp.width * 2.4, lamp.width, [
        [0, '#ff5a3c', 0.7],
        [1, '#ff5a3c', 0],
      ]) +
      `<rect x="${lamp.x - lamp.width / 2}" y="${lamp.y - 3}" width="${lamp.width}" height="6" rx="3" fill="#ffd0b0"/>`,
  );
  return (
    haze +
    rimLight('farRim', x < sun[0] ? 1 : -1, light.rim, top, 0.8, 0.7) +
    `<g transform="translate(${x},${y}) scale(${scale})">${body.join('')}` +
    mist(`<path d="${parts.join('')}" fill-rule="evenodd"/>`, {
      seed,
      color: light.cloud,
      grain: [0.07, 0.006],
      edge: [0.45, 0.8],
      opacity: 0.45,
    }) +
    `${lamps.join('')}</g>`
  );
}
