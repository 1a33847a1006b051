import type { Point } from '../../kit/solids';

/** Where the camera has been carried to at a moment of its flight. */
export interface Flight {
  /** Degrees around the model, and over it. */
  readonly yaw?: number;
  readonly pitch?: number;
  /** Off its usual place. */
  readonly off?: Point;
}

/** A place for models without scenery, seen by one camera. */
export interface StageSource {
  /** Name of the scene's file. */
  readonly scene: string;
  readonly camera: { readonly position: Point; readonly fieldOfView: number };
  /** Flights of the camera by name: seconds, and where it is then. "idle" is how it usually stands. */
  readonly flights: Readonly<Record<string, Readonly<Record<number, Flight>>>>;
}

export const stageScene = (source: StageSource): StageSource => source;
