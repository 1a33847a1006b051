import { writeFileSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import type { AtlasFile } from '#engine';
import type { Step } from '../build/Step';
import { fontFiles } from './fontFiles';
import { indexedPng } from './indexedPng';
import { loadArt, type Source } from './loadArt';
import { type Files, Products } from './Products';
import { packAtlas } from './packAtlas';
import { encode } from './pictureFiles';
import { rasteriseAside } from './rasterise';

const atlasMapFile = 'build/res/fileconfig.json';

/** Draws all pictures, packs them into the atlases that views name, and makes the bitmap fonts. */
export const picturesStep: Step = {
  name: 'pictures',
  inputs: ['content/art', 'tools/art'],
  outputs: [atlasMapFile],
  async run(report) {
    const singles: Source[] = [];
    const atlases = new Map<string, Source[]>();
    const atlasMap: Record<string, string> = {};
    const products = new Products('build/cache/pictures.json', 'tools/art');
    const art = await loadArt(report);
    for (const { path, atlas } of art.pictures) if (atlas !== null) atlasMap[path] = atlas;
    for (const source of [...art.pictures, ...art.copies]) {
      const { atlas } = source;
      if (atlas === null) {
        singles.push(source);
        continue;
      }
      const sources = atlases.get(atlas);
      if (sources) sources.push(source);
      else atlases.set(atlas, [source]);
    }
    await Promise.all([
      ...singles.map((source) => products.make(source.path, source.svg, () => singleFile(source))),
      ...[...atlases].map(([atlas, sources]) =>
        products.make(atlas, JSON.stringify(sources), () => atlasFiles(atlas, sources)),
      ),
      ...art.fonts.map((font) => products.make(font.name, JSON.stringify(font), () => fontFiles(font))),
    ]);
    products.finish();
    writeFileSync(atlasMapFile, JSON.stringify(atlasMap));
  },
};

async function singleFile({ path, svg }: Source): Promise<Files> {
  return new Map([[`build/res/${path}`, await encode(await rasteriseAside(svg), path)]]);
}

async function atlasFiles(atlas: string, sources: readonly Source[]): Promise<Files> {
  const bitmaps = sources.map(async (source) => ({ ...source, bitmap: await rasteriseAside(source.svg) }));
  const { pages, frames } = packAtlas(await Promise.all(bitmaps));
  const name = basename(atlas, '.atlas');
  const names = pages.map((_, page) => (page === 0 ? `${name}.png` : `${name}${page}.png`));
  const file: AtlasFile = { pages: names, frames };
  const files = new Map<string, string | Buffer>([[`build/res/${atlas}`, JSON.stringify(file)]]);
  const isFilm = atlas.startsWith('AnimRes/');
  const encoded = await Promise.all(pages.map((page) => (isFilm ? indexedPng(page) : encode(page, '.png'))));
  encoded.forEach((png, page) => {
    files.set(`build/res/${dirname(atlas)}/${names[page]}`, png);
  });
  return files;
}
