/** Id of a row that belongs to a class and one of its levels or tiers. */
export function tierId(classId: number, tier: number): number {
  return classId * 10000 + tier;
}
