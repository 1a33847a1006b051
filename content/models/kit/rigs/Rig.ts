import type { Point } from '../../../kit/solids';

/** All places are those of the standing figure at rest, whose bones are turned like the model itself. */
export interface Bone {
  readonly name: string;
  readonly parent: string | null;
  readonly at: Point;
  /** It hangs or trails and follows the clips by its weight. */
  readonly loose?: Loose;
}

export interface Loose {
  /** Where its end is at rest, seen from the bone. */
  readonly end: Point;
  /** Share of the way back to rest in a second's time, from 0 (a chain) to some 40 (a stiff plate). */
  readonly stiffness: number;
}

/** Two bones and what they carry: the end goes where a pose puts it, and the joint between follows. */
export interface Limb {
  /** The bone at its end; poses name its place by this. */
  readonly end: string;
  readonly upper: string;
  readonly lower: string;
  /** Bone that its places are seen from; null: the model. */
  readonly base: string | null;
  /** Where the joint in the middle points. */
  readonly bends: Point;
}

export interface Rig {
  readonly bones: readonly Bone[];
  readonly limbs: readonly Limb[];
}
