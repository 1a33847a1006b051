import type { Vector3 } from 'three';
import type { Paint } from '../../../content/kit/paint';

/** A flat piece of a mesh; seen from outside its corners run against the clock. */
export interface Face {
  readonly corners: readonly Vector3[];
  readonly paint: Paint;
  /** Bone that moves it; "" for none. */
  readonly bone: string;
}
