import { PNG } from 'pngjs';

/** Mean difference of two PNG pictures of one size, 0 to 1. */
export function differenceOf(one: Buffer, other: Buffer): number {
  const a = PNG.sync.read(one).data;
  const b = PNG.sync.read(other).data;
  if (a.length !== b.length) return 1;
  let sum = 0;
  for (let i = 0; i < a.length; i++) sum += Math.abs((a[i] ?? 0) - (b[i] ?? 0));
  return sum / a.length / 255;
}
