import { beforeEach, expect, it } from 'vitest';
import { vorlane_pt } from '#messages';
import { smallStore } from '../../../test/smallStore';
import { Inventory, Location } from './Inventory';

const stack = (id: number, base_id: number, num = 1, more = {}) =>
  vorlane_pt.Pt_GoodsMsg.create({ id, base_id, num, ...more });

let inventory: Inventory;
let told: (readonly number[])[];

beforeEach(() => {
  Object.assign(m, { st: smallStore({ cfg_item: { 1: { sort: [1, 1] }, 2: { sort: [2, 0] } } }) });
  inventory = new Inventory();
  told = [];
  inventory.item_num_change.add(([items]) => told.push(items));
});

it('shows the best first, equal items in the order of the sort, and last what has run out', () => {
  inventory.initBagNumMap([stack(10, 1), stack(11, 1), stack(12, 2), stack(13, 1)]);
  expect(inventory.getAllBagGoodsId()).toEqual([12, 11, 10, 13]);
  inventory.gainAllItems([stack(12, 2, 1, { valid_time: 1 })], Location.bag);
  expect(inventory.getAllBagGoodsId()?.at(-1)).toBe(12);
});

it('counts what changes, and tells what grew', () => {
  expect([inventory.getNumByTabId(1), inventory.getBagNumByItemId(1)]).toEqual([undefined, 0]);
  inventory.initBagNumMap([stack(10, 1, 5), stack(11, 1, 2)]);
  const grown = inventory.gainAllItems([stack(10, 1, 4), stack(11, 1, 0), stack(12, 2, 3)], Location.bag);
  expect(grown.map(({ id }) => id)).toEqual([12]);
  expect([inventory.getNumByTabId(1), inventory.getItemIdsByTabId(1), told]).toEqual([4, [10], [[1, 1, 2]]]);
});

it('bears items that no table knows', () => {
  inventory.initBagNumMap([]);
  inventory.gainAllItems([stack(10, 99), stack(11, 1)], Location.bag);
  expect(inventory.getAllBagGoodsId()).toEqual([11, 10]);
});
