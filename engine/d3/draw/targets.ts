import type { WebGLRenderer } from 'three';
import type { Camera3D } from '../scene/Camera3D';
import type { Scene3D } from '../scene/Scene3D';
import type { RenderTexture } from './RenderTexture';
import { render } from './render';
import { wipe } from './wipe';

/** Scenes on the stage. */
export const shownScenes = new Set<Scene3D>();

type TargetCamera = Camera3D & { readonly target: RenderTexture };

const looksIntoTarget = (camera: Camera3D): camera is TargetCamera =>
  camera.target !== null && camera.activeInTree;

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
      if (!looksIntoTarget(camera)) continue;
      const { target } = camera;
      three.setRenderTarget(target.buffer);
      wipe(three, camera, target.alpha ? 0 : 1);
      render(three, scene, camera, [scene.world.object], target.width, target.height);
    }
  }
  three.setRenderTarget(null);
}
