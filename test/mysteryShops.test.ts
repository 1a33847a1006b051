import { afterEach, expect, it } from 'vitest';
import { contribution, honour } from '../content/tables/kit/goods';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { SlowLine } from './SlowLine';

let game: Game;
afterEach(() => game?.close());

it('a late answer of one mystery shop fills no other, and hasty taps buy one thing of the shop that shows', async () => {
  const line = new SlowLine();
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 32 }];
  const assets = { [honour]: 5000, [contribution]: 50_000 };
  game = await openGame({ as: { heroes, assets, customs_id: 200041 }, prepare: line.prepare });
  const { page } = game;
  const player = new Player(page);
  await page.waitForFunction(() => m.common_tab.tabViewConfigMap.has('Mall'));
  await page.evaluate(() => m.Mall_m.openMall());
  await player.find('ware_name');

  line.hold();
  await player.tap('竞技商店');
  await player.tap('兵团专柜');
  line.release(true);
  await player.tap('ware_name');
  await player.tap('购买', 3);
  await player.find('ifSoldOut');
  const [left, price] = await page.evaluate(() => {
    const sold = m.Mall_m.shelf.goods.filter(({ item_bought }) => item_bought);
    const prices = sold.map(({ id }) => m.st.getMallGoodsItem(id)?.price[1] ?? 0);
    return [m.YMain.getCurrencyItemByType(4)?.num, prices];
  });
  expect([price.length, left]).toEqual([1, 50_000 - (price[0] ?? 0)]);
});
