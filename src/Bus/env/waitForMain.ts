/** What the main part publishes as `appMain`. */
export interface MainEntry {
  startUp(): Promise<void>;
}

const interval = 50;
const limit = 30_000;

/**
 * Looks for the main part's entry, from the first `check` on every 50 ms; fails 30 s after it. That is when the scripts
 * have arrived, however long they were on the way.
 */
export function waitForMain(
  onFound: (entry: MainEntry) => void,
  onFailure: (error: unknown) => void,
): { check(): void; fail(error: unknown): void } {
  let next: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  let timeOut: ReturnType<typeof setTimeout> | undefined;

  function check(): void {
    clearTimeout(next);
    if (isOver) return;
    timeOut ??= setTimeout(() => fail(new Error(`nothing after ${limit} ms`)), limit);
    const entry: MainEntry | undefined = Reflect.get(globalThis, 'appMain');
    if (!entry) {
      next = setTimeout(check, interval);
      return;
    }
    end();
    onFound(entry);
  }

  function fail(error: unknown): void {
    if (isOver) return;
    end();
    onFailure(error);
  }

  function end(): void {
    isOver = true;
    clearTimeout(timeOut);
    clearTimeout(next);
  }

  return { check, fail };
}
