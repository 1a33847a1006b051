/*
 * Turns the simple solids into pieces whose corners run against the clock as seen from outside.
 * Lofts, tubes and slabs become a series of loops with equally many points, which `skin` joins and
 * closes at both ends. A sheet has no loops: it lays a second grid behind its own and closes the
 * four edges between them. Outward faces depend on the order in which rings, outlines and rows are
 * given.
 */
import { Vector2, Vector3 } from 'three';
import type { Paint } from '../../../content/kit/paint';
import type { Profile, Solid } from '../../../content/kit/solids';

/** A face before it has its place on the model. */
export interface Piece {
  readonly corners: Vector3[];
  readonly paint: Paint;
}

type Shape<Kind> = Extract<Solid, { kind: Kind }>;
type Flat = readonly (readonly [number, number])[];

const regular = (sides: number): Flat =>
  Array.from({ length: sides }, (_, i) => {
    // Starts half a step before the front, so that a flat side and not a corner faces forwards.
    // Six sides begin at 120° and 60°, which is x −0.25 and 0.25 at the same depth.
    const angle = Math.PI / 2 + Math.PI / sides - (i * Math.PI * 2) / sides;
    return [Math.cos(angle) / 2, Math.sin(angle) / 2];
  });

/**
 * A cut of 0.16 puts the corners 0.34 from the middle along each side.
 */
const cutRectangle = (cut: number): Flat => {
  const near = 0.5 - cut;
  return [
    [-near, 0.5],
    [near, 0.5],
    [0.5, near],
    [0.5, -near],
    [near, -0.5],
    [-near, -0.5],
    [-0.5, -near],
    [-0.5, near],
  ];
};

/** Outlines of width and depth 1; x and z, running from the front to the left. */
const profiles: Readonly<Record<Profile, Flat>> = {
  square: [
    [-0.5, 0.5],
    [0.5, 0.5],
    [0.5, -0.5],
    [-0.5, -0.5],
  ],
  cut: cutRectangle(0.16),
  box: cutRectangle(0.06),
  keel: [
    [0, 0.5],
    [0.36, 0.3],
    [0.5, -0.06],
    [0.32, -0.5],
    [-0.32, -0.5],
    [-0.5, -0.06],
    [-0.36, 0.3],
  ],
  blade: [
    [0, 0.5],
    [0.5, 0],
    [0, -0.5],
    [-0.5, 0],
  ],
  six: regular(6),
  round: regular(8),
};

export function loft({ paints, rings, profile }: Shape<'loft'>): Piece[] {
  // Rings have to run from low to high: going down, all faces would look inwards.
  const loops = rings.map(([y, width, depth, front = 0, left = 0]) =>
    profiles[profile].map(([x, z]) => new Vector3(x * width + left, y, z * depth + front)),
  );
  // There is one paint for each gap between rings, and the last goes on to the top: with five
  // rings and two paints, gap 0 has the first and gaps 1 to 3 the second.
  return skin(loops, (gap) => paints[Math.min(gap, paints.length - 1)] ?? 'steel');
}

export function tube({ paint, knots, sides }: Shape<'tube'>): Piece[] {
  const points = knots.map(([x, y, z]) => new Vector3(x, y, z));
  const ahead = new Vector3();
  const across = new Vector3(0, 0, 1);
  const up = new Vector3();
  const loops = points.map((point, i) => {
    // At an inner knot the direction runs from the knot before to the one after, which halves the
    // bend; at the ends only one neighbour counts.
    ahead.subVectors(points[i + 1] ?? point, points[i - 1] ?? point).normalize();
    // A tube that sets out along z would leave nothing of `across` once the part along the tube is
    // removed, so it starts from y.
    if (i === 0 && Math.abs(ahead.z) > 0.9) across.set(0, -Math.sign(ahead.z), 0);
    // Carried over from the knot before and only straightened, so the outline doesn't twist from
    // loop to loop. Knots must therefore be handled in order.
    across.addScaledVector(ahead, -across.dot(ahead)).normalize();
    up.crossVectors(ahead, across);
    const width = knots[i]?.[3] ?? 0;
    return regular(sides).map(([x, z]) =>
      point
        .clone()
        .addScaledVector(up, x * width)
        .addScaledVector(across, z * width),
    );
  });
  return skin(loops, () => paint);
}

export function slab({ paint, outline, thickness, bevel }: Shape<'slab'>): Piece[] {
  const flat = outline.map(([x, y]) => new Vector2(x, y));
  // The outline has to run against the clock as seen from the front, or this would move corners
  // outwards.
  const inner = flat.map((corner, i) =>
    inset(flat.at(i - 1) ?? corner, corner, flat[(i + 1) % flat.length] ?? corner, bevel),
  );
  const lift = (points: readonly Vector2[], z: number) => points.map(({ x, y }) => new Vector3(x, y, z));
  const half = thickness / 2;
  // Loops go from back to front. Thickness 0.1 with bevel 0.02 puts them at −0.05, −0.03, 0.03 and
  // 0.05; at thickness 0.04 the middle two would coincide, so one is left out.
  const loops = [
    lift(inner, -half),
    lift(flat, bevel - half),
    ...(thickness > bevel * 2.01 ? [lift(flat, half - bevel)] : []),
    lift(inner, half),
  ];
  return skin(loops, () => paint);
}

export function sheet({ paint, rows, thickness }: Shape<'sheet'>): Piece[] {
  const front = rows.map((row) => row.map(([x, y, z]) => new Vector3(x, y, z)));
  // Rows and columns beyond the edge give the nearest point, so slopes at the edge are taken from
  // one side.
  const at = (list: readonly (readonly Vector3[])[], row: number, column: number): Vector3 => {
    const line = list[Math.max(0, Math.min(list.length - 1, row))] ?? [];
    return line[Math.max(0, Math.min(line.length - 1, column))] ?? new Vector3();
  };
  const back = front.map((row, r) =>
    row.map((point, c) => {
      // Cloned because `sub` changes its vector, and these points are shared by the pieces.
      const along = at(front, r, c + 1)
        .clone()
        .sub(at(front, r, c - 1));
      const up = at(front, r + 1, c)
        .clone()
        .sub(at(front, r - 1, c));
      // `along` cross `up` points to the front if columns run to the right and rows upwards; the
      // back lies `thickness` behind it.
      return point.clone().addScaledVector(along.cross(up).normalize(), -thickness);
    }),
  );
  const pieces: Piece[] = [];
  const add = (...corners: Vector3[]) => pieces.push({ corners, paint });
  const lastRow = front.length - 1;
  const lastColumn = (front[0]?.length ?? 1) - 1;
  for (let r = 0; r < lastRow; r++) {
    for (let c = 0; c < lastColumn; c++) {
      add(at(front, r, c), at(front, r, c + 1), at(front, r + 1, c + 1), at(front, r + 1, c));
      // The same cell with its columns swapped, so that it faces backwards.
      add(at(back, r, c + 1), at(back, r, c), at(back, r + 1, c), at(back, r + 1, c + 1));
    }
    add(at(back, r, 0), at(front, r, 0), at(front, r + 1, 0), at(back, r + 1, 0));
    add(
      at(front, r, lastColumn),
      at(back, r, lastColumn),
      at(back, r + 1, lastColumn),
      at(front, r + 1, lastColumn),
    );
  }
  // Closes the first and last row. In all, 3 rows of 4 points give 6 cells and 22 pieces: 12 for
  // front and back, 4 at the sides and 6 here.
  for (let c = 0; c < lastColumn; c++) {
    add(at(back, 0, c), at(back, 0, c + 1), at(front, 0, c + 1), at(front, 0, c));
    add(at(front, lastRow, c), at(front, lastRow, c + 1), at(back, lastRow, c + 1), at(back, lastRow, c));
  }
  return pieces;
}

/** Faces between loops of equally many points, and over both ends. */
function skin(loops: readonly Vector3[][], paintOf: (gap: number) => Paint): Piece[] {
  const pieces: Piece[] = [];
  const first = loops[0] ?? [];
  const last = loops.at(-1) ?? [];
  // Reversed, since the first end looks away from the direction in which the loops run.
  pieces.push({ corners: first.toReversed(), paint: paintOf(0) });
  for (let gap = 0; gap + 1 < loops.length; gap++) {
    const below = loops[gap] ?? [];
    const above = loops[gap + 1] ?? [];
    for (const [i, corner] of below.entries()) {
      // The last point joins up with the first, so each gap has as many pieces as a loop has
      // points.
      const next = (i + 1) % below.length;
      const corners = [corner, below[next], above[next], above[i]].filter((one) => one !== undefined);
      pieces.push({ corners, paint: paintOf(gap) });
    }
  }
  pieces.push({ corners: last, paint: paintOf(loops.length - 2) });
  return pieces;
}

/** A corner of an outline, moved inwards so that both edges end up `by` further in. */
function inset(before: Vector2, corner: Vector2, after: Vector2, by: number): Vector2 {
  // The left-hand side of an edge, which is the inside when the outline runs against the clock.
  const inwards = (from: Vector2, to: Vector2) => new Vector2(from.y - to.y, to.x - from.x).normalize();
  const first = inwards(before, corner);
  const second = inwards(corner, after);
  const middle = first.clone().add(second);
  // At a right angle `middle` has a squared length of 2, so a `by` of 0.1 moves the corner 0.1
  // from each edge. The lower limit of 0.5 keeps very sharp corners from shooting far inwards.
  return corner.clone().addScaledVector(middle, (by * 2) / Math.max(0.5, middle.lengthSq()));
}
