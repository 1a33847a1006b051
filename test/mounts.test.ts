import type { Page } from 'playwright';
import { afterEach, expect, it } from 'vitest';
import { refitParts } from '../content/tables/kit/goods';
import { mountKey } from '../content/tables/kit/mounts';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

/** Waits until a model stands in the world, or is gone. */
const shows = (page: Page, model: string, isThere = true) =>
  page.waitForFunction(
    ({ model, isThere }) => {
      const nodes = [m.ecsCtrl.getCurScene()?.getD3Scene()?.world].filter((node) => node !== undefined);
      for (const node of nodes) nodes.push(...node.children);
      return nodes.some(({ name }) => name === model) === isThere;
    },
    { model, isThere },
  );

it('a key starts its mount; another player sees who drives through the city, and how he gets out', async () => {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 70 }];
  const bag = [{ id: 1, base_id: mountKey(1), num: 1 }];
  const tasks = { main: 0, last: 311_900 };
  const mounts = { owned: [6] };
  game = await openGame({ as: { heroes, bag, tasks, customs_id: 200_080, mounts } });
  const { page } = game;
  const player = new Player(page);
  await player.tap('使用');
  await player.find('新 座 驾');
  await player.tap('btn_ok');
  await player.tap('铜象');
  await player.tap('btn_ride');
  await player.find('驾驶中');
  expect(await page.evaluate(() => m.ride_m.ActiveRideNum)).toBe(2);
  await player.tap('返回');
  await player.tap('前哨');

  const other = await game.openSeat('hour');
  await new Player(other).tap('前哨');
  for (const one of [page, other]) await shows(one, 'elephant_lorry');
  await page.evaluate(() => m.main_m.openViewById(391601));
  await player.tap('取消驾驶');
  for (const one of [page, other]) await shows(one, 'elephant_lorry', false);
});

it('a part is paid once for two taps, though another one waits under the finger by then', async () => {
  game = await openGame({ as: 'rich' });
  const { page } = game;
  const player = new Player(page);
  const left = () => page.evaluate((item) => m.bag_m.getBagNumByItemId(item), refitParts);
  await page.evaluate(() => m.ride_m.showRideRefitView());
  await player.tap('panel_item7');
  const before = await left();
  await player.tap('btn_refit', 2);
  await player.find('刹车 1/60');
  await player.find('改 装');
  expect(await left()).toBe(before - 1);
  expect(
    await page.evaluate(() =>
      [1, 8].map((part) => m.ride_m.refitOf(m.role_m.getAllHeroids()?.[0] ?? 0, part)?.lv),
    ),
  ).toEqual([5, 1]);
});
