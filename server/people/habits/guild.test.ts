import { afterEach, expect, it, vi } from 'vitest';
import { startGame } from '../../../test/testGame';
import { guildOf } from '../../common/guilds';
import { readTables } from '../../common/tables';

const st = readTables();

afterEach(() => void vi.useRealTimers());

it('people let a player into their guild, are helped and help there; his own is not lonely for long', () => {
  // on an evening on which those without a guild stay away
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 11, 20, 30) });
  const client = startGame({ nickname: '老兵', heroes: [{ id: 1, hero_id: 5, grade: 60 }] }, { st });
  const { game } = client;
  vi.spyOn(client, 'mayUse').mockReturnValue(true);
  const pass = (minutes: number) => {
    for (let second = 0; second < 60 * minutes; second++) {
      vi.setSystemTime(Date.now() + 1000);
      game.beat();
    }
  };
  pass(2);
  const open = client.ask(10200001)?.faction_list?.find(({ need_combat }) => need_combat === 0);
  client.ask(10200003, { faction_id: open?.faction_id ?? 0 });
  pass(3);
  expect(guildOf(game, client.role_id)?.name).toBe(open?.faction_name);

  const [bounty] = client.ask(10310001)?.task_list ?? [];
  const { uuid = 0, task_id = 0 } = bounty ?? {};
  for (const falg_id of [1, 3]) client.ask(10310003, { falg_id, uuid, task_id });
  pass(6);
  expect(client.told.filter(({ id }) => id === 10310002).length).toBeGreaterThan(0);

  client.ask(10200006);
  game.change(() => Object.assign(client.player.assets, { 1: 1000 }));
  client.ask(10200002, { faction_name: '七号门' });
  pass(10);
  const own = guildOf(game, client.role_id);
  expect((own?.applicants.length ?? 0) + (own?.members.length ?? 0)).toBeGreaterThan(1);
});
