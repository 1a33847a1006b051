/** Components by their type key; the file of a component declares its own line. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by those who add components
export interface Components {}

export type CompType = keyof Components;
export type Component = Components[CompType];

/** Key of the display node, which is a component of its entity. */
export const NODE = 'node';

/** Whoever or whatever is in the world: a number, and one slot for each component. */
export interface IEntity extends Partial<Components> {
  readonly id: number;
  /** Keys of the enabled components as texts, in the order of adding. */
  readonly type: string[];
}

/** What every component carries. */
export class BaseComp<Type = unknown> {
  /** A disabled component keeps its slot, but counts as missing. */
  enabled = true;
  /** 0 until an entity has it. */
  entityId = 0;

  constructor(readonly type: Type) {}
}

/** For components that are plain records. */
export function getBaseComp<Type>(type: Type): BaseComp<Type> {
  return { ...new BaseComp(type) };
}

/** Makes an object a component of its own, as new. */
export function initBaseComp<T extends object, Type>(object: T, type: Type): T & BaseComp<Type> {
  return Object.assign(object, getBaseComp(type));
}
