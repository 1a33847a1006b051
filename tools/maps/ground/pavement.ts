import type { Paint } from '../../../content/kit/paint';
import type { Ground, Place, Rect } from '../../../content/maps/kit/MapDraft';
import type { GroundPainter } from './GroundPainter';
import { grain, waves } from './noise';
import { between } from './strips';

/** How a hard floor is laid. */
interface Laying {
  readonly tile: readonly [length: number, width: number];
  readonly gap: number;
  readonly seam: Paint;
  readonly paints: readonly Paint[];
  /** Share of the tiles that are cracked, and of those that are gone where the floor is worn. */
  readonly cracked: number;
  readonly gone: number;
  /** Every second row begins half a tile further. */
  readonly bond?: true;
}

const layings: Partial<Record<Ground, Laying>> = {
  slabs: {
    tile: [2, 2],
    gap: 0.05,
    seam: 'concreteDark',
    paints: ['concrete', 'concrete', 'concrete', 'plaster'],
    cracked: 0.3,
    gone: 0.2,
  },
  asphalt: {
    tile: [3, 3],
    gap: 0.02,
    seam: 'ink',
    paints: ['asphalt', 'asphalt', 'concreteDark', 'asphalt'],
    cracked: 0.5,
    gone: 0,
  },
  plates: {
    tile: [2, 1],
    gap: 0.035,
    seam: 'ink',
    paints: ['steelDark', 'steelDark', 'iron', 'steelDark', 'steel'],
    cracked: 0,
    gone: 0.05,
    bond: true,
  },
  planks: {
    tile: [3, 0.34],
    gap: 0.03,
    seam: 'woodDark',
    paints: ['wood', 'cloth', 'wood'],
    cracked: 0,
    gone: 0.06,
    bond: true,
  },
};

/** Tiles lie over their seams. */
export const tileHeight = 0.006;

/** A hard floor; on the ground it is worn at its edges, on a terrace it is whole. */
export function paintPavement(
  painter: GroundPainter,
  ground: Ground,
  rect: Rect,
  height: number,
  lift: number,
): void {
  const laying = layings[ground];
  if (!laying) return;
  const [left, top, width, depth] = rect;
  const [length, across] = laying.tile;
  const worn = height === 0;
  if (!worn) painter.shape(cornersOf(rect), height, 0, laying.seam, 0.45);
  for (let row = 0; row * across < depth - 0.01; row++) {
    const start = laying.bond && row % 2 === 1 ? -length / 2 : 0;
    for (let column = 0; start + column * length < width - 0.01; column++) {
      const x = Math.max(0, start + column * length);
      const right = Math.min(width, start + (column + 1) * length);
      const y = row * across;
      const bottom = Math.min(depth, y + across);
      const tile: Rect = [left + x, top + y, right - x, bottom - y];
      const chance = grain(tile[0] * 1.7, tile[1] * 1.3, 20);
      const edge = Math.min(x, y, width - right, depth - bottom) < 0.1;
      const isWorn = waves(tile[0] / 5, tile[1] / 5, 21) < 0.5;
      if (chance < laying.gone * (edge ? 2.5 : 1) && (isWorn || edge) && (worn || !edge)) continue;
      if (worn) painter.shape(cornersOf(tile), height, lift, laying.seam, 0.5);
      paintTile(painter, laying, tile, height, lift + tileHeight);
    }
  }
}

function paintTile(
  painter: GroundPainter,
  { gap, paints, cracked }: Laying,
  [x, y, width, depth]: Rect,
  height: number,
  lift: number,
): void {
  const random = (seed: number) => grain(x, y, seed);
  const paint = paints[Math.floor(random(22) * paints.length)] ?? 'concrete';
  const shade = 0.3 + (random(23) - 0.5) * 0.14 + (waves(x / 6, y / 6, 24) - 0.5) * 0.16;
  const [a, b, c, d] = cornersOf([x + gap / 2, y + gap / 2, width - gap, depth - gap]);
  if (!a || !b || !c || !d) return;
  if (random(25) >= cracked) {
    painter.shape([a, b, c, d], height, lift, paint, shade);
    return;
  }
  // one crack across, with a corner that has sunk
  const from = between(a, b, 0.2 + random(26) * 0.6);
  const bend: Place = [x + width * (0.3 + random(27) * 0.4), y + depth * (0.3 + random(28) * 0.4)];
  const to = random(29) < 0.5 ? between(b, c, 0.2 + random(30) * 0.6) : between(c, d, 0.2 + random(30) * 0.6);
  const onRight = random(29) < 0.5;
  const crack = 0.04;
  const shift = ([px, py]: Place): Place => [px + crack, py + crack * 0.4];
  const small: Place[] = onRight ? [from, b, to, bend] : [from, b, c, to, bend];
  const rest: Place[] = onRight ? [a, from, bend, to, c, d] : [a, from, bend, to, d];
  painter.shape(rest, height, lift, paint, shade);
  painter.shape(
    small.map((place) => (place === b || place === c ? place : shift(place))),
    height,
    lift,
    paint,
    shade + 0.07,
  );
}

export const cornersOf = ([x, y, width, depth]: Rect): Place[] => [
  [x, y],
  [x + width, y],
  [x + width, y + depth],
  [x, y + depth],
];
