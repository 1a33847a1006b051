import { afterAll, beforeAll, expect, it } from 'vitest';
import type { AccountRoute } from '#src/Torv/TorvCore/Net/AccountApi';
import type { ReplyOf, RequestOf } from '#src/Torv/TorvCore/Net/INet';
import { type Game, openGame } from './openGame';

let game: Game;

beforeAll(async () => {
  game = await openGame({ givesFirstHero: true });
  await game.page.waitForFunction(() => 'm' in globalThis && m.netMgr?.http);
});
afterAll(() => game?.close());

it('leads from a new account to the first hero', async () => {
  const result = await game.page.evaluate(async () => {
    const { netMgr } = m;
    const post = <R extends AccountRoute>(route: R, fields: RequestOf<R>) =>
      new Promise<{ data: ReplyOf<R>; error: string | undefined }>((settle) =>
        netMgr.request(route, fields, ({ data }, error) => settle({ data, error })),
      );

    const account = { username: '流浪者 & co', password: 'c4ca4238a0b9', token: false } as const;
    await post('Index/User/register', account);
    const { error } = await post('Index/User/register', account);
    const login = await post('Index/User/login', { ...account, game_channel_id: 1 });
    const account_id = login.data?.data?.account_id ?? 0;
    const ser_id = login.data?.data?.server_list[0]?.game_server_id ?? 0;
    const choice = { account_id, ser_id, wss: 0, type: 'h5', game_channel_id: 1 } as const;
    const { ip = '', port, token } = (await post('Index/User/loginServer', choice)).data?.data ?? {};
    netMgr.setNetUrl(ip, String(port));
    await new Promise((settle) => netMgr.connectNet(settle));
    const { res, role_info } = await new Promise<ReplyOf<10010001>>((settle) =>
      netMgr.request(10010001, { account_id, token }, ({ data }) => settle(data)),
    );
    return { error, result: res.result, heroes: role_info?.hero_list.length };
  });
  expect(result).toEqual({ error: '账号已存在', result: 1, heroes: 1 });
});

it('signs what it asks without an account', async () => {
  const servers = await game.page.evaluate(
    () =>
      new Promise((settle) => {
        const page = { page: 2, game_channel_id: 1, imei: 0 } as const;
        m.netMgr.requestWithToken('Index/Server/ServerList', page, ({ data }) =>
          settle(data?.data?.data.length),
        );
      }),
  );
  expect(servers).toBe(4);
});

it.each([
  ['is not there', undefined],
  ['fails', { status: 500, body: '{"status":{"code":1}}' }],
  ['answers no JSON', { status: 200, body: '<html>' }],
])('says so when the account server %s', async (_, answer) => {
  const { page } = game;
  await page.route('**/Index/**', (route) => (answer ? route.fulfill(answer) : route.abort()));
  const heard = await page.evaluate(
    () =>
      new Promise((settle) => {
        const search = { key: 'a', limit: 10 };
        m.netMgr.request('Index/User/find', search, ({ route, data }, error) => settle([route, data, error]));
      }),
  );
  await page.unroute('**/Index/**');
  expect(heard).toEqual(['Index/User/find', undefined, '网络错误']);
});
