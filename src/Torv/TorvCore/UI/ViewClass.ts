import type { UIBaseComp } from './UIBaseComp';

/** A class of views. */
export interface ViewClass<V extends UIBaseComp = UIBaseComp> {
  new (): V;
  /** Key of the class in the UI manager. */
  typeKey?: string;
  /** The usual way to give the key. */
  readonly _name?: string;
  /** Files that are loaded before the first view is built, its layout first. */
  readonly ress?: readonly string[];
}

/** The key of a class. One that only inherits a `typeKey` goes by its own `_name`. */
export function typeKeyOf(type: ViewClass): string | undefined {
  const isRenamed = Object.hasOwn(type, '_name') && !Object.hasOwn(type, 'typeKey');
  return isRenamed ? type._name : (type.typeKey ?? type._name);
}
