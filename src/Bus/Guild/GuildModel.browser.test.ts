import { beforeEach, expect, test, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { smallStore } from '../../../test/smallStore';
import { canRaiseResearch, canTake } from './dots';
import { GuildModel } from './GuildModel';

/** What the server answers to any request. */
let result = 1;

beforeEach(() => {
  const request = (_id: number, _request: object, answer: (reply: { data: object }) => void) =>
    answer({ data: { res: { result } } });
  const st = smallStore({
    cfg_sectReward: { 1: { reward_num: 2 } },
    cfg_sectTechnology: {
      1: { need_sect_lv: 2, sect_money_cost: 100 },
      2: { need_sect_lv: 0, sect_money_cost: 0 },
    },
  });
  const chat = { forget: vi.fn(), viable: { load: vi.fn() } };
  Object.assign(m, { netMgr: { request }, st, YMain: { chat } });
});

const place = (faction_id: number, faction_lv = 2, position = 1) =>
  vorlane_pt.Sc_10200017.create({ faction_id, faction_lv, position });

test.each([
  [1, []],
  [836, []],
  [24_105, [7]],
])('after the answer %i to an application, %j still wait', async (code, left) => {
  const model = new GuildModel();
  const apply_list = [vorlane_pt.Pt_apply_info.create({ apply_id: 7 })];
  model.applications.set(vorlane_pt.Sc_10200014.create({ apply_list }));
  result = code;
  await model.answerApplicant(7, true);
  expect(model.applications.value?.apply_list.map(({ apply_id }) => apply_id)).toEqual(left);
});

test('what one guild has told is dropped with it, but not with an office in it', () => {
  const model = new GuildModel();
  model.state.set(place(1));
  model.boxes.set(vorlane_pt.Sc_10270001.create({ put_num: 3 }));
  model.state.set(place(1, 2, 3));
  expect(model.boxes.value?.put_num).toBe(3);
  expect(m.YMain.chat.forget).not.toHaveBeenCalled();
  model.state.set(place(2));
  expect(model.boxes.value).toBeUndefined();
  expect(m.YMain.chat.forget).toHaveBeenCalledOnce();
});

test.each([
  { position: 2, faction_lv: 2, funds: 100, build_lv: 0, can: true },
  { position: 3, faction_lv: 2, funds: 100, build_lv: 0, can: false },
  { position: 1, faction_lv: 1, funds: 100, build_lv: 0, can: false },
  { position: 1, faction_lv: 2, funds: 99, build_lv: 0, can: false },
  { position: 1, faction_lv: 2, funds: 100, build_lv: 1, can: false },
])('the centre can be raised: $can for office $position at hall $faction_lv with $funds', (given) => {
  const model = new GuildModel();
  model.state.set(place(1, given.faction_lv, given.position));
  model.system.set(vorlane_pt.Sc_10200020.create({ funds: given.funds }));
  model.research.set(vorlane_pt.Sc_10230001.create({ build_lv: given.build_lv }));
  expect(canRaiseResearch(model)).toBe(given.can);
});

test('a step of the box points that is claimed again counts once', async () => {
  const model = new GuildModel();
  model.points.set(vorlane_pt.Sc_10270004.create({ treasure_integral: 100 }));
  const request = (_id: number, { integral_id }: { integral_id: number }, answer: (reply: object) => void) =>
    answer({ data: { res: { result: 1 }, integra: [{ integral_id }] } });
  Object.assign(m, { netMgr: { request } });
  for (const step of [1, 1, 2]) await model.claimStep(step);
  expect(model.points.value?.integral_state).toEqual([{ integral_id: 1 }, { integral_id: 2 }]);
});

test('a gift lasts until the price of the next one is known', async () => {
  const model = new GuildModel();
  let tellHall = (): void => {};
  const request = (id: number, _request: object, answer: (reply: object) => void) => {
    const reply = () => answer({ data: { res: { result: 1 }, hall_list: [{ currency_times: 1 }] } });
    if (id === model.hall.id) tellHall = reply;
    else reply();
  };
  Object.assign(m, { netMgr: { request } });
  let given: unknown;
  const ended = model.donate(1).then(() => {
    given = model.hall.value?.hall_list[0]?.currency_times;
  });
  await new Promise((done) => setTimeout(done));
  expect(given).toBeUndefined();
  tellHall();
  await ended;
  expect(given).toBe(1);
});

test('while nobody knows whether the free gift was given, none can be given for its price', async () => {
  const model = new GuildModel();
  model.hall.set(vorlane_pt.Sc_10250001.create({}));
  const request = (_id: number, _request: object, _answer: unknown, giveUp: () => void) => giveUp();
  Object.assign(m, { netMgr: { request } });
  await model.donate(1);
  expect(model.hall.value).toBeUndefined();
});

test('no bounty can be taken beside as many as the hall allows', () => {
  const model = new GuildModel();
  const board = (...states: number[]) =>
    model.bounties.set(
      vorlane_pt.Sc_10310001.create({
        hall_lv: 1,
        task_list: states.map((task_state) => vorlane_pt.Pt_task_list.create({ task_state })),
      }),
    );
  board(1, 2);
  expect(canTake(model, 1)).toBe(true);
  board(1, 2, 5);
  expect(canTake(model, 1)).toBe(false);
});
