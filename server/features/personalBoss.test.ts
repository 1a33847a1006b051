import { expect, test, vi } from 'vitest';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';

const [copy, pass] = [222101, 22001];

test('a boss takes one pass, waits for who has left, and pays once its time is over', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const heroes = [{ id: 1, hero_id: 1, hero_name: '', grade: 40 }];
  const bag = [{ id: 1, base_id: pass, num: 3 }];
  const client = startGame({ heroes, bag }, { st: readTables() });
  const passes = () => client.player.bag.find(({ base_id }) => base_id === pass)?.num;
  const ask = () => client.ask(10110002, { boss_id: copy });

  expect(ask()).toMatchObject({ war_rate_time: 0 });
  expect(() => client.ask(10110003, { boss_id: copy })).toThrow();
  const states = () => Reflect.get(client.ask(10110001, { type_id: 1 }) ?? {}, 'boss_msg')?.slice(0, 2);
  vi.advanceTimersByTime(60_000);
  expect(states()).toEqual([{ enter_type: 3 }, { enter_type: 1 }]);
  expect([ask(), passes()]).toMatchObject([{ war_time: 40, war_rate_time: 40 }, 2]);
  expect(client.ask(10110003, { boss_id: copy })).toHaveProperty('base_goods_list');
  expect(() => client.ask(10110003, { boss_id: copy })).toThrow();

  expect(states()).toEqual([{ enter_type: 2 }, { enter_type: 1 }]);
  client.ask(10110004, { boss_id: copy });
  expect(passes()).toBe(1);
  vi.useRealTimers();
});
