/*
 * Checks how the page starts and how it passes on what the browser tells it. The first test opens
 * a page of its own to watch the loading from the beginning; the second uses the page of the
 * shared game.
 */
import { afterAll, beforeAll, expect, it } from 'vitest';
import { TorvEventType } from '#src/Torv/TorvEngine/Event/TorvEventType';
import { framesPass } from './framesPass';
import { type Game, openGame } from './openGame';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game?.close());

it('loads the main part behind the login part, into the same application', async () => {
  const requests: string[] = [];
  // The listener goes in through openPage, because one added to the finished page would miss the
  // requests made while it opened.
  const page = await game.openPage(async (page) =>
    page.on('request', (request) => requests.push(request.url())),
  );
  await page.waitForFunction(() => 'm' in globalThis && m.login);
  // A handle keeps the object inside the page. A copy brought out and sent back could never be ===
  // to it.
  const environment = await page.evaluateHandle(() => m.env);
  await page.waitForFunction(() => m.st);
  expect(await page.evaluate((env) => m.env === env, environment)).toBe(true);
  expect(await page.evaluate(() => Object.keys(m).slice(0, 3))).toEqual(['env', 'err', 'screen']);

  const placeOf = (file: RegExp): number => requests.findIndex((url) => file.test(url));
  const background = placeOf(/loginBg/);
  // findIndex gives -1 for no match, and any found request would come after that.
  expect(background).toBeGreaterThan(-1);
  expect(placeOf(/AppMain/)).toBeGreaterThan(background);
});

it('tells the modules of new window sizes and of each frame', async () => {
  const { page } = game;
  await page.waitForFunction(() => 'm' in globalThis && m.rtMgr && m.gEventMgr);
  const heard = await page.evaluateHandle((resized) => {
    const times = { resize: 0, frame: 0 };
    const object = {
      onLoop(ms: number, realMs: number) {
        if (ms > 0 && realMs > 0) times.frame++;
        if (times.frame === 3) m.rtMgr.remove(object);
      },
    };
    m.gEventMgr.on(resized, () => times.resize++);
    m.rtMgr.add(object);
    m.rtMgr.add(object);
    return times;
  }, TorvEventType.RESIZE_STAGE);
  await page.setViewportSize({ width: 400, height: 700 });
  await page.waitForFunction(({ resize, frame }) => resize > 0 && frame >= 3, heard);
  // The object was added twice but removed once, at its third frame. If one entry had stayed,
  // these further frames would push the count past 3.
  await framesPass(page, 3);
  expect((await heard.jsonValue()).frame).toBe(3);
});
