import type { IT_talent } from '#tables';

interface Cell {
  /** From 1. */
  readonly column: number;
  readonly row: number;
}

/** A talent in its place of the page. */
export interface TalentNode extends Cell {
  readonly id: number;
  /** The talent that leads to it. */
  readonly before?: number | undefined;
  /** 0 when it isn't learned. */
  readonly level: number;
  readonly talent: IT_talent;
}

/** Parts of a cell's conduits: an arm to each side, bends between two sides, and ways straight through. */
export type Piece = '_u' | '_d' | '_l' | '_r' | '_lu' | '_ld' | '_ru' | '_rd' | 'ctx' | 'cty';
type Arm = '_u' | '_d' | '_l' | '_r';

export const columns = 3;

const moves = { _u: [0, -1], _d: [0, 1], _l: [-1, 0], _r: [1, 0] } as const;
const back = { _u: '_d', _d: '_u', _l: '_r', _r: '_l' } as const;

export const indexOf = ({ column, row }: Cell): number => (row - 1) * columns + column - 1;

/** The conduits between talents, by the index of the cell; true for a piece that is lit. */
export function conduitsOf(nodes: readonly Omit<TalentNode, 'talent'>[]): Map<number, Map<Piece, boolean>> {
  const pieces = new Map<number, Map<Piece, boolean>>();
  const taken = new Set(nodes.map(indexOf));
  const order = [...nodes].sort((a, b) => a.column - b.column || a.row - b.row);
  for (const node of order) {
    const before = nodes.find(({ id }) => id === node.before);
    if (!before) continue;
    const isNeighbour = Math.abs(before.column - node.column) + Math.abs(before.row - node.row) === 1;
    const isLit = node.level > 0 && (isNeighbour || before.level > 0);
    for (const [cell, piece] of wayTo(before, node, taken)) {
      pieces.set(cell, new Map(pieces.get(cell)).set(piece, isLit));
    }
  }
  return pieces;
}

/** Leads from a talent to the one before it, round others; it ends where they leave no way. */
function wayTo(target: Cell, start: Cell, taken: ReadonlySet<number>): [cell: number, piece: Piece][] {
  const way: [number, Piece][] = [];
  let cell = start;
  let last: Arm | undefined;
  while (cell.column !== target.column || cell.row !== target.row) {
    const isInLine = cell.column === target.column || cell.row === target.row;
    const step = armsTowards(target, cell).find((arm) => isInLine || !taken.has(indexOf(next(cell, arm))));
    if (!step) break;
    if (last && isInLine) way.push([indexOf(cell), between(back[last], step)]);
    way.push([indexOf(cell), step]);
    cell = next(cell, step);
    last = step;
  }
  return way;
}

/** Upright before sideways. */
function armsTowards(target: Cell, { column, row }: Cell): Arm[] {
  const arms: Arm[] = [];
  if (target.row !== row) arms.push(target.row > row ? '_d' : '_u');
  if (target.column !== column) arms.push(target.column < column ? '_l' : '_r');
  return arms;
}

function next({ column, row }: Cell, arm: Arm): Cell {
  const [x, y] = moves[arm];
  return { column: column + x, row: row + y };
}

/** The piece that joins two sides of a cell. */
function between(from: Arm, to: Arm): Piece {
  const sides = [from, to];
  if (from === back[to]) return sides.includes('_l') ? 'ctx' : 'cty';
  return `${sides.includes('_l') ? '_l' : '_r'}${sides.includes('_u') ? 'u' : 'd'}`;
}
