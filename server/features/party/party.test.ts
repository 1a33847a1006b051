/*
 * Plays parties from founding to parting through the requests of several seats, and checks both
 * the replies and what the others hear. openGate gives the tests a fresh game on a faked clock, in
 * which the first seat has already founded a party. From there the order of requests matters,
 * since places, applications, invitations and checks carry over from one step to the next.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { comeBack, letPass, type Seat, startSeveral } from '../../../test/startSeveral';
import { ErrorCode } from '../../game/ErrorCode';

// the server's own people would join at hours when they are awake
vi.mock('../../people/comrades', () => ({ gatherCompany() {} }));

const trial = 11;

/** Players before the gate; the first one has founded a party. */
function openGate(count: number) {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 10, 4) });
  onTestFinished(() => void vi.useRealTimers());
  const seats = startSeveral(count, 60);
  for (const { client } of seats) vi.spyOn(client, 'mayUse').mockReturnValue(true);
  // Missing seats fall back to the captain, so a test that opens two seats must not use third as
  // another player.
  const [captain, second = captain, third = captain] = seats;
  if (!captain || !second || !third) throw new Error('Nobody plays.');
  captain.ask(10350004, { instance_id: trial });
  // The founding reply is empty, so the id is fetched by asking for the party.
  const t_id = captain.ask(10350007)?.t_id ?? 0;
  const pass = (seconds: number) => letPass(captain.client, seconds);
  // The whole way in: the player applies and the captain agrees. It suits a party without a limit,
  // where the application waits for an answer.
  const enter = (one: Seat) => {
    one.ask(10350003, { t_id });
    captain.ask(10350017, { ply_id: one.id, is_agree: 1 });
  };
  // The party as this seat sees it; empty for whoever has none.
  const names = (one: Seat) =>
    one.ask(10350007)?.members?.map(({ base_info }) => base_info?.nick_name ?? '') ?? [];
  return { seats, captain, second, third, t_id, pass, enter, names };
}

test('players find a party, come in and speak there; who leads it decides, and the next one leads after him', () => {
  const { captain, second, third, t_id, enter, names } = openGate(3);
  // The 2 in is_applyed means no; the founder is the one member of 4.
  expect(second.ask(10350002)).toMatchObject({
    teams: [{ base_info: { t_id, num: 1, max: 4 }, is_applyed: 2 }],
  });
  enter(second);
  expect(second.heard(10350001)).toEqual({ nick_name: '' });
  captain.ask(10350018, { is_enable: true, power: 1 });
  captain.client.game.change(() => Object.assign(third.client.player, { fighting: 5 }));
  // 5 reaches the limit of 1, so the third is in without a word from the captain.
  third.ask(10350003, { t_id });
  expect(names(third)).toEqual(['甲', '乙0', '乙1']);

  second.ask(10070001, { chat_type: 3, type: 1, msg: '到了' });
  expect(captain.heard(10070002)).toMatchObject({ chat_txt: { msg_txt: '到了', chat_type: 3 } });

  // The second doesn't lead yet, so he can't put anybody out.
  expect(() => second.ask(10350008, { tar_ply_id: third.id })).toThrow();
  captain.ask(10350010);
  expect(names(captain)).toEqual([]);
  // The second came in before the third and so leads after the captain has left.
  expect(third.heard(10350020)).toEqual({ new_cap_name: '乙0' });
  second.ask(10350008, { tar_ply_id: third.id });
  // The one put out hears of it himself.
  expect(third.heard(10350019)).toMatchObject({ is_enter: 2, role_id: third.id });
  expect(names(second)).toEqual(['乙0']);
});

test('all are asked whether they are ready; one who refuses, keeps silent or is gone stops it, by his name', () => {
  const { captain, second, third, pass, enter } = openGate(3);
  enter(second);
  enter(third);
  const outcome = () => captain.heard(10350022);
  const unready = (name: string) => ({ res: { result: ErrorCode.MEMBER_NOT_READY, param: [name] } });
  captain.ask(10350012);
  // The captain counts as ready from the start, since he asked; the empty object stands for the
  // third and leaves his state open.
  expect(third.heard(10350021)).toMatchObject({
    less_time: 20,
    members: [{ is_sure: 1 }, { is_sure: 2 }, {}],
  });
  second.ask(10350023, { is_sure: 2 });
  expect(outcome()).toEqual(unready('乙0'));

  captain.ask(10350012);
  second.ask(10350023, { is_sure: 1 });
  // The second has agreed, so when the 20 seconds are over it is the silent third who is named.
  pass(20);
  expect(outcome()).toEqual(unready('乙1'));

  captain.ask(10350012);
  for (const one of [second, third]) one.ask(10350023, { is_sure: 1 });
  // An empty outcome means that all were ready. The next check can begin right after it.
  expect(outcome()).toEqual({});

  captain.ask(10350012);
  third.ask(10350023, { is_sure: 1 });
  // The third has already agreed, but after this request he no longer counts as ready. The check
  // fails by his name once the second agrees, and a new one can't even begin.
  third.ask(10130007, { map_type: false });
  second.ask(10350023, { is_sure: 1 });
  expect(outcome()).toEqual(unready('乙1'));
  expect(captain.ask(10350012)).toEqual({ res: { result: ErrorCode.MEMBER_BUSY, param: ['乙1'] } });
});

test('who has applied and gone is no longer offered to the captain', () => {
  const { captain, second, third, t_id, pass } = openGate(3);
  for (const one of [second, third]) one.ask(10350003, { t_id });
  second.client.game.leave(second.client);
  // The application goes once the next second has been played, not with the leaving itself.
  pass(1);
  expect(captain.heard(10350016)).toMatchObject({ players: [{ ply_id: third.id }] });
  expect(() => captain.ask(10350017, { ply_id: second.id, is_agree: 1 })).toThrow();
});

test('who loses his connection is missed at once, and out after five minutes', () => {
  const { captain, second, pass, enter, names } = openGate(2);
  enter(second);
  const { game } = second.client;
  game.leave(second.client);
  pass(1);
  expect(captain.heard(10350024)).toEqual({ role_id: second.id, state: 2 });
  pass(200);
  // Puts the same connection back after about 200 seconds, short of the five minutes.
  game.clients.add(second.client);
  pass(1);
  expect(captain.heard(10350024)).toEqual({ role_id: second.id, state: 1 });
  game.leave(second.client);
  // 200 and 299 seconds together are more than 300, yet he is still in: coming back has started
  // the count anew. Three more seconds make 302, and he is out.
  pass(299);
  expect(names(captain)).toHaveLength(2);
  pass(3);
  expect(names(captain)).toEqual(['甲']);
});

test('who comes anew still finds his invitation, and what was said in his party', () => {
  const { captain, second, t_id, names } = openGate(2);
  captain.ask(10350015, { ply_id: second.id });
  captain.ask(10070001, { chat_type: 3, type: 1, msg: '快来' });
  // A new connection of the same player, which has heard nothing before.
  const guest = comeBack(second.client);
  expect(guest.heard(10350005)).toMatchObject({
    invite_teams: [{ ply_id: captain.id, base_info: { t_id } }],
  });
  guest.ask(10350006, { t_id, inviter_ply_id: captain.id, is_agree: 1 });
  expect(names(guest)).toEqual(['甲', '乙0']);
  const member = comeBack(guest.client);
  // The invitation was used up by accepting it, so it isn't shown again.
  expect(member.heard(10350005)).toBeUndefined();
  expect(member.told).toContainEqual({
    id: 10070003,
    message: { chat_type: 3, chat_txt: [expect.objectContaining({ msg_txt: '快来' })] },
  });
});

test('a full party calls nobody, and whoever it has no place for can ask, or be asked, again', () => {
  const { seats, captain, t_id, enter } = openGate(6);
  const [, , , last, applicant, guest] = seats;
  if (!last || !applicant || !guest) throw new Error('Nobody plays.');
  // Brings in two, which makes three with the captain. The application and the invitation have to
  // come before the last place is taken, since a full party refuses both.
  for (const one of seats.slice(1, 3)) enter(one);
  applicant.ask(10350003, { t_id });
  captain.ask(10350015, { ply_id: guest.id });
  enter(last);
  const full = { res: { result: ErrorCode.PARTY_FULL } };
  expect(() => captain.ask(10350026, { type: 1 })).toThrow(`${ErrorCode.PARTY_FULL}`);
  // The full party is returned as a result instead of thrown, and the application is gone
  // afterwards.
  expect(captain.ask(10350017, { ply_id: applicant.id, is_agree: 1 })).toEqual(full);
  expect(guest.ask(10350006, { t_id, inviter_ply_id: captain.id, is_agree: 1 })).toEqual(full);

  // Frees a place, so that the party is listed again.
  captain.ask(10350008, { tar_ply_id: last.id });
  expect(applicant.ask(10350002)).toMatchObject({ teams: [{ is_applyed: 2 }] });
  const guests = captain.ask(10350014)?.players ?? [];
  // The three are the one put out, the applicant and the guest, whose invitation is used up as
  // well.
  expect(guests.map(({ is_invited }) => is_invited)).toEqual([2, 2, 2]);
});

test('somebody whom the player has blocked neither finds him nor is heard', () => {
  const { captain, second, t_id } = openGate(2);
  captain.ask(10360003, { role_id: second.id });
  expect(second.ask(10350002)).toEqual({ teams: [] });
  // Isn't refused, so the blocked player learns nothing, but the captain isn't told either.
  second.ask(10350003, { t_id });
  expect(captain.heard(10350016)).toBeUndefined();
  expect(captain.ask(10350014)).toEqual({ players: [] });
});
