import {
  Box3,
  type BufferAttribute,
  type InterleavedBufferAttribute,
  type Mesh,
  SkinnedMesh,
  Sphere,
} from 'three';
import { SharedSkeleton } from '../animation/SharedSkeleton';
import { frame } from '../draw/frame';
import type { Sprite3D } from '../tree/Sprite3D';
import { worldMatrix } from '../tree/Transform3D';
import type { Material3D } from './Material3D';

/** A clip may reach this much further than the pose at rest. */
const reachOfClips = 1.6;

/** Draws the mesh of a sprite. */
export class Renderer3D {
  readonly owner: Sprite3D;
  private readonly mesh: Mesh;
  private shared: Material3D;
  /** The copy that this renderer alone uses. */
  private own: Material3D | null = null;
  private readonly box = new Box3();
  private drawnIn = -1;

  constructor(owner: Sprite3D, mesh: Mesh, material: Material3D) {
    this.owner = owner;
    this.mesh = mesh;
    this.shared = material;
    this.use(material);
    if (mesh instanceof SkinnedMesh) {
      mesh.boundingSphere = sphereOf(mesh);
      mesh.skeleton = new SharedSkeleton(mesh);
    }
    mesh.onBeforeRender = () => {
      this.drawnIn = frame.count;
    };
  }

  get skinned(): boolean {
    return this.mesh instanceof SkinnedMesh;
  }

  /** World box around the mesh, in its pose at rest. */
  get bounds(): Box3 {
    const { geometry } = this.mesh;
    if (!geometry.boundingBox) geometry.computeBoundingBox();
    if (geometry.boundingBox) this.box.copy(geometry.boundingBox).applyMatrix4(worldMatrix(this.mesh));
    return this.box;
  }

  /** True when it was drawn in the last drawn frame. */
  get drawn(): boolean {
    return this.drawnIn === frame.count;
  }

  /** This renderer's own copy, made when it is first asked for. */
  get material(): Material3D {
    this.own ??= this.use(this.shared.copy());
    return this.own;
  }
  set material(value: Material3D) {
    this.release();
    this.own = this.use(value);
  }

  /** What all copies of the file draw with. */
  get sharedMaterial(): Material3D {
    return this.shared;
  }
  set sharedMaterial(value: Material3D) {
    this.release();
    this.shared = this.use(value);
  }

  /** x, y, z of each corner in the sprite's own space. */
  get positions(): Float32Array {
    return plain(this.mesh.geometry.getAttribute('position'));
  }

  /** Three corners for each triangle. */
  get indices(): Uint16Array | Uint32Array {
    const { index, attributes } = this.mesh.geometry;
    if (index?.array instanceof Uint16Array || index?.array instanceof Uint32Array) return index.array;
    return Uint32Array.from({ length: attributes.position?.count ?? 0 }, (_, i) => i);
  }

  /** Lets go of the own copy of the material; the sprite ends. */
  release(): void {
    this.own?.destroy();
    this.own = null;
  }

  private use(material: Material3D): Material3D {
    const { passes } = material;
    const { geometry } = this.mesh;
    for (let i = geometry.groups.length; passes.length > 1 && i < passes.length; i++) {
      geometry.addGroup(0, Number.POSITIVE_INFINITY, i);
    }
    this.mesh.material = passes.length > 1 ? passes : (passes[0] ?? []);
    return material;
  }
}

/** Holds the mesh in every pose, so that no clip is left out at the edge of the view. */
function sphereOf({ geometry }: SkinnedMesh): Sphere {
  if (!geometry.boundingSphere) geometry.computeBoundingSphere();
  const sphere = geometry.boundingSphere?.clone() ?? new Sphere();
  sphere.radius *= reachOfClips;
  return sphere;
}

/** The numbers of an attribute without those of others between them. */
function plain(attribute: BufferAttribute | InterleavedBufferAttribute | undefined): Float32Array {
  if (!attribute) return new Float32Array();
  if (!('data' in attribute) && attribute.array instanceof Float32Array) return attribute.array;
  return Float32Array.from({ length: attribute.count * 3 }, (_, i) =>
    attribute.getComponent(Math.floor(i / 3), i % 3),
  );
}
