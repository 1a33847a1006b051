import {
  type Accessor,
  type Animation,
  Document,
  type Material,
  type Mesh,
  type Node,
  type Primitive,
  VertexLayout,
  WebIO,
} from '@gltf-transform/core';
import type { ClipExtras, MaterialExtras, NodeExtras } from '#d3';
import type { Weave } from '../mesh/weave';
import type { Track } from '../motion/tracks';

/** Corners of a mesh that 16 bits can tell apart. */
const mostCorners = 2 ** 16;

/** A 3D file while it is written. */
export class GltfFile {
  readonly document = new Document();
  private readonly buffer = this.document.createBuffer();
  readonly scene = this.document.createScene();
  private readonly materials = new Map<string, Material>();

  node(name: string, parent: Node | null, extras: NodeExtras = {}): Node {
    const node = this.document.createNode(name).setExtras({ ...extras });
    (parent ?? this.scene).addChild(node);
    return node;
  }

  /** One material for all meshes that ask for the same. */
  material(extras: MaterialExtras): Material {
    const key = JSON.stringify(extras);
    const known = this.materials.get(key) ?? this.document.createMaterial().setExtras({ ...extras });
    this.materials.set(key, known);
    return known;
  }

  mesh({ positions, normals, places, bones, indices }: Weave, material: Material, skinned: boolean): Mesh {
    const primitive: Primitive = this.document
      .createPrimitive()
      .setMaterial(material)
      .setIndices(this.indices(indices, positions))
      .setAttribute('POSITION', this.accessor('VEC3', positions))
      .setAttribute('NORMAL', this.accessor('VEC3', shares(normals, 127, Int8Array)).setNormalized(true))
      .setAttribute('TEXCOORD_0', this.textureAccessor(places));
    if (skinned) {
      const joints = new Uint8Array(bones.length * 4);
      const weights = new Uint8Array(bones.length * 4);
      for (const [i, bone] of bones.entries()) {
        joints[i * 4] = bone;
        weights[i * 4] = 255;
      }
      primitive
        .setAttribute('JOINTS_0', this.accessor('VEC4', joints))
        .setAttribute('WEIGHTS_0', this.accessor('VEC4', weights).setNormalized(true));
    }
    return this.document.createMesh().addPrimitive(primitive);
  }

  clip(
    name: string,
    tracks: readonly Track[],
    nodes: ReadonlyMap<string, Node>,
    extras: ClipExtras,
  ): Animation {
    const animation = this.document.createAnimation(name).setExtras({ ...extras });
    for (const { bone, path, times, values } of tracks) {
      const node = nodes.get(bone);
      if (!node) throw new Error(`"${name}" moves "${bone}", which does not exist`);
      const sampler = this.document
        .createAnimationSampler()
        .setInput(this.accessor('SCALAR', Float32Array.from(times)))
        .setOutput(this.accessor(path === 'rotation' ? 'VEC4' : 'VEC3', Float32Array.from(values)));
      const channel = this.document
        .createAnimationChannel()
        .setTargetNode(node)
        .setTargetPath(path)
        .setSampler(sampler);
      animation.addSampler(sampler).addChannel(channel);
    }
    return animation;
  }

  accessor(
    type: 'SCALAR' | 'VEC2' | 'VEC3' | 'VEC4' | 'MAT4',
    numbers: Float32Array | Uint16Array | Uint8Array | Int8Array,
  ): Accessor {
    return this.document.createAccessor().setType(type).setArray(numbers).setBuffer(this.buffer);
  }

  /** Triangles between corners. */
  indices(numbers: Uint16Array, { length }: Float32Array): Accessor {
    const corners = length / 3;
    if (corners > mostCorners)
      throw new Error(`A mesh has ${corners} corners, and at most ${mostCorners} fit`);
    return this.accessor('SCALAR', numbers);
  }

  /** Pictures that repeat need places beyond their edges. */
  private textureAccessor(places: Float32Array): Accessor {
    const isWithin = places.every((value) => value >= 0 && value <= 1);
    return isWithin
      ? this.accessor('VEC2', shares(places, 65535, Uint16Array)).setNormalized(true)
      : this.accessor('VEC2', places);
  }

  bytes(): Promise<Uint8Array> {
    // side by side, each kind of value is uploaded by itself
    return new WebIO().setVertexLayout(VertexLayout.SEPARATE).writeBinary(this.document);
  }
}

/** Numbers from −1 or 0 to 1 in less room. */
const shares = <T extends Int8Array | Uint16Array>(
  numbers: Float32Array,
  most: number,
  type: { from(numbers: ArrayLike<number>, share: (value: number) => number): T },
): T => type.from(numbers, (value) => Math.round(value * most));
