import { expect, it } from 'vitest';
import { conduitsOf, indexOf } from './talentTree';

type Place = readonly [column: number, row: number];

const node = (id: number, [column, row]: Place, level = 0, before?: number) => ({
  id,
  column,
  row,
  level,
  before,
});
const at = (column: number, row: number) => indexOf({ column, row });

it.each<[string, Place, Place, Place[], [number, object][]]>([
  [
    'up and round the corner',
    [1, 3],
    [2, 1],
    [],
    [
      [at(1, 3), { _u: false }],
      [at(1, 2), { _u: false }],
      [at(1, 1), { _rd: false, _r: false }],
    ],
  ],
  [
    'beside a talent that is in the way',
    [1, 1],
    [3, 2],
    [[1, 2]],
    [
      [at(1, 1), { _r: false }],
      [at(2, 1), { _d: false }],
      [at(2, 2), { _ru: false, _r: false }],
    ],
  ],
  [
    'straight through',
    [2, 4],
    [2, 1],
    [],
    [
      [at(2, 4), { _u: false }],
      [at(2, 3), { cty: false, _u: false }],
      [at(2, 2), { cty: false, _u: false }],
    ],
  ],
  [
    'nowhere when all is taken',
    [1, 2],
    [2, 1],
    [
      [1, 1],
      [2, 2],
    ],
    [],
  ],
])('a conduit leads %s', (_, place, before, others, pieces) => {
  const nodes = [node(1, before), node(2, place, 0, 1), ...others.map((other, i) => node(3 + i, other))];
  const found = [...conduitsOf(nodes)].map(([cell, lit]) => [cell, Object.fromEntries(lit)]);
  expect(found).toEqual(pieces);
});

it('a conduit is lit when its talent is learned, a long one when both are', () => {
  const lit = (place: Place, level: number, before: number) =>
    conduitsOf([node(1, [1, 1], before), node(2, place, level, 1)])
      .get(at(...place))
      ?.get('_u');
  expect([lit([1, 2], 1, 0), lit([1, 2], 0, 1), lit([1, 3], 1, 0), lit([1, 3], 1, 1)]).toEqual([
    true,
    false,
    false,
    true,
  ]);
});
