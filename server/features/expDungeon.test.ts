import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';
import type { PlayerData } from '../game/Players';
import { dungeonOf } from './expDungeon';

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: Date.now() }));
afterEach(() => void vi.useRealTimers());
const pass = (seconds: number) => vi.setSystemTime(Date.now() + 1000 * seconds);

const st = readTables();
const heroes = [{ id: 1, hero_id: 1, hero_name: '', grade: 25 }];
const newcomer = (data: PlayerData = {}) =>
  startGame({ heroes, exper_pool: 0, assets: { 1: 1000 }, ...data }, { st });

test('a night pays what time allows, and once more for diamonds', () => {
  const client = newcomer();
  client.ask(10370002, { id: 1, in_num: 1 });
  pass(95);
  const paid = client.ask(10370003, { client_exp: 1e12 });
  const { bestKills } = dungeonOf(client.player);
  expect(bestKills).toBe(100);
  const { exper_pool } = client.player;
  expect(paid).toMatchObject({ total_exp: exper_pool, old_max_exp: 0 });
  client.ask(10370007);
  expect(client.player.exper_pool).toBe(2 * exper_pool);
  expect(() => client.ask(10370007)).toThrow();
  expect(() => client.ask(10370002, { id: 1, in_num: 1 })).toThrow();
  pass(30);
  client.ask(10370002, { id: 1, in_num: 1 });
});

test('nobody pays for experience that would be lost', () => {
  const client = newcomer();
  const { player } = client;
  const getAgain = () => client.ask(10370007);
  client.ask(10370002, { id: 1, in_num: 1 });
  pass(95);
  client.ask(10370003, { client_exp: 1e12 });
  const most = st.GetRoleRankLimit(25) ?? 0;
  client.game.change(() => Object.assign(player, { exper_pool: most - 1 }));
  expect(getAgain).toThrow(String(ErrorCode.POOL_TOO_FULL));
  client.game.change(() => Object.assign(player.heroes[0] ?? {}, { grade: 120 }));
  expect(getAgain).toThrow(String(ErrorCode.ALL_GROWN));
  expect(player.assets[1]).toBe(1000);
});

test('who has fallen behind is paid more for a kill, as his client counts it', () => {
  const client = newcomer();
  const ahead = [{ id: 1, hero_id: 1, hero_name: '', grade: 71 }];
  client.game.change(() => client.game.players.add({ account_id: 2, server_id: 1, heroes: ahead }));
  expect(client.ask(10030012)).toMatchObject({ world_level: 48, ratio: 11_150 });
  client.ask(10370002, { id: 1, in_num: 1 });
  pass(95);
  const [, monster = 0] = st.table.cfg_instanceBrushMonster.rows.get('1')?.afk_monster[0] ?? [];
  const client_exp = 3 * (st.getMoster(monster)?.monsterexp ?? 0) * 1.11;
  expect(client.ask(10370003, { client_exp })).toMatchObject({ total_exp: Math.round(client_exp) });
  expect(dungeonOf(client.player).bestKills).toBe(3);
});

test.for([
  [1, 2, 1],
  [2, 1, 2],
] as const)(
  'inspires of a night that broke off wait for the next one: %i entries before, %i now',
  ([before, now, kept]) => {
    const client = newcomer({ vip_grade: 5 });
    const enter = (in_num: number) => client.ask(10370002, { id: 1, in_num });
    enter(before);
    for (let bought = 0; bought < 2; bought++) client.ask(10370004, { inspire_type: 1 });
    expect(enter(now)).toMatchObject({ diamond_inspire: kept, gold_inspire: 0 });
  },
);

test('entries of yesterday stay there', () => {
  vi.setSystemTime(new Date(2026, 5, 10, 4, 50));
  const client = newcomer();
  client.ask(10370002, { id: 1, in_num: 1 });
  pass(20 * 60);
  client.ask(10370002, { id: 1, in_num: 1 });
  client.ask(10370003, { client_exp: 0 });
  expect(client.ask(10370001)).toMatchObject({ challenge_num: 1 });
});

test('a night of which nobody tells the end costs no entry, and leaves the wall open', () => {
  const client = newcomer();
  for (let night = 0; night < 2; night++) {
    client.ask(10370002, { id: 1, in_num: 1 });
    expect(client.ask(10370001)).toMatchObject({ challenge_num: 2, enter_time: 0 });
  }
});
