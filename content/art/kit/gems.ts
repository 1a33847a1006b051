import { lot } from './light';

type Spot = readonly [x: number, y: number];

// seen from the side and a little from above
const left: Spot = [-0.5, -0.1];
const right: Spot = [0.5, -0.1];
const tip: Spot = [0, 0.48];
const table1: Spot = [-0.28, -0.36];
const table: Spot = [0, -0.36];
const table2: Spot = [0.28, -0.36];
const waist1: Spot = [-0.2, -0.07];
const waist2: Spot = [0.2, -0.07];

/** The sides of a cut stone, and how much light each sends back. */
const facets: readonly (readonly [fill: string, ...corners: Spot[]])[] = [
  ['#7fdcf6', left, table1, waist1],
  ['#c9f5ff', table1, table, waist1],
  ['#f4fdff', table, waist2, waist1],
  ['#8fe3fa', table, table2, waist2],
  ['#4cc3e8', table2, right, waist2],
  ['#3aa6cc', left, waist1, tip],
  ['#9be9fd', waist1, waist2, tip],
  ['#1f7ba1', waist2, right, tip],
];

/** A cut diamond of that breadth, turned by some degrees. */
export function gem(x: number, y: number, size: number, turn = 0): string {
  const at = ([u, v]: Spot) => `${(u * size).toFixed(1)},${(v * size).toFixed(1)}`;
  const outline = [left, table1, table2, right, tip].map(at).join('L');
  const sides = facets.map(
    ([fill, ...corners]) => `<path d="M${corners.map(at).join('L')}Z" fill="${fill}"/>`,
  );
  return (
    `<g transform="translate(${x.toFixed(1)},${y.toFixed(1)}) rotate(${turn.toFixed(0)})">` +
    `<path d="M${outline}Z" fill="#0d3a55" stroke="#0b2c42" stroke-width="${(size * 0.09).toFixed(1)}" stroke-linejoin="round"/>${sides.join('')}</g>`
  );
}

/** A star of light on an edge. */
export const glint = (x: number, y: number, size: number): string =>
  `<path d="M${x},${y - size}L${x + size * 0.14},${y - size * 0.14}L${x + size},${y}L${x + size * 0.14},${y + size * 0.14}L${x},${y + size}L${x - size * 0.14},${y + size * 0.14}L${x - size},${y}L${x - size * 0.14},${y - size * 0.14}Z" fill="#fff"/>`;

/** Diamonds that lie in a heap on `y`, as broad and high as it says. */
export function gemHeap(
  x: number,
  y: number,
  [broad, high]: readonly [number, number],
  size: number,
  seed: number,
): string {
  const rows = Math.max(1, Math.round(high / (size * 0.42)));
  const stones: string[] = [];
  for (let row = 0; row <= rows; row++) {
    const down = row / rows;
    const half = (broad / 2) * Math.sqrt(1 - (1 - down) ** 2);
    const count = Math.max(1, Math.round((half * 2) / (size * 0.66)));
    for (let i = 0; i < count; i++) {
      const r = (n: number) => lot(seed * 41 + row * 17 + i * 5 + n);
      const across = count === 1 ? 0 : (i / (count - 1)) * 2 - 1;
      const from = y - high * (1 - down) + (r(0) - 0.5) * size * 0.3;
      stones.push(
        gem(
          x + across * half + (r(1) - 0.5) * size * 0.4,
          from,
          size * (0.8 + 0.4 * r(2)),
          (r(3) - 0.5) * 90,
        ),
      );
    }
  }
  return stones.join('');
}
