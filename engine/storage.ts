/** Texts that outlive the page; when the browser refuses to keep them, they live until it closes. */
export interface Storage {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
}

const kept = new Map<string, string>();

/** The browser's storage; touching it throws where it is refused. */
function attempt<T>(use: (store: globalThis.Storage) => T, otherwise: T): T {
  try {
    return use(window.localStorage);
  } catch {
    return otherwise;
  }
}

export const storage: Storage = {
  get: (key) => kept.get(key) ?? attempt((store) => store.getItem(key), null),
  set: (key, text) => {
    const stored = attempt((store) => {
      store.setItem(key, text);
      return true;
    }, false);
    if (stored) kept.delete(key);
    else kept.set(key, text);
  },
  remove: (key) => {
    kept.delete(key);
    attempt((store) => store.removeItem(key), undefined);
  },
};
