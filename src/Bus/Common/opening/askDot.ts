/** Says whether something waits, or how many things, by its result or later through `report`. */
export type DotQuery = (report: (answer: unknown) => void) => unknown;

/** Asks a feature for a red dot, whichever way it answers. One that fails shows none. */
export function askDot(query: DotQuery, show: (isShown: boolean) => void): void {
  const report = (answer: unknown): void => show(Boolean(answer));
  try {
    const answer = query(report);
    if (typeof answer === 'boolean' || typeof answer === 'number') report(answer);
  } catch (error) {
    reportError(error);
  }
}
