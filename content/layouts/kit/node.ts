import type * as engine from '#engine';
import type { ControlKind, LayoutNode, LayoutPath, LayoutScript, LayoutValue } from '#engine';

type Control<K extends ControlKind> = InstanceType<(typeof engine)[K]>;

/** Keys of `T` that can be written. */
type Writable<T> = {
  [K in keyof T]-?: (<X>() => X extends Pick<T, K> ? 1 : 2) extends <X>() => X extends Readonly<Pick<T, K>>
    ? 1
    : 2
    ? never
    : K;
}[keyof T];

/** How a property's value stands in a layout file; `never` for what can't stand there. */
type InLayout<V> = V extends string | number | boolean | null
  ? V
  : V extends readonly (string | number)[]
    ? V
    : V extends engine.Node
      ? { readonly ref: string }
      : V extends engine.Rect
        ? V
        : never;

type Settable<N> = {
  readonly [K in Writable<N> as K extends 'name' | 'parent' | 'onStage' | 'destroyed'
    ? never
    : [InLayout<N[K]>] extends [never]
      ? never
      : K]?: InLayout<N[K]>;
};

/** Objects that belong to a control, such as the style of its text; each key can be set. */
type WithParts<N> = {
  readonly [K in keyof N as K extends 'style' | 'labelStyle' ? K : never]?: Partial<N[K]>;
};

/** What a layout can set on every node, whatever its kind. */
export interface Common {
  /** For look-ups; the reference, when it isn't given. */
  readonly name?: string;
  /** Registered class in place of the plain kind. */
  readonly class?: string;
  readonly scripts?: readonly LayoutScript[];
}

/** What a layout can set on a control. */
export type Props<K extends ControlKind> = Common & Settable<Control<K>> & WithParts<Control<K>>;

/** Where a node stands and how large it is. */
export type Place = Props<'Box'>;

/** Fills its parent. */
export const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/** In the middle of its parent. */
export const middle = { centerX: 0, centerY: 0 } as const;

/** A node of a plain kind. `ref` is its field in the view, '' when code doesn't need it. */
export function node<K extends ControlKind>(
  kind: K,
  ref: string,
  props: Props<K>,
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return make(kind, ref, props, children);
}

/** Another layout, placed here as an instance of its own. */
export function placed(ref: string, path: LayoutPath, props: Place = {}): LayoutNode {
  return make(path, ref, props, []);
}

/** What is held within the range that other properties set; written after them. */
const dependent = ['index', 'value', 'selectedIndex'];

function make(
  kind: LayoutNode['kind'],
  ref: string,
  { name = ref, class: type, scripts, ...rest }: Common,
  children: readonly LayoutNode[],
): LayoutNode {
  const isDependent = (key: string) => Number(dependent.includes(key));
  const props = Object.fromEntries(
    Object.entries<LayoutValue>(rest).sort(([a], [b]) => isDependent(a) - isDependent(b)),
  );
  return {
    kind,
    ...(ref && { ref }),
    ...(name && { name }),
    ...(type && { class: type }),
    ...(Object.keys(props).length > 0 && { props }),
    ...(scripts && { scripts }),
    ...(children.length > 0 && { children }),
  };
}
