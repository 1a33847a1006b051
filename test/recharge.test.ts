import { afterEach, expect, it } from 'vitest';
import { diamonds } from '../content/tables/kit/goods';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

it('whoever is short of diamonds orders some once, is celebrated, and goes on where he was', async () => {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 40 }];
  game = await openGame({ as: { heroes, assets: { [diamonds]: 10 }, customs_id: 200040 } });
  const { page } = game;
  const player = new Player(page);
  await page.waitForFunction(() => m.YMain.get_is_open(400801) && m.cashew_m.displayRedDot());
  // the next shake costs 20
  await page.evaluate(async () => {
    await m.cashew_m.sendCashewAction();
    await m.cashew_m.showCashewUIView();
  });
  await player.tap('摇一摇');
  await player.tap('确认');
  await player.tap('一袋钻石·30元');
  await player.tap('充 值', 3);
  for (const window of ['看看特权', '获得奖励']) await player.find(window);
  expect(await page.evaluate(() => [m.YMain.Diamond, m.vip.vipGrade])).toEqual([370, 2]);
  // either may lie above the other
  await page.evaluate(() => m.uiMgr.hideUI('VipChangeTip'));
  await player.tap('确 定');
  await player.tap('返回');
  await player.tap('摇一摇');
  await page.waitForFunction(() => m.YMain.Diamond === 350);
  await page.evaluate(() => m.yueka_m.showYueKaDlg());
  await player.find('剩余30天');
});
