import { beforeEach, expect, it } from 'vitest';
import { bloodLadder } from '#src/Bus/blood/bloodLadder';
import { manuals, serum } from '../../content/tables/kit/goods';
import { startGame, type TestClient } from '../../test/testGame';
import { strengthOf } from '../common/strength';
import { readTables } from '../common/tables';

const st = readTables();
const [gem = 0] = [...st.table.cfg_talentStone.rows.values()].map(({ id }) => id);
const [reagent = 0] = [...st.table.cfg_reagent.rows.values()].map(({ id }) => id);

let client: TestClient;
const ask = (id: number, request: object) => client.ask(id, request);
const countOf = (item: number) => client.player.bag.find(({ base_id }) => base_id === item)?.num ?? 0;

beforeEach(() => {
  const heroes = [1, 2].map((id) => ({ id, hero_id: id, hero_name: '', grade: 26 }));
  const bag = [gem, reagent, manuals, 20093, serum].map((base_id, i) => ({ id: i + 1, base_id, num: 500 }));
  client = startGame({ heroes, bag }, { st });
});

it('a talent costs points, takes a gem, and gives both back when it is forgotten', () => {
  const before = client.player.fighting;
  const learn = (talent_id: number) => ask(10560002, { index_id: 1, talent_id, flag: 0, gemstone_id: 0 });
  expect(() => learn(2)).toThrow(/^refused/);
  for (let i = 0; i < 2; i++) learn(1 + i);
  ask(10560002, { index_id: 1, talent_id: 2, flag: 1, gemstone_id: 1 });
  expect(client.player.fighting).toBeGreaterThan(before);
  expect(ask(10560001, {})).toMatchObject({ talent_info: [{ talent_point: 18 }, { talent_point: 20 }] });
  ask(10560003, { index_id: 1 });
  expect([client.player.fighting, countOf(gem), countOf(20093)]).toEqual([before, 500, 499]);
});

it('a tactic is unlocked once, raised row by row, and gives by position', () => {
  ask(10510006, { old_tactics_id: 0, new_tactics_id: 1001 });
  expect(() => ask(10510006, { old_tactics_id: 0, new_tactics_id: 1001 })).toThrow(/^refused/);
  ask(10510005, { tactics_id: 1001 });
  ask(10510006, { old_tactics_id: 1001, new_tactics_id: 1002 });
  ask(10510004, { tactics_id: 1002, pos1: 1, pos2: 5 });
  const pos_info = [0, 2, 0, 0, 1].map((hero_id, i) => ({ pos_id: i + 1, hero_id }));
  expect(ask(10510001, {})).toEqual({ tactics_id: 1002, tactics: [{ tactics_id: 1002, pos_info }] });
});

it('reagents work up to what the rank bears', () => {
  const take = () => ask(10280002, { reagent_id: reagent });
  expect(() => {
    for (let i = 0; i < 500; i++) take();
  }).toThrow(/^refused/);
  const limits = st.table.cfg_reagent.rows.get(String(reagent))?.up_limit ?? [];
  expect(500 - countOf(reagent)).toBe(limits.findLast(([rank]) => rank <= 3)?.[1]);
});

it('a bloodline gives every hero what its page promises, and its skill with each rank', () => {
  const totals = () => {
    const { game, player } = client;
    return player.heroes.map((hero) => strengthOf(game, player, hero).attributes);
  };
  const rates = [12001, 12003, 12004];
  client.game.change(() => {
    for (const hero of client.player.heroes) hero.grade = 36;
  });
  for (let id = 1000; id < 1011; id++) {
    const before = totals();
    const { gives, gains } = bloodLadder.at(st, id);
    expect(ask(10290002, { id })).toEqual({ id: id + 1 });
    expect(() => ask(10290002, { id })).toThrow(/^refused/);
    totals().forEach((after, hero) => {
      const more = (key: number) => (after.get(key) ?? 0) - (before[hero]?.get(key) ?? 0);
      for (const [key, value] of gains) {
        expect(more(key === 11003 ? 11001 : 11009)).toBe(value - (new Map(gives).get(key) ?? 0));
      }
      expect(rates.map(more)).toEqual([id % 10 ? 0 : 20, 0, 0]);
    });
  }
  expect(ask(10290001, {})).toEqual({ blood_list: [1011, 2000, 3000] });
  expect(client.player.bag.at(-1)?.num).toBeLessThan(500);
});
