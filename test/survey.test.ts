/*
 * Fills in the questionnaire as a player on a phone would, with refusals for a missing answer and
 * for one choice too many. It ends when the entry closes, which needs the unfinished text of the
 * last question to have arrived too.
 */
import { afterEach, expect, it } from 'vitest';
import { Player } from '../tools/play/Player';
import { type Game, openGame } from './openGame';

let game: Game;
afterEach(() => game?.close());

it('a tap on the button hands in what an input method was still at work on, and thanks come by letter', async () => {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '铁壁', grade: 25 }];
  game = await openGame({ as: { heroes, customs_id: 200031 } });
  const { page } = game;
  const player = new Player(page);
  await page.waitForFunction(() => m.YMain.get_is_open(391006));
  await page.evaluate(() => m.questionnaire_m.showQuestionnaireUIView());
  await player.tap('交给小周');
  await player.hear('请先回答所有问题');
  for (const choice of ['一直在喝汤', '竞技场', '变种危楼']) await player.tap(choice);
  await player.tap('个人Boss');
  await player.hear('最多可选择2项');
  // leads to the next question
  await player.tap('交给小周');
  await player.tap('像锅');
  await player.tap('_input');
  const input = await page.context().newCDPSession(page);
  // This leaves the three characters in composition, with the caret behind them. Nothing here
  // commits them, so the taps that follow have to.
  await input.send('Input.imeSetComposition', { text: '多放盐', selectionStart: 3, selectionEnd: 3 });
  await player.tap('等');
  await player.tap('交给小周', 3);
  // the server takes only whole answers
  await page.waitForFunction(() => !m.YMain.get_is_open(391006));
  // Without an etabView the result would be undefined, which isn't false: the window must exist
  // and be hidden.
  expect(await page.evaluate(() => m.common_tab.etabView?.isShow())).toBe(false);
});
