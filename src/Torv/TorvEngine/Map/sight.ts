import type { IPos } from './MapFile';

/** Whether a cell can be walked on. */
type IsFree = (x: number, y: number) => boolean;

const minus = (a: IPos, b: IPos): IPos => ({ x: a.x - b.x, y: a.y - b.y });

/** Leaves out the cells of a route that a straight walk passes anyway, and its first one. */
export function floyd(path: readonly IPos[], isFree: IsFree): IPos[] {
  const corners = path.filter((cell, i) => {
    const before = path[i - 1];
    const after = path[i + 1];
    if (!before || !after) return true;
    const [come, go] = [minus(cell, before), minus(after, cell)];
    return come.x !== go.x || come.y !== go.y;
  });
  for (let i = corners.length - 1; i > 1; i--) {
    const to = corners[i];
    const from = corners.findIndex((cell, j) => to && j < i - 1 && !hasBarrier(to, cell, isFree));
    if (from < 0) continue;
    corners.splice(from + 1, i - from - 1);
    i = from + 1;
  }
  return corners.length > 1 ? corners.slice(1) : corners;
}

/** Whether the line between the centres of two cells, the later one first, meets a blocked cell. */
export function hasBarrier(p1: IPos, p2: IPos, isFree: IsFree): boolean {
  const { x: dx, y: dy } = minus(p1, p2);
  if (dx === 0 && dy === 0) return false;
  const c1 = { x: p1.x + 0.5, y: p1.y + 0.5 };
  const c2 = { x: p2.x + 0.5, y: p2.y + 0.5 };
  const a = (c1.y - c2.y) / (c1.x - c2.x);
  const b = c1.y - a * c1.x;
  if (Math.abs(dx) > Math.abs(dy)) {
    const last = Math.max(p1.x, p2.x);
    for (let u = Math.min(p1.x, p2.x) + 1; u <= last; u++) {
      if (existBarrierOnLine(u, dy === 0 ? c1.y : a * u + b, isFree)) return true;
    }
    return false;
  }
  const last = Math.max(p1.y, p2.y);
  for (let u = Math.min(p1.y, p2.y) + 1; u <= last; u++) {
    if (existBarrierOnLine(dx === 0 ? c1.x : (u - b) / a, u, isFree)) return true;
  }
  return false;
}

/** Whether one of the cells that meet at a point of the grid's lines is blocked. */
function existBarrierOnLine(x: number, y: number, isFree: IsFree): boolean {
  const columns = Number.isInteger(x) ? [x - 1, x] : [Math.floor(x)];
  const rows = Number.isInteger(y) ? [y - 1, y] : [Math.floor(y)];
  return rows.some((row) => columns.some((column) => !isFree(column, row)));
}
