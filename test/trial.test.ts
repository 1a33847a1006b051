/*
 * Puts two players, each with a page and a seat of his own, into one team and then into one exam.
 * Their taps alternate, since each step of one answers something the other has done, and finds
 * wait for the news to cross over.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';
import { fightLimit } from './patience';

let game: Game;

beforeEach(async () => {
  game = await openGame({ as: 'rich' });
});
afterEach(() => game?.close());

it('two players meet before the gate, are both ready, and stand in the same exam; one goes, and is missed', async () => {
  const one = new Player(game.page, fightLimit);
  const other = new Player(await game.openSeat('rich', 2), fightLimit);
  await one.page.evaluate(() => m.teamtrial_m.showTrialEnterView());
  await one.tap('队伍进入');
  await one.tap('创建队伍');
  await one.find('邀请入队');

  await other.page.evaluate(() => m.team_m.showTeamView());
  await other.tap('申请加入');
  await one.tap('申请列表');
  // others may ask as well
  await one.tap('agreeBtn#1');
  await one.tap('applyPlayerPopView_close');
  await other.find('队长才能进行进入操作');

  // The first try is refused by the other player and must leave both outside; the second goes
  // through.
  await one.tap('进入副本');
  await other.tap('refuse');
  await one.hear('财主2还没准备好');
  await one.tap('进入副本');
  await other.tap('agree');
  for (const { page } of [one, other]) {
    await page.waitForFunction(() => m.teamtrial_m.run.state === 1 && m.teamtrial_m.model.isStartedCopy);
  }
  const layers = [one, other].map(({ page }) =>
    page.evaluate(() => m.teamtrial_m.model.curCopyItem?.pass_name),
  );
  // A set drops duplicates, so a single name means that both pages show the same layer.
  expect(new Set(await Promise.all(layers))).toEqual(new Set(['第五考·排雷']));

  // No goodbye is tapped; the first page has to learn of the absence from the server.
  await other.page.close();
  await one.page.waitForFunction(() => m.team_m.party.members.some((member) => member?.isOnline === false));
});
