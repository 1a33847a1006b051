import { loader } from '../assets/Loader';
import { getPicture } from '../assets/pictures';
import type { Texture2D } from '../assets/Texture2D';
import { Node } from '../nodes/Node';
import type { Size } from '../nodes/Placed';
import { Picture } from '../render/Picture';
import { type Grid, parseGrid, sliceMesh } from '../render/slices';

/** A picture by its path, stretched to the set size or cut into nine parts. May have children. */
export class Image extends Node {
  declare readonly display: Picture;
  private path = '';
  private loaded: Texture2D | null = null;
  private given: Texture2D | null = null;
  private gridText = '';
  private parts: Grid | null = null;

  constructor() {
    super(new Picture());
  }

  /** "uiRes/common2/ty_icon_lock.png"; "" shows nothing. */
  get skin(): string {
    return this.path;
  }
  set skin(path: string) {
    if (path === this.path) return;
    this.path = path ?? '';
    this.loaded = getPicture(this.path);
    this.pictureChanged();
    if (!this.loaded && this.path) void this.load(this.path);
  }

  /** Picture by object, in place of the skin; null goes back to the skin. */
  get texture(): Texture2D | null {
    return this.given;
  }
  set texture(value: Texture2D | null) {
    this.given = value;
    this.pictureChanged();
  }

  /** "top,right,bottom,left" of the nine parts; ",1" behind them repeats the middle ones. */
  get grid(): string {
    return this.gridText;
  }
  set grid(value: string) {
    this.gridText = value;
    this.parts = parseGrid(value);
    this.redraw();
  }

  /** The picture that shows now. */
  protected get picture(): Texture2D | null {
    return this.given ?? this.loaded;
  }

  override valueKey(value: string | number): string | null {
    return typeof value === 'string' ? 'skin' : null;
  }

  /** Views are kept: a picture that the line has lost gets another try each time that they show. */
  protected override enteredStage(): void {
    super.enteredStage();
    if (this.path && !this.loaded) void this.load(this.path);
  }

  protected override measure(): Size {
    return this.picture ?? nothing;
  }

  protected override sizeChanged(_width: number, _height: number): void {
    this.redraw();
  }

  protected pictureChanged(): void {
    this.contentChanged();
    this.redraw();
  }

  /** Shows the picture at the present size. */
  protected redraw(): void {
    const texture = this.picture?.texture ?? null;
    const { display, settledWidth: width, settledHeight: height } = this;
    if (!texture || width <= 0 || height <= 0) {
      display.setQuad(null, 0, 0, 0, 0);
      return;
    }
    if (this.parts) {
      display.setMesh(texture, sliceMesh(texture, this.parts, width, height));
      return;
    }
    const { orig, trim } = texture;
    if (!trim) {
      display.setQuad(texture, 0, 0, width, height);
      return;
    }
    const scaleX = width / orig.width;
    const scaleY = height / orig.height;
    display.setQuad(texture, trim.x * scaleX, trim.y * scaleY, trim.width * scaleX, trim.height * scaleY);
  }

  /** Loads the atlas or the file of a picture; a newer path wins over an older, slower one. */
  private async load(path: string): Promise<void> {
    await loader.load([path]);
    if (this.destroyed || path !== this.path) return;
    this.loaded = getPicture(path);
    this.pictureChanged();
  }
}

const nothing: Size = { width: 0, height: 0 };
