/*
 * Loads the one picture that all effects draw from, along with the table of where each tile lies
 * in it. The promise of the table is kept, so loads that overlap share one request.
 */
import type { FileSource } from '../../assets/kinds';
import { isLost, logNotLoaded } from '../../assets/notLoaded';
import { loadTexture } from '../files/textures';
import type { EffectSheet } from '../formats';
import { type Texture3D, white } from '../materials/Texture3D';

const picturePath = 'd3Res/tex/fx.png';
const placesPath = 'd3Res/tex/fx.json';

/** The pictures of all effects. */
export interface LoadedSheet {
  readonly texture: Texture3D;
  readonly tiles: EffectSheet;
}

let tiles: Promise<EffectSheet> | null = null;

/** Loads the sheet; effects draw white squares when the server has none. */
export async function loadEffectSheet(file: FileSource): Promise<LoadedSheet> {
  tiles ??= readTiles(file.other(placesPath));
  const [texture, known] = await Promise.all([loadTexture(file.other(picturePath)), tiles]);
  return { texture: texture ?? white, tiles: known };
}

async function readTiles(file: FileSource): Promise<EffectSheet> {
  try {
    return await (await file.fetch()).json();
  } catch (error) {
    // Forgets the failed request, so that the next load asks again.
    tiles = null;
    // A lost table is only logged: with an empty one `planEmitter` takes the whole picture for
    // each tile.
    if (!isLost(error)) throw error;
    logNotLoaded(file.path, error);
    return {};
  }
}
