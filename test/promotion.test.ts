import { afterEach, beforeEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;

beforeEach(async () => {
  const often = { times: 99, since: 0 };
  game = await openGame({
    as: {
      heroes: [{ hero_id: 1, hero_name: '铁壁', grade: 20 }],
      assets: { 2: 90_000 },
      // what the tasks ask for is long done
      counts: { 'deed 5 ever': often, 'deed 6 ever': often, 'deed 7 ever': often },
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
  expect(await page.evaluate(() => [m.military.maxRank, m.role_m.tallestLevel])).toEqual([3, 21]);
});
