/*
 * Checks how boxes are put in and how steps of drones are asked for, against a made-up `m` with
 * small tables, a bag and a server. Each case starts with two drones at class 1, level 1, loaded
 * through the same request function that later answers the steps. A case sets `bag`, `reply` or
 * `meanwhile` first and then acts, because the fakes read these variables when they are called.
 * With a limit of 10, a small box is worth 30 percent and a large one 50 for drone 7.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Label, stage } from '#engine';
import { smallStore } from '../../../test/smallStore';
import { openStage } from '../../../test/stage';
import { AssassinRequests } from './AssassinRequests';

const [small, large, kit] = [1, 2, 3];
const [done, failed] = ['改装成功', '改装没成'];
const stepFailed = 28001;

let drones: AssassinRequests;
/** How many of each box the bag has. */
let bag: Record<number, number>;
/** What the server answers, and what it was asked. */
let reply: object | undefined;
let asked: object[];
/** Runs before the next answer comes. */
let meanwhile: () => void;

/**
 * The table's columns are crossed: the rank goes into `lv` and the level into `rank`, as stepOf
 * reads them.
 */
const step = (rank: number, level: number) => ({ uav_id: 7, lv: rank, rank: level, limit: 10 });
const state = (weapon_id: number, lv: number) => ({ weapon_id, class: 1, lv, activaty_state: 1, type: 0 });
/**
 * Takes kinds of boxes where `put` wants ids of stacks, which works because stackOf gives both the
 * same number.
 */
const put = (...boxes: number[]) => boxes.map((box) => drones.boxes.put(box));
const inPlaces = () => drones.boxes.places.map((stack) => stack?.base_id);
/**
 * Gathers the texts of all labels on the stage, at whatever depth, so a notice is found wherever
 * it hangs.
 */
const tips = (): string[] => {
  const texts: string[] = [];
  const read = (node: typeof stage | (typeof stage.children)[number]): void => {
    if (node instanceof Label) texts.push(node.text);
    for (const child of node.children) read(child);
  };
  read(stage);
  return texts;
};

beforeEach(async () => {
  await openStage();
  bag = { [small]: 3, [large]: 1 };
  asked = [];
  meanwhile = () => {};
  const request = (_id: number, sent: object, answer: (packet: object) => void, giveUp: () => void): void => {
    // Taken as the request goes out, so a later change of `reply` doesn't touch an answer under
    // way.
    const data = reply;
    asked.push(sent);
    // Answers only after the caller has run on, as a network would; without data it gives up,
    // which the caller sees as a timeout.
    queueMicrotask(() => {
      meanwhile();
      if (data) answer({ data });
      else giveUp();
    });
  };
  const stackOf = (id: number) => ({ id, base_id: id, num: bag[id] ?? 0, score: 0 });
  Object.assign(m, {
    st: smallStore({
      cfg_uav: {
        7: {
          activate: [[kit, 1]],
          ores: [
            [small, 3],
            [large, 5],
          ],
        },
        8: { activate: [[kit, 1]], ores: [[small, 3]] },
      },
      cfg_uavstrength: {
        100: step(0, 0),
        101: step(1, 1),
        102: step(1, 2),
        103: step(2, 1),
        200: { ...step(0, 0), uav_id: 8 },
        201: { ...step(1, 1), uav_id: 8 },
        202: { ...step(1, 2), uav_id: 8 },
      },
      cfg_general: { 1: { value: 9 } },
      cfg_error: { [stepFailed]: { errorMsg: failed } },
      cfg_language: { 21026: { zh: done }, 10152: { zh: '超时' }, 10154: { zh: '材料不足' } },
    }),
    netMgr: { request },
    bag_m: {
      getItemGroupByItemGroup: (item: number) => (bag[item] ? [stackOf(item)] : null),
      getBagNumByItemId: (item: number) => bag[item] ?? 0,
      getAllBagGoodsId: () => Object.keys(bag),
    },
  });
  drones = new AssassinRequests();
  reply = { res: { result: 1 }, weapon_list: [state(7, 1), state(8, 1)] };
  await drones.weapons.load();
  // Forgets the request that loaded the drones, so that cases see only their own.
  asked = [];
});

// Two large boxes make 100 percent and end the filling. With one of each it stops at 50 + 30 = 80,
// and the bag has no more to give.
it.each([
  ['the last kind first, and all that are needed', { [small]: 9, [large]: 9 }, [large, large], true],
  ['another kind where one has run out', { [small]: 1, [large]: 1 }, [large, small], false],
  ['nothing out of an empty bag', {}, [], false],
])('puts in %s', (_, boxes, expected, isEnough) => {
  bag = boxes;
  expect(drones.boxes.fillUp()).toBe(isEnough);
  expect(inPlaces()).toEqual(expected);
});

// The three boxes add up to 30 + 30 + 50 = 110, capped at 100. With one small box left in the bag,
// the second place empties without the third moving up: 30 + 50 = 80.
it('keeps the boxes that are in when the bag changes, as far as it still has them', () => {
  put(small, small, large);
  expect(drones.boxes.chance).toBe(100);
  bag = { [small]: 1, [large]: 4, 99: 1 };
  expect([inPlaces(), drones.boxes.chance]).toEqual([[small, undefined, large], 80]);
});

// Three answers in turn: an error, a success that leaves level 1 as it was, and a success with
// level 2. Only the last may bring the notice. The `xid` of 102 is the row of the step after class
// 1, level 1.
it('a step that fails has cost its boxes, and nobody says that it came off', async () => {
  put(small, large);
  reply = { res: { result: stepFailed }, lv: 1, class: 1, skill_lv: 1 };
  expect((await drones.wingAssassin(false))?.ok).toBe(false);
  expect([asked, drones.boxes.chosen]).toEqual([[{ id: 7, info_list: [small, large], xid: 102 }], []]);
  // a server that reports success without any
  reply = { res: { result: 1 }, lv: 1, class: 1, skill_lv: 1 };
  await drones.wingAssassin(false);
  expect(tips()).not.toContain(done);
  reply = { res: { result: 1 }, lv: 2, class: 1, skill_lv: 1 };
  await drones.wingAssassin(false);
  expect(tips()).toContain(done);
});

// Before the answer arrives, `meanwhile` chooses the second drone and puts a box in for it. Level
// 2 must still go to the first drone, and the new box must stay.
it('the answer is for the drone that was meant, whichever the player has before him by then', async () => {
  reply = { res: { result: 1 }, lv: 2, class: 1, skill_lv: 1 };
  meanwhile = () => {
    drones.setSelectItem(1);
    put(small);
  };
  await drones.wingAssassin(false);
  expect(drones.AssassinIems.map(({ state }) => state.lv)).toEqual([2, 1]);
  expect(inPlaces()).toEqual([small]);
});

it('a server that keeps silent leaves the boxes in; without the kit no rank is asked for', async () => {
  put(small);
  reply = undefined;
  expect((await drones.wingAssassin(false))?.timedOut).toBe(true);
  expect(inPlaces()).toEqual([small]);
  // Watches from here on, so the request that timed out above doesn't count. The bag holds no kit.
  const request = vi.spyOn(m.netMgr, 'request');
  expect(await drones.wingAssassin(true)).toBeUndefined();
  expect(request).not.toHaveBeenCalled();
});
