import { expect, it, vi } from 'vitest';
import { LoginCache } from './LoginCache';
import { LoginProxy } from './LoginProxy';
import { RegiestUtil } from './RegiestUtil';

vi.mock('#engine', () => ({ set: Object.assign, storage: new Map() }));

const signs = () => ({ ok: { visible: false }, tip: { text: '', visible: false } });

it.each([
  [RegiestUtil.checkAcc, ['wander', '流浪者与狼群'], ['wande', 'wan der', 'wan_der', 'wande，r', 'wander！']],
  [RegiestUtil.checkEmail, ['a-b@c.d', 'a_1@b.com.cn'], ['a@b', 'a@b.', 'a.b@c.d', ' a@b.cn']],
  [RegiestUtil.checkPhone, ['13912345678'], ['12912345678', '1391234567', '139123456789']],
  [
    RegiestUtil.checkSFZ,
    ['11010119900101123x', '110101199001011239', '110101900101123'],
    ['11010119901301123x', '11010117900101123x', '010101900101123', '1101011990010112'],
  ],
])('%o tells right values from wrong ones, beside the field', (check, right, wrong) => {
  for (const value of [...right, ...wrong]) {
    const { ok, tip } = signs();
    const message = check(value, { ok, tip });
    const isRight = right.includes(value);
    expect([value, ok.visible, tip.visible]).toEqual([value, isRight, !isRight]);
    expect(message).toBe(isRight ? undefined : tip.text);
  }
});

it.each([
  ['Ab1!e', 0],
  ['Ab1!efg', 1],
  ['abcdefgh', 1],
  ['abcdefg1', 2],
  ['Abcdefg1', 3],
  ['Abcdefg1'.repeat(2), 3],
  ['Abcdefg1'.repeat(2).concat('x'), 0],
])('the password %s has strength %i', (password, strength) => {
  expect(RegiestUtil.strengthOf(password)).toBe(strength);
});

it('keeps servers by pages; what was played follows their states and goes with its account', () => {
  const server = (id: number, status: number, sorting = id) => ({
    game_server_id: id,
    name: `${id}`,
    status,
    sorting,
  });
  const cache = new LoginCache();
  cache.updateHistServerList([server(3, 0)], 25, 10, true);
  expect(cache.groupList.map(({ name }) => name)).toEqual(['最近登录', '1-10服', '11-20服', '21-30服']);
  expect(cache.isSevOpen).toBe(false);

  cache.updateServerList(1, [server(1, 1), server(3, 2), server(2, 1)]);
  expect(cache.getServerList(1)?.map(({ game_server_id }) => game_server_id)).toEqual([3, 2, 1]);
  expect(cache.isSevOpen).toBe(true);

  cache.updateHistServerList([server(1, 1)], 0, 10, false);
  expect([cache.groupList, cache.serverListHist, cache.selected?.game_server_id]).toEqual([[], undefined, 1]);
});

it('shows a new announcement once, and never over the game', () => {
  let isViewShow = false;
  const answer = (_route: string, _fields: object, cb: (reply: object) => void) =>
    cb({ data: { id: 3, text: 'news' } });
  Object.assign(m, {
    env: { env: {} },
    login: { isViewShow: () => isViewShow },
    netMgr: { requestWithToken: answer },
  });
  const show = vi.fn();
  const proxy = new LoginProxy(new LoginCache());
  proxy.reqNotice(show, true);
  expect(show).not.toHaveBeenCalled();

  isViewShow = true;
  proxy.reqNotice(show, true);
  proxy.reqNotice(show, true);
  expect(show).toHaveBeenCalledOnce();
});
