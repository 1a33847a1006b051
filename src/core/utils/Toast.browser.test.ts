/*
 * Plays the messages of Toast on a stage and reads back what stands on the guide layer. The set-up
 * opens the views and finds that layer by its name among the children of the stage; the tests then
 * let frames pass and compare the texts.
 */
import { beforeEach, expect, test } from 'vitest';
import { type Box, gameClock, Label, type Node, RichText, stage } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { frames } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { Toast } from './Toast';

let layer: Box;

beforeEach(async () => {
  await openViews();
  const [found] = stage.children.filter(({ name }) => name === LayerType[LayerType.GuideUILayer]);
  layer = found as Box;
});

/** The texts on the guide layer, from top to bottom. */
function texts(node: Node = layer): string[] {
  if (node instanceof Label) return [node.text];
  return node instanceof RichText ? [node.markup] : node.children.flatMap((child) => texts(child));
}

test('a toast takes the place of the one before and stays its own time', () => {
  Toast.Show('一');
  frames(1, 1500);
  // The first toast would end at 1000 + 1000 = 2000 ms. The second replaces it at 1500 and must
  // still stand 1800 ms later, so the timer of the first may not touch it.
  Toast.Show('二');
  expect(texts()).toEqual(['二']);
  frames(2, 900);
  expect(texts()).toEqual(['二']);
  frames(1, 3000);
  expect(texts()).toEqual([]);
});

test('the last three gains show, and go by themselves', () => {
  Toast.addProperty(['a', 'b', 'c', 'd', 'e']);
  expect(texts()).toEqual(['c', 'd', 'e']);
  // The third row leaves last: it starts at 500 + 750 + 2 * 50 = 1350 ms and fades for 300, so the
  // list is gone at 1650, within these 2000.
  frames(4, 500);
  expect(texts()).toEqual([]);
});

test('announcements run one after the other, each until its end has been seen', () => {
  const long = '长'.repeat(60);
  Toast.showPublicBoard(long, true);
  Toast.showPublicBoard('二', true);
  Toast.showPublicBoard('三', true);
  frames(2, 800);
  const [text] = layer.children[0]?.children[0]?.children ?? [];
  // Sixty characters scroll for 60 * 400 = 24000 ms after 1000 of fading in. At 25600 the text has
  // left the opening, while the board fades out until 25800.
  frames(24, 1000);
  expect([texts(), text && text.x + text.width > 0]).toEqual([[long], false]);
  frames(2, 1000);
  expect(texts()).toEqual(['二']);
  frames(8, 1000);
  expect(texts()).toEqual(['三']);
  frames(8, 1000);
  expect(texts()).toEqual([]);
});

test('tips run while the game stands still, and the longest fits', () => {
  gameClock.pause();
  showTipsDownToUp('很抱歉，服务器正在维护，请稍后再试。'.repeat(4), 26, true);
  const tip = stage.children.at(-1) as Label;
  frames(2, 400);
  expect([Math.round(tip.alpha), tip.x > 0, tip.x + tip.width < stage.width]).toEqual([1, true, true]);
  frames(2, 300);
  expect(tip.destroyed).toBe(true);
  gameClock.resume();
});
