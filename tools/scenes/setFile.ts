import type { Node } from '@gltf-transform/core';
import { MathUtils, Matrix4, Quaternion, Vector3 } from 'three';
import { palettePath } from '../../content/kit/paint';
import type { Point } from '../../content/kit/solids';
import { type Keys, once } from '../../content/models/kit/moves/keys';
import type { Piece, SetSource } from '../../content/scenes/kit/SetSource';
import { GltfFile } from '../models/file/GltfFile';
import { facesOf, quaternionOf } from '../models/mesh/facesOf';
import { paneMesh, panePlace } from '../models/mesh/paneMesh';
import { weave } from '../models/mesh/weave';
import type { Track } from '../models/motion/tracks';

/** Times between which a shot is written as straight lines. */
const step = 1 / 30;
const up = new Vector3(0, 1, 0);
/** What carries the camera, which code looks for two nodes below the animator. */
const mount = 'helpers';

/** A film set as a 3D file: one animator moves the camera and the pieces. */
export function setFile({ light, fieldOfView, pieces, shots }: SetSource): Promise<Uint8Array> {
  const file = new GltfFile();
  const root = file.node('root', null, { components: [{ type: 'Animator', state: 'idle' }] });
  const carrier = file.node(mount, root);
  const lens = file.document
    .createCamera()
    .setType('perspective')
    .setYFov(MathUtils.degToRad(fieldOfView))
    .setZNear(0.1)
    .setZFar(120);
  file.node('camera', carrier).setCamera(lens);
  const nodes = new Map([[mount, carrier]]);
  for (const [name, piece] of Object.entries(pieces)) nodes.set(name, addPiece(file, root, name, piece));
  for (const [name, keys] of Object.entries(shots)) {
    file.clip(name, tracksOf(keys), nodes, name === 'idle' ? { loop: true } : {});
  }
  file.scene.setExtras({ ...light });
  return file.bytes();
}

function addPiece(
  file: GltfFile,
  root: Node,
  name: string,
  { at = [0, 0, 0], solids = [], panes = [], fumes = [] }: Piece,
): Node {
  const node = file.node(name, root).setTranslation([...at]);
  if (solids.length > 0) {
    const scenery = file.material({ type: 'd3.Metal_NoMask', values: { _MainTex: palettePath } });
    const mesh = weave(
      facesOf(solids, () => [0, 0, 0]),
      [],
    );
    file.node('solid', node).setMesh(file.mesh(mesh, scenery, false));
  }
  for (const pane of panes) {
    const mesh = file.mesh(paneMesh(pane), file.material(pane.material), false);
    file.node('pane', node).setMesh(mesh).setMatrix(panePlace(pane).toArray());
  }
  for (const { at, emitter } of fumes) file.node('fume', node, { emitter }).setTranslation([...at]);
  return node;
}

/** A shot as movements of the camera's carrier and of the pieces that it names. */
function tracksOf(keys: Keys): Track[] {
  const { length, pose } = once(keys);
  const count = Math.max(1, Math.round(length / step));
  const times = Array.from({ length: count + 1 }, (_, i) => (i / count) * length);
  const poses = times.map((_, i) => pose(i / count));
  const names = Object.keys(poses[0] ?? {}).filter((name) => name !== 'from' && name !== 'at');
  const points = (name: string): Point[] => poses.map((one) => one[name] ?? [0, 0, 0]);
  const targets = points('at');
  const looks = points('from').flatMap((from, i) => {
    const view = new Matrix4().lookAt(new Vector3(...from), new Vector3(...(targets[i] ?? from)), up);
    return new Quaternion().setFromRotationMatrix(view).toArray();
  });
  return [
    { bone: mount, path: 'translation', times, values: points('from').flat() },
    { bone: mount, path: 'rotation', times, values: looks },
    ...names.map((bone): Track => {
      const values = points(bone).flatMap((angles) => quaternionOf(angles).toArray());
      return { bone, path: 'rotation', times, values };
    }),
  ];
}
