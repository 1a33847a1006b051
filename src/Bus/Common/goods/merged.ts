import type { Pairs } from '#src/Its/Goods';

/** The same amounts with each thing once. */
export function merged(pairs: Pairs): Pairs {
  const sums = new Map<number, number>();
  for (const [id, amount] of pairs) sums.set(id, (sums.get(id) ?? 0) + amount);
  return [...sums];
}
