/*
 * Runs `Ladder.at` over a small table of three rows, in which a change of `blood_id` ends one
 * ladder and begins the next.
 */
import { expect, it } from 'vitest';
import { smallStore } from '../../../../test/smallStore';
import { Ladder } from './Ladder';

it('tells what the next row gives and costs, up to where another ladder begins', () => {
  const st = smallStore({
    cfg_bloodstrengthen: {
      10: { blood_id: 1, attributes: [[11003, 5]], cost: [[7, 1]] },
      11: { blood_id: 1, attributes: [[11003, 9]], cost: [[7, 3]] },
      12: { blood_id: 2, attributes: [[11003, 1]], cost: [[7, 1]] },
    },
  });
  const ladder = new Ladder('cfg_bloodstrengthen', {
    gives: (row) => row.attributes,
    price: (row) => row?.cost,
    ends: (now, next) => now.blood_id !== next.blood_id,
  });
  // The price comes from the row being left, hence 1 and not the 3 of row 11.
  const { gives, gains, price } = ladder.at(st, 10);
  expect([gives, gains, price]).toEqual([[[11003, 5]], [[11003, 9]], [[7, 1]]]);
  // Row 12 has another `blood_id`, so row 11 is the top.
  expect(ladder.at(st, 11)).toMatchObject({ next: undefined, gains: [[11003, 9]], price: [] });
});
