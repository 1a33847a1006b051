import type { Sprite3D } from '#d3';
import { Base3DSprite } from './Base3DSprite';

/** Particles and other effects. Whoever takes one places it first and then switches it on. */
export class Effect3DSprite extends Base3DSprite {
  override onGet(): void {
    this.active = false;
  }

  override onFree(): void {
    this.active = false;
    super.onFree();
  }

  /** Moves all that is below a sprite to a layer that cameras may leave out. */
  setEffectLayer(layer: number, sprite: Sprite3D = this.sp): void {
    for (const child of sprite.children) {
      child.layer = layer;
      this.setEffectLayer(layer, child);
    }
  }
}
