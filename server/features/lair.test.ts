import { expect, onTestFinished, test, vi } from 'vitest';
import { firstLairFloor as first } from '#src/Const/lairFloors';
import { startGame } from '../../test/testGame';
import { Deed, progress } from '../common/deeds';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';

test('a floor that was won pays once and leads to the next; sweeps are free twice a day', () => {
  const heroes = [1, 2, 3, 4, 5].map((hero_id) => ({ id: hero_id, hero_id, hero_name: '', grade: 110 }));
  const st = readTables();
  // somebody whom heroes without gear can beat
  Object.assign(st.table.cfg_instanceZombie.rows.get(String(first)) ?? {}, { afk_monster: [[600103, 1]] });
  const client = startGame({ heroes, exper_pool: 0 }, { st });
  expect(client.ask(10380001)).toMatchObject({ top_instance_id: 0 });
  expect(() => client.ask(10380002, { instance_tier: first + 1 })).toThrow();
  expect(() => client.ask(10380008)).toThrow();

  client.ask(10380002, { instance_tier: first });
  const report = client.ask(10380003);
  expect(report).toMatchObject({ war_command: { war_res: 1 } });
  expect(client.ask(10380003)).toEqual(report);
  const paid = client.ask(10380004);
  const { exper_pool } = client.player;
  expect(paid).toMatchObject({ total_exp: exper_pool });
  expect(client.ask(10380004)).toEqual(paid);
  expect(client.player.exper_pool).toBe(exper_pool);
  expect(client.ask(10380001)).toMatchObject({ top_instance_id: first });

  const visits = () => progress(client, { deed: Deed.enter, of: 14 });
  expect(visits()).toBe(1);
  client.ask(10380008);
  client.ask(10380008);
  expect(visits()).toBe(3);
  expect(() => client.ask(10380008)).toThrow();
  expect(client.ask(10380007)).toMatchObject({ rank_id: 1, max_id: first });
});

test('luck is drawn ten times a minute at most, and each try counts for the day', () => {
  // a minute after whatever was tried before
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 60_000 });
  onTestFinished(() => void vi.useRealTimers());
  const heroes = [{ id: 1, hero_id: 1, hero_name: '', grade: 110 }];
  const client = startGame({ heroes }, { st: readTables() });
  const enter = () => client.ask(10380002, { instance_tier: first });
  for (let tried = 0; tried < 10; tried++) enter();
  expect(enter).toThrow(String(ErrorCode.TOO_MANY_REQUESTS));
  expect(progress(client, { deed: Deed.enter, of: 14 })).toBe(10);
});
