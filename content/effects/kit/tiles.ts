import { spark } from '../../art/kit/light';
import {
  band,
  bolt,
  cells,
  cracks,
  dial,
  flame,
  light,
  puff,
  rays,
  shard,
  star,
  surf,
  sweep,
  wave,
} from './drawings';

/**
 * The pictures of which effects are made. Black takes the colour of the particle, white stays white: a light glows in
 * its colour and is white where it is hottest.
 */
export interface Tile {
  readonly width: number;
  readonly height: number;
  /** Pictures side by side, shown one after the other. */
  readonly frames: number;
  readonly svg: string;
  /** Light without an outline: it is added to what lies below, all others cover it. */
  readonly soft?: true;
}

const tile = (width: number, height: number, svg: string): Tile => ({ width, height, frames: 1, svg });

const softly = (width: number, height: number, svg: string): Tile => ({
  ...tile(width, height, svg),
  soft: true,
});

/** Time runs from 0 to 1, or to the beginning again in a loop. */
function film(
  [width, height, frames]: readonly [width: number, height: number, frames: number],
  draw: (time: number, frame: number) => string,
  loop = false,
): Tile {
  const last = loop ? frames : frames - 1;
  const pictures = Array.from(
    { length: frames },
    (_, i) =>
      `<svg x="${i * width}" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${draw(i / last, i)}</svg>`,
  );
  return { width: width * frames, height, frames, svg: pictures.join('') };
}

export const tiles = {
  glow: tile(128, 128, light(64, 64, 62, 0.3)),
  /** Without a white core: for light that only colours what is around. */
  haze: softly(64, 64, light(32, 32, 31, 0)),
  flash: tile(
    128,
    128,
    light(64, 64, 44, 0.5) + star(64, [60, 30, 50, 26, 62, 30, 46, 34], 9, 12) + light(64, 64, 24, 0.9),
  ),
  glint: tile(64, 64, light(32, 32, 18, 0.4, 0.8) + star(32, [31, 13, 31, 13, 31, 13, 31, 13], 3.4)),
  /** Points up, where it flies. */
  spark: tile(24, 96, spark([12, 94], [12, 12], 20, '#000', 0.55) + spark([12, 80], [12, 11], 9, '#fff')),
  wave: tile(128, 128, wave(128)),
  beam: tile(
    32,
    64,
    band(32, 64, [
      [0, 1],
      [1, 1],
    ]),
  ),
  /** Stands on the ground and ends in the air. */
  pillar: softly(
    64,
    256,
    band(64, 256, [
      [0, 0],
      [0.45, 0.5],
      [0.92, 1],
      [1, 0],
    ]),
  ),
  smoke: film([96, 96, 5], (time) => puff(96, time, 3)),
  slash: film([160, 160, 6], (time) => sweep(160, time)),
  bolt: film([48, 160, 5], (_time, frame) => bolt(48, 160, frame * 57)),
  flame: film([48, 80, 8], (time) => flame(48, 80, time), true),
  shard: tile(32, 32, shard(32)),
  rays: softly(160, 160, rays(160)),
  plain: tile(8, 8, '<rect width="8" height="8"/>'),
  surf: tile(256, 128, surf(256, 128)),
  bubble: tile(
    32,
    32,
    '<circle cx="16" cy="16" r="13" fill="#000" fill-opacity=".35" stroke="#777" stroke-width="2.4"/><circle cx="11" cy="11" r="3.4" fill="#fff"/>',
  ),
  dial: tile(192, 192, dial(192)),
  cracks: tile(160, 160, cracks(160)),
  cells: tile(128, 111, cells(128, 111)),
  plus: tile(
    40,
    40,
    '<path d="M14,3H26V14H37V26H26V37H14V26H3V14H14Z" fill="#000"/><path d="M17,7H23V17H33V23H23V33H17V23H7V17H17Z" fill="#ccc"/>',
  ),
  /** Points up. */
  chevron: tile(
    64,
    48,
    '<path d="M32,3L61,32V45L32,18L3,45V32Z" fill="#000"/><path d="M32,9L55,31V35L32,14L9,35V31Z" fill="#eee"/>',
  ),
  /** Somebody who must not speak. */
  mute: tile(
    64,
    64,
    '<path d="M8,10H56V44H34L22,58V44H8Z" fill="#000"/><path d="M13,15H51V39H31L27,44V39H13Z" fill="#222"/><path d="M21,19L43,35M43,19L21,35" stroke="#fff" stroke-width="6"/>',
  ),
  /** Somebody who sees but one enemy. */
  provoked: tile(
    64,
    64,
    '<path d="M20,2H44L39,42H25Z" fill="#000"/><path d="M25,7H39L36,37H28Z" fill="#fff"/><circle cx="32" cy="53" r="9" fill="#000"/><circle cx="32" cy="53" r="5" fill="#fff"/>',
  ),
} as const satisfies Record<string, Tile>;

export type TileName = keyof typeof tiles;

export const sheetPath = 'd3Res/tex/fx.png';
export const sheetPlacesPath = 'd3Res/tex/fx.json';
