import { Image } from './Image';

/** Ground "x.png" and over it a share of the fill "x$bar.png". */
export class ProgressBar extends Image {
  private readonly fill = new Image();
  private share = 0;

  constructor() {
    super();
    this.fill.touchable = false;
    this.addChild(this.fill);
  }

  /** 0 to 1; what isn't a number counts as 0. */
  get value(): number {
    return this.share;
  }
  set value(value: number) {
    this.share = Math.min(1, Math.max(0, Number(value) || 0));
    this.fill.width = this.width * this.share;
  }

  override get skin(): string {
    return super.skin;
  }
  override set skin(path: string) {
    super.skin = path;
    this.fill.skin = path.replace(/(\.\w+)?$/, '$$bar$1');
  }

  override get grid(): string {
    return super.grid;
  }
  override set grid(value: string) {
    super.grid = value;
    this.fill.grid = value;
  }

  override valueKey(): string {
    return 'value';
  }

  protected override sizeChanged(width: number, height: number): void {
    super.sizeChanged(width, height);
    this.fill.width = width * this.share;
    this.fill.height = height;
  }
}
