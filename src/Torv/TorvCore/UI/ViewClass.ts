import type { UIBaseComp } from './UIBaseComp';

/** The typed root of a layout. */
interface LayoutClass<L> {
  new (): L;
  readonly files: readonly string[];
}

/** A class of views. */
export interface ViewClass<V extends UIBaseComp = UIBaseComp> {
  new (): V;
  /** Key of the class in the UI manager. */
  typeKey?: string;
  /** The usual way to give the key. */
  readonly _name?: string;
  /** Becomes the view's root before `onInit`. The files that it names are loaded before. */
  readonly layout?: LayoutClass<V['ui']>;
  /** What code needs besides, before the view is built: files that the layout doesn't name. */
  readonly ress?: readonly string[];
}

/** The key of a class. One that only inherits a `typeKey` goes by its own `_name`. */
export function typeKeyOf(type: ViewClass): string | undefined {
  const isRenamed = Object.hasOwn(type, '_name') && !Object.hasOwn(type, 'typeKey');
  return isRenamed ? type._name : (type.typeKey ?? type._name);
}
