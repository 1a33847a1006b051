import { expect, it } from 'vitest';
import { refinedPercent } from './refining';

const row = {
  id: 1,
  refine: [],
  refine_limit: [
    [11003, 100],
    [11011, 40],
  ],
  activation: [],
  item: [],
} satisfies Parameters<typeof refinedPercent>[0];

it.each([
  ['nothing', [], 0],
  ['29 of 100, a little less in binary', [[11003, 29]], 28],
  [
    'one attribute full and one half',
    [
      [11003, 100],
      [11011, 20],
    ],
    75,
  ],
  [
    'all full',
    [
      [11003, 100],
      [11011, 40],
    ],
    100,
  ],
  [
    'more than a newer row can take',
    [
      [11003, 180],
      [11011, 60],
    ],
    100,
  ],
  [
    'an attribute that the row lacks, which counts as empty',
    [
      [11003, 100],
      [11014, 9],
    ],
    50,
  ],
])('refining adds up: %s', (_, refined, percent) => {
  expect(
    refinedPercent(
      row,
      refined.map(([attr_id = 0, attr_val = 0]) => ({ attr_id, attr_val })),
    ),
  ).toBe(percent);
});
