import { Listeners } from './Listeners';

/** One event with its own type of value, kept by whoever raises it. */
export class Signal<T = void> {
  readonly #listeners = new Listeners();

  /** `name` shows in the log when a listener fails. */
  constructor(readonly name = 'signal') {}

  add(listener: (value: T) => void, owner?: object): void {
    this.#listeners.add(listener, owner);
  }

  /** Hears the next value only. */
  addOnce(listener: (value: T) => void, owner?: object): void {
    this.#listeners.add(listener, owner, true);
  }

  /** Without an owner, removes the listener for every owner. */
  remove(listener: (value: T) => void, owner?: object): void {
    this.#listeners.remove(listener, owner);
  }

  removeAll(): void {
    this.#listeners.clear();
  }

  has(listener: (value: T) => void, owner?: object): boolean {
    return this.#listeners.has(listener, owner);
  }

  dispatch(value: T): void {
    this.#listeners.run(this.name, [value]);
  }
}
