import { ExternalSource, Texture } from 'pixi.js';
import { WebGLRenderTarget } from 'three';
import { Texture2D } from '../../assets/Texture2D';
import { getRenderer } from '../../render/renderer';
import { Texture3D } from '../materials/Texture3D';
import { betweenDrawings } from './three';

/** PixiJS's name for a picture that stands on its head. */
const upsideDown = 8;

/** A picture that cameras draw. */
export class RenderTexture extends Texture3D {
  /** For any 2D image; upright, with its opacity multiplied in. */
  readonly image: Texture2D;
  /** For this layer alone. */
  readonly buffer: WebGLRenderTarget;
  private readonly source: ExternalSource | null;

  /** Without `alpha` the ground is the camera's colour. */
  constructor(
    width: number,
    height: number,
    readonly alpha: boolean,
  ) {
    const buffer = new WebGLRenderTarget(width, height);
    super('', buffer.texture);
    this.buffer = buffer;
    this.source = shareWithPixi(buffer);
    this.image = new Texture2D(this.source && new Texture({ source: this.source, rotate: upsideDown }));
  }

  /** Images that show it show nothing from then on. */
  override destroy(): void {
    const pixi = getRenderer();
    if (pixi) this.source?.updateGPUTexture(new ExternalSource({ renderer: pixi }).resource, 1, 1);
    this.buffer.dispose();
  }
}

/** Makes the graphics memory of a target now, so that PixiJS can draw from it. */
function shareWithPixi(buffer: WebGLRenderTarget): ExternalSource | null {
  const pixi = getRenderer();
  if (!pixi) return null;
  let resource: WebGLTexture | undefined;
  betweenDrawings((three) => {
    three.initRenderTarget(buffer);
    resource = (three.properties.get(buffer.texture) as { __webglTexture?: WebGLTexture }).__webglTexture;
  });
  const { width, height } = buffer;
  return new ExternalSource({ resource, renderer: pixi, width, height });
}
