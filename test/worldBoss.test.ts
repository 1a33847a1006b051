/*
 * Takes a rich enough fighter to a world boss and home again, waiting at each step for the screen
 * or the module to show it.
 */
import { afterEach, beforeEach, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { fightLimit } from './patience';

let game: Game;

beforeEach(async () => {
  // nobody who comes to take the boss away is a match for him
  game = await openGame({ as: 'end' });
});
afterEach(() => game?.close());

it('one tap leads up to a world boss; when it has fallen, the player sees what it left, and then his way home', async () => {
  const { page } = game;
  const player = new Player(page, fightLimit);
  await page.evaluate(() => m.wboss_m.showWbossBySerIndex(0, 220001));
  await player.tap('进 入');
  await player.find('归属');
  await player.tap('btn_sure');
  await player.find('安全区');
  await page.waitForFunction(() => m.wboss_m.bosses.isCD(220001));
  await player.tap('离 开');
  // Having left the boss isn't enough: the main view must be back as well.
  await page.waitForFunction(() => !m.wboss_m.stay.isInside && m.main_m.curViewState);
});
