import { afterEach, beforeEach, expect, it } from 'vitest';
import { alloy, diamonds, honour, manuals, pheromone, samples } from '../content/tables/kit/goods';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;

const letter = (title: string, hours: number, items: [id: number, count: number][] = []) => ({
  title: [title],
  content: ['<b>汤</b>[b]在锅里[/b]'],
  send_time: Date.now() / 1000 - 3600 * hours,
  goods: items.length > 0 ? { items } : {},
  isClaimed: items.length === 0,
});

beforeEach(async () => {
  const six = [diamonds, honour, alloy, samples, manuals, pheromone].map((id): [number, number] => [id, 5]);
  const heroes = [{ id: 1, hero_id: 1, hero_name: '阿灰', grade: 16 }];
  game = await openGame({
    as: {
      heroes,
      customs_id: 200012,
      letters: [letter('早饭', 3), letter('午饭', 2), letter('晚饭', 1), letter('箱子', 9, six)],
    },
  });
});
afterEach(() => game?.close());

it('letters keep their places while they are read, and hasty taps empty one without throwing it away', async () => {
  const { page } = game;
  const player = new Player(page);
  const titles = () => page.evaluate(() => m.email.model.list.map(({ title }) => title[0]));
  await page.evaluate(() => m.email.showEmailView());
  await player.tap('btn_take', 3);
  await player.find('btn_delete');
  expect(await page.evaluate((id) => m.bag_m.getBagNumByItemId(id), alloy)).toBe(5);
  await player.tap('午饭');
  await page.waitForFunction(() => m.email.model.list.filter(({ status }) => status === 0).length === 2);
  expect(await titles()).toEqual(['箱子', '晚饭', '午饭', '早饭']);
  await player.tap('btn_delete');
  await page.waitForFunction(() => m.email.model.list.length === 3);
  expect(await titles()).toEqual(['晚饭', '早饭', '箱子']);
});
