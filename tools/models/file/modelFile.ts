/*
 * Writes one model as the bytes of a 3D file and counts what the build checks. The nodes of the
 * bones come first, because the skin, the points and the clips all refer to them through one map
 * by name. The mesh is woven from the faces at rest, and the skin undoes the rest place of each
 * bone before its movement applies. The shadow disc joins the same map later, so that clips can
 * scale it like a bone.
 */
import type { Node } from '@gltf-transform/core';
import { Matrix4 } from 'three';
import type { MaterialExtras, NodeExtras } from '#d3';
import { palettePath } from '../../../content/kit/paint';
import { shownThrough } from '../../../content/kit/panes';
import { lightPath, shinePath } from '../../../content/kit/sunlight';
import type { Model } from '../../../content/models/kit/Model';
import type { Shape } from '../mesh/Shape';
import { floorDisc, weave } from '../mesh/weave';
import { type Track, tracksOf } from '../motion/tracks';
import { GltfFile } from './GltfFile';

/** A written model, with what the build checks about it. */
export interface WrittenModel {
  readonly bytes: Uint8Array;
  /**
   * Those of the figure alone; the shadow disc is not counted.
   */
  readonly triangles: number;
  readonly bones: number;
}

export const figure: MaterialExtras = {
  type: 'd3.MatCapPBR',
  values: { _MainTex: palettePath, _MatCapDiffTex: lightPath, _MatCapSpecTex: shinePath },
};
/** Heroes glow through what hides them. */
const hero: MaterialExtras = {
  ...figure,
  values: { ...figure.values, ...shownThrough },
};
const softDisc = (darkness: number): MaterialExtras => ({
  type: 'd3.ShadowRec',
  values: { _Color: [0, 0, 0, darkness] },
});

/** What a finger hits of people on a map, in half-extents; on a layer that nobody walks on. */
const tapped: NodeExtras = {
  layer: 10,
  components: [
    {
      type: 'PhysicsCollider',
      shapes: [{ type: 'BoxColliderShape', center: [0, 1, 0], size: [0.6, 1, 0.6] }],
    },
  ],
};

export async function modelFile(model: Model, shape: Shape): Promise<WrittenModel> {
  const { name, rig, points, clips, shadow, darkness = 0.3 } = model;
  const file = new GltfFile();
  const root = file.node(name, null, model.kind === 'npc' ? tapped : {});
  const animator = { type: 'Animator', playOnWake: false, ...(clips.idle && { state: 'idle' }) };
  const body = file.node('d3Model', root, { components: [animator] });
  const helpers = file.node('helpers', root);

  const bones = new Map<string, Node>();
  for (const bone of rig.bones) {
    // A parent has to come before its children in the rig: a bone whose parent isn't in the map
    // yet hangs on the body instead.
    const node = file.node(bone.name, bones.get(bone.parent ?? '') ?? body);
    node.setTranslation(shape.puppet.restOf(bone.name).toArray());
    bones.set(bone.name, node);
  }
  // Taken before the disc joins the map, so the names have the same order as the joints of the
  // skin.
  const boneNames = [...bones.keys()];
  // The figure as it stands when idle begins, or else freeidle; with neither, an empty pose is
  // taken.
  const usual = shape.inPose((clips.idle ?? clips.freeidle)?.pose(0) ?? {});
  const mesh = weave(shape.faces, boneNames, usual);
  const skin = file.document.createSkin();
  for (const bone of bones.values()) skin.addJoint(bone);
  // A bone at height 1.2 gets a shift of −1.2. No turn has to be undone, since only the place of a
  // bone at rest is known here.
  const toBones = rig.bones.flatMap(({ at: [x, y, z] }) =>
    new Matrix4().makeTranslation(-x, -y, -z).toArray(),
  );
  skin.setInverseBindMatrices(file.accessor('MAT4', new Float32Array(toBones)));
  if (shape.faces.length > 0) {
    const skinned = file.mesh(mesh, file.material(model.kind === 'hero' ? hero : figure), true);
    body.addChild(file.document.createNode('mesh').setMesh(skinned).setSkin(skin));
  }
  if (shadow > 0) {
    const disc = file.node('contact', body);
    // Clips with `offGround` move a bone of this name, and `file.clip` throws if the map has none:
    // such a clip needs a shadow above 0.
    bones.set('contact', disc);
    disc
      .setTranslation([0, 0.015, 0])
      .setMesh(file.mesh(floorDisc(shadow), file.material(softDisc(darkness)), false));
  }
  // A point without a bone, or with one that the map lacks, stays still among the helpers.
  for (const [point, { at, bone }] of Object.entries(points)) {
    file.node(point, bone === undefined ? helpers : (bones.get(bone) ?? helpers)).setTranslation([...at]);
  }
  for (const [clipName, clip] of Object.entries(clips)) {
    const tracks = tracksOf(rig, clip);
    if (clip.offGround) tracks.push(shadowTrack(clip.length, clip.offGround));
    file.clip(clipName, tracks, bones, clip.loop ? { loop: true } : {});
  }
  return { bytes: await file.bytes(), triangles: mesh.indices.length / 3, bones: rig.bones.length };
}

/** The disc below a figure shrinks as it leaves the ground. */
function shadowTrack(length: number, [from, to]: readonly [number, number]): Track {
  // Keyed by time, so that moments that coincide leave one key. A length of 2 with [0.25, 0.75]
  // gives sizes 1, 0, 0, 1 at 0, 0.5, 1.5 and 2; with a start of 0 the first two entries fall
  // together as size 0.
  const sizes = new Map([
    [0, from > 0 ? 1 : 0],
    [from * length, 0],
    [to * length, 0],
    [length, to < 1 ? 1 : 0],
  ]);
  return {
    bone: 'contact',
    path: 'scale',
    times: [...sizes.keys()],
    values: [...sizes.values()].flatMap((size) => [size, size, size]),
  };
}
