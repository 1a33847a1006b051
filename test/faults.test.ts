import SparkMD5 from 'spark-md5';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { type Game, openGame } from './openGame';

type Fault = 'gone' | 'silent' | 'refusing';

let game: Game;
/** How the game server meets the next connection. */
let socketFault: Fault | undefined;

beforeAll(async () => {
  game = await openGame({ givesFirstHero: true });
  const { page } = game;
  await page.clock.install();
  await page.routeWebSocket(/:\d+\/$/, (socket) => {
    if (socketFault === 'gone') void socket.close();
    else if (socketFault === undefined) socket.connectToServer();
  });
});
afterAll(() => game?.close());

beforeEach(async () => {
  socketFault = undefined;
  await game.page.unrouteAll();
});

/** Lets everything that the page asks for under an address fail. */
async function spoil(address: string, fault: Fault): Promise<void> {
  await game.page.route(address, (route) => {
    if (fault === 'gone') return route.abort();
    if (fault === 'refusing') return route.fulfill({ status: 503 });
    return new Promise(() => {});
  });
}

const loginShows = () => game.page.waitForFunction(() => 'm' in globalThis && m.login?.isViewShow());

it.each<[what: string, address: string, fault: Fault]>([
  ['the login screen', '**/uiRes/loginBg*', 'silent'],
  ['the main part', '**/src/AppMain.ts*', 'gone'],
  ['the main part', '**/src/AppMain.ts*', 'silent'],
  ['the version file', '**/version.json', 'refusing'],
  ['the atlas map', '**/fileconfig.json', 'gone'],
  ['the asset list', '**/manifest.json', 'silent'],
  ['the configuration', '**/cfgs/jsonData.json', 'refusing'],
])('when %s (%s) is %s, the player is told so, and a reload mends it', async (_, address, fault) => {
  const { page } = game;
  await spoil(address, fault);
  const asked = page.waitForRequest(address);
  await page.reload();
  await asked;
  if (fault === 'silent') await page.clock.fastForward(31_000);
  const reload = page.locator('#reload');
  await reload.waitFor();
  await page.unrouteAll();
  await reload.tap();
  await loginShows();
});

it('every failure on the way to the game server leads back to the login screen, from where the next try gets in', async () => {
  const { page } = game;
  await loginShows();
  const account = { name: 'survivor', secret: SparkMD5.hash('secret') };
  const server = await page.evaluate(
    ({ name, secret }) =>
      new Promise<number>((settle) => {
        Object.assign(m.netMgr, { timeOut: 500 });
        Object.assign(m.netMgr.http ?? {}, { timeOut: 500 });
        m.login.registAccount(name, secret, () =>
          m.login.loginPlatform(name, secret, (entry) => settle(entry?.game_server_id ?? 0)),
        );
      }),
    account,
  );
  await page.waitForFunction(() => m.st?.table.cfg_error);
  const enter = () => page.evaluate((id) => m.login.connectSev(id), server);

  const address = '**/Index/User/loginServer';
  for (const fault of ['gone', 'silent', 'refusing'] as const) {
    await spoil(address, fault);
    await enter();
    await loginShows();
    await page.unrouteAll();
  }
  for (const fault of ['gone', 'silent'] as const) {
    socketFault = fault;
    await enter();
    await loginShows();
  }
  socketFault = undefined;
  await page.route(address, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    await route.fulfill({ response, json: { ...reply, data: { ...reply.data, token: 'wrong' } } });
  });
  await enter();
  await loginShows();
  await page.unrouteAll();

  await enter();
  await page.waitForFunction(() => m.YMain.isLoginEnd);
  expect(await page.evaluate(() => [m.login.isViewShow(), m.preLoad.isShowLoading()])).toEqual([
    false,
    false,
  ]);
});
