import { DataTexture, type Texture } from 'three';
import { type Resource3D, resources3D } from '../files/resources3D';

/** A picture for materials. */
export class Texture3D implements Resource3D {
  refs = 0;
  lock = false;

  /** `texture` is for this layer alone. */
  constructor(
    readonly url: string,
    readonly texture: Texture,
  ) {}

  get width(): number {
    return this.texture.width;
  }
  get height(): number {
    return this.texture.height;
  }

  destroy(): void {
    resources3D.delete(this);
    this.texture.dispose();
  }
}

const whitePixel = new DataTexture(new Uint8Array([255, 255, 255, 255]), 1, 1);
whitePixel.needsUpdate = true;

/** Stands where a material has no picture. */
export const white = new Texture3D('', whitePixel);
