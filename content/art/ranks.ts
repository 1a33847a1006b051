import type { Drawing } from './kit/Drawing';
import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { digit } from './kit/lettering';
import { circle, cut, drawing } from './kit/shapes';
import { color, paint, rarity } from './palette';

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
function badge(rank: number, size = 64): Drawing {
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
  const look = `${plate}<g fill="${rank > 9 ? paint('gold') : '#e8eef3'}">${rows.join('')}</g>`;
  return drawing(size, size, `<g transform="scale(${size / 64})">${look}</g>`);
}

const ranks = Array.from({ length: 12 }, (_, i) => i + 1);
const named = (prefix: string, draw: (rank: number) => Drawing, digits = 2) =>
  Object.fromEntries(ranks.map((rank) => [prefix + String(rank).padStart(digits, '0'), draw(rank)]));

const gold = { size: 110, fill: paint('gold'), outline: '#5a2503' };

pictures('uiRes/advanced', {
  ...named('junjie_', (rank) => badge(rank, 96)),
  ...named('fclip_advanced_', (rank) => digit(rank, 150, 130, gold)),
  finger: icon('finger-print', color.energy, 200),
  finger_known: icon('finger-print', color.gain, 200),
});
pictures(
  'uiRes/common-tabs-icon',
  named('icon_sys_military_rank_', (rank) => badge(rank), 1),
);

/** Marks a step on the way to something. */
const step = (fill: string, line: string) =>
  drawing(44, 44, circle(22, 22, 21, { fill, line, lineWidth: 4 }));
pictures(
  'uiRes/common2',
  each({ ty_btn_work_bule: true, ty_btn_work_gary: false }, (isDone) =>
    isDone ? step(color.energy, '#d6f4ff') : step('#1b2734', color.edge),
  ),
);
