import type { SceneExtras } from '#d3';
import type { Pane } from '../../kit/panes';
import type { Point, Solid } from '../../kit/solids';
import type { Fume } from '../../maps/kit/Thing';
import type { Keys } from '../../models/kit/moves/keys';

/** Something on a film set, built around its own place. */
export interface Piece {
  readonly at?: Point;
  readonly solids?: readonly Solid[];
  readonly panes?: readonly Pane[];
  readonly fumes?: readonly Fume[];
}

/** A place that is only seen as its camera shows it. */
export interface SetSource {
  /** Name of the scene's file. */
  readonly scene: string;
  readonly light: SceneExtras;
  readonly fieldOfView: number;
  /** Where people stand, by the names of their models. */
  readonly marks: Readonly<Record<string, readonly [x: number, z: number]>>;
  readonly pieces: Readonly<Record<string, Piece>>;
  /**
   * Clips by name, of which "idle" plays first. Their poses, by seconds, say where the camera is ("from") and what it
   * looks at ("at"); a piece's name leads to its angles, the name with ".size" to its size.
   */
  readonly shots: Readonly<Record<string, Keys>>;
}

export const filmSet = (source: SetSource): SetSource => source;
