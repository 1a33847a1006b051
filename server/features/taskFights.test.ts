import { expect, it } from 'vitest';
import { Deed } from '#src/Its/Deed';
import { gold } from '../../content/tables/kit/goods';
import { smallStore } from '../../test/smallStore';
import { startGame } from '../../test/testGame';
import { progress } from '../common/deeds';

const [kind, fight] = [3, 9];
const asks = (of: number) => ({
  target1_type: Deed.winTask,
  target1_type_parameter: [[kind, of]],
  progress_detection: [1],
});
const st = smallStore({
  cfg_item: { [gold]: {} },
  cfg_instanceplot: { 200001: { drop_exp: 1, drop_gold: 1 } },
  cfg_mission: { 1: asks(fight), 2: asks(fight + 1), 3: {} },
  cfg_instanceMission: { [fight]: { gold_award: [[gold, 50]], monster: [[60001, 2]] }, [fight + 1]: {} },
});

it('a fight that was won counts and pays once, for the task under way that asks for it', () => {
  const start = (isRunning: boolean) =>
    startGame({ taskFights: { won: fight }, tasks: { main: 1, isRunning } }, { st });
  const settle = (client: ReturnType<typeof start>, task_id: number) => client.ask(10150010, { task_id });
  expect(() => settle(start(false), 1)).toThrow(/^refused/);
  const client = start(true);
  for (const other of [2, 3, 4]) expect(() => settle(client, other)).toThrow(/^refused/);
  // the second time the answer was lost
  for (let time = 0; time < 2; time++) expect(settle(client, 1)).toEqual({});
  const goals = [{ deed: Deed.winTask, of: kind }, { deed: Deed.win }, { deed: Deed.kill }];
  expect([client.player.assets[gold], ...goals.map((goal) => progress(client, goal))]).toEqual([50, 1, 1, 2]);
});
