import type { Sprite3D } from '#d3';
import { loader } from '#engine';

/** What a file holds; fails with its path when it is missing. */
export async function loadFile<T extends object>(path: string): Promise<T> {
  await loader.load([path]);
  const content = loader.get<T>(path);
  if (!content) throw new Error(`not loaded: ${path}`);
  return content;
}

export const loadModel = (name: string): Promise<Sprite3D> => loadFile(`d3Res/d3Models/${name}.lh`);
