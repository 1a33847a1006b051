import { afterEach, beforeEach, expect, it } from 'vitest';
import { counted } from '../server/common/counts';
import { Deed, keyOf } from '../server/common/deeds';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;

beforeEach(async () => {
  const deeds = [Deed.strengthen, Deed.melt, Deed.wear].map((deed) => [keyOf(deed), 99]);
  game = await openGame({
    as: {
      heroes: [{ hero_id: 1, hero_name: '铁壁', grade: 10 }],
      assets: { 2: 90_000 },
      // the fight for the first stage would begin by itself
      customs_id: 200_012,
      // what the tasks ask for is long done
      counts: counted(Object.fromEntries(deeds)),
    },
  });
});
afterEach(() => game?.close());

it('the leader takes on the tasks of his rank, hands them in, and signs for his promotion', async () => {
  const { page } = game;
  const player = new Player(page);
  await page.evaluate(() => m.military.showMilitaryView());
  for (const button of ['接受任务', '已完成', '接受任务', '已完成', '接受任务', '已完成'])
    await player.tap(button);
  await player.find('晋升');
  await player.tap('accept');
  await player.tap('按下指纹，确认晋升');
  await player.tap('btn_ok');
  await player.find('您已经成功晋升！');
  expect(await page.evaluate(() => [m.military.maxRank, m.role_m.tallestLevel])).toEqual([2, 11]);
});
