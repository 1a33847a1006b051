import { Texture } from 'pixi.js';

/** A picture by object: from a file, from an atlas, or drawn by the 3D side. */
export class Texture2D {
  constructor(private content: Texture | null) {}

  get width(): number {
    return this.content?.orig.width ?? 0;
  }
  get height(): number {
    return this.content?.orig.height ?? 0;
  }
  /** For the engine layer alone; null when destroyed. */
  get texture(): Texture | null {
    return this.content;
  }

  /** From then on it shows nothing. */
  destroy(): void {
    this.content?.destroy();
    this.content = null;
  }
}

/** One white pixel, for areas of one colour. */
export const white = new Texture2D(Texture.WHITE);
