import { Mesh, type Object3D } from 'three';
import { type Asset, type FileSource, setFileKind } from '../../assets/kinds';
import { loader } from '../../assets/Loader';
import { Animator } from '../animation/Animator';
import { UnlitMaterial } from '../materials/UnlitMaterial';
import { loadEffectSheet } from '../particles/effectSheet';
import { numbered } from '../particles/geometries';
import { type EmitterPlan, planEmitter } from '../particles/plan';
import { Scene3D } from '../scene/Scene3D';
import { PhysicsCollider } from '../tree/PhysicsCollider';
import type { Sprite3D } from '../tree/Sprite3D';
import { types3D } from '../tree/types3D';
import { Blueprint } from './Blueprint';
import { geometriesOf } from './Geometry3D';
import { type FileContent, readGltf } from './gltf';
import { readMaterial } from './material';
import { addOriginal } from './originals';
import type { Resource3D } from './resources3D';
import { applySceneExtras, setColor } from './sceneExtras';
import { warmUp } from './warmUp';

/** A model or an effect. Its content is the original, which may itself stand in a scene. */
async function readModel(file: FileSource): Promise<Asset> {
  const content = await readGltf(await (await file.fetch()).arrayBuffer());
  const { blueprint, resources } = await prepare(content, file);
  const [root] = content.top.children;
  if (!root) throw new Error('no root node');
  const original = addOriginal(() => blueprint.copy(root));
  await warmUp(original.object);
  return keep(file, original, original, resources);
}

/** A scene. Its content is the one scene of that file. */
async function readScene(file: FileSource): Promise<Asset> {
  const content = await readGltf(await (await file.fetch()).arrayBuffer());
  const { blueprint, resources } = await prepare(content, file);
  const sprites = [...content.top.children].map((node) => blueprint.dress(node, node));
  const scene = new Scene3D(file.path);
  const lightMaps = await applySceneExtras(scene, content.scene, file);
  await warmUp(content.top);
  for (const sprite of sprites) {
    markAsFile(sprite);
    scene.world.addChild(sprite);
  }
  for (const camera of scene.cameras) setColor(camera.clearColor, content.scene.clear ?? '#000000');
  return keep(file, scene, scene.world, [...resources, ...lightMaps]);
}

/** Loads what the file's materials need. */
async function prepare(content: FileContent, file: FileSource) {
  const loaded = await Promise.all(content.materials.map((extras) => readMaterial(extras, file)));
  const materials = loaded.map(({ material }) => material);
  const textures = new Set(loaded.flatMap((one) => one.textures));
  const emitters = await planEmitters(content, file);
  const resources: Resource3D[] = [...materials, ...textures, ...geometriesOf(content.top, file)];
  return { blueprint: new Blueprint(content, materials, emitters), resources };
}

/** Prepares the emitters of a file, by their nodes. */
async function planEmitters(content: FileContent, file: FileSource): Promise<Map<Object3D, EmitterPlan>> {
  const plans = new Map<Object3D, EmitterPlan>();
  for (const [node, { extras }] of content.nodes) {
    if (!extras.emitter) continue;
    plans.set(node, planEmitter(extras.emitter, await loadEffectSheet(file)));
    if (node instanceof Mesh) node.geometry = numbered(node.geometry);
  }
  return plans;
}

/** Holds what a file needs until the loader forgets it, which the end of its content brings about. */
function keep(file: FileSource, content: object, top: Sprite3D, resources: readonly Resource3D[]): Asset {
  for (const resource of resources) resource.refs++;
  top.onEnd = () => {
    if (loader.get(file.path) === content) loader.drop(file.path);
  };
  return {
    content,
    drop: () => {
      for (const resource of resources) resource.refs--;
    },
  };
}

function markAsFile(sprite: Sprite3D): void {
  sprite.ofScene = true;
  for (const child of sprite.children) markAsFile(child);
}

types3D.set('Animator', Animator);
types3D.set('PhysicsCollider', PhysicsCollider);
types3D.set('d3.Unlit', UnlitMaterial);
setFileKind('.lh', readModel);
setFileKind('.ls', readScene);
