import { afterEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { setPatience } from './patience';
import { SlowLine } from './SlowLine';

let game: Game;
afterEach(() => game?.close());

it('a shake that is answered too late is the free one, the next one costs, and at last none is left', async () => {
  const line = new SlowLine();
  game = await openGame({ as: 'rich', prepare: line.prepare });
  const { page } = game;
  const player = new Player(page);
  const left = () => page.evaluate(() => m.cashew_m.tree.state?.surplus_innum);
  const diamonds = () => page.evaluate(() => m.YMain.Diamond);
  await page.waitForFunction(() => m.YMain.get_is_open(400801) && m.cashew_m.displayRedDot());
  await page.evaluate(() => m.cashew_m.showCashewUIView());
  await player.find('摇一摇');
  const before = await diamonds();

  line.hold();
  await setPatience(page, { socket: 1000 });
  await player.tap('摇一摇');
  await player.hear('请求超时，请稍后再试');
  await player.tap('摇一摇');
  await setPatience(page);
  line.release();
  await page.evaluate(() => m.cashew_m.tree.load());
  expect([await left(), await diamonds()]).toEqual([7, before]);

  await player.tap('摇一摇', 3);
  await page.waitForFunction(() => m.cashew_m.tree.state?.surplus_innum === 6);
  expect(await diamonds()).toBe(before - 20);
  await page.evaluate(async () => {
    for (let shakes = 0; shakes < 6; shakes++) await m.cashew_m.sendCashewAction();
  });
  await player.find('今日次数已用完');
  await player.find('点击提升VIP，增加购买');
});
