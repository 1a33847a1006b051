/*
 * Turns the description of an effect into a glTF file: a root, a tree of nodes for its parts, and
 * clips that move those nodes. addPart walks the tree and enters each node by name in one shared
 * map. The clips come after all parts, because their tracks find their nodes through that map.
 * emittersOf walks the same tree without writing anything, for callers that need only the
 * emitters.
 */
import type { Node } from '@gltf-transform/core';
import type { MaterialExtras } from '#d3';
import type { Effect, Move, NamedEffect, Part } from '../../content/effects/kit/Effect';
import { GltfFile } from '../models/file/GltfFile';
import { figure } from '../models/file/modelFile';
import { facesOf, quaternionOf } from '../models/mesh/facesOf';
import { surfaceMesh } from '../models/mesh/surfaceMesh';
import { weave } from '../models/mesh/weave';
import type { Track } from '../models/motion/tracks';

/** One stage unit, seen by the camera of the effects in the interface. */
const stageUnit = 20 / 1334;

/** Particles are drawn by their emitter; the mesh's own material is never used. */
const none: MaterialExtras = { type: 'd3.Unlit', values: {} };

/** Writes an effect as the client loads it. */
export function effectFile(name: string, effect: NamedEffect): Promise<Uint8Array> {
  const file = new GltfFile();
  const { animator, clips = {}, parts, place } = effect;
  // Without clips the root gets no Animator, even if the effect describes one.
  const components = effect.clips ? [{ type: 'Animator', ...animator }] : undefined;
  const root = file.node(name, null, components && { components });
  let inside = root;
  if (place === 'ue') {
    // Parts of such an effect are measured in stage units: 1334 of them make 20 units of the
    // scene.
    root.setScale([stageUnit, stageUnit, stageUnit]);
    // its camera looks along +z: turned about, x runs to the right
    inside = file.node('inside', root).setRotation([0, 1, 0, 0]);
  }
  const nodes = new Map<string, Node>();
  for (const part of parts) addPart(file, inside, part, nodes);
  for (const [clip, { moves, ...extras }] of Object.entries(clips)) {
    file.clip(clip, moves.map(trackOf), nodes, extras);
  }
  return file.bytes();
}

function addPart(file: GltfFile, parent: Node, part: Part, nodes: Map<string, Node>): void {
  // The number is the count of nodes so far, across all levels: the third node, if unnamed,
  // becomes part2. Inserting a part can therefore shift such names, so a part that a clip moves
  // should have its own. Names must also be unique, since a later node replaces an earlier one in
  // the map.
  const name = part.name ?? `part${nodes.size}`;
  const { emitter, off } = part;
  const node = file.node(name, parent, { ...(emitter && { emitter }), ...(off && { off }) });
  nodes.set(name, node);
  if (part.at) node.setTranslation([...part.at]);
  if (part.turn) node.setRotation(quaternionOf(part.turn).toArray());
  if (part.size)
    node.setScale(typeof part.size === 'number' ? [part.size, part.size, part.size] : [...part.size]);
  if (part.surface)
    node.setMesh(file.mesh(surfaceMesh(part.surface), file.material(part.material ?? none), false));
  // When a part has both a surface and solids, the solids stay, since a node holds one mesh and
  // this call replaces the former.
  if (part.solids) {
    const faces = facesOf(part.solids, () => [0, 0, 0]);
    node.setMesh(file.mesh(weave(faces, []), file.material(figure), false));
  }
  for (const inner of part.parts ?? []) addPart(file, node, inner, nodes);
}

const paths = { at: 'translation', turn: 'rotation', size: 'scale' } as const;

/**
 * Times and values run in step, key by key. A turn is converted to a quaternion and so adds four
 * numbers for each time; the other kinds pass their values on unchanged.
 */
const trackOf = ({ part, what, keys }: Move): Track => ({
  bone: part,
  path: paths[what],
  times: keys.map(([time]) => time),
  values: keys.flatMap(([, value]) => (what === 'turn' ? quaternionOf(value).toArray() : value)),
});

/** Every emitter of an effect. */
export function emittersOf({ parts }: Pick<Effect, 'parts'>): NonNullable<Part['emitter']>[] {
  // A part's own emitter comes before those of its inner parts. The recursion ends at parts
  // without inner ones, where the default empty list yields nothing.
  return parts.flatMap(({ emitter, parts = [] }) => [
    ...(emitter ? [emitter] : []),
    ...emittersOf({ parts }),
  ]);
}
