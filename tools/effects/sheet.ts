/*
 * Draws each tile from its SVG, packs all of them into one atlas, and writes the picture along
 * with a table of places. Both come from the same packing, so they fit each other only when
 * written together.
 */
import type { EffectSheet } from '#d3';
import { sheetPath, sheetPlacesPath, type Tile, tiles } from '../../content/effects/kit/tiles';
import { packAtlas } from '../art/packAtlas';
import { encode } from '../art/pictureFiles';
import { rasterise } from '../art/rasterise';
import type { Work } from '../build/Work';

const draw = ({ width, height, svg }: Tile) =>
  rasterise(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${svg}</svg>`);

/** Writes the picture that all effects share, and where its parts lie. */
export async function writeSheet(work: Work): Promise<void> {
  const parts = Object.entries(tiles).map(([path, tile]) => ({ path, bitmap: draw(tile), whole: true }));
  const { pages, frames } = packAtlas(parts);
  const [page] = pages;
  // The table names no page, so a place on a second page could not be told from one on the first.
  if (!page || pages.length > 1) throw new Error('the pictures of the effects fit on no single sheet');
  // Each place keeps the last four values of its frame, in the order x, y, width, height.
  const places: EffectSheet = Object.fromEntries(
    Object.entries(frames).map(([name, [, x, y, width, height]]) => [name, [x, y, width, height]]),
  );
  work.writeResource(sheetPath, await encode(page, sheetPath));
  work.writeResource(sheetPlacesPath, JSON.stringify(places));
}
