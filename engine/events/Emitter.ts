import { call, type Handler } from './call';

export const pointerKinds = [
  'down',
  'move',
  'up',
  'out',
  'click',
  'doubleClick',
  'dragStart',
  'dragMove',
  'dragEnd',
] as const;
export type PointerKind = (typeof pointerKinds)[number];

/** What can be listened to; features may add texts of their own. */
export type EventKind =
  | PointerKind
  | 'resize'
  | 'complete'
  | 'change'
  | 'render'
  | 'link'
  | 'input'
  | 'focus'
  | 'blur'
  | 'enter'
  | 'error'
  | 'visibility'
  | 'typing'
  | 'pointerLeave'
  | 'keyDown'
  | 'keyUp'
  | 'afterDraw'
  | (string & {});

interface Listener {
  readonly handler: Handler;
  readonly owner: object;
  args: readonly unknown[];
  once: boolean;
  removed: boolean;
}

const noArgs: readonly unknown[] = [];

/** Keeps listeners and runs them. A listener is its kind, handler and owner: adding it again keeps one. */
export class Emitter {
  /** Lists are replaced, never changed, so that a dispatch under way keeps its own. */
  private listeners: Map<EventKind, readonly Listener[]> | null = null;

  on(kind: EventKind, handler: Handler, owner: object, args: readonly unknown[] = noArgs): void {
    this.listen(kind, handler, owner, args, false);
  }

  once(kind: EventKind, handler: Handler, owner: object, args: readonly unknown[] = noArgs): void {
    this.listen(kind, handler, owner, args, true);
  }

  off(kind: EventKind, handler: Handler, owner: object): void {
    const list = this.listeners?.get(kind);
    const listener = list?.find((one) => one.handler === handler && one.owner === owner);
    if (list && listener) this.forget(kind, list, listener);
  }

  /** Removes all listeners, or all of one kind, whoever added them. */
  offAll(kind?: EventKind): void {
    if (!this.listeners) return;
    for (const [key, list] of this.listeners) {
      if (kind !== undefined && key !== kind) continue;
      for (const listener of list) listener.removed = true;
      this.listeners.delete(key);
    }
  }

  has(kind: EventKind): boolean {
    return this.listeners?.has(kind) ?? false;
  }

  /** Runs the listeners of a kind in the order in which they were added; the event comes last. */
  emit(kind: EventKind, event?: unknown): void {
    const list = this.listeners?.get(kind);
    if (!list) return;
    for (const listener of list) {
      if (listener.removed) continue;
      if (listener.once) this.off(kind, listener.handler, listener.owner);
      const args = event === undefined ? listener.args : [...listener.args, event];
      call(listener.owner, listener.handler, args);
    }
  }

  private listen(
    kind: EventKind,
    handler: Handler,
    owner: object,
    args: readonly unknown[],
    once: boolean,
  ): void {
    this.listeners ??= new Map();
    const list = this.listeners.get(kind);
    const same = list?.find((one) => one.handler === handler && one.owner === owner);
    if (same) {
      same.args = args;
      same.once = once;
    } else {
      const listener = { handler, owner, args, once, removed: false };
      this.listeners.set(kind, list ? [...list, listener] : [listener]);
    }
  }

  private forget(kind: EventKind, list: readonly Listener[], listener: Listener): void {
    listener.removed = true;
    if (list.length === 1) this.listeners?.delete(kind);
    else
      this.listeners?.set(
        kind,
        list.filter((one) => one !== listener),
      );
  }
}
