import { MathUtils, Matrix4, Quaternion, Vector3 } from 'three';
import type { Placed } from '../../../content/maps/kit/MapDraft';
import type { Thing } from '../../../content/maps/kit/Thing';
import { facesOf } from '../../models/mesh/facesOf';
import { type Weave, weave } from '../../models/mesh/weave';
import type { Terrain } from '../Terrain';

const meshes = new WeakMap<Thing, Weave>();
const up = new Vector3(0, 1, 0);

/** Shape of a thing; the same things share it. */
export function meshOf(thing: Thing): Weave {
  const known =
    meshes.get(thing) ??
    weave(
      facesOf(thing.solids, () => [0, 0, 0]),
      [],
    );
  meshes.set(thing, known);
  return known;
}

/** Where a thing stands in the scene. */
export function placeOf({ at: [x, y], yaw, size, lift }: Placed, terrain: Terrain): Matrix4 {
  return new Matrix4().compose(
    new Vector3(-x, terrain.heightAt([x, y]) + lift, y),
    new Quaternion().setFromAxisAngle(up, MathUtils.degToRad(yaw)),
    new Vector3(size, size, size),
  );
}
