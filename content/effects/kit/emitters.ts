import type { EmitterSpec } from '#d3';
import { type Tile, type TileName, tiles } from './tiles';
import { type TintName, tints } from './tints';

type Tints = EmitterSpec['tint'];
type Sizes = EmitterSpec['size'];

/** What each emitter says; the rest has a plain form. */
type Emission = Partial<Omit<EmitterSpec, 'tile' | 'frames'>> &
  Pick<EmitterSpec, 'life' | 'size' | 'tint'> & { readonly tile: TileName };

/** Particles that are born together at the node, unless more is said. */
export function emitter(emission: Emission): EmitterSpec {
  const tile: Tile = tiles[emission.tile];
  return {
    duration: 0,
    loop: false,
    shape: 'point',
    extent: [0, 0, 0],
    speed: [0, 0],
    face: 'camera',
    space: 'local',
    blend: tile.soft ? 'add' : 'alpha',
    ...(tile.frames > 1 && { frames: tile.frames }),
    ...emission,
  };
}

/** One picture that shows for some seconds. */
export const flash = (seconds: number, emission: Omit<Emission, 'life'>): EmitterSpec =>
  emitter({ burst: 1, life: [seconds, seconds], ...emission });

/** The same without an end. It shows from the first moment and its curves run in `seconds`. */
export const glow = (seconds: number, emission: Omit<Emission, 'life'>): EmitterSpec =>
  emitter({ burst: 1, life: [seconds, seconds], duration: seconds, loop: true, ...emission });

/** Brightest at once, then dying down. */
export const dies = (tint: TintName, strength = 1): Tints => [
  [0, tints[tint].light, strength],
  [0.35, tints[tint].full, strength * 0.85],
  [1, tints[tint].deep, 0],
];

/** Comes and goes. */
export const breathes = (tint: TintName, strength = 1): Tints => [
  [0, tints[tint].full, 0],
  [0.25, tints[tint].light, strength],
  [0.65, tints[tint].full, strength * 0.9],
  [1, tints[tint].deep, 0],
];

/** Stays as it is. */
export const burns = (tint: TintName, strength = 1): Tints => [[0, tints[tint].full, strength]];

/** Fast at first, then slower, to its full size. */
export const opens = (size: number, from = 0.25): Sizes => [
  [0, size * from],
  [0.2, size * (from + (1 - from) * 0.62)],
  [0.5, size * (from + (1 - from) * 0.9)],
  [1, size],
];

export const shrinks = (size: number, to = 0): Sizes => [
  [0, size],
  [1, size * to],
];

export const stays = (size: number): Sizes => [[0, size]];

/** Goes on for good: each picture comes while the last one goes, so that turning ones never jump. */
export const lasting = (
  seconds: number,
  emission: Omit<Emission, 'life' | 'tint'>,
  tint: TintName,
  strength = 1,
) =>
  emitter({
    burst: 1,
    life: [seconds, seconds],
    duration: seconds * 0.7,
    loop: true,
    // the first one is there at once
    delay: -seconds * 0.3,
    ...emission,
    tint: [
      [0, tints[tint].full, 0],
      [0.3, tints[tint].full, strength],
      [0.7, tints[tint].full, strength],
      [1, tints[tint].full, 0],
    ],
  });
