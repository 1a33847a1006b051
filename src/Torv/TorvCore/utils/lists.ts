export function swapArrayElements(list: unknown[], a: number, b: number): void {
  [list[a], list[b]] = [list[b], list[a]];
}

/** Cuts a longer list in place and returns it; returns nothing for one that fits. */
export function createMaxLengthArray<T>(max: number, list: T[]): T[] | undefined {
  if (list.length <= max) return undefined;
  list.length = max;
  return list;
}

/** The first of equal elements, by strict equality. */
export function uniq<T>(list: readonly T[]): T[] {
  return list.filter((element, i) => list.indexOf(element) === i);
}

/** Removes the first occurrence; true when there was one. */
export function removeEleFromArr<T>(list: T[], element: T): boolean {
  const index = list.indexOf(element);
  if (index >= 0) list.splice(index, 1);
  return index >= 0;
}

/** Appends what the list does not hold yet; true when it did so. */
export function addEleToArr<T>(list: T[] | null | undefined, element: T): boolean {
  if (!list || list.includes(element)) return false;
  list.push(element);
  return true;
}

/** The first of the elements with the same text, so that 1 and "1" are one. */
export function distinct<T>(list: readonly T[]): T[] {
  const texts = new Set<string>();
  return list.filter((element) => texts.size < texts.add(String(element)).size);
}

/** The first of identical elements. */
export function distinctBySet<T>(list: readonly T[]): T[] {
  return [...new Set(list)];
}

export function concatAndDistinct<T>(a: readonly T[], b: readonly T[]): T[] {
  return distinct([...a, ...b]);
}
