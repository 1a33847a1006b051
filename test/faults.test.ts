/*
 * Breaks the start-up, the login and the running client in many ways, and checks that the player
 * reads a fitting message and finds a way on. All tests share one game and run concurrently, so
 * nearly all of them open a page of their own, on which their faults stay. The faults are laid
 * through routes, scripts that run before the client's, and sockets that do not answer. Where
 * waiting would take long, the page's clock is moved by hand or the client's patience is
 * shortened.
 */
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import type { Page, Route } from 'playwright';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { createPlayer } from '../tools/play/createPlayer';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { type Patience, setPatience } from './patience';

let game: Game;

beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game?.close());

const faults = {
  // The connection breaks off at once.
  gone: (route: Route) => route.abort(),
  // A promise that does not settle leaves the request hanging, so the client's own time limit has
  // to end it.
  silent: () => new Promise(() => {}),
  // An answer does come, but with an error status.
  refusing: (route: Route) => route.fulfill({ status: 503 }),
} as const;

/**
 * The check for m comes first because the bare name would throw while the client has not yet set
 * it.
 */
const loginShows = (page: Page) => page.waitForFunction(() => 'm' in globalThis && m.login?.isViewShow());

/**
 * For each fault, files that the start-up needs, in its order. None that the page preloads is silent, since its time
 * only runs from the client's own request on.
 */
const missing = {
  gone: ['**/js/index-*', '**/AppMain-*', '**/fileconfig-*'],
  silent: ['**/loginBg*', '**/AppMain-*', '**/manifest-*'],
  refusing: ['**/version-*', '**/jsonData-*'],
} as const;

it.concurrent.each(['gone', 'silent', 'refusing'] as const)(
  'when a file of the start-up is missing because the server is %s, the player is told so, and a reload goes on',
  async (fault) => {
    // The first file is spoiled before the page opens, the others one by one before each reload.
    const [first, ...others] = missing[fault];
    // Kept outside spoil and not returned by it: an async function that returned this promise
    // would wait for the request, which only comes after the page has been opened or reloaded.
    let asked: Promise<unknown> | undefined;
    const spoil = async (page: Page, file: string) => {
      // Lifts the fault of the file before, so that one file at a time is affected.
      await page.unrouteAll();
      await page.route(file, faults[fault]);
      asked = page.waitForRequest(file);
    };
    const page = await game.openPage(async (page) => {
      // The client must start on the replaced clock, or its time limits could not be skipped
      // later.
      await page.clock.install();
      await spoil(page, first);
    });
    // For "gone" the rounds meet index, AppMain and fileconfig in turn. The closing undefined
    // stands for the round after which nothing is spoiled any more and the reload must succeed.
    for (const next of [...others, undefined]) {
      // The time may only be moved once the file has been asked for, since the limit runs from
      // then.
      await asked;
      const message = page.getByText('游戏没有加载完整');
      // each file is asked for several times, a script by a new page
      while (!(await message.isVisible())) await page.clock.fastForward(5000).catch(() => {});
      // Laid before the button is tapped, so that the reload already meets the next fault.
      if (next) await spoil(page, next);
      else await page.unrouteAll();
      await page.getByRole('button', { name: '重新加载' }).tap();
    }
    await loginShows(page);
    await page.close();
  },
);

it.concurrent.each(['**/js/index-*', '**/AppLogin-*'])(
  'a script that the line has lost once, %s, comes without a word',
  async (script) => {
    let isLost = false;
    const page = await game.openPage((page) =>
      page.route(script, (route) => {
        // The first request is lost, and later ones go through.
        if (isLost) return route.continue();
        isLost = true;
        return route.abort();
      }),
    );
    await loginShows(page);
    // Proves that the fault did strike; otherwise the test would pass without having tried
    // anything.
    expect(isLost).toBe(true);
    expect(await page.getByText('游戏没有加载完整').isVisible()).toBe(false);
    await page.close();
  },
);

it.concurrent('without 3D the player reads that it is the browser', async () => {
  const page = await game.openPage((page) =>
    page.addInitScript(() => {
      // A context of null is what a browser gives that cannot provide the kind asked for.
      HTMLCanvasElement.prototype.getContext = () => null;
    }),
  );
  await page.getByText('这个浏览器显示不了3D画面').waitFor();
  await page.close();
});

it.concurrent('when a module of the login part breaks, the player is told so, and the console why', async () => {
  const errors: string[] = [];
  const page = await game.openPage((page) => {
    // Gathers the exceptions that nothing in the page has caught.
    page.on('pageerror', ({ message }) => errors.push(message));
    return page.addInitScript(() => {
      // The getter throws as soon as a module reads cdn. Assigning env below copies the object as
      // a whole and does not trigger it.
      const env = {
        get cdn(): string {
          throw new Error('broken');
        },
      };
      Object.assign(globalThis, { env });
    });
  });
  await page.getByText('游戏没有加载完整').waitFor();
  expect(errors).toContain('broken');
  await page.close();
});

it.concurrent('when the system takes the graphics memory back, the player is told so, and a reload goes on', async () => {
  // The shared page itself, which no other test here uses.
  const { page } = game;
  await loginShows(page);
  await page.evaluate(() => {
    // A canvas that already has a context of this kind returns the same one, so it is the client's
    // own that gets lost.
    const context = document.querySelector('canvas')?.getContext('webgl2');
    context?.getExtension('WEBGL_lose_context')?.loseContext();
  });
  await page.getByText('画面中断了').waitFor();
  await page.getByRole('button', { name: '重新加载' }).tap();
  await loginShows(page);
});

const logIn = (page: Page, name: string) =>
  page.evaluate((name) => {
    // Handed to the registration as its callback, so the login follows the new account and then
    // leads to the choice of server.
    const login = () => m.login.loginPlatform(name, 'digest', () => m.login.showChooseSvr());
    m.login.registAccount(name, 'digest', login);
  }, name);

/** A player who is logged in and has the server to enter before him. */
async function chooseServer(page: Page, name: string): Promise<Player> {
  await loginShows(page);
  await logIn(page, name);
  const player = new Player(page);
  await player.tap('btn_close');
  return player;
}

it.concurrent('whatever fails on the way to the game server, the player reads why and can enter again', async () => {
  // Replaced by the promise's own settle function, which the test calls after the first tap on
  // enter. Calling it again in later rounds does nothing.
  let letMainPartLoad = () => {};
  const mainPart = new Promise<void>((settle) => {
    letMainPartLoad = settle;
  });
  const page = await game.openPage((page) =>
    page.route('**/AppMain-*', async (route) => {
      await mainPart;
      await route.continue();
    }),
  );
  const player = await chooseServer(page, 'stubborn');
  const address = '**/Index/User/loginServer';
  /** Lets the account server send the player somewhere else. */
  const mislead = (changes: { port?: number; token?: string }) =>
    page.route(address, async (route) => {
      // The real answer is fetched and only the port or the token is exchanged, so the rest of the
      // reply stays as the client expects it.
      const response = await route.fetch();
      const { data, ...reply } = await response.json();
      await route.fulfill({ response, json: { ...reply, data: { ...data, ...changes } } });
    });
  // Accepts connections on a free port but does not answer, so the client's socket stays without a
  // handshake.
  const silentServer = createServer().listen(0, '127.0.0.1');
  await once(silentServer, 'listening');
  const { port } = silentServer.address() as AddressInfo;

  // The text to be read, the fault, and a shorter patience for the two cases in which nobody
  // answers. The wrong token stands last because it costs the player his login, which the other
  // rows need.
  const failures: [text: string, begin: () => Promise<unknown>, patience?: Patience][] = [
    ['网络错误', () => page.route(address, faults.gone)],
    ['网络错误', () => page.route(address, faults.silent), { http: 300 }],
    ['网络错误', () => page.route(address, faults.refusing)],
    ['网络错误', () => page.route(address, (route) => route.fulfill({ json: {} }))],
    [
      '操作失败，请稍后再试',
      () => page.route(address, (route) => route.fulfill({ json: { status: { code: 99 } } })),
    ],
    [
      '连接服务器失败',
      () => page.route(address, (route) => route.fulfill({ json: { status: { code: 1 } } })),
    ],
    ['连接服务器失败', () => mislead({ port: 65_535 })],
    ['连接服务器失败', () => mislead({ port }), { socket: 300 }],
    ['登录已过期，请重新登录', () => mislead({ token: 'wrong' })],
  ];
  for (const [text, begin, patience] of failures) {
    await setPatience(page, patience);
    // The route has to be in place before the tap, since the tap sends the request.
    await begin();
    await player.tap('btn_enter');
    // at first the player is quicker than the main part
    letMainPartLoad();
    await player.hear(text);
    // Without this the fault would last into the next row.
    await page.unrouteAll();
  }
  silentServer.close();
  await setPatience(page);
  // whose login has expired gets the form at once
  await player.find('btn_login');
  await logIn(page, 'stubborn');
  await player.tap('btn_enter');
  await createPlayer(player);
  // Neither the login view nor the loading screen may be left over the game.
  expect(await page.evaluate(() => [m.login.isViewShow(), m.preLoad.isShowLoading()])).toEqual([
    false,
    false,
  ]);
  await page.close();
});

it.concurrent('a game server that falls silent or leaves during the login leaves a way on', async () => {
  // Read anew at each message, so changing it later also changes the behaviour of routes already
  // laid.
  let fault: 'silent' | 'gone' = 'silent';
  const page = await game.openPage((page) =>
    page.routeWebSocket(/:\d+\/$/, (socket) => {
      // The route does not connect to the real server, so messages end here: they are ignored at
      // first, and later the socket closes on the first one.
      socket.onMessage(() => fault === 'gone' && socket.close());
    }),
  );
  const player = await chooseServer(page, 'patient');
  await setPatience(page, { socket: 10_000 });
  await player.tap('btn_enter');
  await player.hear('请求超时，请稍后再试');
  fault = 'gone';
  await player.tap('btn_enter');
  // Waiting begins before the tap, so that a quick reload is not missed.
  const reloaded = page.waitForEvent('load');
  await player.tap('btn_confirm');
  await reloaded;
  await loginShows(page);
  await page.close();
});

it.concurrent('who waits for a screen sees that, reads when it does not come, and gets the newer release', async () => {
  const page = await game.openSeat('rich');
  const player = new Player(page);
  // Holds the file back until the loading text has been seen and only then lets it fail, so the
  // test cannot get on without that text.
  const lose = (end: (route: Route) => Promise<void>) =>
    page.route('**/*.scene', async (route) => {
      await player.find('加载中…');
      await end(route);
    });
  await lose(faults.gone);
  await player.tap('签到');
  await player.hear('加载失败，请检查网络后重试');
  await page.unrouteAll();
  // A broken connection gives the advice to try again. When the scene and the version file both
  // answer 404, the client speaks of an update instead.
  const replaced = (route: Route) => route.fulfill({ status: 404 });
  await lose(replaced);
  await page.route('**/version_login*', replaced);
  await player.tap('签到');
  await player.find('游戏已更新，请重新加载后继续');
  await page.unrouteAll();
  const reloaded = page.waitForEvent('load');
  await player.tap('btn_confirm');
  await reloaded;
  await page.close();
});

it.concurrent('errors reach the native shell, whatever they come from, and others go on', async () => {
  const page = await game.openPage((page) =>
    page.addInitScript(() => {
      const reports: string[] = [];
      // Stands in for the native shell and keeps the text of each exception that the client passes
      // on.
      const callWithValue = (name: string, text: string) => {
        if (name === 'postException') reports.push(text);
      };
      Object.assign(globalThis, { reports, nativeShell: { call() {}, callWithValue } });
    }),
  );
  await new Player(page).reach('btn_openLogin');
  // A handle keeps the array alive in the page, where listeners go on filling it; a plain evaluate
  // would return a copy.
  const heard = await page.evaluateHandle(() => {
    const heard: string[] = [];
    const fail = (what: string) => () => {
      throw new Error(`${what} failed`);
    };
    // The failing listener is registered first, so the one after it is heard only if the error
    // does not stop the others. The clicks below follow the same order.
    m.gEventMgr.on('LoginEnd', fail('event'));
    m.gEventMgr.on('LoginEnd', () => heard.push('event'));
    m.gEventMgr.event('LoginEnd');
    m.rtMgr.add({ onLoop: fail('frame') });
    m.gLayerMgr.root?.on('click', fail('click'), heard);
    m.gLayerMgr.root?.on('click', () => heard.push('click'), m);
    void Promise.resolve().then(fail('promise'));
    return heard;
  });
  await page.touchscreen.tap(5, 5);
  // One entry from the event and one from the click.
  await page.waitForFunction((heard) => heard.length === 2, heard);
  // the next frame has to fail too
  await page.waitForFunction(() => Reflect.get(globalThis, 'reports').length >= 4);
  // The second line of a report carries the error's message. The reports are sorted because the
  // four sources have no fixed order.
  const reports = await page.evaluate(() => {
    const all: string[] = Reflect.get(globalThis, 'reports');
    return all.map((report) => report.split('\n')[1]).sort();
  });
  // The exact list also rules out a second report from the frame callback.
  expect(reports).toEqual(['click failed', 'event failed', 'frame failed', 'promise failed']);
  await page.close();
});
