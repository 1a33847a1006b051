/** Any function; what it is called with is settled between those who raise and those who listen. */
export type Listener = (...args: never[]) => void;

interface Entry {
  readonly listener: Listener;
  readonly owner: object | undefined;
  once: boolean;
  gone: boolean;
}

/**
 * The rules that the event buses and signals share. Listeners run at once, in the order of adding. The same
 * listener and owner count once. One that is removed during a run is no longer called, one that is added waits
 * for the next run. An error of one counts as uncaught, and the others still run.
 */
export class Listeners {
  #entries: readonly Entry[] = [];

  get size(): number {
    return this.#entries.length;
  }

  add(listener: Listener, owner?: object | null, once = false): void {
    const known = this.#find(listener, owner ?? undefined);
    if (known) known.once &&= once;
    else this.#entries = [...this.#entries, { listener, owner: owner ?? undefined, once, gone: false }];
  }

  has(listener: Listener, owner?: object | null): boolean {
    return this.#find(listener, owner ?? undefined) !== undefined;
  }

  /** Without an owner, removes the listener for every owner. */
  remove(listener: Listener, owner?: object | null): void {
    this.#drop((entry) => entry.listener === listener && (!owner || entry.owner === owner));
  }

  clear(): void {
    this.#drop(() => true);
  }

  run(name: string, args: readonly unknown[]): void {
    for (const entry of this.#entries) {
      if (entry.gone) continue;
      if (entry.once) this.#drop((other) => other === entry);
      try {
        Reflect.apply(entry.listener, entry.owner, args);
      } catch (error) {
        ELog.e(`${entry.owner?.constructor?.name ?? 'A listener'} failed in "${name}"`);
        reportError(error);
      }
    }
  }

  #find(listener: Listener, owner: object | undefined): Entry | undefined {
    return this.#entries.find((entry) => entry.listener === listener && entry.owner === owner);
  }

  #drop(isGone: (entry: Entry) => boolean): void {
    this.#entries = this.#entries.filter((entry) => {
      if (isGone(entry)) entry.gone = true;
      return !entry.gone;
    });
  }
}
