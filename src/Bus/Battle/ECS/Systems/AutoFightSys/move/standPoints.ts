import { host } from '#src/Bus/Battle/rules/FightHost';
import { General } from '#src/Const/General';
import type { Point } from '#src/Torv/TorvCore/utils/CollisionUtil';

/** Places of one side; the last one of a row is taken first. */
export interface Rows {
  readonly front: Point[];
  readonly back: Point[];
}

/** 1 the player's side, 2 the other one. */
export type StandPoints = Readonly<Record<1 | 2, Rows>>;

const usualSpacing = 1.5;
/** Steps to the side from the middle of a row, the last one first. */
const places = [-2, 2, -1, 1, 0];

/** Space between two who stand side by side. */
function getCfgStandInternel(): number {
  const { value } = host.st.generalCfgItem(General.rowGap) ?? {};
  return value || usualSpacing;
}

/** From the own side to the other along one axis. */
function getDirFromPos(enemy: Readonly<Point>, own: Readonly<Point>): Point {
  const [dx, dy] = [enemy.x - own.x, enemy.y - own.y];
  if (dx === 0 && dy === 0) return { x: 0, y: 1 };
  return Math.abs(dy) > Math.abs(dx) ? { x: 0, y: Math.sign(dy) } : { x: Math.sign(dx), y: 0 };
}

/** Where both sides line up; whoever takes a place takes it out of his list, which nobody else has. */
export const getStandPointsByMapIdAndPId = (
  _mapId: number,
  enemy: Readonly<Point>,
  own: Readonly<Point>,
  spacing = getCfgStandInternel(),
): StandPoints => createStandPointsV2(enemy, own, spacing);

export function createStandPointsV2(
  enemy: Readonly<Point>,
  own: Readonly<Point>,
  spacing: number,
): StandPoints {
  const direction = getDirFromPos(enemy, own);
  const step = (direction.x + direction.y) * spacing;
  const row = (center: Readonly<Point>, forward: number): Point[] =>
    places.map((place) => {
      const [ahead, aside] = [forward * step, place * step];
      return direction.y
        ? { x: center.x + aside, y: center.y + ahead }
        : { x: center.x + ahead, y: center.y + aside };
    });
  return {
    1: { front: row(own, 0.5), back: row(own, -0.5) },
    2: { front: row(enemy, -0.5), back: row(enemy, 0.5) },
  };
}

/** Columns and rows of places around a centre. */
export function createGrid(
  center: Readonly<Point>,
  columns: number,
  rows: number,
  columnSpace = 1,
  rowSpace = 1,
): Point[] {
  const corner = {
    x: center.x + Math.floor((columns * columnSpace) / 4 + 0.5),
    y: center.y - Math.floor((rows * rowSpace) / 4 + 0.5),
  };
  const grid = Array.from({ length: rows }, (_, j) =>
    Array.from({ length: columns }, (_, i) => ({
      x: corner.x - i * columnSpace,
      y: corner.y + j * rowSpace,
    })),
  );
  return grid.flat().reverse();
}
