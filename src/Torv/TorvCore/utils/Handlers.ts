type Callback = (...args: never[]) => void;

/**
 * Callbacks that run one after the other; arguments bound to one come before the values of a run. An error of one
 * counts as uncaught, and the others still run.
 */
export class Handlers {
  #callbacks: readonly Callback[] = [];

  static create(): Handlers {
    return new Handlers();
  }

  add(callback: Callback): void {
    this.#callbacks = [...this.#callbacks, callback];
  }

  remove(callback: Callback): void {
    this.#callbacks = this.#callbacks.filter((other) => other !== callback);
  }

  run(...values: unknown[]): void {
    for (const callback of this.#callbacks) {
      try {
        Reflect.apply(callback, undefined, values);
      } catch (error) {
        reportError(error);
      }
    }
  }
}
