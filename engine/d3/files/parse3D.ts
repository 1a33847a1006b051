/*
 * Teaches the asset loader the two kinds of 3D file. Both go the same way: the bytes become nodes
 * and records, materials, emitters and geometries are prepared and held, and a Blueprint makes the
 * sprites. A model keeps its nodes as a pattern for further copies, while a scene uses them up
 * itself. Importing this module is what registers the file kinds and the built-in types.
 */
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
import { holdGeometries } from './Geometry3D';
import { type FileContent, readGltf } from './gltf';
import { Holding } from './Holding';
import { readMaterial } from './material';
import { addOriginal } from './originals';
import { applySceneExtras, setColor } from './sceneExtras';
import { warmUp } from './warmUp';

type Make = (content: FileContent, file: FileSource, holding: Holding) => Promise<Loaded>;

interface Loaded {
  /** What the loader answers. */
  readonly content: object;
  /** With its end the loader forgets the file. */
  readonly top: Sprite3D;
}

/** A kind of file. What it needs is held until the loader forgets it. */
const kind =
  (make: Make) =>
  async (file: FileSource): Promise<Asset> => {
    const holding = new Holding();
    try {
      const bytes = await (await file.fetch()).arrayBuffer();
      const { content, top } = await make(await readGltf(bytes), file, holding);
      top.onEnd = () => {
        // The path may hold newer content by now; the end of an old sprite must not drop that.
        if (loader.get(file.path) === content) loader.drop(file.path);
      };
      return { content, drop: () => holding.release() };
    } catch (error) {
      // Gives back what was counted before the failure, so that a sweep can free it.
      holding.release();
      throw error;
    }
  };

/** A model or an effect: the original, which may itself stand in a scene. */
const readModel: Make = async (content, file, holding) => {
  const blueprint = await prepare(content, file, holding);
  // Only the first root node counts; any others are ignored.
  const [root] = content.top.children;
  if (!root) throw new Error('no root node');
  // Makes the original at once and keeps the maker, so that instantiate can repeat it from the
  // untouched node.
  const original = addOriginal(() => blueprint.copy(root));
  await warmUp(original.object);
  return { content: original, top: original };
};

/** A scene: the one of that file. */
const readScene: Make = async (content, file, holding) => {
  const blueprint = await prepare(content, file, holding);
  // There is one scene for each load, so the nodes themselves are dressed and no clone is needed.
  const sprites = [...content.top.children].map((node) => blueprint.dress(node, node));
  const scene = new Scene3D(file.path);
  scene.name = file.path;
  await applySceneExtras(scene, content.scene, file, holding);
  // Light and fog are set by now, and the nodes still hang below the file's top node, which warmUp
  // is given.
  await warmUp(content.top, scene);
  for (const sprite of sprites) {
    // Marked before joining, since joining wakes scripts, and what those add is not of the file.
    markAsFile(sprite);
    scene.world.addChild(sprite);
  }
  // Has to follow the joining, which brings the file's cameras into the scene. Without a colour in
  // the file they clear to black.
  for (const camera of scene.cameras) setColor(camera.clearColor, content.scene.clear ?? '#000000');
  return { content: scene, top: scene.world };
};

/** Loads what the nodes of a file need. */
async function prepare(content: FileContent, file: FileSource, holding: Holding): Promise<Blueprint> {
  // Promise.all keeps the order of the file, so the number in a node's record is the index here.
  const materials = await Promise.all(content.materials.map((extras) => readMaterial(extras, file, holding)));
  const emitters = await planEmitters(content, file, holding);
  // Comes after the emitters, which replace the geometry of their meshes; the one in use is the
  // one to be held.
  holdGeometries(content.top, file, holding);
  return new Blueprint(content, materials, emitters);
}

/** Prepares the emitters of a file, by their nodes. */
async function planEmitters(
  content: FileContent,
  file: FileSource,
  holding: Holding,
): Promise<Map<Object3D, EmitterPlan>> {
  const plans = new Map<Object3D, EmitterPlan>();
  for (const [node, { extras }] of content.nodes) {
    if (!extras.emitter) continue;
    const sheet = await loadEffectSheet(file);
    // Emitters that get the same texture count it once, as the holding skips what it already has.
    holding.take(sheet.texture);
    plans.set(node, planEmitter(extras.emitter, sheet));
    if (node instanceof Mesh) node.geometry = numbered(node.geometry);
  }
  return plans;
}

function markAsFile(sprite: Sprite3D): void {
  sprite.ofScene = true;
  for (const child of sprite.children) markAsFile(child);
}

types3D.set('Animator', Animator);
types3D.set('PhysicsCollider', PhysicsCollider);
types3D.set('d3.Unlit', UnlitMaterial);
setFileKind('.lh', kind(readModel));
setFileKind('.ls', kind(readScene));
