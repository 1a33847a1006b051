import { RepeatWrapping, Texture } from 'three';
import type { FileSource } from '../../assets/kinds';
import { isLost, logNotLoaded } from '../../assets/notLoaded';
import { Texture3D } from '../materials/Texture3D';
import { resources3D, resourceUrl } from './resources3D';

/** Pictures up to this height, such as palettes, are read without mipmaps, or their columns would run together. */
const highestWithoutMipmaps = 64;

const loaded = new Map<string, Promise<PictureTexture | null>>();

/** A picture file; it repeats, and its first row is the upper one. */
class PictureTexture extends Texture3D {
  constructor(url: string, picture: ImageBitmap) {
    super(url, new Texture(picture, undefined, RepeatWrapping, RepeatWrapping));
    const { texture } = this;
    texture.flipY = false;
    texture.anisotropy = 4;
    texture.generateMipmaps = picture.height > highestWithoutMipmaps;
    if (!texture.generateMipmaps) texture.minFilter = texture.magFilter;
    texture.needsUpdate = true;
    resources3D.add(this);
  }

  override destroy(): void {
    super.destroy();
    loaded.delete(this.url);
  }
}

/**
 * One picture for all materials that name it; null when the server has none. It fails when the line does, and so does
 * the file that needs it: the next load asks again.
 */
export function loadTexture(file: FileSource): Promise<Texture3D | null> {
  const url = resourceUrl(file.path);
  let texture = loaded.get(url);
  if (!texture) {
    texture = read(file, url);
    loaded.set(url, texture);
  }
  return texture;
}

async function read(file: FileSource, url: string): Promise<PictureTexture | null> {
  try {
    const blob = await (await file.fetch()).blob();
    const picture = await createImageBitmap(blob, { premultiplyAlpha: 'none', colorSpaceConversion: 'none' });
    return new PictureTexture(url, picture);
  } catch (error) {
    loaded.delete(url);
    if (!isLost(error)) throw error;
    logNotLoaded(file.path, error);
    return null;
  }
}
