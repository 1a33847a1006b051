import { Box3, Frustum, Matrix4, PerspectiveCamera, Vector3 } from 'three';
import { designHeight, designWidth } from '../../../engine/stage/fit';
import type { Weave } from '../../models/mesh/weave';
import type { Layout } from '../Layout';
import { fieldOfView } from './sceneFile';

/** The most that the usual camera has in view at any of a map's points. */
export function mostInView(
  { source, draft, terrain }: Layout,
  meshes: readonly Weave[],
): { calls: number; triangles: number } {
  const boxes = meshes.map(({ positions }) => new Box3().setFromArray(positions));
  const camera = new PerspectiveCamera(fieldOfView, designWidth / designHeight, 1, 120);
  let [calls, triangles] = [0, 0];
  for (const { x, y } of draft.points) {
    const target = new Vector3(-x - 0.5, terrain.heightAt([x, y]), y + 0.5);
    camera.position.set(...source.camera.position).add(target);
    camera.lookAt(target);
    camera.updateMatrixWorld();
    const view = new Frustum().setFromProjectionMatrix(
      new Matrix4().multiplyMatrices(camera.projectionMatrix, camera.matrixWorldInverse),
    );
    const seen = meshes.filter((_, i) => boxes[i] && view.intersectsBox(boxes[i]));
    calls = Math.max(calls, seen.length);
    triangles = Math.max(
      triangles,
      seen.reduce((sum, { indices }) => sum + indices.length / 3, 0),
    );
  }
  return { calls, triangles };
}
