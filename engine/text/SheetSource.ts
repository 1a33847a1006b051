import { ExtensionType, extensions, type GLTextureUploader, type GlTexture, TextureSource } from 'pixi.js';
import { getRenderer } from '../render/renderer';
import { pen } from './pen';

interface Part {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Graphics memory that gets its pixels part by part from the pen's canvas, and keeps no copy of them. */
export class SheetSource extends TextureSource {
  override uploadMethodId = 'textSheet';
  /** The part that is being copied. */
  part: Part | null = null;

  /** `emptied` is called when the memory is made, also anew after the browser has taken it away. */
  constructor(
    width: number,
    height: number,
    readonly emptied: () => void,
  ) {
    super({ width, height, autoGarbageCollect: false });
    getRenderer()?.texture.initSource(this);
  }

  /** Copies the upper left part of the pen's canvas to a place. */
  copy(x: number, y: number, width: number, height: number): void {
    this.part = { x, y, width, height };
    this.update();
    this.part = null;
  }
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'textSheet' },
  id: 'textSheet',
  upload(source, texture: GlTexture, gl) {
    if (!(source instanceof SheetSource)) return;
    const { pixelWidth, pixelHeight, part } = source;
    const { target, format, type, internalFormat } = texture;
    if (texture.width !== pixelWidth) {
      gl.texImage2D(target, 0, internalFormat, pixelWidth, pixelHeight, 0, format, type, null);
      texture.width = pixelWidth;
      texture.height = pixelHeight;
      source.emptied();
    }
    if (part) gl.texSubImage2D(target, 0, part.x, part.y, part.width, part.height, format, type, pen.canvas);
  },
};

extensions.add(uploader);
