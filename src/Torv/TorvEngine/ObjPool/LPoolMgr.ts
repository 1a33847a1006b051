import { Module } from '#src/Torv/TorvCore/Module';

/** What a pool hands out and takes back. */
export interface IPoolObj {
  /** The pool that the object goes back to. */
  poolSign?: string;
  /** Lets work that was begun earlier see that the object has been given back meanwhile. */
  isInPool?: boolean;
  /** Runs at every hand-out, with the arguments given to `get`. */
  onGet?(...args: never[]): void;
  /** Runs when the object is given back. */
  onFree?(): void;
  /** Runs when the object is discarded for good. */
  onKill?(): void;
}

type Factory = () => IPoolObj | null | undefined;

/** Objects that are made over and over, grouped by a sign; a sign has a pool while it has a factory. */
export class LPoolMgr extends Module {
  static readonly _name = 'gPoolMgr';
  private readonly _funcMap = new Map<string, Factory>();
  /** Objects that wait to be handed out, by sign. */
  private readonly idle = new Map<string, IPoolObj[]>();

  /** A later factory replaces the earlier one; objects that wait stay. */
  createByFunc(sign: string, factory: Factory): void {
    this._funcMap.set(sign, factory);
  }

  hasCreateFunc(sign: string): boolean {
    return this._funcMap.has(sign);
  }

  /** The objects that wait; nothing for a sign that has not been prepared. */
  getPoolBySign(sign: string): readonly IPoolObj[] | undefined {
    return this.hasCreateFunc(sign) ? this.idleOf(sign) : undefined;
  }

  /** A waiting object or a new one; nothing for a sign that has not been prepared. */
  get<T extends IPoolObj>(sign: string, ...args: readonly unknown[]): T | undefined;
  get(sign: string, ...args: readonly never[]): IPoolObj | undefined {
    const object = this.getItem(sign);
    if (!object) return undefined;
    object.isInPool = false;
    object.onGet?.(...args);
    return object;
  }

  /** The same for a sign whose objects are all made by one class. */
  getByClass<T extends IPoolObj>(sign: string, type: new () => T): T {
    const waiting = this.idleOf(sign).pop();
    const object = waiting instanceof type ? waiting : new type();
    object.poolSign ??= sign;
    object.isInPool = false;
    return object;
  }

  /** Given back twice, an object still waits once: it must never have two users. */
  free(object: IPoolObj): void {
    if (object.isInPool) return;
    object.onFree?.();
    this.recover(object.poolSign ?? '', object);
  }

  /** Makes objects ahead of their use, in addition to those that wait. */
  preCreate(sign: string, count: number): void {
    for (let i = 0; i < count; i++) {
      const object = this.create(sign);
      if (object) this.recover(sign, object);
    }
  }

  getItem(sign: string): IPoolObj | undefined {
    return this.getPoolBySign(sign)?.length ? this.idleOf(sign).pop() : this.create(sign);
  }

  recover(sign: string, object: IPoolObj): void {
    if (!this.hasCreateFunc(sign)) {
      ELog.w(`no such pool:${sign}`);
      return;
    }
    object.isInPool = true;
    this.idleOf(sign).push(object);
  }

  deletePool(sign: string): void {
    this._funcMap.delete(sign);
    this.idle.delete(sign);
  }

  private create(sign: string): IPoolObj | undefined {
    const factory = this._funcMap.get(sign);
    if (!factory) return undefined;
    const object = factory();
    if (object) object.poolSign ??= sign;
    else ELog.w(`pool:${sign}\nmaybe node no component impl\nIPoolObj\n可能节点没有实现接口IPoolObj 的组件`);
    return object ?? undefined;
  }

  private idleOf(sign: string): IPoolObj[] {
    let objects = this.idle.get(sign);
    if (!objects) {
      objects = [];
      this.idle.set(sign, objects);
    }
    return objects;
  }
}

declare global {
  interface Registry {
    gPoolMgr: LPoolMgr;
  }
}
