/** Width of a bar that shows how much is there of all; empty when there is nothing to have. */
export const barWidth = (now: number, all: number, full: number): number =>
  full * Math.min(1, Math.round((100 * now) / all) / 100 || 0);
