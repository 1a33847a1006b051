import { Mesh, type Object3D, PerspectiveCamera, type WebGLRenderer, WebGLRenderTarget } from 'three';
import { renderObjects } from '../draw/render';
import { betweenDrawings } from '../draw/three';

const nowhere = new WebGLRenderTarget(1, 1);
const view = new PerspectiveCamera();
view.layers.enableAll();

/** Programs that stay when the last material that uses them is gone; the next map needs them again. */
const kept = new WeakSet<object>();

/** Compiles, uploads and fills all that some objects need, so that their first drawing in play costs nothing more. */
export async function warmUp(object: Object3D): Promise<void> {
  let compiled: Promise<unknown> = Promise.resolve();
  betweenDrawings((three) => {
    // where compiling can't be waited for, the drawing does it
    if (three.extensions.has('KHR_parallel_shader_compile')) compiled = three.compileAsync(object, view);
  });
  await compiled;
  betweenDrawings((three) => {
    three.setRenderTarget(nowhere);
    drawAll(three, object);
    three.setRenderTarget(null);
    keepPrograms(three);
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

function keepPrograms({ info }: WebGLRenderer): void {
  for (const program of info.programs ?? []) {
    if (kept.has(program)) continue;
    kept.add(program);
    program.usedTimes++;
  }
}
