import type { EmitterSpec } from '#d3';
import type { Pane } from '../../kit/panes';
import type { Point, Solid } from '../../kit/solids';

/** Light on the ground around a lamp or a fire. */
export interface Glow {
  readonly at: Point;
  readonly color: string;
  /** How far it reaches. */
  readonly radius: number;
  /** Height of a lamp whose beam is seen. */
  readonly beam?: number;
}

/** Fire, smoke, steam. */
export interface Fume {
  readonly at: Point;
  readonly emitter: EmitterSpec;
}

/**
 * Something that stands on a map. It is built around its own middle on the ground: x to its left, y up, z to its
 * front. Things alike are one object, drawn once and put down often.
 */
export interface Thing {
  readonly solids: readonly Solid[];
  /** Width and depth of the ground that nobody can walk on; null when one walks through or below it. */
  readonly foot: readonly [width: number, depth: number] | null;
  readonly glows: readonly Glow[];
  readonly fumes?: readonly Fume[];
  readonly panes?: readonly Pane[];
}

/** Something in the way. */
export const thing = (
  foot: readonly [width: number, depth: number] | null,
  solids: readonly Solid[],
  ...glows: readonly Glow[]
): Thing => ({ solids, foot, glows });
