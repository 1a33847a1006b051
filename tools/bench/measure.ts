/** What a page under measurement offers; each call does its work and answers in how many equal steps. */
export type Measurements = Readonly<Record<string, () => number | Promise<number>>>;

declare global {
  interface Window {
    measurements?: Measurements;
  }
}

export function repeat(steps: number, step: (index: number) => void): number {
  for (let i = 0; i < steps; i++) step(i);
  return steps;
}
