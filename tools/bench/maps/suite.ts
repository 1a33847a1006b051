/*
 * Times 200 routes on the largest map, once with `Finder` and once with the two-sided A* of the
 * pathfinding library. Both searches get the same pairs of cells and the same picture of the map,
 * in which 0 is free and 1 is blocked. `time` turns either of them into a function that answers
 * the milliseconds for the whole set.
 */
import { readdirSync, readFileSync } from 'node:fs';
import pathfinding from 'pathfinding';
import { SeededRandom } from '../../../src/Torv/TorvCore/utils/MathUtil';
import { Finder } from '../../../src/Torv/TorvEngine/Map/Finder';
import {
  getClientPosByMapPos,
  type IPos,
  type MapFile,
  make2dMapData,
  wallId,
} from '../../../src/Torv/TorvEngine/Map/MapFile';
import type { Bench } from '../Bench';

const { BiAStarFinder, DiagonalMovement, Grid } = pathfinding;
const folder = 'build/res/map';
const routes = 200;

/** Routes between free cells of the largest map, against those of a search that knows no limits. */
export default async function measureMaps(bench: Bench): Promise<void> {
  const files = readdirSync(folder).map((name) => JSON.parse(readFileSync(`${folder}/${name}`, 'utf8')));
  // Of maps with equal size the first one stays. An empty folder makes `reduce` throw, as it has
  // no initial value.
  const largest: MapFile = files.reduce((a, b) => (sizeOf(b) > sizeOf(a) ? b : a));
  // Cells with `wallId` become 0, which the code below takes as free; other ids become 1.
  const data = make2dMapData(largest, (id) => (id === wallId ? 0 : 1));
  const pairs = drawPairs(data);

  const finder = new Finder({ data });
  // Kept as a pattern: a search leaves its marks in the nodes of its grid, so each route gets a
  // clone. The cloning counts in the baseline's time.
  const grid = new Grid(largest.mapWidth, largest.mapHeight);
  for (const [x, column] of data.entries())
    for (const [y, cell] of column.entries()) grid.setWalkableAt(x, y, cell === 0);
  const other = new BiAStarFinder({ diagonalMovement: DiagonalMovement.OnlyWhenNoObstacles });

  const time = (find: (from: IPos, to: IPos) => void) => (): number => {
    const start = performance.now();
    for (const [from, to] of pairs) find(from, to);
    return performance.now() - start;
  };
  await bench.compare({
    name: `${routes} routes on map ${largest.mapId}`,
    ours: time((from, to) => finder.onFindPath(getClientPosByMapPos(from), getClientPosByMapPos(to))),
    baseline: time((from, to) => other.findPath(from.x, from.y, to.x, to.y, grid.clone())),
  });
}

const sizeOf = ({ mapWidth, mapHeight }: MapFile): number => mapWidth * mapHeight;

/** The same ones in each run. */
function drawPairs(data: readonly (readonly number[])[]): (readonly [IPos, IPos])[] {
  const free = data.flatMap((column, x) => column.flatMap((cell, y) => (cell === 0 ? [{ x, y }] : [])));
  const random = new SeededRandom();
  random.seed = routes;
  // Start and goal are drawn independently, so they can be the same cell.
  const draw = (): IPos => free[random.seededRandomInt(0, free.length - 1)] ?? { x: 0, y: 0 };
  return Array.from({ length: routes }, () => [draw(), draw()]);
}
