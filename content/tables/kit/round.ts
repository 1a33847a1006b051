/** A goal that is easy to read: at most two digits before its zeros. */
export function round(count: number): number {
  const unit = 10 ** Math.max(0, Math.floor(Math.log10(count)) - 1);
  return Math.floor(count / unit) * unit;
}

/** As players write it: 120000 is 12万. */
export const inWords = (count: number): string => (count >= 10_000 ? `${count / 10_000}万` : String(count));
