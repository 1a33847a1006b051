import { beforeEach, expect, it } from 'vitest';
import { vorlane_pt } from '#messages';
import { smallStore } from '../../../test/smallStore';
import { EnergyStoneModule } from './EnergyStoneModule_torv';

const [shard, drill] = [7, 8];
/** Stones of the outer holes: two of one subclass, and one of another. */
const [weak, strong, other] = [21, 22, 23];
let owned: { [item: number]: number } = {};
let stones: EnergyStoneModule;

type Hole = readonly [hole_id: number, item_id?: number, strong_lv?: number];

/** One hero with these holes, and a bag with these stones. */
function play(holes: readonly Hole[], bag: readonly number[] = []): void {
  const stone_list = holes.map(([hole_id, item_id = 0, strong_lv = 0]) => ({
    hole_id,
    id: item_id,
    item_id,
    strong_lv,
  }));
  stones.equip.set(
    vorlane_pt.Sc_10400007.create({ energy_list: [{ hero_id: 5, stone_list, combination_info: [] }] }),
  );
  const stone = (item_id: number, id: number) => ({ id, item_id });
  stones.bag.set(vorlane_pt.Sc_10400001.create({ stone_list: bag.map(stone) }));
}

beforeEach(() => {
  owned = { [shard]: 3, [drill]: 2 };
  Object.assign(m, {
    st: smallStore({
      cfg_energystone: {
        [weak]: { part: 1, subclass: 1, lv_limit: 2 },
        [strong]: { part: 1, subclass: 1, lv_limit: 9 },
        [other]: { part: 1, subclass: 2, lv_limit: 9 },
      },
      cfg_energystoneStrengthen: {
        1: { cost: [[shard, 3]], attribute: [] },
        2: { cost: [[shard, 3]], attribute: [] },
        3: { cost: [[shard, 1]], attribute: [] },
      },
      cfg_energystoneUnlock: { 0: { unlock_cost: [[drill, 2]] }, 1: { unlock_cost: [[drill, 3]] } },
    }),
    YMain: { getCurrencyItemByType: () => undefined },
    bag_m: { getBagNumByItemId: (item: number) => owned[item] ?? 0 },
  });
  stones = new EnergyStoneModule();
});

it('lights nothing before its records are there', () => {
  expect([stones.redDotEnergy(), stones.getEnergyEquipDataByHid(5)]).toEqual([false, null]);
});

it.each<readonly [string, readonly Hole[], readonly number[], boolean]>([
  ['an empty hole of its kind', [[2]], [weak], true],
  ['no hole of another kind', [[1], [8]], [weak], false],
  ['no hole that is full', [[2, other]], [weak], false],
  ['no hole beside a stone of its subclass', [[2, weak], [3]], [strong], false],
])('a stone in the bag waits for %s', (_, holes, bag, isLit) => {
  play(holes, bag);
  expect(stones.redDotInsert()).toBe(isLit);
});

it('a hole offers no stone of a subclass that the hero wears, its own among them', () => {
  play([[2, weak], [3]], [strong, other]);
  const offered = [2, 3].map((hole) => stones.stonesFor(5, hole).map(({ item_id }) => item_id));
  expect(offered).toEqual([[other], [other]]);
});

it.each<readonly [string, Hole, number, boolean]>([
  ['with just enough', [2, strong], 3, true],
  ['with one too few', [2, strong], 2, false],
  ['not beyond what its stone bears', [2, weak, 1], 99, false],
  ['not where the table ends', [2, strong, 2], 99, false],
  ['not without a stone', [2], 99, false],
])('a hole can be strengthened %s', (_, hole, shards, isLit) => {
  owned[shard] = shards;
  play([hole]);
  expect(stones.redDotIntensify()).toBe(isLit);
});

it('the price of the next hole follows from how many are open', () => {
  const dots = [1, 2, 3].map((open) => {
    play(Array.from({ length: open }, (_, i): Hole => [10 - i]));
    return stones.redDotUnlock();
  });
  expect(dots).toEqual([true, false, false]);
});
