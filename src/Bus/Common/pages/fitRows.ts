import type { List } from '#engine';

/** Makes a list as high as its rows, so many at most; the others scroll. */
export function fitRows(list: List, most: number): void {
  const { length, repeatX, cellHeight, gapY } = list;
  const rows = Math.min(most, Math.ceil(length / repeatX));
  list.height = Math.max(0, rows * (cellHeight + gapY) - gapY);
}
