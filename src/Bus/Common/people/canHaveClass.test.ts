import { expect, it } from 'vitest';
import { smallStore } from '../../../../test/smallStore';
import { canHaveClass } from './canHaveClass';

const st = smallStore({
  cfg_heroCreate: {
    1: { type: 1, create_id: [[3, 4], [5]] },
    3: {
      type: 2,
      limit_id: [
        [1, 2],
        [1, 2],
      ],
      create_id: [[3], [4, 5]],
    },
  },
});

it.each([
  ['the first class of each entry, where all players have the same choice', [], [3, 5]],
  ['the classes of the last entry that fits what he has', [1, 2], [4, 5]],
  ['none when his heroes joined in another order', [2, 1], []],
  ['none without a row for another hero', [1], []],
])('a player can have %s', (_, owned, classes) => {
  expect([1, 2, 3, 4, 5].filter((id) => canHaveClass(st, owned, id))).toEqual(classes);
});
