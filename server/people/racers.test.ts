import { expect, onTestFinished, test, vi } from 'vitest';
import { letPass } from '../../test/startSeveral';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';

const boss = 224004;

test.for([
  { hour: 16, least: 4 },
  { hour: 20, least: 4 },
  { hour: 1, least: 4 },
  { hour: 4, least: 1 },
])('at $hour:00 at least $least fight a boss, some of them before the player comes', ({ hour, least }) => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 10, hour) });
  onTestFinished(() => void vi.useRealTimers());
  const heroes = [1, 2, 3, 4, 5].map((hero_id) => ({ id: hero_id, hero_id, hero_name: '', grade: 35 }));
  const client = startGame({ heroes }, { st: readTables() });
  const fighters = () =>
    client.ask(10180001)?.boss_msg_list?.reduce((sum, { team_num = 0 }) => sum + (team_num ?? 0), 0) ?? 0;
  /** The most that fight within so many seconds. */
  const look = (seconds: number) => {
    let most = 0;
    for (let second = 0; second < seconds; second++) {
      letPass(client, 1);
      most = Math.max(most, fighters());
    }
    return most;
  };
  expect(look(30)).toBeGreaterThanOrEqual(least > 1 ? 1 : 0);
  client.ask(10180005, { fuben_id: boss });
  expect(look(120)).toBeGreaterThanOrEqual(least);
});
