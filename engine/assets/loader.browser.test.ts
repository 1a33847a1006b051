import { beforeEach, expect, test, vi } from 'vitest';
import { Clip, Image, loader, set, stage, storage } from '#engine';
import { serve, stripes } from '../../test/files';
import { frames, loseMemory, openStage, pixelAt } from '../../test/stage';

beforeEach(openStage);

const atlas = (names: readonly string[]) => ({
  pages: ['page.png'],
  frames: Object.fromEntries(names.map((name, i) => [name, [0, i * 10, 0, 10, 10]])),
});

test('every file counts, missing ones too, and completion comes once', async () => {
  for (const path of ['1.json', '2.json', '3.txt']) serve(path, '{}');
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const seen: number[] = [];
  const { failed } = await loader.load(['1.json', 'no such file.json', '2.json', '3.txt'], (done) =>
    seen.push(done),
  );
  expect([seen, failed]).toEqual([[0.25, 0.5, 0.75, 1], ['no such file.json']]);
  expect(logged.mock.calls.filter(([text]) => `${text}`.includes('no such file'))).toHaveLength(1);
  logged.mockRestore();
});

test('a picture comes from an atlas that nobody has loaded yet; the newest path wins', async () => {
  serve('icons/page.png', await stripes(['#ff0000', '#00ff00'], 20, 10));
  serve('icons/icons.atlas', atlas(['icons/red (1).png', 'icons/green.png']));
  serve('alone.png', await stripes(['#0000ff'], 10, 10));
  loader.atlasMap = { 'icons/red (1).png': 'icons/icons.atlas', 'icons/green.png': 'icons/icons.atlas' };
  const image = stage.addChild(new Image());
  image.skin = 'icons/red (1).png';
  image.skin = 'alone.png';
  await vi.waitFor(() => expect(image.width).toBe(10));
  await vi.waitFor(() => expect(loader.get('icons/icons.atlas')).not.toBeNull());
  expect(pixelAt(5, 5)).toBe('0,0,255');
  image.skin = 'icons/green.png';
  expect(pixelAt(5, 5)).toBe('0,255,0');
  loader.drop('icons/icons.atlas');
  pixelAt(5, 5);
  await vi.waitFor(() => expect(pixelAt(5, 5)).toBe('0,255,0'));
});

test('a picture keeps no decoded pixels once it is drawn, and is read again when its memory was taken', async () => {
  serve('kept.png', await stripes(['#ff0000'], 10, 10));
  const close = vi.spyOn(ImageBitmap.prototype, 'close');
  await loader.load(['kept.png']);
  frames(2);
  expect(close).not.toHaveBeenCalled();
  stage.addChild(new Image()).skin = 'kept.png';
  frames(2);
  expect(close).toHaveBeenCalledOnce();
  close.mockRestore();
  expect(pixelAt(5, 5)).toBe('255,0,0');
  await (await loseMemory())();
  await vi.waitFor(() => expect(pixelAt(5, 5)).toBe('255,0,0'));
});

test('a picture that the line has lost shows when its page is opened again', async () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  const image = stage.addChild(new Image());
  image.skin = 'late.png';
  await vi.waitFor(() => expect(logged).toHaveBeenCalled());
  logged.mockRestore();
  serve('late.png', await stripes(['#ff0000'], 10, 10));
  image.remove();
  stage.addChild(image);
  await vi.waitFor(() => expect(pixelAt(5, 5)).toBe('255,0,0'));
});

test('nine parts keep the ends of a line, and a clip shows one frame', async () => {
  serve('line.png', await stripes(['#ff0000', '#00ff00', '#0000ff'], 30, 10));
  await loader.load(['line.png']);
  const line = stage.addChild(new Image());
  set(line, { skin: 'line.png', grid: '0,10,0,10', width: 120 });
  expect([5, 30, 60, 90, 115].map((x) => pixelAt(x, 5))).toEqual([
    '255,0,0',
    '0,255,0',
    '0,255,0',
    '0,255,0',
    '0,0,255',
  ]);
  const clip = stage.addChild(new Clip());
  set(clip, { skin: 'line.png', count: 3, index: 7, y: 20 });
  expect([clip.width, pixelAt(5, 25)]).toEqual([10, '0,0,255']);
});

test('a refused storage keeps values until the page closes', () => {
  const refused = vi.spyOn(Object.getPrototypeOf(localStorage), 'setItem').mockImplementation(() => {
    throw new DOMException('refused');
  });
  storage.set('BgVol', '0.5');
  refused.mockRestore();
  expect(storage.get('BgVol')).toBe('0.5');
  storage.remove('BgVol');
  expect(storage.get('BgVol')).toBeNull();
});
