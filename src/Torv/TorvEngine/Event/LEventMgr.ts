import { type Listener, Listeners } from './Listeners';

/** Passes named events to whoever listens. */
export class LEventMgr {
  readonly #events = new Map<string, Listeners>();

  on(name: string, listener: Listener, caller?: object | null): void {
    this.#listenersOf(name).add(listener, caller);
  }

  /** Hears the next event of the name only. */
  once(name: string, listener: Listener, caller?: object | null): void {
    this.#listenersOf(name).add(listener, caller, true);
  }

  /** Without a caller the listener goes for every caller, without a listener all of the name go. */
  off(name: string, listener?: Listener | null, caller?: object | null): void {
    if (listener) this.#events.get(name)?.remove(listener, caller);
    else this.offAll(name);
  }

  offAll(name: string): void {
    this.#events.get(name)?.clear();
  }

  /** Listeners get the data as their argument; events carry one value as a rule. */
  event(name: string, ...data: unknown[]): void {
    this.#events.get(name)?.run(name, data);
  }

  #listenersOf(name: string): Listeners {
    let listeners = this.#events.get(name);
    if (!listeners) {
      listeners = new Listeners();
      this.#events.set(name, listeners);
    }
    return listeners;
  }
}
