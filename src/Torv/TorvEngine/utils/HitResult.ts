import { type Sprite3D, Vector3 } from '#d3';

/** What a ray has met. */
export interface HitResult {
  isHit: boolean;
  target: Sprite3D | null;
  readonly point: Vector3;
}

export const getHitResult = (): HitResult => ({ isHit: false, target: null, point: new Vector3() });
