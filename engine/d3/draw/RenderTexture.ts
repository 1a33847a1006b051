import { ExternalSource, Texture, type WebGLRenderer } from 'pixi.js';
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
    const pixi = getRenderer();
    this.source = pixi && new ExternalSource({ resource: memoryOf(buffer), renderer: pixi, width, height });
    this.image = new Texture2D(this.source && new Texture({ source: this.source, rotate: upsideDown }));
    // heard after three.js has heard it, which has joined by now
    pixi?.canvas.addEventListener('webglcontextrestored', this.remake);
  }

  /** Images that show it show nothing from then on. */
  override destroy(): void {
    const pixi = getRenderer();
    if (pixi) this.source?.updateGPUTexture(emptyMemory(pixi), 1, 1);
    pixi?.canvas.removeEventListener('webglcontextrestored', this.remake);
    this.buffer.dispose();
  }

  /** The browser has taken all graphics memory and gives some back: images go on with the new one. */
  private readonly remake = (): void => {
    const memory = memoryOf(this.buffer);
    if (memory) this.source?.updateGPUTexture(memory);
  };
}

/** Makes the graphics memory of a target now, so that PixiJS can draw from it. */
function memoryOf(buffer: WebGLRenderTarget): WebGLTexture | undefined {
  let memory: WebGLTexture | undefined;
  betweenDrawings((three) => {
    three.initRenderTarget(buffer);
    memory = (three.properties.get(buffer.texture) as { __webglTexture?: WebGLTexture }).__webglTexture;
  });
  return memory;
}

const emptyMemory = (pixi: WebGLRenderer): WebGLTexture =>
  pixi.texture.getGlSource(Texture.EMPTY.source).texture;
