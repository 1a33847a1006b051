import type { Paint } from './paint';

/** x to the figure's left, y up, z to its front. */
export type Point = readonly [x: number, y: number, z: number];
/** Degrees: nodding forwards, turning to the left, tilting to the right. */
export type Angles = readonly [pitch: number, yaw: number, roll: number];

/** Cross-section of a loft; its middle may lie off the axis, to the front and to the left. */
export type Ring = readonly [y: number, width: number, depth: number, front?: number, left?: number];
/** Point of a tube and how thick it is there. */
export type Knot = readonly [x: number, y: number, z: number, width: number];

/** Outline of a cross-section. A keel has an edge in front, a blade one in front and one behind. */
export type Profile = 'square' | 'cut' | 'box' | 'keel' | 'blade' | 'six' | 'round';

interface Loft {
  readonly kind: 'loft';
  readonly paints: readonly Paint[];
  readonly rings: readonly Ring[];
  readonly profile: Profile;
}
interface Slab {
  readonly kind: 'slab';
  readonly paint: Paint;
  readonly outline: readonly (readonly [x: number, y: number])[];
  readonly thickness: number;
  readonly bevel: number;
}
interface Sheet {
  readonly kind: 'sheet';
  readonly paint: Paint;
  readonly rows: readonly (readonly Point[])[];
  readonly thickness: number;
}
interface Tube {
  readonly kind: 'tube';
  readonly paint: Paint;
  readonly knots: readonly Knot[];
  readonly sides: number;
}
interface Group {
  readonly kind: 'group';
  readonly solids: readonly Solid[];
  readonly at?: Point;
  readonly turn?: Angles;
  readonly size?: Point;
  /** Bone that moves it; places within are then seen from that bone. */
  readonly bone?: string;
  /** Once more on the other side, with `_L` and `_R` exchanged in the names of bones. */
  readonly twice?: true;
}

/** A shape of triangles, or several of them. */
export type Solid = Loft | Slab | Sheet | Tube | Group;

/** A body between cross-sections, from the lowest to the highest. Several paints colour it gap by gap. */
export const loft = (
  paint: Paint | readonly Paint[],
  rings: readonly Ring[],
  profile: Profile = 'cut',
): Solid => ({
  kind: 'loft',
  paints: typeof paint === 'string' ? [paint] : paint,
  rings,
  profile,
});

/** A flat piece that faces the front, with bevelled edges. The outline runs against the clock. */
export const slab = (
  paint: Paint,
  outline: readonly (readonly [x: number, y: number])[],
  thickness: number,
  bevel = Math.min(thickness / 2, 0.015),
): Solid => ({ kind: 'slab', paint, outline, thickness, bevel });

/** A bent piece through rows of points, from the lowest row to the highest, each from left to right. */
export const sheet = (paint: Paint, rows: readonly (readonly Point[])[], thickness = 0.02): Solid => ({
  kind: 'sheet',
  paint,
  rows,
  thickness,
});

export const tube = (paint: Paint, knots: readonly Knot[], sides = 6): Solid => ({
  kind: 'tube',
  paint,
  knots,
  sides,
});

/** A block around its middle. Its edges are cut where they are long enough to catch light. */
export function block(paint: Paint, [x, y, z]: Point, bevel = Math.min(x, y, z) * 0.2): Solid {
  if (Math.max(x, y, z) < 0.1 || Math.min(x, y, z) < 0.05) {
    const ring = (at: number): Ring => [at, x, z];
    return loft(paint, [ring(-y / 2), ring(y / 2)], 'square');
  }
  const inner = [x - bevel * 2, z - bevel * 2] as const;
  return loft(
    paint,
    [
      [-y / 2, ...inner],
      [-y / 2 + bevel, x, z],
      [y / 2 - bevel, x, z],
      [y / 2, ...inner],
    ],
    'box',
  );
}

/** A ball of facets around its middle. */
export const ball = (paint: Paint, width: number, height = width, profile: Profile = 'round'): Solid =>
  loft(
    paint,
    [-0.5, -0.34, 0, 0.34, 0.5].map((y) => {
      const across = width * Math.sqrt(Math.max(0.12, 1 - (y * 2) ** 2));
      return [y * height, across, across];
    }),
    profile,
  );

export const group = (...solids: readonly Solid[]): Solid => ({ kind: 'group', solids });
export const at = (at: Point, ...solids: readonly Solid[]): Solid => ({ kind: 'group', at, solids });
export const turned = (turn: Angles, ...solids: readonly Solid[]): Solid => ({ kind: 'group', turn, solids });
export const sized = (size: number | Point, ...solids: readonly Solid[]): Solid => ({
  kind: 'group',
  size: typeof size === 'number' ? [size, size, size] : size,
  solids,
});
export const on = (bone: string, ...solids: readonly Solid[]): Solid => ({ kind: 'group', bone, solids });
/** Something on the left side, and the same on the right. */
export const pair = (...solids: readonly Solid[]): Solid => ({ kind: 'group', twice: true, solids });
/** A loft that runs from rear to front; what its rings have in front is then below. */
export const lying = (paint: Paint | readonly Paint[], rings: readonly Ring[], profile?: Profile): Solid =>
  turned([90, 0, 0], loft(paint, rings, profile));
