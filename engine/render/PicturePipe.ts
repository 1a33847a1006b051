import { ExtensionType, type InstructionSet, type Renderer, type RenderPipe } from 'pixi.js';
import type { Picture } from './Picture';

/** PixiJS's word for what is visible with all above it, and not culled. */
const shown = 0b111;

/** Hands pictures to the batcher; those without a texture are left out. */
export class PicturePipe implements RenderPipe<Picture> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'picture' } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable(picture: Picture, instructions: InstructionSet): void {
    picture.painter?.paint();
    const { element, texture } = picture;
    element.batched = texture !== null;
    if (!texture) return;
    element.texture = texture;
    element.size = element.attributeSize;
    this.renderer.renderPipes.batch.addToBatch(element, instructions);
  }

  updateRenderable({ element }: Picture): void {
    if (element.batched) element._batcher.updateElement(element);
  }

  /** True when the instructions must be built anew. */
  validateRenderable(picture: Picture): boolean {
    if (picture.globalDisplayStatus !== shown) return false;
    picture.painter?.paint();
    const { element, texture } = picture;
    if (element.texture.destroyed) return true;
    if (element.batched !== (texture !== null)) return true;
    if (!texture) return false;
    // the batch would go on naming the sheet that a text has left, which may be given up
    if (picture.painter && element.texture.source !== texture.source) return true;
    if (element.size !== element.attributeSize) return true;
    return !element._batcher.checkAndUpdateTexture(element, texture);
  }

  destroy(): void {}
}
