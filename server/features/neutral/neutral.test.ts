/*
 * Plays whole fights against shared bosses through numbered requests, and checks places, rewards,
 * entries and inspires by what the seats are told. The tests open a game of their own with
 * openStreet, at a fixed hour on a faked clock, and move that clock themselves with pass or skip.
 * State carries over within a test, so numbers expected late in it depend on the requests before
 * them.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { diamonds, shards } from '../../../content/tables/kit/goods';
import { letPass, type Seat, startSeveral } from '../../../test/startSeveral';
import { lettersOf } from '../../common/letters';
import { ErrorCode } from '../../game/ErrorCode';

// the server's own people would join at hours when they are awake
vi.mock('../../people/racers', () => ({ gatherRacers() {}, looksAt() {}, rememberRace() {} }));

const [boss, other] = [224001, 224002];
const hour = 3600;

/** Players before the lowest bosses, at an hour of the night. */
function openStreet(count: number) {
  // Only Date is faked, so real timers go on working. Months count from 0, so 5 is June.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 10, 4) });
  onTestFinished(() => void vi.useRealTimers());
  const seats = startSeveral(count, 40);
  for (const { client } of seats) vi.spyOn(client, 'mayUse').mockReturnValue(true);
  // With one seat, second and third fall back to the first, so a test for a single player gets the
  // same seat three times.
  const [first, second = first, third = first] = seats;
  if (!first || !second || !third) throw new Error('Nobody plays.');
  const { game } = first.client;
  const pass = (seconds: number) => letPass(first.client, seconds);
  // Moves the clock in one jump, without going through letPass.
  const skip = (seconds: number) => void vi.setSystemTime(Date.now() + seconds * 1000);
  return { game, first, second, third, pass, skip };
}

const enter = (seat: Seat, fuben_id = boss) => seat.ask(10180005, { fuben_id });
const left = (seat: Seat) => seat.ask(10180001)?.surplus_num;
const entryOf = (seat: Seat, copy = boss) => seat.ask(10180001)?.boss_msg_list?.find(({ id }) => id === copy);
const shardsOf = ({ client }: Seat) => client.player.bag.find(({ base_id }) => base_id === shards)?.num;

test('whoever does most gets most; who has left gets his share by letter, and the boss is back after a while', () => {
  const { game, first, second, third, pass } = openStreet(3);
  game.change(() => {
    // one is far ahead of the others
    first.client.player.heroes.push({ id: 90, hero_id: 3, hero_name: '', grade: 40 });
  });
  // The third fights alone for 3 seconds and goes. What he did keeps him in sort_info, while
  // role_info no longer has him.
  enter(third);
  pass(3);
  third.ask(10180006, { fuben_id: boss });
  expect(enter(first)).toMatchObject({
    role_info: [{ play_id: first.id }],
    sort_info: [{ play_id: third.id }],
  });
  expect(enter(second)?.role_info?.map(({ play_id }) => play_id)).toEqual([first.id, second.id]);
  expect(first.heard(10180011)).toMatchObject({ role_info: [{ play_id: second.id }] });
  pass(5);
  const news = first.heard(10180008);
  expect(news).toEqual(second.heard(10180008));
  expect(news).toMatchObject({
    hurt_sort: [{ play_id: first.id }, { play_id: second.id }, { play_id: third.id }],
  });
  // team_num leaves out the third, who has gone, but he still counts as joined.
  expect(entryOf(third)).toMatchObject({ team_num: 2, is_joined: true, cool_time: 0 });

  while (!first.heard(10180009)) pass(1);
  // The third has no shards in his bag, since his 55 wait in a letter.
  expect([first, second, third].map(shardsOf)).toEqual([90, 70, undefined]);
  expect(first.heard(10180009)).toMatchObject({ base_gene_list: [{}] });
  expect(lettersOf(third.client.player)).toMatchObject([
    { config_id: 7, content: ['裁缝'], goods: { items: expect.arrayContaining([[shards, 55]]) } },
  ]);
  expect(entryOf(first)).toMatchObject({ boss_now_hp: 0, cool_time: 600, is_joined: false });
  expect(() => enter(first)).toThrow(String(ErrorCode.BOSS_FALLEN));

  // Only the first asks for this, so only he hears 10180007 when the 600 seconds are over.
  first.ask(10180002, { fuben_id: boss });
  pass(600);
  expect(first.heard(10180007)).toEqual({ fuben_id: boss, fuben_type: 10 });
  expect(second.heard(10180007)).toBeUndefined();
});

test('an entry lets a player come back to the same life; each comes back after eight hours, or for diamonds', () => {
  const { first, pass, skip } = openStreet(1);
  enter(first);
  first.ask(10180006, { fuben_id: boss });
  pass(1);
  enter(first);
  // a double tap
  enter(first);
  // The first visit used one of 3 entries and coming back used none, so 2 are left.
  expect(left(first)).toBe(2);
  enter(first, other);
  enter(first);
  expect(left(first)).toBe(1);
  skip(7 * hour);
  // One second passed before the jump, so 7 hours and 1 second of the 8 are over and 3599 seconds
  // remain.
  expect(first.ask(10180001)).toMatchObject({ surplus_num: 1, total_num: 3, surplus_time: hour - 1 });
  skip(hour);
  // Both entries were used at least 8 hours ago, yet just one is back: 1 + 1 = 2.
  expect(left(first)).toBe(2);

  first.client.game.change(() => Object.assign(first.client.player.assets, { [diamonds]: 25 }));
  // The price is 20, which leaves 5 of 25 and brings 2 up to 3. The next purchase is refused
  // because all 3 are there, though 5 couldn't pay 20 either.
  expect(first.ask(10180010)).toEqual({ buy_num: 1, surplus_num: 3 });
  expect(first.client.player.assets[diamonds]).toBe(5);
  expect(() => first.ask(10180010)).toThrow(String(ErrorCode.CHALLENGES_FULL));
});

test('a boss falls all the same when the connections of those who fought it have ended', () => {
  const { game, first, pass } = openStreet(1);
  enter(first);
  pass(1);
  game.leave(first.client);
  // The boss has to fall within these 400 seconds, and the 600 until it is back can't be over by
  // then, so cool_time is still above 0.
  pass(400);
  expect(lettersOf(first.client.player)).toHaveLength(1);
  expect(entryOf(first)?.cool_time).toBeGreaterThan(0);
});

test('several entries at once pay as often, and have inspires cost as often, also for who comes back without the switch', () => {
  const { game, first, pass } = openStreet(1);
  game.change(() => Object.assign(first.client.player, { vip_grade: 5, assets: { [diamonds]: 200 } }));
  const enterTwice = (is_open_vip_challage: boolean) =>
    first.ask(10180005, { fuben_id: boss, is_open_vip_challage });
  enterTwice(true);
  expect(left(first)).toBe(1);
  first.ask(10180004, { fuben_id: boss });
  expect(enterTwice(false)).toMatchObject({ several: 2 });
  first.ask(10180004, { fuben_id: boss });
  // The first inspire costs 20 and the second 40, both doubled for two entries: 200 - 120 = 80.
  // The second is paid after coming back with the switch off.
  expect(first.client.player.assets[diamonds]).toBe(200 - 2 * (20 + 40));
  while (!first.heard(10180009)) pass(1);
  // First place is worth 90 shards, here twice.
  expect(shardsOf(first)).toBe(180);
});

test('inspires cost diamonds and are for those who fight, until the boss has fallen', () => {
  const { first, second, pass } = openStreet(2);
  enter(first);
  first.client.game.change(() => Object.assign(first.client.player.assets, { [diamonds]: 70 }));
  expect([1, 2].map(() => first.ask(10180004, { fuben_id: boss })?.inspire)).toEqual([1, 2]);
  // 70 - 20 - 40 = 10, too little for a third inspire.
  expect(first.client.player.assets[diamonds]).toBe(10);
  expect(() => first.ask(10180004, { fuben_id: boss })).toThrow(String(ErrorCode.NO_DIAMONDS));
  expect(() => second.ask(10180004, { fuben_id: boss })).toThrow();
  while (!first.heard(10180009)) pass(1);
  expect(first.ask(10180003, { fuben_id: boss })).toEqual({ inspire: 0 });
});
