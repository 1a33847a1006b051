import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';
import { dungeonOf } from './expDungeon';

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: Date.now() }));
afterEach(() => void vi.useRealTimers());
const pass = (seconds: number) => vi.setSystemTime(Date.now() + 1000 * seconds);

const newcomer = () => {
  const heroes = [{ id: 1, hero_id: 1, hero_name: '', grade: 25 }];
  return startGame({ heroes, exper_pool: 0, assets: { 1: 1000 } }, { st: readTables() });
};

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

test('a night of which nobody tells the end costs no entry', () => {
  const client = newcomer();
  const left = () => Reflect.get(client.ask(10370001) ?? {}, 'challenge_num');
  client.ask(10370002, { id: 1, in_num: 1 });
  expect(left()).toBe(1);
  client.ask(10370002, { id: 1, in_num: 1 });
  expect(left()).toBe(1);
});
