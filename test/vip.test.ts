/*
 * Buys diamonds, which opens a higher grade, and then the gift of that grade over a line that
 * holds its answer back. The player is told of a timeout, yet later finds the gift bought and paid
 * for once.
 */
import { afterEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { setPatience } from './patience';
import { SlowLine } from './SlowLine';

let game: Game;
afterEach(() => game?.close());

it('an order raises the grade before the eyes of the player, whose gift is paid once though its answer is late', async () => {
  const line = new SlowLine();
  game = await openGame({ as: 'rich', prepare: line.prepare });
  const { page } = game;
  const player = new Player(page);
  await page.waitForFunction(() => m.vip.isOpen);
  await page.evaluate(() => m.shop.showReChargeView());
  await player.tap('一仓钻石·600元');
  await player.tap('充 值');
  await player.tap('看看特权');
  await player.find('VIP7专属特权');

  const diamonds = () => page.evaluate(() => m.YMain.Diamond);
  // Read after the order, so that only the price of the gift lies between the two counts.
  const before = await diamonds();
  line.hold();
  // A short patience brings the timeout on while the line is held.
  await setPatience(page, { socket: 1000 });
  await player.tap('购 买');
  await player.hear('请求超时，请稍后再试');
  await setPatience(page);
  line.release();
  await page.evaluate(() => m.vip.requestVipLvData());
  await player.find('已购买');
  expect(await diamonds()).toBe(before - 400);
});
