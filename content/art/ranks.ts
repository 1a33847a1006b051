import type { Drawing } from './kit/Drawing';
import { pictures } from './kit/Drawing';
import { cut, drawing } from './kit/shapes';
import { paint, rarity } from './palette';

/** What three ranks each carry, from the lowest: a mark of 32 × 10 around its middle. */
const marks = [
  '<path d="M-16,-6L0,3L16,-6V1L0,10L-16,1Z"/>',
  '<path d="M-16,-4H16V4H-16Z"/>',
  '<path d="M0,-7L7,0L0,7L-7,0ZM-16,-5L-11,0L-16,5L-21,0ZM16,-5L21,0L16,5L11,0Z"/>',
  '<path d="M0,-9L2.6,-3L9,-2.6L4.2,1.6L5.6,8L0,4.6L-5.6,8L-4.2,1.6L-9,-2.6L-2.6,-3Z"/>',
];

/** Rarity whose colour each rank has, as on its banner. */
const bands = [1, 2, 2, 2, 3, 3, 3, 3, 4, 4, 4, 5];

/** Badge of a military rank: one to three marks on a plate. */
function badge(rank: number): Drawing {
  const mark = marks[Math.floor((rank - 1) / 3)];
  const count = ((rank - 1) % 3) + 1;
  const rows = Array.from({ length: count }, (_, i) => {
    const y = 32 + (i - (count - 1) / 2) * 15;
    return `<g transform="translate(32,${y})">${mark}</g>`;
  });
  const plate = cut([5, 1, 54, 62, 12], {
    fill: paint('cell'),
    line: rarity[bands[rank - 1] ?? 0],
    lineWidth: 3,
  });
  return drawing(64, 64, `${plate}<g fill="${rank > 9 ? paint('gold') : '#e8eef3'}">${rows.join('')}</g>`);
}

const ranks = Array.from({ length: 12 }, (_, i) => [
  `junjie_${String(i + 1).padStart(2, '0')}`,
  badge(i + 1),
]);
pictures('uiRes/advanced', Object.fromEntries(ranks));
