export type TimeOut = ReturnType<typeof setTimeout>;

/** A function that runs its action less often than it is called; returns the result of the last run. */
export interface Limited<A extends unknown[], R> {
  (...args: A): R | undefined;
  /** Drops the run that is pending. */
  cancel(): void;
}

let intervalId = 0;
/** The time-out that is armed for each interval. */
const intervalObj = new Map<number, TimeOut>();

export function setTimeOut(action: () => void, ms: number): TimeOut {
  return setTimeout(action, ms);
}

export function clearTimeOut(handle: TimeOut | undefined): void {
  clearTimeout(handle);
}

/** Repeats until `clearInterval`, also after a failing run; the next time-out is armed before the action runs. */
export function setInterval(action: () => void, ms: number): number {
  const id = ++intervalId;
  arm();
  return id;

  function arm(): void {
    intervalObj.set(
      id,
      setTimeout(() => {
        arm();
        action();
      }, ms),
    );
  }
}

export function clearInterval(id: number | undefined): void {
  if (id === undefined) return;
  clearTimeout(intervalObj.get(id));
  intervalObj.delete(id);
}

export function delay<A extends unknown[]>(action: (...args: A) => void, ms: number, ...args: A): TimeOut {
  return setTimeout(action, ms, ...args);
}

/**
 * At most one run in `wait` ms: at the first call, or, without `leading`, at the end of the time that the first
 * call opens, with the arguments of the latest one.
 */
export function throttle<A extends unknown[], R>(
  action: (...args: A) => R,
  wait: number,
  leading = true,
): Limited<A, R> {
  let lastRun = 0;
  let pending: TimeOut | undefined;
  let latest: A | undefined;
  let result: R | undefined;

  function throttled(...args: A): R | undefined {
    const now = Date.now();
    if (lastRun === 0 && !leading) lastRun = now;
    const remaining = wait - (now - lastRun);
    latest = args;
    if (remaining <= 0 || remaining > wait) {
      clearTimeout(pending);
      pending = undefined;
      lastRun = now;
      result = action(...args);
    } else if (!pending && !leading) {
      pending = setTimeout(() => {
        pending = undefined;
        lastRun = 0;
        if (latest) result = action(...latest);
      }, remaining);
    }
    return result;
  }

  throttled.cancel = () => {
    clearTimeout(pending);
    pending = undefined;
    lastRun = 0;
    latest = undefined;
  };
  return throttled;
}

/** One run, `wait` ms after the last call; with `immediate` at the first call of each such series instead. */
export function debounce<A extends unknown[], R>(
  action: (...args: A) => R,
  wait: number,
  immediate = false,
): Limited<A, R> {
  let pending: TimeOut | undefined;
  let result: R | undefined;

  function debounced(...args: A): R | undefined {
    const isFirst = pending === undefined;
    clearTimeout(pending);
    pending = setTimeout(() => {
      pending = undefined;
      if (!immediate) result = action(...args);
    }, wait);
    if (immediate && isFirst) result = action(...args);
    return result;
  }

  debounced.cancel = () => {
    clearTimeout(pending);
    pending = undefined;
  };
  return debounced;
}
