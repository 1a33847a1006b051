import type { Paint } from '../../kit/paint';
import { at, type Point, type Solid } from '../../kit/solids';
import { box } from './solids';

/** Which bars a digit has: top, the upper ones, middle, the lower ones, bottom; left before right. */
const digits = [
  '1110111',
  '0010010',
  '1011101',
  '1011011',
  '0111010',
  '1101011',
  '1101111',
  '1010010',
  '1111111',
  '1111011',
];
const half = 0.26;
/** The middle of each bar of a digit that is one unit high, and whether it lies. */
const bars = [
  [0, 0.5, true],
  [-half, 0.25, false],
  [half, 0.25, false],
  [0, 0, true],
  [-half, -0.25, false],
  [half, -0.25, false],
  [0, -0.5, true],
] as const;

/** A digit to be read from afar, its middle at a place. */
export function digit(paint: Paint, value: number, height: number, place: Point): Solid {
  const thick = height * 0.16;
  const shown = bars.filter((_, i) => digits[value]?.[i] === '1');
  return at(
    place,
    ...shown.map(([x, y, lies]) => {
      const [width, tall] = lies ? [half * 2 * height + thick, thick] : [thick, height / 2 + thick];
      return box(paint, [width, tall, 0.05], [x * height, y * height - tall / 2, 0]);
    }),
  );
}
