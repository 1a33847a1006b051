import { emptySprite, type Material3D, type Sprite3D, Vector3 } from '#d3';
import { Base3DSprite } from '#src/Bus/D3/Base3DSprite';
import { Role3DSprite } from '#src/Bus/D3/Role3DSprite';
import { SimpleCollider } from '#src/Bus/D3/SimpleCollider';
import { type BaseComp, initBaseComp, NODE } from '#src/Torv/TorvCore/ECS/ECSCore';
import { addCompTo } from '#src/Torv/TorvEngine/utils/D3Util';

/** Above whatever darkens the scene. */
const litQueue = 3001;
const brightness = 5;

/** Rays that look for the ground pass this layer by. */
const touchLayer = 10;

/** A box around a body, with its half-extent. */
export interface TouchBox {
  readonly center: readonly [number, number, number];
  readonly size: readonly [number, number, number];
}

/** Pool of the bodies of those whose model is missing. */
const boxes = 'figure-box';

/** The 3D model of somebody in the world, which is a component of his. Models are shared by way of their pools. */
export class LECSNode extends Role3DSprite {
  /** Degrees that it is turned by. */
  yaw = 0;
  /** Places in the order of drawing that lit materials had before. */
  private readonly queues = new Map<Material3D, number>();

  /** As new, whoever had the model before. */
  static getLECSNodeComp(node: LECSNode): LECSNode & BaseComp<typeof NODE> {
    return initBaseComp(node, NODE);
  }

  /** From the pool of a model, which may hold some that pets and mounts have made. */
  static take(path: string): LECSNode | undefined {
    const model = m.gPoolMgr.get<Base3DSprite>(path);
    if (!(model instanceof Base3DSprite) || model instanceof LECSNode) return model;
    const node = new LECSNode(model.sp);
    node.poolSign = path;
    return node;
  }

  /** Has the pool of a model that can't be loaded hand out boxes. They go back to a pool of their own. */
  static poolBoxes(path: string): void {
    m.gPoolMgr.createByFunc(boxes, () => new LECSNode(boxBody()));
    m.gPoolMgr.createByFunc(path, () => m.gPoolMgr.get(boxes));
  }

  /** Has a finger find whoever wears the body. */
  makeTouchable(box: TouchBox): void {
    this.sp.layer = touchLayer;
    addCompTo(this.sp, SimpleCollider)._parse({ shapes: [{ type: 'BoxColliderShape', ...box }] });
  }

  /** Shines above a darkened scene, at most until it goes back to its pool. */
  light(): void {
    this.dim();
    for (const mesh of this.sp.renderers()) {
      if (!mesh.skinned) continue;
      this.queues.set(mesh.material, mesh.material.renderQueue);
      shine(mesh.material, litQueue, brightness);
    }
  }

  dim(): void {
    for (const [material, queue] of this.queues) shine(material, queue, 0);
    this.queues.clear();
  }

  override onFree(): void {
    this.yaw = 0;
    this.sp.getScript(SimpleCollider)?._parse({});
    this.dim();
    this.resetLayer();
    super.onFree();
  }
}

function shine(material: Material3D, queue: number, flash: number): void {
  material.renderQueue = queue;
  material.setNumber('u_HitFlash', flash);
}

function boxBody(): Sprite3D {
  const body = emptySprite();
  const box = body.addChild(m.yd3Mgr.createBox(1, 2, 1));
  box.name = 'd3Model';
  box.localPosition = new Vector3(0, 1, 0);
  return body;
}

declare module '../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [NODE]: LECSNode & BaseComp<typeof NODE>;
  }
}
