import { addEleToArr, removeEleFromArr } from '../utils/lists';
import { Signal } from '../utils/Signal';
import { DefaultProcesser } from './DefaultProcesser';
import type { Component, Components, CompType, IEntity } from './ECSCore';
import { ECSUtil } from './ECSUtil';

/** Works on entities of one kind or more, by the signals of its world. */
export interface System {
  /** The world sets it; a system that is off does nothing. */
  enable: boolean;
  /** Runs once, first of all. */
  onRegister(...args: never[]): void;
  onEnable(): void;
  onDisable(): void;
  /** Runs when the world starts. */
  onStart?(): void;
  onDes(): void;
}

export interface SystemClass<T extends System = System> {
  new (world: ECSWorld): T;
  readonly _name: string;
}

type MaybeEntity = IEntity | null | undefined;

/** Entities, the kinds that they are of, and the systems that work on them. */
export class ECSWorld {
  // one set for all worlds
  static readonly onEntityAdded = new Signal<IEntity>('onEntityAdded');
  /** With the key of the kind. */
  static readonly onEntityAddToKind = new Signal<readonly [IEntity, string]>('onEntityAddToKind');
  static readonly onEntityRemoveFromKind = new Signal<readonly [IEntity, string]>('onEntityRemoveFromKind');
  /** With the keys of its components. */
  static readonly onEntityDestroy = new Signal<readonly [IEntity, readonly string[]]>('onEntityDestroy');
  /** Seconds of a tick: for all that moves by rule. */
  static readonly onTickUpdate = new Signal<number>('onTickUpdate');
  /** Seconds of a frame, after its ticks: for all that is seen. */
  static readonly onFrameUpdate = new Signal<number>('onFrameUpdate');

  private readonly entities = new Map<number, IEntity>();
  /** Entities by the key of their kind. */
  private readonly kinds = new Map<string, IEntity[]>();
  /** Kinds that a change of a component may concern. */
  private readonly compKindMap = new Map<string, string[]>();
  private readonly syss = new Map<string, System>();
  private onlyId = 0;
  private isStarted = false;
  private driver?: DefaultProcesser;

  initWorld(processer = new DefaultProcesser()): void {
    this.driver = processer;
    processer.init(this);
  }

  /** Who drives the world; nobody before `initWorld`. */
  get processer(): DefaultProcesser | undefined {
    return this.driver;
  }

  getEntityId(): number {
    return ++this.onlyId;
  }

  createEmptyEntity(): IEntity {
    return { id: this.getEntityId(), type: [] };
  }

  /** It joins its kinds one component after the other, and can be found by its id only then. */
  addEntityToWorld(comps?: readonly (Component | null | undefined)[] | null): IEntity | undefined {
    const entity = this.createEmptyEntity();
    if (!comps?.length) {
      ELog.w('组件数组为空或者个数为0');
      return undefined;
    }
    for (const comp of comps) {
      if (!comp) ELog.w('comp is null', comps);
      else if (comp.type === undefined) ELog.e('comp type is null', comp);
      else this.addComp(entity, comp);
    }
    this.entities.set(entity.id, entity);
    ECSWorld.onEntityAdded.dispatch(entity);
    return entity;
  }

  getEntityById(id: number): IEntity | undefined {
    return this.entities.get(id);
  }

  getAllEntities(): ReadonlyMap<number, IEntity> {
    return this.entities;
  }

  getEntityCount(): number {
    return this.entities.size;
  }

  /** A component whose slot is taken is refused, also when the one in it is disabled. */
  addComp(entity: MaybeEntity, comp: Component | null | undefined): false | undefined {
    if (!isThere(entity)) return false;
    if (!comp || entity[comp.type]) {
      ELog.w('entity:%o  comp:%o', entity, comp);
      return undefined;
    }
    entity.type.push(String(comp.type));
    put(entity, comp.type, comp);
    comp.entityId = entity.id;
    this.updateKinds(entity, comp.type);
    return undefined;
  }

  removeComp(entity: MaybeEntity, type: CompType): boolean {
    if (!isThere(entity)) return false;
    if (entity[type]) {
      removeEleFromArr(entity.type, String(type));
      this.updateKinds(entity, type);
      put(entity, type, undefined);
    } else {
      ELog.w('comp:%o not in this entity :%o', type, entity);
    }
    return true;
  }

  /** The entity leaves all kinds that ask for the component, which stays in its slot. */
  disableComp(entity: MaybeEntity, type: CompType): false | undefined {
    if (!isThere(entity)) return false;
    const comp = entity[type];
    if (!comp) {
      ELog.w('comp is not in entity', entity, type);
      return undefined;
    }
    comp.enabled = false;
    removeEleFromArr(entity.type, String(type));
    this.updateKinds(entity, type);
    return undefined;
  }

  enableComp(entity: MaybeEntity, type: CompType): false | undefined {
    if (!isThere(entity)) return false;
    const comp = entity[type];
    if (!comp || comp.enabled) return undefined;
    comp.enabled = true;
    addEleToArr(entity.type, String(type));
    this.updateKinds(entity, type);
    return undefined;
  }

  /** Nothing also for a disabled component. */
  getComp<Type extends CompType>(entity: MaybeEntity, type: Type): Components[Type] | null {
    if (!isThere(entity)) return null;
    const slots: Partial<Components> = entity;
    const comp = slots[type];
    return comp?.enabled ? comp : null;
  }

  isEnableComp(entity: MaybeEntity, type: CompType): boolean {
    return entity?.[type]?.enabled ?? false;
  }

  /** An empty kind, unless there is one of that key. */
  newKindV2(key: string): IEntity[] {
    const known = this.kinds.get(key);
    if (known) return known;
    for (const type of ECSUtil.keysOf(key)) this.getKindKeysWithCompType(type).push(key);
    const kind: IEntity[] = [];
    this.kinds.set(key, kind);
    return kind;
  }

  /** Those of a kind, now and later: the list changes with the world. */
  getKindByType(key: string): readonly IEntity[] {
    const known = this.kinds.get(key);
    if (known) return known;
    const kind = this.newKindV2(key);
    for (const entity of this.entities.values()) if (ECSUtil.matchTypeV3(entity.type, key)) kind.push(entity);
    return kind;
  }

  getKindKeysWithCompType(type: CompType | string): string[] {
    const name = String(type);
    let keys = this.compKindMap.get(name);
    if (!keys) {
      keys = [];
      this.compKindMap.set(name, keys);
    }
    return keys;
  }

  /** At once; `destroyEntity` of the processer waits for the next frame. */
  destroyEntity(entity: MaybeEntity): void {
    if (!entity || !this.entities.delete(entity.id)) {
      ELog.e('entity is null');
      return;
    }
    for (const [key, kind] of this.kinds) {
      if (removeEleFromArr(kind, entity)) ECSWorld.onEntityRemoveFromKind.dispatch([entity, key]);
    }
    ECSWorld.onEntityDestroy.dispatch([entity, entity.type]);
    delete entity.node;
  }

  destroyEntityById(id: number): void {
    this.destroyEntity(this.entities.get(id));
  }

  destroyAllEntities(): void {
    for (const entity of this.entities.values()) this.destroyEntity(entity);
  }

  /** Takes the place of a system of the same name. */
  addSys<T extends System>(type: SystemClass<T> | null, ...args: Parameters<T['onRegister']>): T | undefined {
    if (!type) {
      ELog.w('sysClass is null');
      return undefined;
    }
    const system = new type(this);
    system.onRegister(...args);
    this.syss.set(type._name, system);
    this.enableSys(type);
    return system;
  }

  getSys(name: string): System | undefined {
    return this.syss.get(name);
  }

  enableSys(type: SystemClass | null): void {
    const system = this.systemOf(type);
    if (!system) return;
    system.enable = true;
    system.onEnable();
  }

  disableSys(type: SystemClass | null): void {
    const system = this.systemOf(type);
    if (!system) return;
    system.onDisable();
    system.enable = false;
  }

  destroySys(name: string): boolean {
    if (!name) ELog.w('system is null');
    this.syss.get(name)?.onDes();
    return this.syss.delete(name);
  }

  destroyAllSys(): void {
    for (const name of this.syss.keys()) this.destroySys(name);
  }

  /** Only the first call counts. */
  startWorld(): void {
    if (this.isStarted) return;
    this.isStarted = true;
    for (const system of this.syss.values()) system.onStart?.();
  }

  startUpdate(): void {
    this.driver?.onStart();
  }

  stop(): void {
    this.destroyAllEntities();
    this.driver?.onStop();
    this.destroyAllSys();
    ECSWorld.onEntityAdded.removeAll();
    ECSWorld.onEntityAddToKind.removeAll();
    ECSWorld.onEntityRemoveFromKind.removeAll();
    ECSWorld.onEntityDestroy.removeAll();
  }

  private systemOf(type: SystemClass | null): System | undefined {
    if (!type) ELog.w('sysClass is null');
    return type ? this.syss.get(type._name) : undefined;
  }

  /** Has an entity join and leave kinds after a change of a component. */
  private updateKinds(entity: IEntity, type: CompType): void {
    for (const key of this.getKindKeysWithCompType(type)) {
      const kind = this.newKindV2(key);
      if (ECSUtil.matchTypeV3(entity.type, key)) {
        if (addEleToArr(kind, entity)) ECSWorld.onEntityAddToKind.dispatch([entity, key]);
      } else if (removeEleFromArr(kind, entity)) {
        ECSWorld.onEntityRemoveFromKind.dispatch([entity, key]);
      }
    }
  }
}

function isThere(entity: MaybeEntity): entity is IEntity {
  if (!entity) ELog.i('entity is null');
  return Boolean(entity);
}

function put<Type extends CompType>(
  slots: Partial<Components>,
  type: Type,
  comp: Partial<Components>[Type],
): void {
  slots[type] = comp;
}
