/*
 * Crafts items through message 10060006 and checks what is used up, what is made and which error
 * refuses the rest. `start` replaces the shared client with one whose bag is known piece by piece,
 * so tests can name pieces by id. The tables are read once and serve all the tests.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { alloy, crystals, gears, gold } from '../../content/tables/kit/goods';
import { gearItem } from '../../content/tables/kit/growth';
import { startGame, type TestClient } from '../../test/testGame';
import { readTables } from '../common/tables';
import { wornOf } from '../common/worn';
import { ErrorCode } from '../game/ErrorCode';

const st = readTables();
const [helmet, better] = [gearItem(2, 3, 2), gearItem(2, 4, 2)];
const [blade, betterBlade, blank] = [gearItem(2, 3, 6), gearItem(2, 4, 6), gearItem(1, 1, 6)];
const [ring, betterRing] = [gearItem(2, 4, 10), gearItem(2, 5, 10)];
const [armour, sameLater] = [gearItem(7, 2, 7), gearItem(8, 2, 7)];
const refined = [{ attr_id: 11003, attr_val: 50 }];

let client: TestClient;
const craft = (tar_item_id: number, item_id_list: number[], rest = {}) =>
  client.ask(10060006, { tar_item_id, item_id_list, ...rest });
const countOf = (item: number) =>
  client.player.bag.reduce((sum, { base_id, num }) => sum + (base_id === item ? num : 0), 0);
const left = () => client.player.bag.map(({ id }) => id);

/** Somebody with so many pieces of each, numbered from 1 and better each time, and enough to pay with. */
function start(pieces: readonly number[], grade = 13, data = {}): void {
  // Id and score rise together, so the piece with the lowest id is the weakest. Materials start at
  // 301, which lets a test pick out the original gear by `id < 300`.
  const goods = pieces.map((base_id, i) => ({ id: i + 1, base_id, score: i + 1 }));
  const materials = [alloy, crystals].map((base_id, i) => ({ id: 301 + i, base_id, num: 9000 }));
  client = startGame(
    {
      heroes: [1, 2].map((id) => ({ id, hero_id: id, hero_name: '', grade })),
      assets: { [gold]: 10_000_000 },
      bag: [...goods, ...materials],
      ...data,
    },
    { st },
  );
}

// Helmets get the ids 1 to 4 and blades 5 and 6.
beforeEach(() => start([helmet, helmet, helmet, helmet, blade, blade]));
afterEach(() => vi.restoreAllMocks());

it('three alike make a better one, and the weakest of them go', () => {
  expect(() => craft(better, [helmet, helmet])).toThrow(`${ErrorCode.NO_MATERIAL}`);
  expect(() => craft(better, [helmet, helmet, blade])).toThrow(`${ErrorCode.NO_MATERIAL}`);
  expect(craft(better, [helmet, helmet, helmet])).toMatchObject({
    base_id: better,
    compose_num: 1,
    current_compound_time: 1,
  });
  // Helmets 1 to 3 had the lowest scores and are gone. The new piece isn't in this list, as its id
  // is not below 300.
  expect(left().filter((id) => id < 300)).toEqual([4, 5, 6]);
  expect([countOf(better), client.player.assets[gold]]).toEqual([1, expect.any(Number)]);
  expect(client.player.assets[gold]).toBeLessThan(10_000_000);
});

it('a single piece is exactly the chosen one, also when somebody else wears the same', () => {
  client.ask(10060001, { hid: 1, eid: 5 });
  client.ask(10060001, { hid: 2, eid: 6 });
  // Piece 6 is being worn by the second hero and can still be used up; the same blade on the first
  // hero stays. Afterwards `goods_id` 1 is refused for being a helmet, and 6 because it no longer
  // exists.
  craft(betterBlade, [blade], { goods_id: 6 });
  expect(wornOf(client.player).map(({ id, hid }) => [id, hid])).toEqual([[5, 1]]);
  expect(() => craft(betterBlade, [blade], { goods_id: 1 })).toThrow(`${ErrorCode.NO_MATERIAL}`);
  expect(() => craft(betterBlade, [blade], { goods_id: 6 })).toThrow(`${ErrorCode.NO_MATERIAL}`);
});

it('bad luck takes the price and says so', () => {
  start([ring, ring, ring]);
  vi.spyOn(Math, 'random').mockReturnValue(0.9999);
  // Failure comes as an ordinary answer and not as a thrown refusal, and the price stays paid:
  // three rings and 5 of the 9000 crystals.
  expect(craft(betterRing, [ring, ring, ring])).toMatchObject({ res: { result: ErrorCode.CRAFT_FAILED } });
  expect([countOf(ring), countOf(betterRing), countOf(crystals)]).toEqual([0, 0, 8995]);
});

it('what is refined stays, and the last place in the bag is enough for what was just taken off', () => {
  // One material, these 196 and two more with ids from 1500 make 199 entries, one short of the 200
  // at which the bag is full.
  const others = Array.from({ length: 196 }, (_, i) => ({ id: 1000 + i, base_id: helmet }));
  const worn = { id: 7, base_id: armour, hid: 1, pos: 7, refine_attr: refined };
  const materials = [{ id: 301, base_id: alloy, num: 900 }];
  start([], 60, {
    bag: [...materials, ...others, ...others.slice(0, 2).map((one) => ({ ...one, id: one.id + 500 }))],
    worn: [worn],
  });
  expect(client.player.bag).toHaveLength(199);
  const { eid = 0 } = client.ask(10060002, { hid: 1, pos: 7 }) ?? {};
  // Taking the armour off has filled the last place. Crafting still works because the old piece
  // makes room for the new one, whereas `blank` below uses up no piece and is refused.
  craft(sameLater, [armour], { goods_id: eid });
  expect(client.player.bag.find(({ base_id }) => base_id === sameLater)).toMatchObject({
    refine_attr: refined,
  });
  expect(client.player.bag).toHaveLength(200);
  expect(() => craft(blank, [])).toThrow(`${ErrorCode.BAG_FULL}`);
});

it.each([
  ['several materials', gears, 3, 3],
  ['none', gears, 0, undefined],
  ['half of one', gears, 1.5, undefined],
  ['too many', gears, 100, undefined],
  ['several pieces of gear', blank, 2, undefined],
])('%s at once', (_, item, compose_num, made) => {
  const make = () => craft(item, [], { compose_num });
  if (made) expect(make()).toMatchObject({ compose_num: made });
  else expect(make).toThrow(/^refused/);
  // A refused request must not have made part of the amount either.
  expect(countOf(item)).toBe(made ?? 0);
});

it('a recipe with a limit ends there', () => {
  expect(craft(blank, [])).toMatchObject({ current_compound_time: 1 });
  expect(() => craft(blank, [])).toThrow(`${ErrorCode.CRAFTED_OUT}`);
});

it('with a new level come new recipes, and none opens before its tab', () => {
  const named = (list?: object) => JSON.stringify(list).includes(`${gearItem(3, 4, 2)}`);
  expect(named(client.ask(10060009, { id: 1 }))).toBe(false);
  client.game.change(() => {
    for (const hero of client.player.heroes) hero.grade = 17;
  });
  // Nobody asked for this list: the level change alone sent it.
  expect(named(client.told.findLast(({ id }) => id === 10060009)?.message)).toBe(true);
  expect(() => craft(123, [])).toThrow(`${ErrorCode.NO_RECIPE}`);
  // The same three helmets were enough at level 13, so only the level can be the reason here.
  start([helmet, helmet, helmet], 12);
  expect(() => craft(better, [helmet, helmet, helmet])).toThrow(`${ErrorCode.LEVEL_TOO_LOW}`);
});
