import { expect, it } from 'vitest';
import { WarRes } from '#src/Const/warResults';
import { comeBack, startSeveral, takePrepared } from '../../test/startSeveral';
import { TestClient } from '../../test/testGame';
import { guildOf } from '../common/guilds';
import { socialOf } from '../common/social';
import { tasksOf } from '../features/tasks';
import { takeSeat } from './takeSeat';

/** Somebody who plays, and his game. */
function openGame() {
  const [one] = startSeveral(1, 60);
  if (!one) throw new Error('Nobody plays.');
  return { one, game: one.client.game };
}

it('whoever plays anew keeps his guild and his friends; whoever is nobody again leaves them', () => {
  const { one: leader, game } = openGame();
  game.change(() => Object.assign(leader.client.player.assets, { 1: 10_000, 2: 10_000_000 }));
  const faction_id = leader.ask(10200002, { faction_name: '七号门' })?.info_list?.[0]?.faction_id ?? 0;
  const join = (client: TestClient) => {
    client.ask(10200003, { faction_id });
    leader.ask(10200010, { id: 1, apply_id: client.player.role_id });
  };
  const members = () => guildOf(game, leader.id)?.members.map(({ role_id }) => role_id);

  const rich = takePrepared(game, 'rich');
  const { role_id } = rich.player;
  join(rich);
  game.change(() => socialOf(rich.player).friends.push(leader.id));
  const { player } = takePrepared(game, 'rich');
  expect(guildOf(game, role_id)?.id).toBe(faction_id);
  expect(socialOf(player).friends).toEqual([leader.id]);

  const nobody = new TestClient(game);
  const place = { account_id: takeSeat(game, 'nobody', 1), server_id: 1 };
  game.change(() => nobody.play(game.players.add({ ...place, heroes: [{ id: 9, hero_id: 1, grade: 60 }] })));
  join(nobody);
  expect(members()).toHaveLength(3);
  takeSeat(game, 'nobody', 1);
  expect(members()).toEqual([leader.id, role_id]);
});

it.each(['hour', 'rich'] as const)('%s wins his next stage, and is paid for his main task', (name) => {
  const { client, ask } = comeBack(takePrepared(openGame().game, name));
  const { customs_id } = client.player;
  const isWon = () => ask(10040002)?.war_command?.war_res === WarRes.won;
  // a bad day may come
  expect([isWon(), isWon(), isWon()].filter(Boolean).length).toBeGreaterThan(1);
  while (!isWon());
  ask(10040003, { customs_id, war_res: WarRes.won });
  const { main } = tasksOf(client.player);
  expect(ask(10150007, { task_id: main })?.next_task_id).toBeGreaterThan(main);
});
