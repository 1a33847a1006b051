import { afterEach, beforeEach, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;

beforeEach(async () => {
  game = await openGame({ as: 'rich' });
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
