/*
 * Checks labels by their measured size and by pixels read from the drawn stage, at points worked
 * out from the sizes of the glyphs. The stage is opened before each test. The later tests take
 * away graphics memory, remove panels, resize the window or fill the shared textures, and then
 * look for the text again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Box, Label, loader, Panel, set, stage } from '#engine';
import { serve, stripes } from '../../test/files';
import { frames, loseMemory, openStage, pixelAt } from '../../test/stage';

beforeEach(openStage);

function label(text: string | number, style: Partial<Label> = {}): Label {
  const node = stage.addChild(new Label());
  node.text = text;
  return set(node, style);
}

/** As many blue texts as are asked for, which fill the shared textures. */
function crowd(count: number): Box {
  const box = stage.addChild(new Box());
  for (let i = 0; i < count; i++) {
    // They stand at 450, 800, away from the pixels that the tests read.
    set(box.addChild(new Label()), { text: 'I', fontSize: 100, bold: true, color: 'blue', x: 450, y: 800 });
  }
  return box;
}

/** Two glyphs, 10 × 20 each: "1" is red, "2" white. */
async function loadBitmapFont(): Promise<void> {
  // A glyph advances by 12 though it is 10 wide, so "12" measures 24 and its second glyph covers
  // 12 to 22.
  const letter = (id: number, x: number) =>
    `char id=${id} x=${x} y=0 width=10 height=20 xoffset=0 yoffset=0 xadvance=12 page=0`;
  serve('fonts/two_bmf.png', await stripes(['#ff0000', '#ffffff'], 20, 20));
  serve(
    'fonts/two_bmf.fnt',
    ['common lineHeight=22', 'page id=0 file="two_bmf.png"', letter(49, 0), letter(50, 10)].join('\n'),
  );
  await loader.load(['fonts/two_bmf.fnt']);
}

test('the box around a label has the new width in the next statement', () => {
  const box = new Box();
  const child = box.addChild(new Label());
  child.text = 'abc';
  const { width } = box;
  expect(width).toBeGreaterThan(20);
  child.text = 'abcabc';
  expect(box.width).toBeCloseTo(width * 2);
});

test('texts show as typed, and both kinds of line feed break them', () => {
  const plain = label('<b>[-]', { leading: 6 });
  expect(plain.width).toBeCloseTo(label('<b>').width + label('[-]').width, 1);
  plain.text = 'a\\nb\nc';
  // The typed backslash and "n" count as a break too: three lines of 24 and two gaps of 6 make 84.
  expect(plain.height).toBe(3 * 24 + 2 * 6);
  plain.text = undefined;
  expect([plain.text, plain.width, plain.height]).toEqual(['', 0, 0]);
  // 0 is a text, unlike `undefined`, which empties the label.
  plain.text = 0;
  expect(plain.text).toBe('0');
});

test('lines are broken at the set width, also when relative layout sets it', () => {
  const line = label('four words').width;
  const box = stage.addChild(new Box());
  box.width = line;
  const text = box.addChild(new Label());
  set(text, { text: 'four words four words', wordWrap: true, left: 0, right: 0 });
  expect(text.height).toBe(48);
  // Both halves and the space between them need a little more than twice the width, hence 2.2.
  box.width = line * 2.2;
  expect(text.height).toBe(24);
});

test('a bitmap font sets the size, and changes on a living label', async () => {
  await loadBitmapFont();
  const digits = label('12', { font: 'two_bmf', fontSize: 50 });
  expect([digits.width, digits.height]).toEqual([24, 22]);
  expect([pixelAt(5, 10), pixelAt(17, 10)]).toEqual(['255,0,0', '255,255,255']);
  digits.color = '#00ff00';
  // The colour multiplies those of the glyphs: red times green is black, white becomes green.
  expect([pixelAt(5, 10), pixelAt(17, 10)]).toEqual(['0,0,0', '0,255,0']);
  set(digits, { align: 'right', valign: 'bottom', width: 100, height: 100 });
  // The text now starts at 100 - 24 = 76 across and 100 - 22 = 78 down, so its second glyph covers
  // 88 to 98 across.
  expect([pixelAt(17, 10), pixelAt(93, 88)]).toEqual(['0,0,0', '0,255,0']);
  digits.font = '';
  expect(digits.textHeight).toBe(50);
});

test('what is drawn follows text, colour and grey', () => {
  const stem = label('I', { fontSize: 100, bold: true, color: 'red' });
  const middle = stem.width / 2;
  expect(pixelAt(middle, 50)).toBe('255,0,0');
  stem.grey = true;
  // Grey keeps the brightness of red, about 0.3 × 255.
  expect(pixelAt(middle, 50)).toBe('76,76,76');
  set(stem, { grey: false, color: '#00f' });
  expect(pixelAt(middle, 50)).toBe('0,0,255');
  stem.text = '';
  expect(pixelAt(middle, 50)).toBe('0,0,0');
});

test('a text longer than its box begins at its start and is cut', () => {
  const lines = label('I\n\n', { fontSize: 50, bold: true, overflow: 'clip', valign: 'bottom', height: 50 });
  const middle = lines.width / 2;
  // Three lines of 50 in a box of 50 would start at -100 when aligned to the bottom. Clipped text
  // starts at 0 instead, so the only letter is seen.
  expect(pixelAt(middle, 25)).toBe('255,255,255');
  lines.text = 'I\nI\nI';
  expect([pixelAt(middle, 25), pixelAt(middle, 75)]).toEqual(['255,255,255', '0,0,0']);
});

test('a line that is longer than its box stays on it and ends in a sign', () => {
  const widthOf = (text: string): number => label(text, { fontSize: 20 }).width;
  const name = label('nnnnn', { fontSize: 20, overflow: 'ellipsis', width: widthOf('nnnnn') });
  expect(name.textWidth).toBe(widthOf('nnnnn'));
  name.width = widthOf('nnn…');
  // Letters go until the line fits: "nnnn…" is still too wide, "nnn…" needs exactly the room there
  // is and stays.
  expect([name.textWidth, name.textHeight]).toEqual([widthOf('nnn…'), 20]);
});

test('texts come back after the browser has taken the graphics memory', async () => {
  const stem = label('I', { fontSize: 100, bold: true });
  const middle = stem.width / 2;
  expect(pixelAt(middle, 50)).toBe('255,255,255');
  await (await loseMemory())();
  frames(2);
  expect(pixelAt(middle, 50)).toBe('255,255,255');
});

test.each([
  ['whose place others have had meanwhile', 100, 700],
  ['too large for a shared texture', 600, 0],
])('a text %s is itself again when its panel comes back', (_, fontSize, others) => {
  const panel = set(stage.addChild(new Panel()), { width: 400, height: 700 });
  const stem = set(panel.addChild(new Label()), { text: 'I', fontSize, bold: true, color: 'red' });
  const [x, y] = [stem.width / 2, fontSize / 2];
  expect(pixelAt(x, y)).toBe('255,0,0');
  panel.remove();
  frames(2);
  // In the first case 700 texts compete for the place that the removed label has left; in the
  // second there are none, since only the label's own size matters.
  crowd(others);
  frames(2);
  stage.addChild(panel);
  frames(2);
  expect(pixelAt(x, y)).toBe('255,0,0');
});

test('a text is as sharp as a new one when the window has changed its size meanwhile', async () => {
  const panel = set(stage.addChild(new Panel()), { width: 400, height: 400 });
  const write = () => set(panel.addChild(new Label()), { text: 'IIII', fontSize: 60, bold: true });
  const row = () => Array.from({ length: 30 }, (_, i) => pixelAt(i * 2, 30));
  const text = write();
  // Draws the text at the old scale before the panel goes; the pixels themselves aren't needed.
  row();
  panel.remove();
  await page.viewport(375, 667);
  await vi.waitFor(() => expect(stage.pixelScale).toBe(0.5));
  stage.addChild(panel);
  const shown = row();
  text.destroy();
  write();
  expect(shown).toEqual(row());
  await page.viewport(750, 1334);
  await vi.waitFor(() => expect(stage.pixelScale).toBe(1));
});

test('a text that has moved to another texture outlives the one that it has left', () => {
  const panel = set(stage.addChild(new Panel()), { width: 400, height: 700 });
  const first = set(panel.addChild(new Label()), { text: 'I', fontSize: 100, bold: true, color: 'red' });
  // Measured while the text is a single "I", so the point still hits the first letter of "IIII".
  const middle = first.width / 2;
  frames();
  const others = crowd(700);
  frames();
  set(panel.addChild(new Label()), { text: 'I', fontSize: 100, bold: true, y: 200 });
  frames();
  first.text = 'IIII';
  frames();
  others.destroy();
  // With the crowd gone, the long frames give textures without texts time to be dropped; the red
  // text must not go with them.
  frames(4, 21_000);
  frames(5);
  expect(pixelAt(middle, 50)).toBe('255,0,0');
});
