/** Keys of an object that can be written: neither read-only nor a method. */
type WritableKey<T> = {
  [K in keyof T]-?: T[K] extends (...args: never[]) => unknown
    ? never
    : Same<{ [P in K]: T[K] }, { readonly [P in K]: T[K] }> extends true
      ? never
      : K;
}[keyof T];

type Same<A, B> = (<T>() => T extends A ? 1 : 2) extends <T>() => T extends B ? 1 : 2 ? true : false;

/** Some of an object's properties, as code may write them. */
export type Props<T> = { readonly [K in WritableKey<T>]?: T[K] };

/** Writes several properties at once, and returns the target; what is undefined stays as it is. */
export function set<T extends object>(target: T, props: Props<NoInfer<T>>): T {
  for (const [key, value] of Object.entries(props)) {
    if (value !== undefined) Reflect.set(target, key, value, target);
  }
  return target;
}
