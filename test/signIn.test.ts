import { afterEach, beforeEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { setPatience } from './patience';
import { SlowLine } from './SlowLine';

let game: Game;
let line: SlowLine;

beforeEach(async () => {
  line = new SlowLine();
  game = await openGame({ as: 'rich', prepare: line.prepare });
});
afterEach(() => game?.close());

it('signs today, asks before it sells a missed day, and takes what the total gives', async () => {
  const { page } = game;
  const player = new Player(page);
  const signed = (days: number) =>
    page.waitForFunction((days) => m.signin_m.model.state.value?.sign_num === days, days);
  await page.evaluate(() => m.signin_m.showSignInUIView());
  await player.tap('可签到');
  await signed(8);
  await player.tap('第9天');
  await player.tap('取消');
  await signed(8);
  await player.tap('第9天');
  await player.tap('确定');
  await signed(9);
  await player.tap('可领取');
  await page.waitForFunction(() => m.signin_m.model.state.value?.reward_num.length === 1);
});

it('an answer that comes too late leaves the day signed, and the next tap buys nothing', async () => {
  const { page } = game;
  const player = new Player(page);
  const diamonds = () => page.evaluate(() => m.YMain.getCurrencyItemByType(1)?.num ?? 0);
  await page.evaluate(() => m.signin_m.showSignInUIView());
  const today = await player.find('可签到');
  const before = await diamonds();
  line.hold();
  await setPatience(page, { socket: 1000 });
  await player.tap('可签到');
  await player.hear('请求超时，请稍后再试');
  await setPatience(page);
  line.release();
  for (let taps = 0; taps < 3; taps++) await page.touchscreen.tap(today.x, today.y);
  await page.waitForFunction(() => m.signin_m.model.state.value?.sign_num === 8);
  expect(await diamonds()).toBe(before + 20);
});
