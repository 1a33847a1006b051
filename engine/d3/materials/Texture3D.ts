import { DataTexture, RepeatWrapping, Texture } from 'three';
import { type Resource3D, resources3D } from '../files/resources3D';

/** Pictures up to this height, such as palettes, are read without mipmaps, or their columns would run together. */
const highestWithoutMipmaps = 64;

/** A loaded picture for materials. */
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

  /** Frees graphics memory; a material that still draws it uploads it again. */
  destroy(): void {
    resources3D.delete(this);
    this.texture.dispose();
  }
}

const whitePixel = new DataTexture(new Uint8Array([255, 255, 255, 255]), 1, 1);
whitePixel.needsUpdate = true;

/** Stands where a material has no picture. */
export const white = new Texture3D('', whitePixel);

/** Makes a picture that repeats; its first row is the upper one. */
export function pictureTexture(url: string, picture: ImageBitmap): Texture3D {
  const texture = new Texture(picture, undefined, RepeatWrapping, RepeatWrapping);
  texture.flipY = false;
  texture.anisotropy = 4;
  texture.generateMipmaps = picture.height > highestWithoutMipmaps;
  if (!texture.generateMipmaps) texture.minFilter = texture.magFilter;
  texture.needsUpdate = true;
  const made = new Texture3D(url, texture);
  resources3D.add(made);
  return made;
}
