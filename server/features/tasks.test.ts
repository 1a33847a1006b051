import { expect, it } from 'vitest';
import { gold } from '../../content/tables/kit/goods';
import { taskOf } from '../../content/tables/kit/openings';
import { startGame } from '../../test/testGame';
import { Deed, happened } from '../common/deeds';
import { readTables } from '../common/tables';
import { Status } from './tasks';

const st = readTables();
const heroes = (grade: number) => [{ id: 7, hero_id: 1, hero_name: '阿灰', grade }];

it('a main task counts what is done, pays once, and leads to the next', () => {
  const client = startGame({ heroes: heroes(1) }, { st });
  const ask = (id: number, request: object) => client.ask(id, request);
  ask(10150006, { task_id: 310001 });
  expect(() => ask(10150007, { task_id: 310001 })).toThrow(/^refused/);
  client.game.change(() => happened(client, Deed.kill, 6));
  expect(client.told.at(-1)).toMatchObject({
    id: 10150005,
    message: { task_doing: [{ pt_cur: [{ cur_num: 6 }] }] },
  });
  expect(ask(10150007, { task_id: 310001 })).toEqual({ next_task_id: 310002 });
  const { exper_pool } = client.player;
  expect(exper_pool).toBeGreaterThan(0);
  expect(ask(10150007, { task_id: 310001 })).toEqual({ next_task_id: 310002 });
  expect(client.player.exper_pool).toBe(exper_pool);
});

it('a stage that was won counts for its task, whenever that was', () => {
  const client = startGame({ customs_id: 200002, tasks: { main: 310003, last: 310002 } }, { st });
  const ask = (id: number, request: object) => client.ask(id, request);
  ask(10150006, { task_id: 310003 });
  expect(() => ask(10150007, { task_id: 310003 })).toThrow(/^refused/);
  client.game.change(() => {
    client.player.customs_id = 200003;
  });
  expect(ask(10150007, { task_id: 310003 })).toEqual({ next_task_id: 310004 });
});

it('who stood at the end of a chain goes on where it got longer', () => {
  const client = startGame({ tasks: { main: 0, last: 310002 } }, { st });
  expect(client.player).toMatchObject({ tasks: { main: 310003 } });
});

it.each([1, 4, 21, 80, 130])('the task of stage %i has its place in the chain', (stage) => {
  const row = st.table.cfg_mission.rows.get(String(taskOf(stage)));
  expect(row?.target1_type_parameter).toEqual([[200000 + stage]]);
});

it('the leader is promoted after the duties of his rank, and only then', () => {
  const client = startGame({ heroes: heroes(10), assets: { [gold]: 10_500 } }, { st });
  const ask = (id: number, request: object) => client.ask(id, request);
  expect(() => ask(10150004, {})).toThrow(/^refused/);
  for (const [step, deed] of [Deed.wear, Deed.strengthen, Deed.melt].entries()) {
    const t_id = 330001 + step;
    ask(10150002, { t_id });
    client.game.change(() => happened(client, deed, 9));
    expect(ask(10150003, { t_id })).toMatchObject({ can_upgrading: step === 2 });
    // who misses the answer knows all the same
    const [duty, status] = step === 2 ? [t_id, Status.claimed] : [t_id + 1, Status.offered];
    expect(client.heard(10150001)).toMatchObject({ all_rank_tasks: [{ t_id: duty, status }] });
  }
  // each task costs 20 minutes of idle gold
  expect(client.player.assets[gold]).toBe(0);
  ask(10150004, {});
  expect(client.player.heroes[0]?.grade).toBe(11);
  expect(client.told.findLast(({ id }) => id === 10150001)?.message).toMatchObject({
    all_rank_tasks: [{ t_id: 0 }],
  });
});
