import { afterEach, beforeEach, expect, it } from 'vitest';
import { manuals } from '../content/tables/kit/goods';
import { counted } from '../server/common/counts';
import { Deed, keyOf } from '../server/common/deeds';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;

beforeEach(async () => {
  const heroes = [1, 2].map((id) => ({ id, hero_id: id, hero_name: '阿灰', grade: 16 }));
  game = await openGame({
    as: {
      heroes,
      customs_id: 200012,
      counts: counted({
        [keyOf(Deed.quickBattle)]: 200,
        [keyOf(Deed.wear)]: 10,
        [keyOf(Deed.strengthen)]: 30,
        [keyOf(Deed.promote)]: 1,
      }),
    },
  });
});
afterEach(() => game?.close());

it('a chain of achievements is claimed to its end by quick taps, each step once', async () => {
  const { page } = game;
  const player = new Player(page);
  await page.waitForFunction(() => m.YMain.get_is_open(392701) && m.achievement_m.displayRedDot());
  await player.tap('签到');
  await player.tap('成 就');
  await player.tap('战斗荣誉');
  for (let step = 0; step < 6; step++) {
    await player.tap('btn_get', 3);
    await player.tap('确 定');
  }
  // the chain has gone, the two others have closed up
  await page.waitForFunction(() => m.uiMgr.getUI('AchievementUIView')?.ui.achieveList.length === 2);
  await page.waitForFunction(() => !m.achievement_m.displayRedDot());
  const owned = await page.evaluate((id) => m.bag_m.getBagNumByItemId(id), manuals);
  expect(owned).toBe(21);
});

it('a squad of two rises to the second level, and finds new tasks there', async () => {
  const { page } = game;
  const player = new Player(page);
  await player.tap('更多');
  await player.tap('战队');
  for (let task = 0; task < 4; task++) {
    await player.tap('finishBtn');
    await player.tap('确 定');
  }
  await player.tap('升 级');
  await player.find('再完成4个任务可升至突击战队');
  expect(await page.evaluate(() => m.task_m.getCurTeamLv())).toBe(2);
});
