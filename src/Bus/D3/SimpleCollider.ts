import { Box3, type ColliderData, Script3D, Sphere, Sprite3D, types3D, Vector3 } from '#d3';
import { loader } from '#engine';

/** The shape of a loaded model, by the path of its file. */
interface MeshShape {
  readonly type: 'MeshColliderShape';
  readonly mesh: string;
}

/** Shapes of a collider as files hold them; only the first counts. */
export interface ColliderShapes {
  readonly shapes?: readonly (ColliderData['shapes'][number] | MeshShape)[];
}

/** A box or a ball that rays can meet. It takes the place of the physics collider in files and in code. */
export class SimpleCollider extends Script3D {
  private box: Box3 | null = null;
  private sphere: Sphere | null = null;
  private readonly worldBox = new Box3();
  private readonly worldSphere = new Sphere();

  /** The size of a box is its half-extent; a ball lies around the owner. */
  override _parse({ shapes: [shape] = [] }: ColliderShapes): void {
    this.box = null;
    this.sphere = null;
    if (shape?.type === 'BoxColliderShape') {
      const center = new Vector3(...shape.center);
      const size = new Vector3(...shape.size);
      this.box = new Box3(center.clone().sub(size), center.add(size));
    } else if (shape?.type === 'SphereColliderShape') {
      this.sphere = new Sphere(new Vector3(), shape.radius);
    } else if (shape?.type === 'MeshColliderShape') {
      const model = loader.get(shape.mesh);
      const mesh = model instanceof Sprite3D && model.renderer;
      if (mesh) this.box = new Box3().setFromArray(mesh.positions);
    }
  }

  /** Scene-wide rays meet only colliders that have a shape by now. */
  override onAwake(): void {
    const { scene, layer } = this.owner;
    if (!scene || !(this.box || this.sphere)) return;
    scene.colliderMap ??= [];
    scene.colliderMap[layer] ??= [];
    scene.colliderMap[layer].push(this);
  }

  /** Around the box in the scene, along its axes; null without a box. */
  get boundingBox(): Box3 | null {
    return this.box && this.worldBox.copy(this.box).applyMatrix4(this.owner.worldMatrix);
  }

  /** Null without a ball. */
  get boundingSphere(): Sphere | null {
    return this.sphere && this.worldSphere.copy(this.sphere).applyMatrix4(this.owner.worldMatrix);
  }
}

types3D.set('PhysicsCollider', SimpleCollider);

declare module '../../../engine/d3/scene/Scene3D' {
  interface Scene3D {
    /** Colliders by layer, in the order in which they woke. */
    colliderMap?: SimpleCollider[][];
  }
}
