/*
 * Turns a name into pictures to look at, read from the built files. The form of the name decides
 * the way: an icon prefix, a picture path, a bitmap font, or else an atlas by path or short name.
 * Atlas pictures are cut from their pages and get their trimmed border back, and file colours are
 * multiplied by alpha on reading.
 */
import { existsSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import jpeg from 'jpeg-js';
import { PNG } from 'pngjs';
import type { AtlasFile, AtlasFrame } from '#engine';
import { type Bitmap, copy, emptyBitmap } from '../Bitmap';
import { fontSample } from './fontSample';
import { iconsCalled } from './iconSet';
import type { Exhibit } from './sheet';

const root = 'build/res';

/** What a name stands for, as the client would draw it; null for what isn't a picture, an atlas or a bitmap font. */
export function exhibits(name: string): Exhibit[] | null {
  if (name.startsWith('icon:')) return iconsCalled(name.slice('icon:'.length));
  if (/\.(png|jpg)$/.test(name)) return [picture(name)];
  if (name.endsWith('.fnt')) {
    const file = `${root}/${name}`;
    return [{ name, bitmap: fontSample(file, readPicture(file.replace('.fnt', '.png'))) }];
  }
  // The name itself counts only if it is a path ending in ".atlas"; a short name is tried in the
  // two folders, and the first existing file wins.
  const atlas = [name, `res/atlas/${name}.atlas`, `res/atlas/uiRes/${name}.atlas`].find(
    (path) => path.endsWith('.atlas') && existsSync(`${root}/${path}`),
  );
  return atlas ? atlasPictures(atlas) : null;
}

function picture(path: string): Exhibit {
  const atlasMap: Readonly<Record<string, string>> = JSON.parse(
    readFileSync(`${root}/fileconfig.json`, 'utf8'),
  );
  const atlas = atlasMap[path];
  const found = atlas && atlasPictures(atlas).find(({ name }) => name === path);
  // Pictures that no atlas holds, or that their atlas doesn't list, are read from their own file.
  return found || { name: path, bitmap: readPicture(`${root}/${path}`) };
}

function atlasPictures(atlas: string): Exhibit[] {
  const { pages, frames }: AtlasFile = JSON.parse(readFileSync(`${root}/${atlas}`, 'utf8'));
  const bitmaps = pages.map((page) => readPicture(`${root}/${dirname(atlas)}/${page}`));
  return Object.entries(frames).map(([name, frame]) => ({ name, bitmap: cutOut(bitmaps, frame) }));
}

function cutOut(pages: readonly Bitmap[], frame: AtlasFrame): Bitmap {
  // A frame of five numbers is an untrimmed picture, so the offsets default to 0 and the full size
  // to the packed size. With nine, [0, 50, 60, 10, 10, 3, 4, 16, 18] becomes a 16 by 18 picture
  // with its visible part at 3, 4.
  const [page, x, y, width, height, offsetX = 0, offsetY = 0, fullWidth = width, fullHeight = height] = frame;
  const bitmap = emptyBitmap(fullWidth, fullHeight);
  const source = pages[page];
  if (source) copy(source, { x, y, width, height }, bitmap, offsetX, offsetY);
  return bitmap;
}

function readPicture(path: string): Bitmap {
  const file = readFileSync(path);
  const { width, height, data } = path.endsWith('.jpg') ? jpeg.decode(file) : PNG.sync.read(file);
  for (let i = 0; i < data.length; i += 4) {
    // A colour of 200 with alpha 128 becomes about 100; opaque pixels stay as they are.
    const alpha = (data[i + 3] ?? 0) / 255;
    for (let c = i; c < i + 3; c++) data[c] = (data[c] ?? 0) * alpha;
  }
  return { width, height, data };
}
