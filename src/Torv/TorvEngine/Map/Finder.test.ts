/*
 * Draws small grids as rows of text, searches them for a way and compares the corners that come
 * back. Cells count from 0 to the right and downwards, while places on the map have a negative x,
 * so cell 3 appears as -3 in a result. Corners on the way are whole numbers; a goal that was
 * really reached has the exact fractions of the place asked for.
 */
import { describe, expect, it, test } from 'vitest';
import { Finder } from './Finder';
import type { IPos, WalkGrid } from './MapFile';

/** A grid from its rows: "#" is a wall. */
const gridOf = (...rows: readonly string[]): WalkGrid =>
  [...(rows[0] ?? '')].map((_, x) => rows.map((row) => (row[x] === '#' ? 1 : 0)));

const open = (width: number, height: number): WalkGrid =>
  gridOf(...new Array(height).fill('.'.repeat(width)));

/** Somewhere inside a cell, off its centre. */
const inCell = (x: number, y: number): IPos => ({ x: -x - 0.25, y: y + 0.75 });

const goal = (x: number, y: number): number[] => [-x - 0.25, y + 0.75];

/** Way from one cell into another as pairs of numbers. */
function route(
  grid: WalkGrid,
  from: readonly [number, number],
  to: readonly [number, number],
): number[][] | null {
  const path = new Finder({ data: grid }).onFindPath(inCell(...from), inCell(...to));
  return path?.map(({ x, y }) => [x, y]) ?? null;
}

describe('on free ground', () => {
  it.each([
    ['into the next cell', [2, 2], [3, 3]],
    ['along a line', [0, 4], [8, 4]],
    ['across', [8, 0], [0, 7]],
  ] as const)('%s a way is the goal alone', (_name, from, to) => {
    expect(route(open(9, 9), from, to)).toEqual([goal(to[0], to[1])]);
  });

  it('leads within a cell, and nowhere to the same place', () => {
    const finder = new Finder({ data: open(3, 3) });
    expect(finder.onFindPath({ x: -1.2, y: 1.2 }, { x: -1.7, y: 1.6 })).toEqual([{ x: -1.7, y: 1.6 }]);
    // Places are compared here, not cells: equal coordinates end the search before it starts,
    // while two places in one cell still give a way.
    expect(finder.onFindPath({ x: -1.2, y: 1.2 }, { x: -1.2, y: 1.2 })).toBeNull();
    expect(finder.onFindPath({ x: -1.2, y: 1.2 }, null)).toBeNull();
  });

  it('keeps the corner of the cell for a goal on the far side of the axis', () => {
    const path = new Finder({ data: open(5, 5) }).onFindPath({ x: -0.5, y: 0.5 }, { x: 3.5, y: 2.5 });
    // The last corner takes the exact goal only when it is less than 1 away on both axes; here x
    // differs by 6.5.
    expect(path).toEqual([{ x: -3, y: 2 }]);
  });
});

describe('around walls', () => {
  it('goes by the corners of cells', () => {
    const grid = gridOf(
      '.......',
      '.#####.', //
      '.......',
    );
    expect(route(grid, [3, 0], [3, 2])).toEqual([[0, 0], [0, 2], goal(3, 2)]);
  });

  it('never slips between two that touch at a corner', () => {
    const grid = gridOf(
      '..#',
      '.#.', //
      '...',
    );
    // The slanting step from (1, 0) to (2, 1) would pass between the walls at (2, 0) and (1, 1),
    // so the way leads round the left side.
    expect(route(grid, [1, 0], [2, 1])).toEqual([[0, 0], [0, 2], [-2, 2], goal(2, 1)]);
  });

  // With length 4 both sides wait on the middle cell and meet there. With length 3 no cell ever
  // waits on both sides at once: they pass each other, and the way is joined at a root that both
  // have closed.
  it.each([3, 4])('leads through a passage of one cell, %i long', (length) => {
    const grid = gridOf('.'.repeat(length + 1));
    expect(route(grid, [0, 0], [length, 0])).toEqual([goal(length, 0)]);
  });

  it('ends on a blocked goal', () => {
    expect(route(gridOf('.....', '...#.'), [0, 1], [3, 1])?.at(-1)).toEqual(goal(3, 1));
  });
});

describe('out of closed places', () => {
  const room = gridOf('..........', '..........', '......###.', '......#.#.', '......###.', '..........');

  it('ends at the nearest way in when the goal is walled in', () => {
    const path = route(room, [0, 3], [7, 3]);
    expect(path?.at(-1)).not.toEqual(goal(7, 3));
    // The side that starts at the goal can't grow, so it jumps over the wall at (6, 3) and takes
    // (5, 3) as a new root without a parent. The way therefore ends there, too far from the goal
    // to be moved onto it.
    expect(path).toEqual([[-5, 3]]);
  });

  it('crosses the wall when the start is walled in', () => {
    // The new root outside the wall counts as the start of the way, so the crossing itself leaves
    // no corner.
    expect(route(room, [7, 3], [0, 3])).toEqual([goal(0, 3)]);
  });
});

test('a way that takes too long to find is given up', () => {
  const rows = Array.from({ length: 60 }, (_, y) =>
    y % 2 === 0 ? '.'.repeat(60) : y % 4 === 1 ? `${'#'.repeat(59)}.` : `.${'#'.repeat(59)}`,
  );
  // Nine rows hold 304 free cells, fewer than the 500 that one side may close. All sixty rows make
  // a winding way of over 1700 cells, too many for both sides together.
  expect(route(gridOf(...rows.slice(0, 9)), [0, 0], [59, 8])).not.toBeNull();
  expect(route(gridOf(...rows), [0, 0], [59, 58])).toBeNull();
});

test('cells outside the grid are walls', () => {
  // The method can be taken off its object because it is an arrow function that keeps its own
  // `this`.
  const { isCanReachByIndex } = new Finder({ data: gridOf('.#') });
  const cells = [
    [0, 0],
    [1, 0],
    [2, 0],
    [0, 1],
    [-1, 0],
    [Number.NaN, 0],
  ] as const;
  expect(cells.map(([x, y]) => isCanReachByIndex(x, y))).toEqual([true, false, false, false, false, false]);
});
