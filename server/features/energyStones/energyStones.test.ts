import { beforeEach, expect, it } from 'vitest';
import { stoneLadder } from '#src/Bus/EnergyStone/stoneRules';
import { stoneItem } from '../../../content/tables/kit/energyStones';
import { drills, shards } from '../../../content/tables/kit/goods';
import { startGame, type TestClient } from '../../../test/testGame';
import { deliver, lettersOf } from '../../common/letters';
import { give, owned } from '../../common/purse';
import { stonesOf } from '../../common/stones';
import { strengthOf } from '../../common/strength';
import { readTables } from '../../common/tables';
import { ErrorCode } from '../../game/ErrorCode';

const st = readTables();
/** Subclasses: two for the outer holes, one for the middle. */
const [fuse, wick, prism] = [1, 2, 4];
const [fire, ice] = [1, 2];

let client: TestClient;
const ask = (id: number, request: object = {}) => client.ask(id, request);
const refused = (code: ErrorCode) => expect.objectContaining({ code });
const bag = () => stonesOf(client.player).bag.map(({ id }) => id);
const put = (id: number, hole_id = 2) => ask(10400003, { id, hero_id: 1, hole_id });
const strengthen = () => ask(10400005, { hero_id: 1, hole_id: 2 });
const takeOut = () => ask(10400006, { hero_id: 1, hole_id: 2 });
const health = () => {
  const [hero] = client.player.heroes;
  return (hero && strengthOf(client.game, client.player, hero).attributes.get(11001)) ?? 0;
};

beforeEach(() => {
  const stones = [
    stoneItem(fuse, fire, 3),
    stoneItem(fuse, ice, 4),
    stoneItem(wick, fire, 3),
    stoneItem(prism, fire, 3),
  ];
  client = startGame(
    {
      heroes: [{ id: 1, hero_id: 1, hero_name: '', grade: 60 }],
      bag: [shards, drills].map((base_id, i) => ({ id: 900 + i, base_id, num: 5000 })),
      stones: { bag: stones.map((item_id, i) => ({ id: i + 1, item_id })) },
    },
    { st },
  );
});

it('a hole gives what its page promises, and keeps its level when the stone goes, as far as the next one bears it', () => {
  put(2);
  for (let level = 1; level < 12; level++) {
    const before = health();
    const { gives, gains } = stoneLadder.at(st, level);
    strengthen();
    expect(health() - before).toBe((gains[0]?.[1] ?? 0) - (gives[0]?.[1] ?? 0));
  }
  takeOut();
  expect(ask(10400007)).toMatchObject({ energy_list: [{ stone_list: [{ hole_id: 2, strong_lv: 0 }, {}] }] });
  expect(put(1)).toMatchObject({ bag_stone: { id: 1 }, hole_stone: { hole_id: 2, id: 1, strong_lv: 11 } });
  for (let level = 12; level < 20; level++) strengthen();
  expect(strengthen).toThrow(refused(ErrorCode.HIGHEST));
  takeOut();
  put(2);
  for (let level = 20; level < 25; level++) strengthen();
  takeOut();
  expect(put(1)).toMatchObject({ hole_stone: { strong_lv: 19 } });
  takeOut();
  expect(put(2)).toMatchObject({ hole_stone: { strong_lv: 24 } });
});

it('a hole takes its kind of stones, none that the hero wears already, and the one before goes back to the bag', () => {
  expect(() => put(4)).toThrow(refused(ErrorCode.STONE_UNFIT));
  put(1);
  expect(() => put(2, 3)).toThrow(refused(ErrorCode.STONE_UNFIT));
  for (const wrong of [() => put(3), () => put(99, 3), () => put(3, 4)]) expect(wrong).toThrow(/^refused/);
  const change = (id: number) => ask(10400004, { id, hero_id: 1, hole_id: 2 });
  expect(() => change(2)).toThrow(refused(ErrorCode.STONE_UNFIT));
  expect(change(3)).toMatchObject({ bag_stone: { id: 1 }, hole_stone: { id: 3 } });
  expect(put(1, 3)).toMatchObject({ combination_info: [{ combination_id: 13, combination_lvl: 1 }] });
  expect(bag()).toEqual([2, 4]);
});

it('any hole can be opened next, at a price that rises with their number', () => {
  const open = (hole_id: number) => ask(10400008, { hero_id: 1, hole_id });
  for (const wrong of [2, 0, 11]) expect(() => open(wrong)).toThrow(/^refused/);
  for (const hole of [10, 1, 9, 8, 7, 6, 5, 4]) open(hole);
  expect(5000 - owned(client.player, drills)).toBe(1 + 1 + 2 + 2 + 2 + 3 + 3 + 3);
  expect(ask(10400007)).toMatchObject({ energy_list: [{ stone_list: { 2: { hole_id: 10 }, length: 10 } }] });
});

it('stones break down for shards, each once', () => {
  const before = owned(client.player, shards);
  for (const wrong of [[], [1, 1], [1, 99]]) {
    expect(() => ask(10400002, { id_list: wrong })).toThrow(refused(ErrorCode.BAD_REQUEST));
  }
  expect(bag()).toHaveLength(4);
  expect(ask(10400002, { id_list: [1, 2] })).toMatchObject({ stone_list: [{ id: 3 }, { id: 4 }] });
  expect(owned(client.player, shards) - before).toBe(5 + 12);
});

it('new stones come into a bag of their own, unless they are unwanted or it is full', () => {
  const items = [
    [stoneItem(fuse, fire, 3), 2],
    [stoneItem(fuse, fire, 4), 1],
  ] as const;
  client.game.change(() => give(client, { items }));
  expect(client.told).toMatchObject([{ id: 10400001, message: { stone_list: { length: 7 } } }]);
  expect(() => ask(10400009, { auto_decompose: true, rare: 0 })).toThrow(/^refused/);
  ask(10400009, { auto_decompose: true, rare: 3 });
  const before = owned(client.player, shards);
  client.game.change(() => give(client, { items }));
  expect([bag().length, owned(client.player, shards) - before]).toEqual([8, 10]);
  client.game.change(() => deliver(client, { goods: { items: [[stoneItem(fuse, fire, 5), 83]] } }));
  expect([bag().length, lettersOf(client.player).length]).toEqual([8, 1]);
});
