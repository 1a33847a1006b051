import { afterEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

it('a player founds a guild, gives to it, and takes a bounty from its board', async () => {
  game = await openGame({ as: 'rich' });
  const { page } = game;
  const player = new Player(page);
  await page.evaluate(() => m.main_m.openViewById(391901));
  await player.tap('btn_create');
  await player.type('input_name', '七号灯塔');
  await player.tap('btn_sure', 2);

  await player.tap('guild_hall');
  await player.tap('btn_gold');
  await player.hear('捐献成功');
  await player.find('捐了一袋金币');
  expect(await page.evaluate(() => m.guild_m.model.funds)).toBe(20);
  await player.tap('close');

  await player.tap('guild_task');
  await player.tap('btn_take#1', 2);
  await player.tap('btn_help');
  await player.find('btn_drop');
  const taken = () =>
    m.guild_m.model.bounties.value?.task_list.filter(({ task_state }) => task_state !== 1).length;
  expect(await page.evaluate(taken)).toBe(1);
});
