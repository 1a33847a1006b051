/** The keys that are needed so that straight lines between them stay within `tolerance` of all others. */
export function thin(
  times: readonly number[],
  values: readonly (readonly number[])[],
  tolerance: number,
): number[] {
  const last = times.length - 1;
  const kept = [0];
  split(0, last);
  if (last > 0) kept.push(last);
  const first = values[0] ?? [];
  return values.every((value) => value.every((x, i) => Math.abs(x - (first[i] ?? 0)) < tolerance / 4))
    ? [0]
    : kept;

  function split(from: number, to: number): void {
    let worst = tolerance;
    let at = 0;
    const span = (times[to] ?? 0) - (times[from] ?? 0);
    for (let i = from + 1; i < to; i++) {
      const share = ((times[i] ?? 0) - (times[from] ?? 0)) / span;
      for (const [k, value] of (values[i] ?? []).entries()) {
        const a = values[from]?.[k] ?? 0;
        const off = Math.abs(value - a - ((values[to]?.[k] ?? 0) - a) * share);
        if (off > worst) {
          worst = off;
          at = i;
        }
      }
    }
    if (at === 0) return;
    split(from, at);
    kept.push(at);
    split(at, to);
  }
}
