/** A method of any shape; its arguments are given where it is registered or called. */
export type Handler = (...args: never[]) => void;

/** Calls a method on its owner. An error counts as uncaught, but those after it still run. */
export function call(owner: object, method: Handler, args: readonly unknown[]): void {
  try {
    Reflect.apply(method, owner, args);
  } catch (error) {
    reportError(error);
  }
}

/** Class of an object, for log lines. */
export function nameOf(owner: object): string {
  return typeof owner === 'function' ? owner.name : (owner.constructor?.name ?? 'object');
}
