import { isArr, isObj } from '../utils/TypeUtil';

/**
 * Copies a reply into a model: the model's own fields drive it, its records and lists stay the same objects.
 * A list takes the reply's length; a scalar that the reply did not carry keeps its value.
 */
export function reflect(target: object | null | undefined, source: object | null | undefined): void {
  if (!target || !source) return;
  for (const name of Object.keys(target)) {
    const held: unknown = Reflect.get(target, name);
    const value: unknown = Reflect.get(source, name);
    if (isArr(held)) {
      if (isArr(value)) reflectList(held, value);
    } else if (isObj(held)) {
      if (isObj(value)) reflect(held, value);
    } else if (held !== null && Object.hasOwn(source, name)) {
      Reflect.set(target, name, value);
    }
  }
}

function reflectList(target: unknown[], source: readonly unknown[]): void {
  target.length = Math.min(target.length, source.length);
  for (const [index, value] of source.entries()) {
    const held = target[index];
    if (isObj(held) && isObj(value)) reflect(held, value);
    else target[index] = isObj(value) && !isArr(value) ? { ...value } : value;
  }
}
