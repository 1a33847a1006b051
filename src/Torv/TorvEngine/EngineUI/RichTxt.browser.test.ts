/*
 * Measures rich text as a real browser lays it out, so the expected sizes rest on the loaded fonts
 * and on a parent 400 wide. Blocks are checked by their height, inline styles and escaped names by
 * comparing widths with a plain label. Links are tapped while `window.open` is replaced, so no
 * page opens. The fonts load once, and `openStage` runs before each test.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { Box, Label, loader, RichText, set, stage } from '#engine';
import { frames, openStage, tap } from '../../../../test/stage';
import { escapeMarkup } from '../utils/escapeMarkup';
import { HtmlUtil } from '../utils/HtmlUtil';
import { CMClass } from './CMClass';
import { RichTxt } from './RichTxt';

beforeAll(() => loader.load(['fonts/vorlane-regular.woff2', 'fonts/vorlane-bold.woff2']));
beforeEach(openStage);

const parent = (): Box => set(stage.addChild(new Box()), { width: 400 });
const ideographs = (count: number): string => '战'.repeat(count);

it('makes a block as high as its lines, and keeps it in step with its text', () => {
  const item = { parent: parent(), txt: ideographs(20), fontsize: 24, leading: 0 };
  // 400 holds 16 characters of 24 px, so 20 of them wrap into two lines.
  const block = RichTxt.createDiv(item);
  expect([block.width, block.height, block.contentHeight]).toEqual([400, 60, 60]);
  RichTxt.changeContent(block, { ...item, txt: `${ideographs(20)}<br/>${ideographs(1)}` });
  expect(block.height).toBe(96);
  RichTxt.changeContent(block, { ...item, txt: '' });
  expect(block.height).toBe(0);
});

it('gives a block the room that its text takes, when that is more than its characters tell', () => {
  // At half the font size each, 32 letters would take 384 of the 400 and fit on one line; W is
  // wider, so the text wraps.
  const block = RichTxt.createDiv({ parent: parent(), txt: 'W'.repeat(32), fontsize: 24 });
  expect(block.height).toBe(block.contentHeight);
  expect(block.height).toBe(60);
});

it.each([
  [30, 64],
  [31, 102],
])('gives %d characters of a chat message a height of %d', (count, height) => {
  // The 31st character opens a new line, which adds 38.
  expect(CMClass.txtDiv(parent(), ideographs(count)).height).toBe(height);
});

it('writes one text in a style of its own', () => {
  expect(RichTxt.HtmlDivFont(5, '#FF0000', true)).toBe(
    "<span style='font:26px Microsoft YaHei' color='#FF0000'>5</span><br>",
  );
  const bold = new RichText();
  bold.markup = RichTxt.HtmlDivFont('Wide', '#FF0000', false, 24, 'SimHei', true);
  const label = set(new Label(), { text: 'Wide', bold: true });
  // The style names bold before the font; equal widths show that the font entry does not undo it.
  expect(bold.contentWidth).toBe(label.textWidth);
});

it('shows the name of a player as typed in every markup', () => {
  const name = `<b>[-]&"'[color=$Red]</b>`;
  const text = new RichText();
  text.markup = RichTxt.parseBBCode(RichTxt.convertAll(escapeMarkup(name)));
  // A swallowed tag would make the text narrower than the label, a leftover escape wider.
  expect(text.contentWidth).toBe(set(new Label(), { text: name }).textWidth);
  HtmlUtil.setUBBText(text, escapeMarkup(name));
  expect(text.contentWidth).toBe(set(new Label(), { text: name }).textWidth);
});

it('opens web addresses only', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  const text = stage.addChild(new RichText());
  HtmlUtil.setSize(text, 400, 200);
  HtmlUtil.setUBBText(text, '[url=https://a.b/c]first[/url]\n[url=javascript:x]second[/url]');
  frames();
  await tap(20, 12);
  // 41 is 12 plus the font size 24 and the leading 5, which lands on the second line.
  await tap(20, 41);
  expect(open.mock.calls).toEqual([['https://a.b/c', '_blank', 'noopener,noreferrer']]);
  expect(text.style).toMatchObject({
    color: '#B2B2B2',
    fontSize: 24,
    align: 'left',
    valign: 'top',
    leading: 5,
  });
});
