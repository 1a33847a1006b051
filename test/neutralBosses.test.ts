import { afterEach, beforeEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;

beforeEach(async () => {
  game = await openGame({ as: 'end' });
});
afterEach(() => game?.close());

it('who is strong brings a weak boss down at once, reads his place, and is back before the others', async () => {
  const { page } = game;
  const player = new Player(page);
  await page.evaluate(() => m.neutral_m.showCopySelectViewBycopyId(224001));
  await player.find('裁缝');
  await player.tap('btn_challenge#1');
  await player.find('伤害第一');
  await player.tap('确 认');
  await player.find('已击败');
  expect(await page.evaluate(() => m.neutral_m.list.value?.surplus_num)).toBe(2);
});
