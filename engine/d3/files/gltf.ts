import { Material, Mesh, type Object3D, PropertyBinding } from 'three';
import { type GLTF, GLTFLoader } from 'three/addons/loaders/GLTFLoader.js';
import type { Clip } from '../animation/AnimState';
import type { ClipExtras, MaterialExtras, NodeExtras, SceneExtras } from '../formats';

/** What a node of a file says beyond its place and mesh. */
export interface NodeRecord {
  /** As it was authored; three.js has names of its own, without blanks and without doubles. */
  readonly name: string;
  readonly extras: NodeExtras;
  /** Number of the mesh's material. */
  readonly material: number | null;
}

/** A file as it was written, with three.js objects for its nodes. */
export interface FileContent {
  readonly top: Object3D;
  readonly nodes: ReadonlyMap<Object3D, NodeRecord>;
  readonly materials: readonly Partial<MaterialExtras>[];
  readonly clips: readonly Clip[];
  readonly scene: Partial<SceneExtras>;
}

interface Json {
  readonly materials?: readonly { readonly extras?: Partial<MaterialExtras> }[];
  readonly animations?: readonly { readonly extras?: ClipExtras }[];
}

/** Has each mesh carry the number of its material, in place of a material of three.js. */
const reader = new GLTFLoader().register(() => ({
  name: 'material numbers',
  loadMaterial: async (number) => {
    const material = new Material();
    material.userData.number = number;
    return material;
  },
}));

export async function readGltf(bytes: ArrayBuffer): Promise<FileContent> {
  const gltf = await reader.parseAsync(bytes, '');
  const json: Json = gltf.parser.json;
  const { userData: scene } = gltf.scene;
  return {
    top: gltf.scene,
    nodes: recordsOf(gltf.scene),
    materials: (json.materials ?? []).map(({ extras }) => extras ?? {}),
    clips: clipsOf(gltf, json),
    scene,
  };
}

function recordsOf(top: Object3D): Map<Object3D, NodeRecord> {
  const records = new Map<Object3D, NodeRecord>();
  top.traverse((object) => {
    const { name = object.name, ...extras } = object.userData;
    records.set(object, { name, extras, material: numberOf(object) });
    // copies would copy it
    object.userData = {};
  });
  return records;
}

function numberOf(object: Object3D): number | null {
  if (!(object instanceof Mesh) || !(object.material instanceof Material)) return null;
  return object.material.userData.number ?? null;
}

const clipsOf = ({ animations }: GLTF, json: Json): Clip[] =>
  animations.map((clip, i) => {
    const { loop = false, values = [] } = json.animations?.[i]?.extras ?? {};
    const moves = new Set(clip.tracks.map(({ name }) => PropertyBinding.parseTrackName(name).nodeName));
    return { clip, loop, moves, values };
  });
