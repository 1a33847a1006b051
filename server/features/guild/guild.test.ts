import { expect, onTestFinished, test, vi } from 'vitest';
import { alloy, contribution, eliteBox, patrolBox } from '../../../content/tables/kit/goods';
import { aDay } from '../../../content/tables/kit/growth';
import { comeBack, type Seat, startSeveral } from '../../../test/startSeveral';
import { handOutBox } from '../../common/guildBoxes';
import { guildOf } from '../../common/guilds';
import { lettersOf } from '../../common/letters';
import { strengthOf } from '../../common/strength';
import { secondsADay } from '../../game/clock';
import { ErrorCode } from '../../game/ErrorCode';

/** Three players who know each other; the first has founded a guild, the second is in it. */
function foundGuild() {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 10, 12) });
  onTestFinished(() => void vi.useRealTimers());
  const [leader, second, third] = startSeveral(3, 60);
  if (!leader || !second || !third) throw new Error('Nobody plays.');
  const { game } = leader.client;
  for (const { client } of [leader, second, third]) {
    vi.spyOn(client, 'mayUse').mockReturnValue(true);
    game.change(() => Object.assign(client.player.assets, { 1: 10_000, 2: 10_000_000, 4: 0 }));
  }
  const faction_id = leader.ask(10200002, { faction_name: '七号门' })?.info_list?.[0]?.faction_id ?? 0;
  second.ask(10200003, { faction_id });
  leader.ask(10200010, { id: 1, apply_id: second.id });
  const wealth = (more: object) =>
    game.change(() => void Object.assign(guildOf(game, leader.id) ?? {}, more));
  const pass = (seconds: number) => {
    vi.advanceTimersByTime(1000 * seconds);
    game.beat();
  };
  return { leader, second, third, faction_id, game, wealth, pass };
}

const refusal = (code: number) => expect.objectContaining({ code });

test('a player is taken in, rises, leads, and is sent away; each hears where he stands', () => {
  const { leader, second, third, faction_id } = foundGuild();
  expect(second.heard(10200017)).toMatchObject({ faction_id, position: 4, state: 3 });
  expect(leader.heard(10200021)).toMatchObject({ master_name: '甲', role_list: [{}, { position: 4 }] });

  third.ask(10200003, { faction_id });
  expect(leader.heard(10200014)).toMatchObject({ apply_list: [{ apply_id: third.id }] });
  expect(second.heard(10200014)).toMatchObject({ apply_list: [] });
  expect(() => second.ask(10200010, { id: 1, apply_id: third.id })).toThrow(refusal(ErrorCode.NO_RIGHT));

  leader.ask(10200008, { sum: 2, role_id: second.id, position: 3 });
  expect(second.heard(10200014)).toMatchObject({ apply_list: [{ apply_id: third.id }] });
  second.ask(10200010, { id: 1, apply_id: third.id });
  expect(() => second.ask(10200009, { role_id: leader.id })).toThrow(refusal(ErrorCode.NO_RIGHT));
  second.ask(10200009, { role_id: third.id });
  expect(third.heard(10200017)).toMatchObject({ faction_id: 0, state: 2 });
  expect(lettersOf(third.client.player)).toMatchObject([{ content: ['七号门'] }]);

  leader.ask(10200008, { sum: 1, role_id: second.id, position: 1 });
  expect(leader.heard(10200017)).toMatchObject({ position: 3 });
  second.ask(10200007);
  expect(leader.heard(10200017)).toMatchObject({ faction_id: 0, state: 1 });
  expect(leader.ask(10200001)?.faction_list).toEqual([]);
});

test("what was said in a guild's channel waits for members who are away, not for those who come later", () => {
  const { leader, second, third, faction_id, pass } = foundGuild();
  leader.ask(10070001, { chat_type: 2, type: 1, msg: '八点打首领' });
  pass(1);
  third.ask(10200003, { faction_id });
  leader.ask(10200010, { id: 1, apply_id: third.id });
  const linesOf = (seat: Seat) =>
    comeBack(seat.client).told.flatMap(({ message }) => ('chat_txt' in message ? [message.chat_txt] : []));
  const said = [expect.objectContaining({ msg_txt: '八点打首领' })];
  expect(linesOf(second)).toEqual([[], said, [], said]);
  expect(linesOf(third)).toEqual([[], [], [], []]);
});

test('an application ends with the first guild that takes somebody, and a leader who goes leaves one behind', () => {
  const { leader, second, third, faction_id } = foundGuild();
  third.ask(10200003, { faction_id });
  third.ask(10200002, { faction_name: '灯塔' });
  expect(leader.heard(10200014)).toMatchObject({ apply_list: [] });
  expect(() => leader.ask(10200010, { id: 1, apply_id: third.id })).toThrow(refusal(ErrorCode.HAS_GUILD));
  leader.ask(10200006);
  expect(second.heard(10200017)).toMatchObject({ position: 1 });
});

test('gifts bring funds and contribution, the first in gold costs nothing; funds build what the hall allows', () => {
  const { leader, second, wealth } = foundGuild();
  const gold = () => second.client.player.assets[2];
  const before = gold();
  expect(second.ask(10250003, { type: 1 })).toMatchObject({ donate_list: [{ type: 1, times: 1, fund: 20 }] });
  expect([gold(), second.client.player.assets[4]]).toEqual([before, 80]);
  for (let gift = 2; gift <= 5; gift++) second.ask(10250003, { type: 1 });
  expect(() => second.ask(10250003, { type: 1 })).toThrow(refusal(ErrorCode.NO_PURCHASE_LEFT));
  expect(leader.heard(10250001)).toMatchObject({ hall_list: [{ fund: 100, currency_times: 0 }] });

  expect(() => leader.ask(10250002)).toThrow(refusal(ErrorCode.NO_FUNDS));
  wealth({ funds: 100_000 });
  expect(() => second.ask(10250002)).toThrow(refusal(ErrorCode.NO_RIGHT));
  expect(() => leader.ask(10240002)).toThrow(refusal(ErrorCode.HALL_TOO_LOW));
  expect(leader.ask(10250002)).toMatchObject({ lv: 2, funds: 95_000 });
  expect(second.heard(10200017)).toMatchObject({ faction_lv: 2 });
  expect(leader.ask(10240002)).toMatchObject({ faction_shop_lv: 2 });
});

test("ten purchases bring the week's worth of a thing that the shop has; then it is sold out until Monday", () => {
  const { second, game, pass } = foundGuild();
  const { player } = second.client;
  game.change(() => Object.assign(player.assets, { [contribution]: 20_000 }));
  const buy = () => second.ask(10240003, { shop_id: alloy });
  for (let left = 9; left >= 0; left--) expect(buy()).toMatchObject({ bug_sum: left });
  const worth = (7 / 2) * (aDay[alloy] ?? 0);
  expect(player.bag.find(({ base_id }) => base_id === alloy)?.num).toBe(worth);
  pass(secondsADay);
  expect(buy).toThrow(refusal(ErrorCode.NO_PURCHASE_LEFT));
  pass(5 * secondsADay);
  expect(buy()).toMatchObject({ bug_sum: 9 });
});

test('what a hero learns for contribution strengthens him alone, as far as the centre teaches it', () => {
  const { second, game } = foundGuild();
  game.change(() => Object.assign(second.client.player.assets, { 4: 10_000 }));
  const { player } = second.client;
  const [hero] = player.heroes;
  if (!hero) throw new Error('The squad is empty.');
  const power = () => strengthOf(game, player, hero).power;
  const before = power();
  const hero_id = hero.id;
  expect(second.ask(10230003, { hero_id, skill_id: 1 })).toEqual({ skill_lv: 1 });
  expect(power()).toBeGreaterThan(before);
  expect(() => second.ask(10230003, { hero_id, skill_id: 2 })).toThrow(refusal(ErrorCode.BAD_REQUEST));
});

test("one member's box is for all, once each; every other one who claims it brings its giver points", () => {
  const { leader, second, game } = foundGuild();
  game.change(() => handOutBox(game, leader.id, patrolBox));
  const uuid = second.ask(10270001)?.state_list?.[0]?.uuid ?? 0;
  expect(second.heard(10270001)).toMatchObject({ put_num: 1 });
  second.ask(10270002, { uuid });
  expect(() => second.ask(10270002, { uuid })).toThrow(refusal(ErrorCode.NOT_DUE));
  expect(() => second.ask(10270003)).toThrow(refusal(ErrorCode.NOT_DUE));
  leader.ask(10270003);
  expect(leader.ask(10270004)).toMatchObject({
    treasure_integral: 10,
    integral_list: [{ get_num: 2, total_integral: 10 }],
  });
  expect(() => leader.ask(10270005, { integral_id: 1 })).toThrow(refusal(ErrorCode.NOT_DUE));
});

test('boxes are for those who were there when they came', () => {
  const { leader, third, game, faction_id, pass } = foundGuild();
  game.change(() => handOutBox(game, leader.id, eliteBox));
  const uuid = leader.ask(10270001)?.state_list?.[0]?.uuid ?? 0;
  pass(1);
  third.ask(10200003, { faction_id });
  leader.ask(10200010, { id: 1, apply_id: third.id });
  expect(third.ask(10270001)).toMatchObject({ put_num: 0, state_list: [] });
  expect(() => third.ask(10270002, { uuid })).toThrow(refusal(ErrorCode.NOT_DUE));
});

test("each member's first bounty of a day with three stars brings all a box, only one of them an elite box", () => {
  const { leader, second, game, pass } = foundGuild();
  const isRare = ({ task_id = 0 }) => game.st.getGuildMission(task_id)?.star === 3;
  for (const one of [leader, leader, second]) {
    let rare = one.ask(10310001)?.task_list?.find(isRare);
    while (!rare) rare = one.ask(10310002, { falg_id: 2 })?.task_list?.find(isRare);
    const { uuid = 0 } = rare;
    const { end_time = 0 } = one.ask(10310003, { falg_id: 1, uuid }) ?? {};
    pass(end_time);
    one.ask(10310007, { uuid });
  }
  expect(guildOf(game, second.id)?.boxes).toMatchObject([{ item: eliteBox }, { item: patrolBox }]);
});

test('a bounty that is accepted on a page of yesterday is there today', () => {
  const { leader, pass } = foundGuild();
  const [{ uuid = 0 } = {}] = leader.ask(10310001)?.task_list ?? [];
  pass(18 * 3600);
  leader.ask(10310003, { falg_id: 1, uuid });
  expect(leader.ask(10310001)?.task_list).toContainEqual(expect.objectContaining({ uuid, task_state: 2 }));
});

test('bounties run one after the other, faster with help, and end while nobody looks', () => {
  const { leader, second, pass } = foundGuild();
  const [first, next, third] = leader.ask(10310001)?.task_list ?? [];
  if (!first || !next || !third) throw new Error('The board is empty.');
  const take = (uuid = 0) => leader.ask(10310003, { falg_id: 1, uuid, task_id: 0 });
  const { end_time = 0 } = take(first.uuid) ?? {};
  expect(take(next.uuid)).toMatchObject({ falg_id: 3 });
  expect(() => take(third.uuid)).toThrow(refusal(ErrorCode.BOUNTIES_FULL));

  leader.ask(10310003, { falg_id: 3, uuid: first.uuid, task_id: 0 });
  expect(second.heard(10310004)).toMatchObject({
    accelerate_list: [{ uuid: first.uuid, send_id: leader.id }],
  });
  const help = () => second.ask(10310005, { uuid: first.uuid ?? 0, role_id: leader.id });
  expect(help()).toMatchObject({ my_contribute: 30 });
  expect(help).toThrow(refusal(ErrorCode.BOUNTY_GIVEN_UP));
  expect(leader.heard(10310002)).toMatchObject({ task_list: [{ end_time: end_time * 0.9 }] });

  pass(end_time * 0.9 + 1);
  expect(leader.heard(10310003)).toMatchObject({ uuid: next.uuid, falg_id: 2 });
  const rest = leader.ask(10310007, { uuid: first.uuid })?.task_list ?? [];
  expect(rest.map(({ uuid }) => uuid)).not.toContain(first.uuid);
  expect(leader.client.player.assets[4]).toBeGreaterThanOrEqual(150);
});
