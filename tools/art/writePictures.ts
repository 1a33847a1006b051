/*
 * Turns SVG sources into image files, either one by one or packed into the pages of an atlas. An
 * atlas is rasterised whole before packing, then its JSON is written, then its pages into the same
 * folder.
 */
import { basename, dirname } from 'node:path';
import type { AtlasFile } from '#engine';
import type { Work } from '../build/Work';
import { indexedPng } from './indexedPng';
import type { Source } from './loadArt';
import { packAtlas } from './packAtlas';
import { encode } from './pictureFiles';
import { rasteriseAside } from './rasterise';

/** Writes a picture as a file of its own. */
export async function writePicture({ path, svg }: Source, part: Work): Promise<void> {
  part.writeResource(path, await encode(await rasteriseAside(svg), path));
}

/** Packs pictures into an atlas. */
export async function writeAtlas(atlas: string, sources: readonly Source[], part: Work): Promise<void> {
  // All pictures start at once; Promise.all gives them back in the order of the sources, whichever
  // is done first.
  const bitmaps = sources.map(async (source) => ({ ...source, bitmap: await rasteriseAside(source.svg) }));
  const { pages, frames } = packAtlas(await Promise.all(bitmaps));
  const name = basename(atlas, '.atlas');
  // The first page has no number: three pages of hero.atlas become hero.png, hero1.png and
  // hero2.png. The order has to stay that of the pages, because the loop below finds a name by its
  // index.
  const names = pages.map((_, page) => (page === 0 ? `${name}.png` : `${name}${page}.png`));
  const file: AtlasFile = { pages: names, frames };
  part.writeResource(atlas, JSON.stringify(file));
  const isFilm = atlas.startsWith('AnimRes/');
  for (const [i, page] of pages.entries()) {
    const png = await (isFilm ? indexedPng(page) : encode(page, '.png'));
    part.writeResource(`${dirname(atlas)}/${names[i]}`, png);
  }
}
