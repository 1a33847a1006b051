import type { Sprite3D } from '#d3';
import { gameClock } from '#engine';
import { Base3DSprite } from './Base3DSprite';

/** Particles and other effects. Whoever takes one places it first and then switches it on. */
export class Effect3DSprite extends Base3DSprite {
  /** What runs once when the effect goes back to its pool, whoever gives it back. */
  readonly endings: (() => void)[] = [];
  /** How it is turned in its file. */
  private readonly turn = this.sp.localRotation.clone();

  override onGet(): void {
    this.active = false;
  }

  override onFree(): void {
    this.active = false;
    gameClock.clearAll(this);
    super.onFree();
    this.LRotationEuler = this.turn;
    for (const end of this.endings.splice(0)) end();
  }

  /** Moves all that is below a sprite to a layer that cameras may leave out. */
  setEffectLayer(layer: number, sprite: Sprite3D = this.sp): void {
    for (const child of sprite.children) {
      child.layer = layer;
      this.setEffectLayer(layer, child);
    }
  }
}
