/*
 * Checks mounts, driving and refitting by sending requests and comparing the second hero's
 * attributes before and after. The expected gains come from the same ladders that the pages use,
 * so the cases hold the server to what a player is promised. beforeEach starts a game with two
 * heroes, two keys for each mount and plenty of material; the helpers all work on that shared
 * client.
 */
import { beforeEach, expect, it } from 'vitest';
import { drivingLadder, refitId, refitLadder } from '#src/Bus/ride/ladders';
import { fuel, refitParts } from '../../content/tables/kit/goods';
import { mountKey } from '../../content/tables/kit/mounts';
import { startGame, type TestClient } from '../../test/testGame';
import { strengthOf } from '../common/strength';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';

const st = readTables();
const mounts = [1, 2, 3, 4, 5, 6];

let client: TestClient;

const countOf = (item: number) => client.player.bag.find(({ base_id }) => base_id === item)?.num ?? 0;
const use = (mount: number) => client.ask(10030008, { id: mountKey(mount), use_num: 1 });
const activateAll = () => mounts.forEach(use);
const refit = (part: number, hid = 2) => client.ask(10170006, { hid, part });

/** What the first hero has by his gear, training and all else, before rates are applied. */
const base = (attribute: number) => {
  const { game, player } = client;
  const [, hero] = player.heroes;
  if (!hero) throw new Error('no hero');
  // 11003, 11011 and 11014 are looked up under another id, any other id as it stands; an attribute
  // the hero lacks counts as 0.
  const key = { 11003: 11001, 11011: 11009, 11014: 11012 }[attribute] ?? attribute;
  return strengthOf(game, player, hero).attributes.get(key) ?? 0;
};

beforeEach(() => {
  const heroes = [1, 2].map((id) => ({ id, hero_id: id, hero_name: '', grade: 120 }));
  const keys = mounts.map((mount) => ({ id: mountKey(mount), base_id: mountKey(mount), num: 2 }));
  const bag = [...keys, ...[fuel, refitParts].map((id) => ({ id, base_id: id, num: 99_999 }))];
  client = startGame({ heroes, bag }, { st });
});

it('a key starts its mount once, however many are put in, and stays when the mount runs already', () => {
  const before = base(11003);
  expect(client.ask(10030008, { id: mountKey(3), use_num: 2 })).toEqual({ ride_id: 3 });
  expect(base(11003)).toBeGreaterThan(before);
  expect(() => use(3)).toThrow(`${ErrorCode.MOUNT_KNOWN}`);
  expect(() => client.ask(10030008, { id: fuel, use_num: 1 })).toThrow(`${ErrorCode.NOT_TO_USE}`);
  // Two keys less the one used leaves one: the two refused requests must not cost a key or fuel.
  expect([countOf(mountKey(3)), countOf(fuel)]).toEqual([1, 99_999]);
});

it('one mount is driven at a time, and only by whoever has it', () => {
  for (const mount of [1, 2]) use(mount);
  const states = () => client.ask(10170001)?.ride_msg?.map(({ state }) => state);
  expect(() => client.ask(10170002, { ride_id: 3 })).toThrow(`${ErrorCode.MOUNT_UNKNOWN}`);
  for (const ride_id of [1, 2]) client.ask(10170002, { ride_id });
  // Driving mount 2 takes the place of mount 1 without a stop in between.
  expect(states()).toEqual([0, 1]);
  expect(() => client.ask(10170003, { ride_id: 1 })).toThrow(`${ErrorCode.MOUNT_NOT_DRIVEN}`);
  client.ask(10170003, { ride_id: 2 });
  expect(states()).toEqual([0, 0]);
});

it('driving gives what its page promises up to the last row, and needs more mounts as it grows', () => {
  use(1);
  // One mount carries driving through ten raises; the eleventh asks for more of them.
  for (let i = 0; i < 10; i++) client.ask(10170004);
  expect(() => client.ask(10170004)).toThrow(`${ErrorCode.MOUNTS_TOO_FEW}`);
  for (const mount of mounts.slice(1)) use(mount);
  for (let level = 10; ; level++) {
    const { now, next, gives, gains, price } = drivingLadder.at(st, level);
    if (!now || !next) break;
    // Fuel goes last in the list, so that one comparison covers the attributes and the price.
    const before = [...gives.map(([id]) => base(id)), countOf(fuel)];
    expect(client.ask(10170004)).toEqual({ ride_lv: level + 1 });
    // The care of a row counts once per owned mount: if it grows by 2, six mounts add 12. The
    // order is hp, attack, then a third attribute without care, and must match the order of gains.
    const care = [next.ride_hp_add - now.ride_hp_add, next.ride_att_add - now.ride_att_add, 0];
    const promised = gains.map(
      ([, value], i) => value - (gives[i]?.[1] ?? 0) + mounts.length * (care[i] ?? 0),
    );
    const after = [...gives.map(([id]) => base(id)), countOf(fuel)];
    // The fuel must fall by exactly the first price of the row that was left.
    expect(after.map((value, i) => value - (before[i] ?? 0))).toEqual([...promised, -(price[0]?.[1] ?? 0)]);
  }
  expect(() => client.ask(10170004)).toThrow(`${ErrorCode.DRIVING_HIGHEST}`);
});

it('a part gives its hero what the page promises, and waits for the one before it', () => {
  activateAll();
  // Part 2 gets ten levels while part 1 has none; the next one needs part 1 to be further on.
  for (let i = 0; i < 10; i++) refit(2);
  expect(() => refit(2)).toThrow(`${ErrorCode.PART_BEFORE_TOO_LOW}`);
  for (let level = 0; level < 60; level++) {
    const { gives, gains } = refitLadder.at(st, refitId(2, 1, level));
    const [[id, more] = [0, 0]] = gains;
    const before = base(id);
    refit(1);
    // Rows hold totals and not steps, so the rise is the next row's value less the present one's,
    // or less 0 where the present row gives nothing.
    expect(base(id) - before).toBe(more - (gives[0]?.[1] ?? 0));
  }
  expect(() => refit(1)).toThrow(`${ErrorCode.PART_HIGHEST}`);
  refit(2);
  const [, hero] = client.ask(10170005)?.hero_ride ?? [];
  // Hero 2 with part 1 at level 60 has row 20160; part 2 made ten steps and one more, hence 20211.
  // Untouched parts stand at level 0.
  const ids = [20160, 20211, 20300, 20400, 20500, 20600, 20700, 20800];
  expect(hero).toEqual({
    hid: 2,
    hero_id: 2,
    refit_msg: ids.map((refit_id, i) => ({ part: i + 1, refit_id })),
  });
  expect(() => refit(9)).toThrow(/^refused/);
  expect(() => refit(1, 5)).toThrow(/^refused/);
});
