import { beforeEach, expect, it } from 'vitest';
import { soulLadder, soulSkills } from '#src/Bus/SoulEquip/soulLadder';
import { masterTape, tapes } from '../../content/tables/kit/goods';
import { startGame, type TestClient } from '../../test/testGame';
import { strengthOf } from '../common/strength';
import { readTables } from '../common/tables';

const st = readTables();
const rows = [...st.table.cfg_soulmachinestrengthen.rows.values()];
const [first = 0, second = 0] = st
  .getSoulMachines()
  .map(({ id }) => rows.find(({ soulmachine_id }) => soulmachine_id === id)?.id);

let client: TestClient;
const feed = (strengthen_id: number, item: number, num = 1) =>
  client.ask(10580002, { strengthen_id, item_id: [item], num });
const attributes = () => {
  const { game, player } = client;
  return player.heroes.map((hero) => strengthOf(game, player, hero).attributes);
};

beforeEach(() => {
  const heroes = [1, 2].map((id) => ({ id, hero_id: id, hero_name: '', grade: 78 }));
  const bag = [tapes, masterTape].map((base_id, i) => ({ id: i + 1, base_id, num: 5000 }));
  client = startGame({ heroes, bag }, { st });
});

it('the first tape wakes a machine, which gives every hero what its page promises', () => {
  expect(client.ask(10580001, {})).toEqual({
    soul_machine_info: [first, second].map((strengthen_id) => ({ strengthen_id, current_exp: 0 })),
  });
  const before = attributes();
  expect(feed(second, tapes)).toEqual({ soul_machine_info: { strengthen_id: second + 1, current_exp: 0 } });
  const [[, health = 0] = []] = soulLadder.at(st, second).gains;
  expect(health).toBeGreaterThan(0);
  attributes().forEach((after, hero) => {
    expect((after.get(11001) ?? 0) - (before[hero]?.get(11001) ?? 0)).toBe(health);
  });
});

it('what a master tape has too much counts for the next level, and nothing for the last', () => {
  expect(feed(first, masterTape)).toEqual({
    soul_machine_info: { strengthen_id: first + 1, current_exp: 9 },
  });
  // an old row: the answer to the feed before got lost
  expect(() => feed(first, tapes)).toThrow(/^refused/);
  expect(() => feed(first + 1, 20001)).toThrow(/^refused/);
  const { soul_machine_info } = client.ask(10580002, {
    strengthen_id: first + 1,
    item_id: [masterTape],
    num: 4000,
  }) as { soul_machine_info: { strengthen_id: number; current_exp: number } };
  const { strengthen_id: last, current_exp } = soul_machine_info;
  expect([soulLadder.at(st, last).next, current_exp]).toEqual([undefined, 0]);
  expect(() => feed(last, tapes)).toThrow(/^refused/);
  const [machine] = st.getSoulMachines();
  expect([...soulSkills(st, last).keys()].sort()).toEqual(machine?.skill);
});
