import { expect, it } from 'vitest';
import { completeOrder, readOrder } from './gmOrder';

it.each([
  ['get_item 1001 5', 0, { mg_name: 'get_item', id: 1001, num: 5, start_lv: 0, lv: 1 }],
  ['get_gene 12,3,4 1', 0, { mg_name: 'get_gene', id: 12, num: 1, start_lv: 3, lv: 4 }],
  ['get_item 1001', 0, undefined],
  ['get_item abc 5', 0, undefined],
  ['set:vip  5', 1, { mg_name: 'set:vip', id: 0, num: 5, start_lv: 0, lv: 1 }],
  ['set:vip  ', 1, undefined],
  ['clear 7 ', 2, { mg_name: 'clear', id: 0, num: 0, start_lv: 0, lv: 1 }],
  ['clear 7 5', 2, { mg_name: 'clear', id: 7, num: 5, start_lv: 0, lv: 1 }],
])('"%s", of whose numbers %d may be missing, is the order that it should be', (line, free, order) => {
  const read = readOrder(line);
  expect(read && completeOrder(read, free)).toEqual(order);
});
