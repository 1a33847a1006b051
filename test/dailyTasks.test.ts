/*
 * Takes the five daily rewards and then the five boxes that their points open, and checks that the
 * red dot goes out at the end. The account starts with its deeds counted for the day, so that
 * hardly anything has to be played first.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { counted } from '../server/common/counts';
import { Deed, keyOf } from '../server/common/deeds';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;

beforeEach(async () => {
  const done = {
    // the last one falls while the page is open
    [keyOf(Deed.kill)]: 29,
    [keyOf(Deed.openIdleBox)]: 1,
    [keyOf(Deed.wear)]: 1,
    [keyOf(Deed.melt)]: 5,
    [keyOf(Deed.enter)]: 1,
  };
  game = await openGame({
    as: {
      heroes: [{ hero_id: 1, hero_name: '铁壁', grade: 15 }],
      // no task leads him away
      customs_id: 200005,
      tasks: { main: 311063, last: 311060 },
      counts: counted(done, 'day'),
    },
  });
});
afterEach(() => game?.close());

it('each reward that lights up can be taken, and then no dot is left', async () => {
  const { page } = game;
  const player = new Player(page);
  // Evaluated in the page, both to wait for the first reward and to check the end.
  const hasDot = () => m.dailyTask_m.dailyTaskIsShowRedDot();
  await page.waitForFunction(hasDot);
  await page.evaluate(() => m.main_m.openViewById(391002));
  // A reward brings 20 points, so the total runs 20, 40 and so on to 100. Waiting for it keeps the
  // next tap from meeting the reward just taken.
  for (let task = 1; task <= 5; task++) {
    await player.tap('领取');
    await page.waitForFunction((points) => m.dailyTask_m.tasks.value?.total_active === points, 20 * task);
  }
  for (let box = 1; box <= 5; box++) {
    await player.tap(`cell#${box}`);
    await page.waitForFunction(
      (boxes) => m.dailyTask_m.tasks.value?.award_msg?.award_ids.length === boxes,
      box,
    );
    // The window with the reward has to be confirmed before the next box is tapped.
    await player.tap('btn_sure');
  }
  expect(await page.evaluate(hasDot)).toBe(false);
});
