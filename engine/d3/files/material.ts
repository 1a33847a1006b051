/*
 * Builds one material from its record in a file: the pictures load side by side, then the values
 * are set by name, and the result is registered and held along with its textures.
 */
import type { FileSource } from '../../assets/kinds';
import type { MaterialExtras } from '../formats';
import { Material3D } from '../materials/Material3D';
import { UnlitMaterial } from '../materials/UnlitMaterial';
import { types3D } from '../tree/types3D';
import type { Holding } from './Holding';
import { resources3D, resourceUrl } from './resources3D';
import { loadTexture } from './textures';

/** Makes a material of a file and loads the pictures that it names. */
export async function readMaterial(
  { type = '', queue, values = {} }: Partial<MaterialExtras>,
  file: FileSource,
  holding: Holding,
): Promise<Material3D> {
  const loading = Object.entries(values).map(async ([name, value]) => {
    // A string is taken as the path of a picture; other values pass unchanged. A picture that the
    // server lacks becomes null.
    if (typeof value !== 'string') return [name, value] as const;
    const texture = await loadTexture(file.other(value));
    return [name, texture && holding.take(texture)] as const;
  });
  const material = make(type, file.path);
  for (const [name, value] of await Promise.all(loading)) {
    // The check also finds setters of the class, and Reflect.set runs them.
    if (name in material) Reflect.set(material, name, value);
    else console.warn(`${file.path}: "${type}" has no value "${name}"`);
  }
  if (queue !== undefined) material.renderQueue = queue;
  material.url = resourceUrl(file.path);
  resources3D.add(material);
  return holding.take(material);
}

function make(type: string, path: string): Material3D {
  const known = types3D.get(type);
  const made = known && new known();
  if (made instanceof Material3D) return made;
  console.error(`${path}: no material is called "${type}"`);
  return new UnlitMaterial();
}
