import type { Vector3 } from 'three';
import type { Sprite3D } from '../tree/Sprite3D';

/** How a sprite that came from a file is made once more. */
const makers = new WeakMap<Sprite3D, () => Sprite3D>();

/** Makes a sprite that can be copied, as often as is asked for. */
export function addOriginal(make: () => Sprite3D): Sprite3D {
  const sprite = make();
  makers.set(sprite, make);
  return sprite;
}

/**
 * Copies a loaded model or effect as it stands in its file, without what code hung on the original.
 * With `keepWorld` the place in its file is one in the scene, not in the parent.
 */
export function instantiate(
  original: Sprite3D,
  parent?: Sprite3D | null,
  keepWorld = false,
  position?: Vector3,
): Sprite3D {
  const make = makers.get(original);
  if (!make) throw new Error(`${original.name} came from no file`);
  const copy = addOriginal(make);
  const place = keepWorld && ([copy.position, copy.rotation, copy.scale] as const);
  parent?.addChild(copy);
  if (place) [copy.position, copy.rotation, copy.scale] = place;
  if (position) copy.position = position;
  return copy;
}
