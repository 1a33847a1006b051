import { color } from '../palette';
import { blurred } from './atmosphere';
import { cut } from './shapes';

type Point = readonly [x: number, y: number];

/** A steel tray for a cell of 108, with its screws. */
export function tray([x, y]: Point, size = 128): string {
  const [left, top] = [x - size / 2, y - size / 2];
  const far = size / 2 - 10;
  const screw = (at: number) =>
    `<circle cx="${x + at}" cy="${y - at}" r="4" fill="#0b1017"/><circle cx="${x + at}" cy="${y - at - 1}" r="3" fill="${color.edgeBright}"/>`;
  return (
    cut([left + 3, top + 8, size, size, 16], { fill: '#000', opacity: 0.5 }) +
    cut([left, top, size, size, 16], { fill: '#22313f', line: color.edge, lineWidth: 3 }) +
    cut([left + 8, top + 8, size - 16, size - 16, 12], { fill: '#0b1118' }) +
    screw(far) +
    screw(-far)
  );
}

/** A channel in which something hot runs along a path. */
export function hotChannel(path: string): string {
  const line = (breadth: number, tint: string) =>
    `<path d="${path}" fill="none" stroke="${tint}" stroke-width="${breadth}" stroke-linejoin="round"/>`;
  return (
    line(24, '#05080c') +
    line(18, '#3b4652') +
    line(12, '#2a120a') +
    blurred(line(12, '#ff7a1c'), 6) +
    line(8, '#ff8f2a') +
    line(3, '#ffe7a8')
  );
}

/** Eight corners around a middle. */
export function octagon([x, y]: Point, r: number): string {
  const c = r * 0.42;
  return `M${x - c},${y - r}H${x + c}L${x + r},${y - c}V${y + c}L${x + c},${y + r}H${x - c}L${x - r},${y + c}V${y - c}Z`;
}
