import { Document, type Node as FileNode, type Mesh, WebIO } from '@gltf-transform/core';
import type { ClipExtras, MaterialExtras, NodeExtras, Scene3D, SceneExtras, Sprite3D } from '#d3';
import { loader } from '#engine';
import { serve, stripes } from './files';

/** A node of a small 3D file. */
export interface TestNode {
  readonly name: string;
  readonly at?: readonly [x: number, y: number, z: number];
  readonly size?: number;
  /** Edge of a cube around the node. */
  readonly cube?: number;
  /** Node that moves the cube as a bone. */
  readonly bone?: string;
  readonly camera?: true;
  readonly extras?: NodeExtras;
  readonly children?: readonly TestNode[];
}

/** Lifts nodes to these heights, one a second. */
export interface TestClip {
  readonly name: string;
  readonly lift: Readonly<Record<string, readonly number[]>>;
  readonly extras?: ClipExtras;
}

export interface TestFile {
  readonly nodes: readonly TestNode[];
  readonly clips?: readonly TestClip[];
  readonly material?: MaterialExtras;
  readonly scene?: SceneExtras;
}

/** Writes a model, an effect or a scene where the loader finds it, and loads it. */
export async function load3D<T extends Sprite3D | Scene3D>(path: string, file: TestFile): Promise<T> {
  const bytes = await new WebIO().writeBinary(new Writer(file).document);
  serve(path, new Blob([bytes.slice()]));
  return loaded3D(path);
}

/** Loads a file that may be there already. */
export async function loaded3D<T extends Sprite3D | Scene3D>(path: string): Promise<T> {
  await loader.load([path]);
  const content = loader.get<T>(path);
  if (!content) throw new Error(`not loaded: ${path}`);
  return content;
}

/** Has the loader find a picture of one colour under a path. */
export async function writePicture(path: string, color: string): Promise<void> {
  serve(path, await stripes([color], 4, 4));
}

const plain: MaterialExtras = { type: 'd3.Unlit', values: {} };

/** A scene without light or fog whose camera looks at the origin from 10 units before it. */
export const emptyScene: TestFile = {
  nodes: [
    {
      name: 'root',
      children: [{ name: 'helpers', children: [{ name: 'camera', at: [0, 0, 10], camera: true }] }],
    },
  ],
  scene: { ambient: '#ffffff', sun: { color: '#000000', direction: [0, -1, 0] }, clear: '#204060' },
};

/**
 * A cube that its bone "hand" holds one unit above the ground, and the point "head". It can idle, run, and swing its
 * hand up in one second.
 */
export const figure = (name: string): TestFile => ({
  nodes: [
    {
      name,
      children: [
        {
          name: 'd3Model',
          extras: { components: [{ type: 'Animator', playOnWake: false }] },
          children: [
            { name: 'body', cube: 1, bone: 'hand' },
            { name: 'hand', at: [0, 1, 0] },
          ],
        },
        { name: 'helpers', children: [{ name: 'head', at: [0, 2, 0] }] },
      ],
    },
  ],
  clips: [
    { name: 'idle', lift: { hand: [1, 1] }, extras: { loop: true } },
    { name: 'run', lift: { hand: [1, 1] }, extras: { loop: true } },
    { name: 'attack', lift: { hand: [1, 3] } },
  ],
});

const cubeCorners = [0, 1, 2, 3, 4, 5, 6, 7].flatMap((i) => [
  (i & 1) - 0.5,
  ((i >> 1) & 1) - 0.5,
  (i >> 2) - 0.5,
]);
const cubeSides = ['0231', '4576', '0462', '1375', '0154', '2673'];
const cubeIndices = cubeSides.flatMap((side) => [0, 1, 2, 0, 2, 3].map((i) => Number(side[i])));

class Writer {
  readonly document = new Document();
  private readonly buffer = this.document.createBuffer();
  private readonly nodes = new Map<string, FileNode>();
  private readonly material = this.document.createMaterial();

  constructor({ nodes, clips = [], material = plain, scene }: TestFile) {
    this.material.setExtras({ ...material });
    const top = this.document.createScene().setExtras({ ...scene });
    for (const node of nodes) top.addChild(this.addNode(node));
    for (const node of nodes) this.bindBones(node);
    for (const clip of clips) this.addClip(clip);
  }

  private addNode(one: TestNode): FileNode {
    const { name, at = [0, 0, 0], size = 1, cube, bone, camera, extras, children = [] } = one;
    const node = this.document.createNode(name).setExtras({ ...extras });
    node.setTranslation([...at]).setScale([size, size, size]);
    this.nodes.set(name, node);
    if (camera)
      node.setCamera(this.document.createCamera().setType('perspective').setZNear(0.1).setZFar(100));
    if (cube) node.setMesh(this.cube(cube, bone !== undefined));
    for (const child of children) node.addChild(this.addNode(child));
    return node;
  }

  private bindBones({ name, bone, children = [] }: TestNode): void {
    const joint = this.nodes.get(bone ?? '');
    if (joint) this.nodes.get(name)?.setSkin(this.document.createSkin().addJoint(joint));
    for (const child of children) this.bindBones(child);
  }

  private cube(size: number, onBone: boolean): Mesh {
    const corners = cubeCorners.map((side) => side * size);
    const primitive = this.document
      .createPrimitive()
      .setMaterial(this.material)
      .setIndices(this.accessor('SCALAR', new Uint16Array(cubeIndices)))
      .setAttribute('POSITION', this.accessor('VEC3', new Float32Array(corners)))
      .setAttribute('NORMAL', this.accessor('VEC3', new Float32Array(corners)));
    if (onBone) {
      const first = [0, 1, 2, 3, 4, 5, 6, 7].flatMap(() => [1, 0, 0, 0]);
      primitive
        .setAttribute('JOINTS_0', this.accessor('VEC4', new Uint8Array(32)))
        .setAttribute('WEIGHTS_0', this.accessor('VEC4', new Float32Array(first)));
    }
    return this.document.createMesh().addPrimitive(primitive);
  }

  private addClip({ name, lift, extras }: TestClip): void {
    const animation = this.document.createAnimation(name).setExtras({ ...extras });
    for (const [target, heights] of Object.entries(lift)) {
      const sampler = this.document
        .createAnimationSampler()
        .setInput(this.accessor('SCALAR', Float32Array.from(heights.keys())))
        .setOutput(this.accessor('VEC3', new Float32Array(heights.flatMap((height) => [0, height, 0]))));
      const channel = this.document
        .createAnimationChannel()
        .setTargetNode(this.nodes.get(target) ?? null)
        .setTargetPath('translation')
        .setSampler(sampler);
      animation.addSampler(sampler).addChannel(channel);
    }
  }

  private accessor(type: 'SCALAR' | 'VEC3' | 'VEC4', numbers: Float32Array | Uint16Array | Uint8Array) {
    return this.document.createAccessor().setType(type).setArray(numbers).setBuffer(this.buffer);
  }
}
