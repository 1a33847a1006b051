import { beforeEach, expect, it, vi } from 'vitest';
import { titles } from '../../content/tables/kit/titles';
import { startGame, type TestClient } from '../../test/testGame';
import { Deed, happened } from '../common/deeds';
import { readTables } from '../common/tables';

const st = readTables();

let client: TestClient;
const ask = (id: number, request: object = {}) => client.ask(id, request);
const does = (deed: Deed, times: number) => client.game.change(() => happened(client, deed, times));
/** Ids and contents of what was pushed since the last look. */
const pushes = (id: number) => client.told.splice(0).flatMap((push) => (push.id === id ? push.message : []));
const owned = (item: number) => client.player.bag.find(({ base_id }) => base_id === item)?.num ?? 0;

beforeEach(() => {
  const heroes = [1, 2].map((id) => ({ id, hero_id: id, hero_name: '', grade: 16 }));
  client = startGame({ heroes, customs_id: 200011 }, { st });
});

it('an achievement is announced once, claimed once, and leads to the next step', () => {
  const current = () => ask(10460001);
  expect(current()).toMatchObject({ achieve_list: { length: 12 } });
  expect(() => ask(10460002, { achieve_id: 231 })).toThrow(/^refused/);
  does(Deed.quickBattle, 8);
  does(Deed.quickBattle, 1);
  expect(pushes(10460003)).toHaveLength(1);

  const next = { achieve_id: 232, num: 9, flag: false };
  const claim = () => ask(10460002, { achieve_id: 231 });
  expect([claim(), claim()]).toEqual(Array(2).fill({ achieve_id: 231, next_achieve_item: next }));
  expect(owned(20050)).toBe(7);
  // nobody skips a step, however much he has done
  does(Deed.quickBattle, 500);
  expect(() => ask(10460002, { achieve_id: 234 })).toThrow(/^refused/);
  for (let id = 232; id < 236; id++) ask(10460002, { achieve_id: id });
  expect(ask(10460002, { achieve_id: 236 })).toEqual({ achieve_id: 236 });
  expect(current()).toMatchObject({ achieve_list: { length: 11 } });
});

it('a certain stage is there or not', () => {
  client.game.change(() => Object.assign(client.player, { customs_id: 200031 }));
  expect(ask(10460002, { achieve_id: 221 })).toMatchObject({
    next_achieve_item: { achieve_id: 222, num: 0 },
  });
});

it('a squad rises once all of its tasks are claimed, and whoever missed the answer hears it again', () => {
  expect(ask(10160001)).toMatchObject({ team_lv: 1, team_cur: Array(4).fill({ get_award: false }) });
  expect(() => ask(10160002)).toThrow(/^refused/);
  does(Deed.wear, 10);
  expect(pushes(10150005)).toMatchObject([
    { task_doing: [{ t_id: 340003, pt_cur: [{ cur_num: 1 }] }] },
    { task_doing: [{ t_id: 320001, pt_cur: [{ cur_num: 10 }] }] },
  ]);
  does(Deed.strengthen, 100);
  does(Deed.promote, 1);
  // the stage is won, but its task waits for the others
  expect(() => ask(10160003, { task_id: 320004 })).toThrow(/^refused/);
  for (const task_id of [320001, 320002, 320003]) ask(10160003, { task_id });
  const joined = [320003, 320004].map((task_id) => ({ task_cur: [{ task_id, is_join: true }] }));
  expect(pushes(10160004)).toMatchObject(joined);
  const before = client.player.assets[1];
  ask(10160003, { task_id: 320004 });
  ask(10160003, { task_id: 320004 });
  expect(client.player.assets[1]).toBe(Number(before) + 20);
  const raised = { team_lv: 2, team_cur: { length: 4 } };
  expect([ask(10160002), ask(10160002)]).toMatchObject([raised, raised]);
  expect(() => ask(10160003, { task_id: 320021 })).toThrow(/^refused/);
});

it('a title comes by itself, makes heroes stronger, and is gone when its time is over', () => {
  const { id, goal } = titles.find(({ goal }) => goal.daily) ?? {
    id: 0,
    goal: { count: 0, deed: Deed.kill },
  };
  client.game.change(() => Object.assign(client.player.heroes[0] ?? {}, { grade: 24 }));
  pushes(10330004);
  const power = client.player.fighting;
  does(goal.deed, goal.count);
  expect(pushes(10330004)).toMatchObject([{ epithet_list: [{ epithet_id: id }, { epithet_id: 401 }] }]);
  expect(client.player.fighting).toBeGreaterThan(power);
  ask(10330003, { epithet_id: id });
  expect(() => ask(10330002, { epithet_id: 406 })).toThrow(/^refused/);

  vi.useFakeTimers({ now: Date.now() + 31 * 86_400_000 });
  client.game.beat();
  vi.useRealTimers();
  expect(ask(10330001)).toMatchObject({
    wear_show_id: 0,
    epithet_list: expect.not.arrayContaining([{ epithet_id: id }]),
  });
});
