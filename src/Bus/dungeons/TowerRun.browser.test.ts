import { beforeEach, expect, it, test } from 'vitest';
import { Language } from '#src/Const/Language';
import { smallStore } from '../../../test/smallStore';
import { TowerRun } from './TowerRun';

/** What the server answers, one after the other; nothing in time for undefined. */
let replies: (object | undefined)[];
let asked: number[];
let run: TowerRun;

beforeEach(() => {
  asked = [];
  const request = (id: number, _data: object, answer: (reply: object) => void, giveUp: () => void): void => {
    asked.push(id);
    const data = replies.shift();
    queueMicrotask(() => (data ? answer({ data: { res: { result: 1 }, ...data } }) : giveUp()));
  };
  const floor = (id: number) => ({ id, instance_tier: 1, instance_lv: id, lv_type: id > 2 ? 2 : 1 });
  const units: { readonly [id: number]: string } = {
    [Language.COM_MILLION]: '万',
    [Language.COM_BILLION]: '亿',
  };
  const st = smallStore({ cfg_instanceTower: { 1: floor(1), 2: floor(2), 3: floor(3) } });
  Object.assign(m, { st: { ...st, getLanguage: (id: number) => units[id] }, netMgr: { request } });
  run = new TowerRun();
});

it('counts what falls until the player turns back; the next climb begins anew', async () => {
  const start = { instance_id: 1, jump: 0, diamond_inspire: 0, gold_inspire: 0, total_exp: 0 };
  replies = [
    undefined,
    start,
    undefined,
    { next_instance_id: 2, total_exp: 40, base_goods_list: [] },
    { next_instance_id: 0, total_exp: 50, base_goods_list: [{ base_id: 7, num: 2 }] },
    start,
  ];
  await run.enter(1);
  run.addExp(30);
  await run.settle();
  // the first answers get lost
  expect(asked).toEqual([10190003, 10190003, 10190005, 10190005]);
  expect([run.battle.instance_id, run.exp]).toEqual([2, '40']);
  run.addExp(25);
  run.turnBack();
  expect([run.exp, run.passNum]).toEqual(['40', 1]);
  await run.settle();
  expect([run.isOver, run.spoils]).toEqual([true, [{ base_id: 7, num: 2 }]]);
  await run.enter(1);
  expect([run.isOver, run.exp, run.spoils]).toEqual([false, '0', []]);
});

test.for([
  [9999, '9999'],
  [12_345, '1.2万'],
  [99_999_999, '10000.0万'],
  [123_456_789, '1.23亿'],
] as const)('%i is written %s', async ([total_exp, text]) => {
  replies = [{ instance_id: 1, total_exp }];
  await run.enter(1);
  expect(run.exp).toBe(text);
});
