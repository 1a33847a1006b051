/** A place with gear that can be strengthened at all. */
export interface ForgePlace {
  readonly pos: number;
  readonly level: number;
  /** Another level can be paid for now. */
  readonly isReady: boolean;
}

/**
 * The place to strengthen next: the lowest one that is ready, if there is such a one, first among those that belong
 * together with the last one.
 */
export function nextPlace(
  places: readonly ForgePlace[],
  groups: readonly (readonly number[])[],
  last: number | undefined,
): number | undefined {
  const ready = places.filter(({ isReady }) => isReady);
  const candidates = ready.length > 0 ? ready : places;
  const lowestOf = (positions: readonly number[]): number | undefined => {
    const there = positions.flatMap((pos) => candidates.find((place) => place.pos === pos) ?? []);
    const lowest = Math.min(...there.map(({ level }) => level));
    return there.find(({ level }) => level === lowest)?.pos;
  };
  const own = groups.find((group) => last !== undefined && group.includes(last)) ?? groups[0];
  return lowestOf(own ?? []) ?? lowestOf(groups.flat());
}
