/*
 * Checks rich text by its size, its pixels and the events that taps cause. The pictures are files
 * of one colour, 20 × 30, so that a size or a single pixel tells whether one is in its place.
 */
import { beforeEach, expect, test } from 'vitest';
import { Box, loader, RichText, set, stage } from '#engine';
import { serve, stripes } from '../../test/files';
import { frames, openStage, pixelAt, tap } from '../../test/stage';

beforeEach(openStage);

function richText(markup: string, style: Partial<RichText['style']> = {}): RichText {
  const node = stage.addChild(new RichText());
  node.markup = markup;
  set(node.style, style);
  return node;
}

const picture = (color: string) => stripes([color], 20, 30);

test('the size follows markup and style, key by key', () => {
  const text = richText('a<br>b', { leading: 12 });
  // 24 + 12 + 24 = 60. With a line height of 40 the last line still counts by its font size: 40 +
  // 24 = 64, and later 40 + 30 = 70.
  expect(text.height).toBe(60);
  text.style.lineHeight = 40;
  expect(text.height).toBe(64);
  text.style.fontSize = 30;
  expect(text.contentHeight).toBe(70);
  const blanks = richText(`${'&nbsp;'.repeat(17)}x`).width - richText('x').width;
  expect(blanks).toBeCloseTo(richText(' ').width * 17);
});

test('a picture that arrives late finds its room in the line', async () => {
  // A new name for each run, so that the picture can't be loaded already.
  const name = `test/${performance.now()}.png`;
  serve(name, await picture('#00ff00'));
  const text = richText(`I<img src="${name}">I`, { fontSize: 24 });
  const before = text.width;
  expect(text.height).toBe(24);
  await loader.load([name]);
  expect([text.width, text.height]).toEqual([before + 20, 30]);
  // An "I" on either side puts the picture in the middle.
  expect(pixelAt(text.width / 2, 15)).toBe('0,255,0');
});

test('new markup replaces the old in the same frame', async () => {
  serve('test/red.png', await picture('#ff0000'));
  await loader.load(['test/red.png']);
  const text = richText('<img src="test/red.png" width=50 height=50>1');
  expect(pixelAt(25, 25)).toBe('255,0,0');
  const [image] = text.children;
  text.markup = '<img src="test/red.png" width=50 height=50>2';
  frames();
  // The second markup keeps the picture's node; the third has no picture, so the node goes.
  expect(text.children[0] === image).toBe(true);
  text.markup = '<b style="font-size:100px">I</b>';
  expect(pixelAt(text.width / 2, 50)).toBe('255,255,255');
  expect(text.children).toHaveLength(0);
});

test('a tap on a link tells its address, then clicks the box around; one beside it only clicks', async () => {
  const log: unknown[] = [];
  const box = stage.addChild(new Box());
  set(box, { width: 400, height: 100 });
  box.on('click', () => log.push('click'), box);
  const text = box.addChild(new RichText());
  text.markup = 'text text text <a href="shop?id=1&amp;n=2">a link</a>';
  text.on('link', ({ href }: { href: string }) => log.push(href), text);
  // The markup is read when the text is arranged, and its links can't be hit before.
  frames();
  await tap(text.width - 20, 12);
  await tap(20, 12);
  expect(log).toEqual(['shop?id=1&n=2', 'click', 'click']);
});
