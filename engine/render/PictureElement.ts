import { type Batch, type Batcher, type BLEND_MODES, type Matrix, Texture, type Topology } from 'pixi.js';
import { paint } from './color';
import type { Picture } from './Picture';

/** The part of a picture that PixiJS's batcher asks for. */
export class PictureElement {
  readonly batcherName = 'ui';
  readonly topology: Topology = 'triangle-list';
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  /** Whether the picture stands in the present instructions. */
  batched = false;
  /** Corners that were packed. */
  size = 0;
  texture: Texture = Texture.EMPTY;
  _indexStart = 0;
  _textureId = 0;
  _attributeStart = 0;
  _batcher!: Batcher;
  _batch!: Batch;

  constructor(readonly renderable: Picture) {}

  get packAsQuad(): boolean {
    return this.renderable.mesh === null;
  }
  get attributeSize(): number {
    return this.renderable.mesh ? this.renderable.mesh.positions.length / 2 : 4;
  }
  get indexSize(): number {
    return this.renderable.mesh ? this.renderable.mesh.indices.length : 6;
  }
  get positions(): Float32Array {
    return this.renderable.mesh?.positions ?? noFloats;
  }
  get uvs(): Float32Array {
    return this.renderable.mesh?.uvs ?? noFloats;
  }
  get indices(): Uint16Array | Uint32Array {
    return this.renderable.mesh?.indices ?? noIndices;
  }
  get bounds(): Picture {
    return this.renderable;
  }
  get transform(): Matrix {
    return this.renderable.groupTransform;
  }
  get color(): number {
    return paint(this.renderable.groupColorAlpha, this.renderable.color);
  }
  get blendMode(): BLEND_MODES {
    return this.renderable.groupBlendMode;
  }
  get roundPixels(): 0 | 1 {
    return this.renderable._roundPixels;
  }
}

const noFloats = new Float32Array();
const noIndices = new Uint16Array();
