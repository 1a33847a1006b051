import { type Object3D, type PerspectiveCamera, Scene, type WebGLRenderer } from 'three';
import { freeBoneRows } from '../animation/SharedSkeleton';
import { forgetScene, useSceneValues } from '../materials/sceneValues';
import type { Camera3D } from '../scene/Camera3D';
import type { Scene3D } from '../scene/Scene3D';

/** Lends its place to what is drawn; the objects stay where they are in their own tree. */
const root = new Scene();
root.matrixWorldAutoUpdate = false;

/** Draws some objects of a scene and all in them, for a picture of this size. */
export function render(
  three: WebGLRenderer,
  scene: Scene3D,
  camera: Camera3D,
  objects: readonly Object3D[],
  width: number,
  height: number,
  alpha = 1,
): void {
  scene.settleWorld();
  camera.fit(width, height);
  useSceneValues(scene, alpha);
  renderObjects(three, camera.object, objects);
  forgetScene();
}

export function renderObjects(
  three: WebGLRenderer,
  view: PerspectiveCamera,
  objects: readonly Object3D[],
): void {
  freeBoneRows();
  for (const object of objects) root.children.push(object);
  three.render(root, view);
  root.children.length = 0;
}
