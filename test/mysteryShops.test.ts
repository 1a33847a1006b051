import type { Page } from 'playwright';
import { afterEach, expect, it } from 'vitest';
import { contribution, honour } from '../content/tables/kit/goods';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

it('a late answer of one mystery shop fills no other, and hasty taps buy one thing of the shop that shows', async () => {
  /** What the game server has sent while its answers are held back. */
  let late: (() => void)[] | null = null;
  const prepare = (page: Page) =>
    page.routeWebSocket(/:\d+\/$/, (client) => {
      client.connectToServer().onMessage((frame) => {
        if (late) late.push(() => client.send(frame));
        else client.send(frame);
      });
    });
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 32 }];
  const assets = { [honour]: 5000, [contribution]: 50_000 };
  game = await openGame({ as: { heroes, assets, customs_id: 200041 }, prepare });
  const { page } = game;
  const player = new Player(page);
  await page.waitForFunction(() => m.common_tab.tabViewConfigMap.has('Mall'));
  await page.evaluate(() => m.Mall_m.openMall());
  await player.find('ware_name');

  const held: (() => void)[] = [];
  late = held;
  await player.tap('竞技商店');
  await player.tap('兵团商店');
  late = null;
  for (const send of held.reverse()) send();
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
