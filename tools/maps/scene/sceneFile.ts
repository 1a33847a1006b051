import type { Node } from '@gltf-transform/core';
import { Matrix4, Quaternion, Vector3 } from 'three';
import type { MaterialExtras, SceneExtras } from '#d3';
import { palettePath } from '../../../content/kit/paint';
import type { MapDraft, Place } from '../../../content/maps/kit/MapDraft';
import type { MapSource } from '../../../content/maps/kit/MapSource';
import { GltfFile } from '../../models/file/GltfFile';
import type { Weave } from '../../models/mesh/weave';
import type { Layout } from '../Layout';
import { glowMesh } from '../light/glowMesh';
import { lightMapArea } from '../light/lightMap';
import { placeOf } from '../mesh/Stand';
import type { Level, Terrain } from '../Terrain';
import { panesOf } from './panes';

export const scenePath = ({ scene }: Pick<MapSource, 'scene'>): string => `d3Res/d3Scenes/${scene}.ls`;
export const lightMapPath = ({ scene }: Pick<MapSource, 'scene'>): string =>
  `d3Res/d3Scenes/${scene}_light.jpg`;

const scenery: MaterialExtras = { type: 'd3.Metal_NoMask', values: { _MainTex: palettePath } };
const glowing: MaterialExtras = {
  type: 'd3.AdditiveEffect',
  values: { _Color: [1, 1, 1, 1], _Use_VertexColor: true },
};
const slabThickness = 0.1;

/** Degrees from top to bottom of the usual view. */
export const fieldOfView = 30;

/** A map as a 3D file: what is seen, what can be stood on, light and fog, and a camera that looks at `birth`. */
export function sceneFile(built: Layout, meshes: readonly Weave[], birth: Place): Promise<Uint8Array> {
  const { source, draft, terrain } = built;
  const file = new GltfFile();
  const root = file.node('root', null, { components: [{ type: 'Animator', playOnWake: false }] });
  addCamera(file, file.node('helpers', root), source, terrain, birth);
  const ground = file.node('ground', null);
  for (const level of terrain.levels) addSlab(file, ground, level);
  const material = file.material(scenery);
  const blocks = file.node('blocks', null);
  for (const mesh of meshes) file.node('block', blocks).setMesh(file.mesh(mesh, material, false));
  for (const pane of panesOf(built)) {
    for (const mesh of pane.meshes)
      file.node('pane', blocks).setMesh(file.mesh(mesh, file.material(pane.material), false));
  }
  addLights(file, draft, terrain);
  file.scene.setExtras({ ...extrasOf(source) });
  return file.bytes();
}

function addCamera(
  file: GltfFile,
  parent: Node,
  { camera }: MapSource,
  terrain: Terrain,
  birth: Place,
): void {
  const [x, y] = birth;
  const target = new Vector3(-x - 0.5, terrain.heightAt([x + 0.5, y + 0.5]) + 1.6, y + 0.5);
  const position = new Vector3(...camera.position).add(target).setY(target.y - 1.6 + camera.position[1]);
  const turn = new Matrix4().lookAt(position, target, new Vector3(0, 1, 0));
  const lens = file.document
    .createCamera()
    .setType('perspective')
    .setYFov((fieldOfView * Math.PI) / 180)
    .setZNear(1)
    .setZFar(120);
  file
    .node('camera', parent)
    .setCamera(lens)
    .setTranslation(position.toArray())
    .setRotation(new Quaternion().setFromRotationMatrix(turn).toArray());
}

/** What glows, burns and smokes. */
function addLights(file: GltfFile, draft: MapDraft, terrain: Terrain): void {
  const { positions, colors, indices } = glowMesh(draft, terrain);
  const lights = file.node('lights', null);
  if (indices.length > 0) {
    const primitive = file.document
      .createPrimitive()
      .setMaterial(file.material(glowing))
      .setIndices(file.indices(indices, positions))
      .setAttribute('POSITION', file.accessor('VEC3', positions))
      .setAttribute('COLOR_0', file.accessor('VEC4', colors));
    file.node('glow', lights).setMesh(file.document.createMesh().addPrimitive(primitive));
  }
  for (const placed of draft.things) {
    for (const { at, emitter } of placed.thing.fumes ?? []) {
      const place = new Vector3(...at).applyMatrix4(placeOf(placed, terrain));
      file.node('fume', lights, { emitter }).setTranslation(place.toArray());
    }
  }
}

/** Ground to stand on; the highest comes first, since a tap takes the first that it meets. */
function addSlab(file: GltfFile, parent: Node, { rect, height }: Level): void {
  const [x, y, width, depth] = rect;
  const size = [width / 2, slabThickness / 2, depth / 2] as const;
  const shapes = [{ type: 'BoxColliderShape', size, center: [0, 0, 0] }] as const;
  file
    .node('slab', parent, { components: [{ type: 'PhysicsCollider', shapes }] })
    .setTranslation([-x - width / 2, height - slabThickness / 2, y + depth / 2]);
}

function extrasOf(source: MapSource): SceneExtras {
  const { air, size } = source;
  return {
    ambient: air.ambient,
    sun: { color: air.sun, direction: air.direction },
    fog: { color: air.horizon, start: air.fogFrom, range: air.fogOver },
    lightMap: { picture: lightMapPath(source), area: lightMapArea(size) },
    clear: air.horizon,
  };
}
