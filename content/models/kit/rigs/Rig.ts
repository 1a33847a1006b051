import type { Angles, Point } from '../../../kit/solids';

/** All places are those of the figure at rest, whose bones are turned like the model itself. */
export interface Bone {
  readonly name: string;
  readonly parent: string | null;
  readonly at: Point;
  /** It hangs or trails, and follows the clips by its weight. */
  readonly loose?: Loose;
}

export interface Loose {
  /** Where its end is at rest, seen from the bone. */
  readonly end: Point;
  /** How strongly it returns to its place: 0 hangs like a chain, 1 hardly moves. */
  readonly stiffness: number;
}

/** Two bones and what they carry: the end goes where a pose puts it, and the joint between follows. */
export interface Limb {
  /** The bone at its end; poses name its place by this. */
  readonly end: string;
  readonly upper: string;
  readonly lower: string;
  /**
   * Bone that its places are seen from, counted from the limb's first joint. Null: the model, counted from where
   * the end is at rest. Either way the unit is the length of the limb.
   */
  readonly base: string | null;
  /** Counts places from here in place of where the end is at rest. */
  readonly home?: Point;
  /** Where the joint in the middle points. */
  readonly bends: Point;
  /** How the end is turned where poses say nothing else. */
  readonly rest?: Angles;
  /** Place on another bone, such as a weapon, that the end can hold. */
  readonly hold?: { readonly bone: string; readonly at: Point; readonly turn: Angles };
}

export interface Rig {
  readonly bones: readonly Bone[];
  /** Those that hold something come after the limb that carries it. */
  readonly limbs: readonly Limb[];
}
