import { afterEach, expect, it, vi } from 'vitest';
import { startSeveral } from '../../../test/startSeveral';
import { now } from '../../game/clock';
import { ErrorCode } from '../../game/ErrorCode';

function startTwo() {
  const [one, other] = startSeveral(2);
  if (!one || !other) throw new Error('Nobody plays.');
  return [one, other] as const;
}

afterEach(() => void vi.useRealTimers());

it('two become friends, talk, and part; each sees the other by his name and knows who has written', () => {
  const [one, other] = startTwo();
  one.ask(10360002, { role_id: other.id });
  expect(other.heard(10360004)).toMatchObject({ apply_info_list: [{ role_id: one.id, role_lv: 20 }] });
  other.ask(10360005, { flag: 1, role_id: one.id });
  expect(one.heard(10360011)).toMatchObject({ friend_list_info: [{ role_id: other.id, role_state: 0 }] });
  expect(other.ask(10360004)).toEqual({ apply_info_list: [] });

  one.ask(10360015, { role_id: other.id, msg: ' <b>在\u202e吗？ ' });
  const line = { role_id: one.id, nickname: '甲', headicon_id: 1, msg_txt: '<b>在吗？' };
  expect(one.heard(10360014)).toMatchObject({
    role_id: other.id,
    role_name: '乙0',
    private_chat_txt: [line],
  });
  expect(other.heard(10360014)).toMatchObject({ role_id: one.id, role_name: '甲', private_chat_txt: [line] });
  const contact = (red_dot: number) => ({
    aontact_list_info: [{ role_id: one.id, red_dot, relation_state: 1 }],
  });
  expect(other.heard(10360013)).toMatchObject(contact(0));
  other.ask(10360014, { role_id: one.id });
  expect(other.heard(10360013)).toMatchObject(contact(1));

  one.ask(10360012, { role_id: other.id });
  expect([one.heard(10360012), other.heard(10360012)]).toEqual([{ role_id: other.id }, { role_id: one.id }]);
  expect(other.ask(10360011)).toEqual({ friend_list_info: [] });
});

it('a friend whom a stopped server has not seen leave was last there when he came', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const [one, other] = startTwo();
  one.ask(10360002, { role_id: other.id });
  other.ask(10360005, { flag: 1, role_id: one.id });
  const { game, player } = other.client;
  game.clients.delete(other.client);
  game.change(() => Object.assign(player, { last_login: now() - 3600 }));
  const [friend] = one.ask(10360011)?.friend_list_info ?? [];
  expect(friend?.role_state).toBe(3600);
});

it('nothing of a blocked player arrives, and he is not told', () => {
  const [one, other] = startTwo();
  expect(one.ask(10360003, { role_id: other.id })).toMatchObject({
    blsck_list_info: [{ role_id: other.id }],
  });
  one.told.length = 0;
  other.ask(10360002, { role_id: one.id });
  other.ask(10360015, { role_id: one.id, msg: '喂' });
  other.ask(10070001, { chat_type: 1, type: 1, msg: '喂' });
  expect(one.told).toEqual([]);
  expect(other.heard(10360014)).toMatchObject({ private_chat_txt: [{ msg_txt: '喂' }] });
  expect(() => one.ask(10360015, { role_id: other.id, msg: '喂' })).toThrow(`${ErrorCode.IS_BLOCKED}`);
  one.ask(10360009, { role_id: other.id });
  other.ask(10360015, { role_id: one.id, msg: '喂' });
  expect(one.heard(10360014)).toMatchObject({ private_chat_txt: [{ msg_txt: '喂' }] });
});

it('who is blocked can no longer agree to what he was asked before', () => {
  const [one, other] = startTwo();
  one.ask(10360002, { role_id: other.id });
  one.ask(10360003, { role_id: other.id });
  expect(() => other.ask(10360005, { flag: 1, role_id: one.id })).toThrow(`${ErrorCode.NO_APPLICATION}`);
});

it('two who ask each other are friends at once, and both lists say so', () => {
  const [one, other] = startTwo();
  one.ask(10360002, { role_id: other.id });
  other.ask(10360002, { role_id: one.id });
  expect(one.heard(10360011)).toMatchObject({ friend_list_info: [{ role_id: other.id }] });
  expect(other.heard(10360011)).toMatchObject({ friend_list_info: [{ role_id: one.id }] });
  expect(other.heard(10360004)).toEqual({ apply_info_list: [] });
});

it('a full list takes as many friends as there is room, and leaves the others waiting', () => {
  const [one, ...others] = startSeveral(52);
  for (const { ask } of others) ask(10360002, { role_id: one?.id ?? 0 });
  // of 51 applications the oldest has made room
  const last = others.at(-1)?.id ?? 0;
  expect(one?.ask(10360005, { flag: 1, role_id: last })).toEqual({ role_id: last });
  expect(one?.ask(10360006)).toEqual({ role_info_list: [], flag: 0 });
  others[0]?.ask(10360002, { role_id: one?.id ?? 0 });
  expect(one?.ask(10360006)).toMatchObject({ role_info_list: [{ role_id: others[0]?.id }], flag: 1 });
});

it.each([
  ['oneself', (own: number) => own],
  ['nobody', () => 999],
])('%s is nobody to ask, talk to or block', (_, whom) => {
  const [one] = startSeveral(1);
  const role_id = whom(one?.id ?? 0);
  for (const id of [10360002, 10360003, 10360014, 10360015] as const) {
    expect(() => one?.ask(id, { role_id, msg: '喂' })).toThrow(`${ErrorCode.BAD_REQUEST}`);
  }
});
