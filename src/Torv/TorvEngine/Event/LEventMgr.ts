import { type Listener, Listeners } from '../../TorvCore/utils/Listeners';

/** Events by name, with the value that each carries; `undefined` for none, `unknown` where only the callers know. */
type AnyEvents = Readonly<Record<string, unknown>>;
type NameIn<Events> = keyof Events & string;
export type ListenerOf<Value> = unknown extends Value ? Listener : (value: Value) => void;
/** The arguments that an event takes and hands on. */
export type DataOf<Value> = unknown extends Value
  ? unknown[]
  : [Value] extends [undefined]
    ? []
    : [value: Value];

/** Passes named events to whoever listens. */
export class LEventMgr<Events extends object = AnyEvents> {
  readonly #events = new Map<string, Listeners>();

  on<N extends NameIn<Events>>(name: N, listener: ListenerOf<Events[N]>, caller?: object | null): void {
    this.#listenersOf(name).add(listener, caller);
  }

  /** Hears the next event of the name only. */
  once<N extends NameIn<Events>>(name: N, listener: ListenerOf<Events[N]>, caller?: object | null): void {
    this.#listenersOf(name).add(listener, caller, true);
  }

  /** Without a caller the listener goes for every caller, without a listener all of the name go. */
  off<N extends NameIn<Events>>(
    name: N,
    listener?: ListenerOf<Events[N]> | null,
    caller?: object | null,
  ): void {
    if (listener) this.#events.get(name)?.remove(listener, caller);
    else this.offAll(name);
  }

  offAll(name: NameIn<Events>): void {
    this.#events.get(name)?.clear();
  }

  /** Calls the listeners at once, with the value that the event carries. */
  event<N extends NameIn<Events>>(name: N, ...data: DataOf<Events[N]>): void {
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
