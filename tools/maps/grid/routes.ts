import { BORN_P_ID } from '#src/Bus/MapModule/pointIds';
import { Finder } from '../../../src/Torv/TorvEngine/Map/Finder';
import {
  getClientPosByMapPos,
  idsOf,
  type MapFile,
  type MapPoint,
  make2dMapData,
  wallId,
} from '../../../src/Torv/TorvEngine/Map/MapFile';

/**
 * Puts walls into the gaps between things that nobody gets to. Whoever is sent there stops at the nearest place
 * instead of walking through what is in the way.
 */
export function closeGaps(file: MapFile, kindOf: (id: number) => number): MapFile {
  const [birth] = file.itemData[BORN_P_ID] ?? [];
  if (!birth) return file;
  const data = make2dMapData(file, kindOf);
  const within = reachable(new Finder({ data }), birth);
  const gaps = data.flatMap((column, x) =>
    column.flatMap((cell, y) => (cell === 0 && !within.has(keyOf({ x, y })) ? [{ x, y }] : [])),
  );
  const walls = [...(file.itemData[wallId] ?? []), ...gaps];
  return { ...file, itemData: { ...file.itemData, [wallId]: walls } };
}

/** Points, as "44101 at 12, 30", that nobody gets to from where he enters or from the point before. */
export function closedPoints(file: MapFile, kindOf: (id: number) => number): string[] {
  const finder = new Finder({ data: make2dMapData(file, kindOf) });
  const stops = idsOf(file).flatMap((id) =>
    id === wallId ? [] : (file.itemData[id] ?? []).map((cell) => ({ id, ...cell })),
  );
  const birth = stops.find(({ id }) => id === BORN_P_ID);
  if (!birth) return [`${BORN_P_ID}, which is missing`];
  const within = reachable(finder, birth);
  return stops.flatMap((stop, i) => {
    const before = stops[i - 1];
    const next = before && kindOf(before.id) === kindOf(stop.id) ? before : birth;
    const open = within.has(keyOf(stop)) && leads(finder, birth, stop) && leads(finder, next, stop);
    return open ? [] : [`${stop.id} at ${stop.x}, ${stop.y}`];
  });
}

function leads(finder: Finder, from: MapPoint, to: MapPoint): boolean {
  if (from.x === to.x && from.y === to.y) return true;
  const goal = getClientPosByMapPos(to);
  const last = finder.onFindPath(getClientPosByMapPos(from), goal)?.at(-1);
  return last?.x === goal.x && last.y === goal.y;
}

const keyOf = ({ x, y }: MapPoint): string => `${x},${y}`;

/** All cells that are joined to one. */
function reachable(finder: Finder, start: MapPoint): Set<string> {
  const found = new Set([keyOf(start)]);
  const waiting = [start];
  for (let cell = waiting.pop(); cell; cell = waiting.pop()) {
    for (const [dx, dy] of [
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ] as const) {
      const next = { x: cell.x + dx, y: cell.y + dy };
      if (found.has(keyOf(next)) || !finder.isCanReachByIndex(next.x, next.y)) continue;
      found.add(keyOf(next));
      waiting.push(next);
    }
  }
  return found;
}
