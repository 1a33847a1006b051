import type { FileSource } from '../../assets/kinds';
import type { MaterialExtras } from '../formats';
import { Material3D } from '../materials/Material3D';
import type { Texture3D } from '../materials/Texture3D';
import { UnlitMaterial } from '../materials/UnlitMaterial';
import { types3D } from '../tree/types3D';
import { resources3D, resourceUrl } from './resources3D';
import { loadTexture } from './textures';

export interface LoadedMaterial {
  readonly material: Material3D;
  readonly textures: readonly Texture3D[];
}

/** Makes a material of a file and loads the pictures that it names. */
export async function readMaterial(
  extras: Partial<MaterialExtras>,
  file: FileSource,
): Promise<LoadedMaterial> {
  const { type = '', queue, values = {} } = extras;
  const made = make(type, file.path);
  const textures: Texture3D[] = [];
  const loading = Object.entries(values).map(async ([name, value]) => {
    const texture = typeof value === 'string' ? await loadTexture(file.other(value)) : null;
    if (texture) textures.push(texture);
    return [name, typeof value === 'string' ? texture : value] as const;
  });
  for (const [name, value] of await Promise.all(loading)) {
    if (name in made) Reflect.set(made, name, value);
    else console.warn(`${file.path}: "${type}" has no value "${name}"`);
  }
  if (queue !== undefined) made.renderQueue = queue;
  made.url = resourceUrl(file.path);
  resources3D.add(made);
  return { material: made, textures };
}

function make(type: string, path: string): Material3D {
  const known = types3D.get(type);
  const made = known && new known();
  if (made instanceof Material3D) return made;
  console.error(`${path}: no material is called "${type}"`);
  return new UnlitMaterial();
}
