import { Vector3 } from '#d3';
import type { Effect3DSprite } from '#src/Bus/D3/Effect3DSprite';
import type { ModelPoint } from './ModelPoint';

/** This near, along each axis, a shot has hit. */
const near = 0.3;
const toDegrees = 180 / Math.PI;

/** A shot on its way to somebody, whom it follows. */
export class FlyObj {
  private readonly way = new Vector3();

  /** `speed` is in units a second. `onHit` runs on its arrival, before it goes. */
  constructor(
    readonly effect: Effect3DSprite,
    private readonly aim: ModelPoint,
    private readonly speed: number,
    private readonly onHit: () => void,
  ) {}

  /** Ends it when it has arrived, or when nobody is left to hit. */
  onTickUpdate(): void {
    const { effect, aim } = this;
    if (aim.isThere) {
      const { x, y, z } = this.look();
      if (Math.max(Math.abs(x), Math.abs(y), Math.abs(z)) >= near) return;
      this.onHit();
    }
    m.gPoolMgr.free(effect);
  }

  /** Never goes further than to its aim. */
  onFrameUpdate(seconds: number): void {
    const { effect, speed } = this;
    const way = this.look();
    const left = way.length();
    if (left === 0) return;
    const { x, z } = effect.RotationEuler;
    effect.RotationEuler = effect.RotationEuler.set(x, Math.atan2(way.x, way.z) * toDegrees, z);
    effect.Pos = way.multiplyScalar(Math.min(1, (speed * seconds) / left)).add(effect.Pos);
  }

  /** From the shot to its aim. */
  private look(): Vector3 {
    return this.way.copy(this.aim.place).sub(this.effect.Pos);
  }
}
