import { afterEach, expect, it } from 'vitest';
import { diamonds } from '../content/tables/kit/goods';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

it('a chain of gifts is bought up to the extra one, each once, however hasty the finger', async () => {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 30 }];
  game = await openGame({ as: { heroes, assets: { [diamonds]: 79 }, customs_id: 200030 } });
  const { page } = game;
  const player = new Player(page);
  await page.evaluate(() => m.shop.showGiftShopView());
  for (const gift of [1, 2, 3]) {
    await player.tap('btnprice#1');
    await player.tap('购买', 3);
    await page.waitForFunction((gift) => m.shop.findhasBuyNum(gift) === 1, gift);
  }
  await player.tap('免费领取', 5);
  await player.find('今日已售罄');
  expect(await page.evaluate(() => m.YMain.getCurrencyItemByType(1)?.num)).toBe(19);
});
