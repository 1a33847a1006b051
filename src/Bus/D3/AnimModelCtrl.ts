import { Vector3 } from '#d3';
import { gameClock } from '#engine';
import type { SpriteClass } from '#src/Torv/TorvEngine/D3/D3Mgr';
import type { Base3DSprite } from './Base3DSprite';
import { Effect3DSprite } from './Effect3DSprite';
import { ModelPoints } from './ModelPoints';
import { AnimType } from './modelNames';

/** Where something is bound to a model, as tables and features write it. */
interface Binding {
  readonly nodeName: string;
  /** 1: `nodeName` is a bone, which is followed; else a helper point, whose place counts now. */
  readonly isBNode?: number;
  /** Added to the place. */
  readonly xyz?: readonly number[];
  /** Names the binding for its removal. */
  readonly cacheKey?: string;
}

/** An effect bound to a model. */
export interface modelEfCfg extends Binding {
  readonly efName: string;
  /** Milliseconds until it goes; without them it stays. */
  readonly dur?: number;
}

/** A wing or another model bound to a model. */
export interface extModelCfg extends Binding {
  readonly modelUrl: string;
  /** It doesn't play what its bearer plays. */
  readonly actsAlone?: boolean;
  /** How large it is, as a share of its file's size. */
  readonly scale?: number;
}

const zero = new Vector3();

type OnAdd = (sprite: Base3DSprite, key: string) => void;

/** Something that is to be bound to a model. */
interface Extra {
  readonly key: string;
  readonly point: string;
  readonly isBone: boolean;
  readonly path: string;
  /** Name that its sprite takes. */
  readonly name?: string;
  readonly onAdd?: OnAdd;
}

/** One copy of an animated model, with what is bound to it and what it rides on. */
export class AnimModelCtrl extends ModelPoints {
  /** What is bound to the model, by key. */
  readonly extD3CacheMap = new Map<string, Base3DSprite>();
  /** Bound to another model, it doesn't play what that one plays. */
  actsAlone = false;
  /** Extras whose files are loading. */
  private readonly waiting = new Set<Extra>();
  private extras = 0;
  private _containerModel: AnimModelCtrl | null = null;

  /** A new number at each reading. */
  get efId(): number {
    return this.extras++;
  }

  /** The model on which this one rides. */
  get containerModel(): AnimModelCtrl | null {
    return this._containerModel;
  }

  override onFree(): void {
    this.waiting.clear();
    this.actsAlone = false;
    this.LRotationEuler = zero;
    for (const state of this.animator?.states.values() ?? []) state.onExit = null;
    super.onFree();
    // whoever had it may have hidden it
    this.active = true;
  }

  /** Answers the record, or nothing for an effect that would last no time. */
  playModelEf<T extends modelEfCfg>(cfg: T | null | undefined): T | undefined {
    if (!cfg) return undefined;
    const { efName, nodeName, isBNode, dur, cacheKey } = cfg;
    const path = m.yd3Mgr.getEffectUrl(efName);
    if (dur === 0) {
      ELog.w(`特效持续时间为空,${nodeName},${path}`);
      return undefined;
    }
    const onAdd: OnAdd = (sprite, key) => {
      shift(sprite, cfg);
      if (dur && dur > 0) gameClock.once(dur, sprite, () => this.removeExtD3(key));
    };
    if (isBNode) this.addEfToBindNode(nodeName, path, cacheKey, onAdd);
    else this.addEfToHelpNode(nodeName, path, undefined, cacheKey, onAdd);
    return cfg;
  }

  addExtModel<T extends extModelCfg>(cfg: T | null | undefined): T | undefined {
    if (!cfg) return undefined;
    const { nodeName, modelUrl, isBNode, cacheKey, actsAlone = false, scale = 1 } = cfg;
    const onAdd: OnAdd = (sprite) => {
      shift(sprite, cfg);
      sprite.LocalScale = new Vector3(scale, scale, scale);
      if (sprite instanceof AnimModelCtrl) sprite.actsAlone = actsAlone;
    };
    this.addExtD3Show(nodeName, modelUrl, AnimModelCtrl, Boolean(isBNode), undefined, cacheKey, onAdd);
    return cfg;
  }

  addEfToBindNode(bone: string, path: string, key?: string, onAdd?: OnAdd): string {
    return this.addExtD3Show(bone, path, Effect3DSprite, true, undefined, key, onAdd);
  }

  addEfToHelpNode(point: string, path: string, name?: string, key?: string, onAdd?: OnAdd): string {
    return this.addExtD3Show(point, path, Effect3DSprite, false, name, key, onAdd);
  }

  /** Binds a copy of a file as soon as it is loaded, and answers the key for its removal at once. */
  addExtD3Show(
    point: string,
    path: string,
    type: SpriteClass,
    isBone: boolean,
    name?: string,
    key = [point, path, ...(name ? [name] : [])].join() + this.efId,
    onAdd?: OnAdd,
  ): string {
    const extra: Extra = { key, point, isBone, path, name, onAdd };
    this.waiting.add(extra);
    m.yd3Mgr.readyPool(path, type, () => {
      if (this.waiting.delete(extra) && !this.isInPool) this.bind(extra);
    });
    return key;
  }

  /** Has an effect end with the model at the latest. */
  holdEffect(effect: Effect3DSprite): void {
    const key = `held${this.efId}`;
    this.extD3CacheMap.set(key, effect);
    effect.endings.push(() => this.extD3CacheMap.delete(key));
  }

  /** Also cancels what is still loading. */
  removeExtD3(key: string): void {
    for (const extra of this.waiting) if (extra.key === key) this.waiting.delete(extra);
    const sprite = this.extD3CacheMap.get(key);
    if (!sprite) return;
    this.extD3CacheMap.delete(key);
    gameClock.clearAll(sprite);
    m.gPoolMgr.free(sprite);
  }

  clearExtD3s(): void {
    this.waiting.clear();
    for (const key of this.extD3CacheMap.keys()) this.removeExtD3(key);
  }

  /** Sits on a bone of another model. That one moves with this one from now on. */
  bindToModel(carrier: AnimModelCtrl, bone: string): void {
    if (this._containerModel !== carrier) this.unBindToModel();
    this._containerModel = carrier;
    carrier.LRotationEuler = zero;
    this.sp.addChild(carrier.sp);
    if (this.d3Model && carrier.linkAvatarNode(bone)) carrier.addToBindNode(bone, this.d3Model);
  }

  unBindToModel(): void {
    if (!this._containerModel) return;
    this._containerModel = null;
    if (!this.d3Model) return;
    this.sp.addChild(this.d3Model);
    this.d3Model.localPosition = zero;
  }

  /** Moves the meshes to a layer that cameras may leave out. */
  setLayer(layer = 8): void {
    for (const child of this.d3Model?.children ?? []) if (child.renderer) child.layer = layer;
  }

  resetLayer(): void {
    this.setLayer(0);
  }

  /** Whether the model was drawn in the last frame. */
  checkModelIsInCameraRange(): boolean {
    return this.d3Model?.children.some(({ renderer }) => renderer?.drawn) ?? false;
  }

  private bind({ key, point, isBone, path, name, onAdd }: Extra): void {
    const place = `添加:${path}到辅助点:${point}失败`;
    if (isBone && !this.linkAvatarNode(point)) {
      ELog.e(`绑点链接失败,模型:${this.poolSign},不存在绑点:${point}`);
      return;
    }
    const sprite = m.gPoolMgr.get<Base3DSprite>(path);
    if (!sprite) {
      ELog.e(isBone ? `添加到绑点：${point}，资源为空${path}` : `没有预加载${place}`);
      return;
    }
    if (this.extD3CacheMap.has(key)) {
      ELog.w(isBone ? `重复添加，${key}` : `!!!!重复!!!!${place}`);
      m.gPoolMgr.free(sprite);
      return;
    }
    if (name) sprite.sp.name = name;
    this.extD3CacheMap.set(key, sprite);
    if (sprite instanceof AnimModelCtrl) sprite.playAnim(AnimType.idle);
    if (isBone) {
      this.linkSpToAvatarNode(point, sprite.sp);
    } else {
      this.sp.addChild(sprite.sp);
      sprite.Pos = this.getHelperPos(point);
    }
    sprite.active = true;
    onAdd?.(sprite, key);
  }
}

function shift(sprite: Base3DSprite, { xyz }: Binding): void {
  if (!xyz) return;
  const { LocalPos } = sprite;
  sprite.setLocalPos(LocalPos.x + (xyz[0] || 0), LocalPos.y + (xyz[1] || 0), LocalPos.z + (xyz[2] || 0));
}
