import { modes, type RowsOf } from './modes';

export interface Sources {
  readonly rowsOf: RowsOf;
  /** Ids of a map's points, once for each cell; undefined when there is no such map. */
  pointsOf(map: number): readonly number[] | undefined;
}

/** What fights of the tables look for on their maps and do not find, each with the first row that misses it. */
export function missingPoints({ rowsOf, pointsOf }: Sources): string[] {
  const lacks = new Map<string, string>();
  for (const { row, map, needs } of modes.flatMap((mode) => mode(rowsOf))) {
    const points = map === undefined ? undefined : pointsOf(map);
    if (!points) continue;
    for (const [id, cells] of needs) {
      const found = points.filter((point) => point === id).length;
      const lack = `map ${map} has ${found} of ${cells} cells of point ${id}`;
      if (found < cells && !lacks.has(lack)) lacks.set(lack, row);
    }
  }
  return [...lacks].map(([lack, row]) => `${row}: ${lack}`);
}
