import { Mesh, type Object3D, PerspectiveCamera, type WebGLRenderer, WebGLRenderTarget } from 'three';
import { renderObjects } from '../draw/render';
import { betweenDrawings } from '../draw/three';
import { forgetScene, useSceneValues } from '../materials/sceneValues';
import type { Scene3D } from '../scene/Scene3D';
import { useKeepers } from './keepers';

const nowhere = new WebGLRenderTarget(1, 1);
const view = new PerspectiveCamera();
view.layers.enableAll();

/**
 * Compiles, uploads and fills all that some objects need, so that their first drawing in play costs nothing more.
 * `scene` is the one in which alone they will be drawn.
 */
export async function warmUp(object: Object3D, scene?: Scene3D): Promise<void> {
  let compiled: unknown;
  betweenDrawings((three) => {
    const giveBack = useKeepers(object);
    const canWait = three.extensions.has('KHR_parallel_shader_compile');
    compiled = canWait ? three.compileAsync(object, view) : three.compile(object, view);
    giveBack();
  });
  await compiled;
  betweenDrawings((three) => {
    if (scene) useSceneValues(scene, 1);
    three.setRenderTarget(nowhere);
    drawAll(three, object);
    three.setRenderTarget(null);
    forgetScene();
  });
}

/** Draws every mesh, hidden ones and those out of view too. */
function drawAll(three: WebGLRenderer, object: Object3D): void {
  const hidden: Object3D[] = [];
  const culled: Object3D[] = [];
  object.traverse((one) => {
    if (!one.visible) hidden.push(one);
    if (one instanceof Mesh && one.frustumCulled) culled.push(one);
  });
  for (const one of hidden) one.visible = true;
  for (const one of culled) one.frustumCulled = false;
  renderObjects(three, view, [object]);
  for (const one of hidden) one.visible = false;
  for (const one of culled) one.frustumCulled = true;
}
