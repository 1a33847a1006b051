import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { alloy, diamonds } from '../../content/tables/kit/goods';
import { smallStore } from '../../test/smallStore';
import { startGame } from '../../test/testGame';
import { Deed, happened } from '../common/deeds';
import { ErrorCode } from '../game/ErrorCode';
import { startingGoods } from '../game/PlayerRecord';
import type { PlayerData } from '../game/Players';

const [kills, melts] = [1, 2];
const mission = (target1_type: Deed, needed: number, view: number) => ({
  target1_type,
  progress_detection: [needed],
  guide_parameter: [[view]],
});
const st = smallStore({
  cfg_item: { [diamonds]: {}, [alloy]: {} },
  cfg_instanceplot: { 200001: { drop_exp: 1, drop_gold: 1 } },
  cfg_general: { 1: { value: 1 } },
  cfg_herolvl: { 1: {}, 9: {} },
  cfg_functionopen: { 391002: { lvl_num: [1, 1] }, 8: { lvl_num: [1, 9] }, 9: { lvl_num: [1, 121] } },
  cfg_uiview: { 1: {}, 2: { func_id: 8 }, 3: { func_id: 9 } },
  cfg_mission: { 11: mission(Deed.kill, 3, 1), 12: mission(Deed.melt, 1, 2), 13: mission(Deed.kill, 1, 3) },
  cfg_missionDaily: {
    [kills]: { mis_id: 11, award_limit: 20, award: [[alloy, 5]] },
    [melts]: { mis_id: 12, award_limit: 10, award: [] },
    3: { mis_id: 13, award_limit: 10, award: [] },
  },
  cfg_missionDailyactive: { 1: { vitality: 20, active_award: [[diamonds, 20]] } },
});

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 6, 4, 59) }));
afterEach(() => void vi.useRealTimers());

function start(data: PlayerData = {}) {
  const client = startGame({ heroes: [{ id: 7, hero_id: 1, hero_name: '阿灰', grade: 1 }], ...data }, { st });
  const { game } = client;
  const ask = (id: number, request: object) => client.ask(id, request);
  return {
    client,
    kill: (count: number) => game.change(() => happened(client, Deed.kill, count)),
    look: () => ask(10080001, { id: 0 }),
    claim: (daily_id: number) => ask(10080002, { daily_id }),
    open: () => ask(10080003, { award_id: 1 }),
    /** Progress that was told since the last question. */
    told: () => client.told.splice(0).flatMap(({ id, message }) => (id === 10150005 ? [message] : [])),
  };
}

it('task and box pay once a day, however often they are asked for', () => {
  const { client, kill, look, claim, open } = start();
  const refused = `${ErrorCode.NOT_DUE}`;
  kill(2);
  expect(() => claim(kills)).toThrow(refused);
  kill(2);
  expect(look()).toMatchObject({
    total_active: 0,
    task_msg: [{ award_num: 20, pt_cur: [{ cur_num: 3 }] }, {}],
  });
  expect(open).toThrow(refused);
  for (const _ of [1, 2]) {
    expect(claim(kills)).toMatchObject({ total_active: 20, task_msg: { award_num: 0, vitality: 20 } });
    expect(open()).toEqual({ award_msg: { award_ids: [1] } });
  }
  const { assets, bag } = client.player;
  expect([assets[diamonds], bag.map(({ num }) => num)]).toEqual([20, [5]]);

  vi.setSystemTime(new Date(2026, 4, 6, 5));
  expect(look()).toMatchObject({ total_active: 0, award_msg: { award_ids: [] } });
  expect(() => claim(kills)).toThrow(refused);
});

it('a full bag leaves the task as it was, and a closed function gives nothing', () => {
  const { kill, look, claim } = start({ bag: [{ ...startingGoods, id: 1, base_id: diamonds }] });
  kill(3);
  expect(() => claim(kills)).toThrow(`${ErrorCode.BAG_FULL}`);
  expect(() => claim(melts)).toThrow(`${ErrorCode.NOT_DUE}`);
  expect(look()).toMatchObject({ task_msg: [{ award_num: 20 }, { is_join: false, award_num: 0 }] });
});

it('tells at once what can be taken, and other progress once a second, on each day anew', () => {
  const { client, kill, told } = start();
  const progress = (cur_num: number) => [{ task_doing: [{ t_id: 11, pt_cur: [{ type: 1, cur_num }] }] }];
  kill(1);
  kill(1);
  expect(told()).toEqual([]);
  client.game.beat();
  client.game.beat();
  expect(told()).toEqual(progress(2));
  kill(5);
  expect(told()).toEqual(progress(3));
  kill(1);
  client.game.beat();
  expect(told()).toEqual([]);
  vi.setSystemTime(new Date(2026, 4, 6, 5));
  kill(3);
  expect(told()).toEqual(progress(3));
});
