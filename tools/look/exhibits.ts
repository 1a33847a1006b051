import { existsSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { AtlasFile, AtlasFrame } from '#engine';
import { type Bitmap, copy, emptyBitmap } from '../art/Bitmap';
import { decode } from '../art/pictureFiles';
import { fontSample } from './fontSample';
import { iconsCalled } from './iconSet';
import type { Exhibit } from './sheet';

const root = 'build/res';

/** What a name stands for, as the client would draw it; null for what isn't a picture, an atlas or a bitmap font. */
export async function exhibits(name: string): Promise<Exhibit[] | null> {
  if (name.startsWith('icon:')) return iconsCalled(name.slice('icon:'.length));
  if (/\.(png|jpg)$/.test(name)) return picture(name);
  const file = `${root}/${name}`;
  if (name.endsWith('.fnt') && existsSync(file)) {
    return [{ name, bitmap: fontSample(file, readPicture(file.replace('.fnt', '.png'))) }];
  }
  const atlas = [name, `res/atlas/${name}.atlas`, `res/atlas/uiRes/${name}.atlas`].find(
    (path) => path.endsWith('.atlas') && existsSync(`${root}/${path}`),
  );
  return atlas ? atlasPictures(atlas) : null;
}

function picture(path: string): Exhibit[] | null {
  const atlasMap: Readonly<Record<string, string>> = JSON.parse(
    readFileSync(`${root}/fileconfig.json`, 'utf8'),
  );
  const atlas = atlasMap[path];
  if (atlas) return atlasPictures(atlas).filter(({ name }) => name === path);
  const file = `${root}/${path}`;
  return existsSync(file) ? [{ name: path, bitmap: readPicture(file) }] : null;
}

function atlasPictures(atlas: string): Exhibit[] {
  const { pages, frames }: AtlasFile = JSON.parse(readFileSync(`${root}/${atlas}`, 'utf8'));
  const bitmaps = pages.map((page) => readPicture(`${root}/${dirname(atlas)}/${page}`));
  return Object.entries(frames).map(([name, frame]) => ({ name, bitmap: cutOut(bitmaps, frame) }));
}

function cutOut(pages: readonly Bitmap[], frame: AtlasFrame): Bitmap {
  const [page, x, y, width, height, offsetX = 0, offsetY = 0, fullWidth = width, fullHeight = height] = frame;
  const bitmap = emptyBitmap(fullWidth, fullHeight);
  const source = pages[page];
  if (source) copy(source, { x, y, width, height }, bitmap, offsetX, offsetY);
  return bitmap;
}

function readPicture(path: string): Bitmap {
  return decode(readFileSync(path), path);
}
