import { type Sprite3D, Vector3 } from '#d3';
import { ModelClips } from './ModelClips';

const zero = new Vector3();

/** Finds bones and helper points of a model, and hangs sprites on them. */
export class ModelPoints extends ModelClips {
  /** Points that stand still beside the bones. */
  readonly helperMap = new Map<string, Sprite3D>();
  private readonly point = new Vector3();

  constructor(sp: Sprite3D) {
    super(sp);
    if (!this.d3Model) return;
    const helpers = sp.getChildByName('helpers');
    for (const helper of helpers?.children ?? []) this.helperMap.set(helper.name, helper);
    if (!helpers) ELog.w(`模型:${sp.name}的辅助节点容器:"helpers"找不到，请检查节点命名`);
    const bones = this.animator && this.buildAvatarNodeMap(this.d3Model);
    if (this.animator && bones) this.animator.boneMap = bones;
  }

  /**
   * Where a bone is, or else a helper point, or else the feet. The vector is the same at each call: copy what is
   * kept.
   */
  getHelperPos(name: string): Vector3 {
    const point = this.getBindNodeSp(name) ?? this.helperMap.get(name) ?? this.sp;
    return this.point.copy(point.position);
  }

  getBindNodeSp(name: string): Sprite3D | undefined {
    return this.animator?.boneMap?.get(name);
  }

  /** Whether sprites can hang on a bone. */
  linkAvatarNode(name: string): boolean {
    if (name && this.animator) return this.getBindNodeSp(name) !== undefined;
    ELog.w(`绑定空节点有误,nodeName:${name},动画组件为:${this.animator ? '不空' : '空'}`);
    return false;
  }

  /** Puts a sprite on a bone, which it follows; false when there is no such bone. */
  linkSpToAvatarNode(name: string, sprite: Sprite3D): boolean {
    if (!this.animator) {
      ELog.e(`[绑点]动画组件不存在 绑点名:${name},模型名:${this.sp.name}`);
      return false;
    }
    if (!this.animator.boneMap) ELog.w('绑点字典不存在');
    const bone = this.getBindNodeSp(name);
    if (!bone) return false;
    sprite.localPosition = zero;
    sprite.localRotation = zero;
    bone.addChild(sprite);
    return true;
  }

  /** The sprite stays where it is on the model, whatever its bone does. */
  unLinkSpFromAvatarNode(sprite: Sprite3D): void {
    const { position, rotation } = sprite;
    this.d3Model?.addChild(sprite);
    sprite.position = position;
    sprite.rotation = rotation;
  }

  addToBindNode(name: string, sprite: Sprite3D): void {
    this.getBindNodeSp(name)?.addChild(sprite);
  }

  addToHelpNode(name: string, sprite: Sprite3D): void {
    this.helperMap.get(name)?.addChild(sprite);
  }

  /** All that is below a sprite by name; of equal names the last one counts. */
  buildAvatarNodeMap(root: Sprite3D): Map<string, Sprite3D> | undefined {
    if (root.children.length > 0) return collect(root, new Map());
    ELog.w('构建骨骼绑点字典,没有骨骼节点');
    return undefined;
  }
}

function collect(parent: Sprite3D, found: Map<string, Sprite3D>): Map<string, Sprite3D> {
  for (const child of parent.children) {
    found.set(child.name, child);
    collect(child, found);
  }
  return found;
}
