/** What items are sorted by: first and second key, the highest first. */
export type SortKeys = readonly [number, number];

/**
 * Sorts ids in place by the keys of their items. Equal items keep no order of their own: theirs follows from the gaps
 * of the sort, so that each device shows them alike.
 */
export function sortItems(ids: number[], keysOf: (id: number) => SortKeys): number[] {
  const isBefore = (a: number, b: number): boolean => {
    const [first, second] = keysOf(a);
    const [otherFirst, otherSecond] = keysOf(b);
    return first === otherFirst ? second > otherSecond : first > otherFirst;
  };
  for (let gap = Math.ceil(ids.length / 2); gap > 0; gap = Math.floor(gap / 2)) {
    for (let i = gap; i < ids.length; i++) {
      const id = ids[i] as number;
      let place = i;
      for (; place >= gap && isBefore(id, ids[place - gap] as number); place -= gap) {
        ids[place] = ids[place - gap] as number;
      }
      ids[place] = id;
    }
  }
  return ids;
}
