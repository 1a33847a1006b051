import { type Texture, ViewContainer, type ViewContainerOptions } from 'pixi.js';
import { PictureElement } from './PictureElement';

declare global {
  namespace PixiMixins {
    interface Container {
      /** Drawn without colour, because the node or one above it is grey. */
      grey?: boolean;
    }
  }
}

/** Triangles over one texture: nine-slice pictures, bitmap texts. */
export interface PictureMesh {
  /** x, y of each corner in own coordinates. */
  readonly positions: Float32Array;
  /** u, v of each corner in the texture's source. */
  readonly uvs: Float32Array;
  readonly indices: Uint16Array | Uint32Array;
}

/** Makes a texture only when it is about to be drawn: texts. */
export interface LatePainter {
  /** Brings the picture up to date; runs before it is drawn, for visible pictures alone. */
  paint(): void;
}

const options: ViewContainerOptions = {};

/** What is drawn for an image, a label or a bar: one rectangle or one mesh of a texture. May have children. */
export class Picture extends ViewContainer {
  override readonly renderPipeId = 'picture';
  readonly batched = true;
  /** Null draws nothing. */
  texture: Texture | null = null;
  /** The rectangle in own coordinates; not used with a mesh. */
  minX = 0;
  minY = 0;
  maxX = 0;
  maxY = 0;
  mesh: PictureMesh | null = null;
  /** Colours this picture alone, not what is in it; as `toBgr` gives it. */
  color = 0xffffff;
  painter: LatePainter | null = null;
  private known: PictureElement | null = null;

  constructor() {
    super(options);
    this.allowChildren = true;
  }

  /** What the batcher knows of this picture. */
  get element(): PictureElement {
    this.known ??= new PictureElement(this);
    return this.known;
  }

  /** Shows a texture in a rectangle. */
  setQuad(texture: Texture | null, x: number, y: number, width: number, height: number): void {
    if (!texture && !this.texture) return;
    this.texture = texture;
    this.mesh = null;
    this.minX = x;
    this.minY = y;
    this.maxX = x + width;
    this.maxY = y + height;
    this.onViewUpdate();
  }

  setMesh(texture: Texture, mesh: PictureMesh): void {
    this.texture = texture;
    this.mesh = mesh;
    this.onViewUpdate();
  }

  /** Something changed that stands in the vertices. */
  redraw(): void {
    this.onViewUpdate();
  }

  protected override updateBounds(): void {
    this._bounds.set(this.minX, this.minY, this.maxX, this.maxY);
  }
}
