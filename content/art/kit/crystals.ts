import { gradient } from './atmosphere';

/** The sides of a crystal: light above, deep where it stands. */
export const crystalSides = [
  ['#8fe0f6', '#1d6f94'],
  ['#d9f8ff', '#3f9fc4'],
  ['#55bfe2', '#155a7c'],
  ['#2a86ad', '#0b3146'],
]
  .map(([top = '', low = ''], i) =>
    gradient(`face${i}`, [
      [0, top],
      [1, low],
    ]),
  )
  .join('');

/** A crystal that grows out of the ground at a place; its sides need `crystalSides` in the drawing. */
export function crystal(x: number, y: number, wide: number, high: number, turn: number): string {
  const tops = ['#a5ecff', '#f4fdff', '#6cd0ee', '#2a7fa4'];
  const edges = [-0.5, -0.22, 0.14, 0.36, 0.5].map((share) => share * wide);
  const shoulder = [-0.7, -0.64, -0.62, -0.68, -0.74].map((share) => share * high);
  const foot = [-0.04, 0.02, 0.03, 0.01, -0.05].map((share) => share * high);
  const at = (list: readonly number[], i: number) => `${edges[i]?.toFixed(1)},${list[i]?.toFixed(1)}`;
  const sides = tops.map(
    (top, i) =>
      `<path d="M${at(shoulder, i)}L${at(shoulder, i + 1)}L${at(foot, i + 1)}L${at(foot, i)}Z" fill="url(#face${i})"/>` +
      `<path d="M${at(shoulder, i)}L${(wide * 0.06).toFixed(1)},${-high}L${at(shoulder, i + 1)}Z" fill="${top}"/>`,
  );
  return `<g transform="translate(${x},${y}) rotate(${turn})" stroke="#0d3a55" stroke-width="1" stroke-linejoin="round">${sides.join('')}</g>`;
}
