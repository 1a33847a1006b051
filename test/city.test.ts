/*
 * Walks a player from the battle screen into the city and out again, checking by the leader's
 * position that a tap on the ground moves him.
 */
import { afterEach, beforeEach, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;

beforeEach(async () => {
  game = await openGame({ as: 'hour' });
});
afterEach(() => game?.close());

it('the city is one tap away; there the leader walks where one taps, and another tap leads out', async () => {
  const { page } = game;
  const player = new Player(page);
  await player.tap('前哨');
  await page.waitForFunction(() => m.maincity_m.isShowing);
  // the loading screen still fades
  await player.reach('战斗');
  // Taken before the tap, and handed to the page as an argument, since the function there cannot
  // see this variable.
  const from = await page.evaluate(() => m.ecsCtrl.getLeaderPos());
  await page.touchscreen.tap(110, 345);
  await page.waitForFunction((from) => m.ecsCtrl.getLeaderPos()?.x !== from?.x, from);
  await player.find('军需官 阿满');
  await player.tap('战斗');
  await page.waitForFunction(() => !m.maincity_m.isShowing);
  await player.find('攻占领地');
});
