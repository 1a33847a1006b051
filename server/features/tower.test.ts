import { expect, test } from 'vitest';
import { towerFloors } from '#src/Const/towerFloors';
import { startGame, TestClient } from '../../test/testGame';
import { readTables } from '../common/tables';
import { towerOf } from './tower';

const first = 230101;

test('a climb goes on where it was with the wounds of the last floor, pays each floor once, and begins higher next time', () => {
  // nobody who heals: wounds stay
  const heroes = [1, 2, 4, 5].map((hero_id) => ({ id: hero_id, hero_id, hero_name: '', grade: 39 }));
  const client = startGame({ heroes, exper_pool: 0 }, { st: readTables() });
  const { game, player } = client;
  client.ask(10190003, { instance_tier: 1 });
  const floor = client.ask(10190004, { instance_id: first });
  expect(client.ask(10190004, { instance_id: first })).toEqual(floor);
  const settled = client.ask(10190005, { instance_id: first });
  expect(settled).toMatchObject({ next_instance_id: first + 1, is_over: false });
  expect(client.ask(10190005, { instance_id: first })).toEqual(settled);
  expect(player.exper_pool).toBe(Reflect.get(settled ?? {}, 'total_exp'));

  // another device goes on with the same floor, and the same squad
  const again = new TestClient(game);
  game.clients.add(again);
  game.change(() => again.play(player));
  expect(again.ask(10190003, { instance_tier: 1 })).toMatchObject({ instance_id: first + 1 });
  const wounded = Object.values(towerOf(player).climb.wounded);
  expect(Math.min(...wounded.map(({ life }) => life))).toBeLessThan(1);

  game.change(() => {
    towerOf(player).climb.floors = towerFloors;
  });
  const goods = again.ask(10190012)?.base_goods_list;
  expect(goods?.length).toBeGreaterThan(0);
  expect(player.bag.map(({ base_id, num }) => ({ base_id, num }))).toEqual(goods);
  expect(towerOf(player)).toMatchObject({ climb: { floor: 0 }, best: { 1: 1 } });
  expect(() => again.ask(10190003, { instance_tier: 1 })).toThrow();
});
