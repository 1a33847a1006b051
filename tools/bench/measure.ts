/** What a page under measurement offers; each call gives milliseconds. */
export type Measurements = Readonly<Record<string, () => number | Promise<number>>>;

declare global {
  interface Window {
    measurements?: Measurements;
  }
}

/** Mean script time of a step over many. */
export function timeOf(steps: number, step: (index: number) => void): number {
  const start = performance.now();
  for (let i = 0; i < steps; i++) step(i);
  return (performance.now() - start) / steps;
}
