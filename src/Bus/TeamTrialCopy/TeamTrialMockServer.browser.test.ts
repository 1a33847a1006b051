import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { smallStore } from '../../../test/smallStore';
import { Layer } from './Layer';
import { TeamTrialMockServer } from './TeamTrialMockServer';

type Handler = (req: { data: object; cb: (reply: object) => unknown }) => void;

const [start, buy, kill, fight, drop] = [10220003, 10220004, 10220005, 10220006, 10220007];
let handlers: Map<number, Handler>;
let pushes: [id: number, data: { use_time?: number; next_layer_id?: number }][];

const ask = (id: number, data: object = {}) => {
  const answers: object[] = [];
  handlers.get(id)?.({ data, cb: (reply) => answers.push(reply) });
  return answers[0];
};

/** A boss of two seconds and two walkers, in a layer that is over after ten seconds. */
beforeEach(() => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  [handlers, pushes] = [new Map(), []];
  const st = smallStore({
    cfg_instanceBossTrials: {
      1: {
        pass_id: [11, 12],
        pass_time: 10,
        layer_condition: [0, 6],
        layer_time: [
          [0, 5],
          [0, 8],
        ],
        layer_award: [
          [7, 6],
          [7, 2],
        ],
      },
      2: {},
    },
    cfg_instanceBossTrialspass: {
      11: { target_type: 1, monster_num: 2 },
      12: { target_type: 3, monster_num: 2 },
    },
  });
  const netMgr = {
    getRoute: String,
    request() {},
    setMockRequest: (id: number, _: unknown, __?: number, handler?: Handler) =>
      handler && handlers.set(id, handler),
    resMockReq: ({ cb }: Parameters<Handler>[0], reply: object) => cb(reply),
    mockPush: (id: number, data: object) => pushes.push([id, { ...data }]),
    mockOn() {},
  };
  Object.assign(globalThis, { m: { st, netMgr } });
  const row = st.table.cfg_instanceBossTrials.rows.get('1');
  if (!row) throw new Error('There is no layer.');
  new TeamTrialMockServer({ layer: new Layer(row) }).setMock();
});

it('a layer whose targets are all beaten ends with its mark, and opens the next one', () => {
  ask(start);
  expect(ask(fight, { pass_id: 11 })).toEqual({ res: { result: 1 } });
  for (let i = 0; i < 2; i++) ask(kill, { pass_id: 12 });
  expect(ask(fight, { pass_id: 12 })).toEqual({ res: { result: 0 } });
  vi.advanceTimersByTime(3000);
  expect(pushes.at(-1)).toEqual([
    drop,
    { use_time: expect.any(Number), drop_item: [{ id: 7, num: 6 }], next_layer_id: 2 },
  ]);
});

it('a layer that nobody clears ends with its time and the least that it gives', () => {
  ask(start);
  vi.advanceTimersByTime(60_000);
  expect(pushes.at(-1)).toEqual([drop, { use_time: 10, drop_item: [{ id: 7, num: 2 }], next_layer_id: 0 }]);
});

it('sells four entries', () => {
  const results = Array.from({ length: 5 }, () => ask(buy));
  expect(results.slice(-2)).toMatchObject([
    { res: { result: 1 }, challenge_num: 6 },
    { res: { result: 675 }, challenge_num: 6 },
  ]);
});
