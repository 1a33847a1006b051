import { expect, test } from 'vitest';
import { sweepOffer } from './sweepOffer';

const [mop_times, mop_cost] = [
  [[0, 5]],
  [
    [1, 0],
    [1, 0],
    [1, 20],
    [1, 40],
  ],
] as [[number, number][], [number, number][]];

test.for([
  [0, '免费扫荡(2/2)', undefined],
  [2, '扫荡(3/3)', [1, 20]],
  [5, '扫荡(0/3)', [1, 40]],
] as const)('after %i sweeps the next one is offered as %s', ([done, text, price]) => {
  const offer = sweepOffer({ mop_times, mop_cost }, done);
  expect([offer.text.replace(/<.*?>/g, ''), offer.price]).toEqual([text, price]);
});
