import { afterEach, expect, it, vi } from 'vitest';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';

const st = readTables();
const trainingCard = 30101;

afterEach(() => void vi.useRealTimers());

it('a card trains all heroes for a day, a second one for another day', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const heroes = [7, 8].map((id) => ({ id, hero_id: id - 6, grade: 10 }));
  const client = startGame({ heroes, bag: [{ id: 1, base_id: trainingCard, num: 2 }] }, { st });
  const ask = (id: number, request: object) => client.ask(id, request);
  const world = { buff_id: 0, left_time: 0, flag: 0 };
  for (const days of [1, 2]) {
    ask(10030010, { id: 1, hero_id: 0 });
    const fight_list = [{ buff_id: trainingCard, left_time: days * 86_400, flag: 1 }, world];
    expect(ask(10030011, { id: 1 })).toEqual({
      buff_list: [
        { hero_id: 7, fight_list },
        { hero_id: 8, fight_list },
      ],
    });
  }
  expect(client.player.bag).toEqual([]);
});
