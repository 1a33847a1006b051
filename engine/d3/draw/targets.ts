import type { WebGLRenderer } from 'three';
import type { Camera3D } from '../scene/Camera3D';
import type { Scene3D } from '../scene/Scene3D';
import { render } from './render';
import { wipe } from './wipe';

/** Scenes on the stage. */
export const shownScenes = new Set<Scene3D>();

const looksIntoTarget = (camera: Camera3D): boolean => camera.target !== null && camera.activeInTree;

/** True when some camera draws into a texture. */
export function hasTargets(): boolean {
  for (const scene of shownScenes) if (scene.active && scene.cameras.some(looksIntoTarget)) return true;
  return false;
}

/** Draws what the cameras of shown scenes see that look into a texture. */
export function drawTargets(three: WebGLRenderer): void {
  for (const scene of shownScenes) {
    if (!scene.active) continue;
    for (const camera of scene.cameras) {
      const { target } = camera;
      if (!target || !camera.activeInTree) continue;
      three.setRenderTarget(target.buffer);
      wipe(three, camera.clearColor, target.alpha ? 0 : 1);
      render(three, scene, camera, [scene.world.object], target.width, target.height);
    }
  }
  three.setRenderTarget(null);
}
