/*
 * Makes the mesh of a pane, either straight from a surface or by way of the faces of its solids,
 * and gives the matrix that places it.
 */
import { Matrix4, Vector3 } from 'three';
import type { Pane } from '../../../content/kit/panes';
import { facesOf, quaternionOf } from './facesOf';
import { surfaceMesh } from './surfaceMesh';
import { type Weave, weave } from './weave';

export function paneMesh({ shape }: Pane): Weave {
  if ('corners' in shape) return surfaceMesh(shape);
  return weave(
    facesOf(shape, () => [0, 0, 0]),
    [],
  );
}

/** Where a pane is in what it belongs to. */
export const panePlace = ({ at = [0, 0, 0], turn = [0, 0, 0] }: Pane): Matrix4 =>
  new Matrix4().compose(new Vector3(...at), quaternionOf(turn), new Vector3(1, 1, 1));
