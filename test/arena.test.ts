/*
 * Plays one arena round in the browser through the buttons a player sees, and compares the fights
 * and the score that the client holds before and after.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { fightLimit } from './patience';

let game: Game;

beforeEach(async () => {
  game = await openGame({ as: 'rich' });
});
afterEach(() => game?.close());

/**
 * Runs inside the page, so it may use the page's globals but nothing from this file.
 */
const standing = () => {
  const { race_data, arena_data } = m.arena_m.arenaItem.challengeDatas;
  return { fights: race_data?.race_time, score: arena_data?.rank_score ?? 0 };
};

it('one tap leads through search, fight and result, and back to the arena with the new score', async () => {
  const { page } = game;
  const player = new Player(page, fightLimit);
  await page.evaluate(() => m.arena_m.showArenaUIView());
  await player.find('5/5');
  const before = await page.evaluate(standing);
  await player.tap('开始匹配');
  await player.find('伤害统计');
  // What the fight brought is read from its result, so the test holds for whatever score is won.
  const { add_score } = await page.evaluate(() => m.arena_m.arenaItem.rewardDatas);
  // nobody closes the result
  await player.find('4/5');
  expect(await page.evaluate(standing)).toEqual({ fights: 1, score: before.score + add_score });
  await player.find('开始匹配');
});
