/** What shows how long a fight may take. */
interface Clock {
  /** Settles when the time is up. */
  startClock(seconds: number): Promise<void>;
  stopClock(): void;
}

/** Plays a report until the last blow, or until the time is up. `start` returns false when no fight waits for it. */
export async function playOut(
  start: (end: () => void) => boolean,
  clock: Clock | null,
  seconds: number,
): Promise<void> {
  const replay = new Promise<void>((end) => {
    if (!start(end)) end();
  });
  await Promise.race([replay, clock?.startClock(seconds) ?? replay]);
  clock?.stopClock();
}
