/*
 * Checks where lineUp puts both squads and which points fightPoints finds for a map. The sides lie
 * 10 apart along y, and each row is 0.75 from the centre of its side, so expected places can be
 * worked out by hand.
 */
import { beforeEach, expect, test } from 'vitest';
import { surround } from '../../../../test/fights';
import { fightPoints, lineUp } from './lineUp';

const sides = { own: { x: 0, y: 0 }, enemy: { x: 0, y: 10 } };
const of = (...ids: number[]) => ids.map((clasId) => ({ clasId }));
/**
 * The front row is the one nearer to the own side: 10 - 0.75, against 10 + 0.75 at the back.
 */
const front = 9.25;
const back = 10.75;

// The void drops the result, since vitest would take a returned function for a cleanup.
beforeEach(() => void surround({}));

test.each([
  ['a monster alone stands in the middle of the front', of(600101), false, [[0, front]]],
  ['another player’s archer alone stands at the back', of(5), true, [[0, back]]],
  [
    'monsters fill the back row, and share one more place',
    of(9, 9, 9, 9, 9, 9, 9),
    false,
    [
      [0, back],
      [1.5, back],
      [-1.5, back],
      [3, back],
      [-3, back],
      [-3, front],
      [-3, front],
    ],
  ],
  [
    'heroes stand by their classes, the second of a row at the same hand as on the other side',
    of(5, 1, 4),
    true,
    [
      [0, back],
      [0, front],
      [-1.5, front],
    ],
  ],
])('%s', (_name, enemies, isPvp, expected) => {
  const places = lineUp(1, sides, of(2), enemies, isPvp);
  expect(places.enemies.map(({ x, y }) => [x, y])).toEqual(expected);
  expect(places.heroes).toEqual([{ x: 0, y: isPvp ? -0.75 : 0.75 }]);
});

test('each place of a map has points of its own; a map without a camera point is looked at in the middle', () => {
  const points = new Map([
    [45151, { x: 2, y: 0 }],
    [49012, { x: 4, y: 8 }],
    [40001, { x: 9, y: 9 }],
  ]);
  // The middle is (2 + 4) / 2 = 3 and (0 + 8) / 2 = 4; the point at 9, 9 must not count, or x
  // would be 5.
  const found = fightPoints(1, (id) => points.get(id), 1);
  expect([found.middle, found.center, found.stand.own]).toEqual([
    { x: 3, y: 4 },
    { x: 3, y: 4 },
    { x: 0, y: 0 },
  ]);
});
