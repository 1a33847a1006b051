import { partOf } from '../assets/strips';
import type { Texture2D } from '../assets/Texture2D';
import { Image } from './Image';

/** One of several equal frames that lie side by side in one picture. */
export class Clip extends Image {
  private frames = 1;
  private frame = 0;

  /** Number of frames in the picture. */
  get count(): number {
    return this.frames;
  }
  set count(value: number) {
    this.frames = Math.max(1, Math.floor(value) || 1);
    this.index = this.frame;
    this.pictureChanged();
  }

  /** Held within 0 and `count` − 1. */
  get index(): number {
    return this.frame;
  }
  set index(value: number) {
    this.frame = Math.min(this.frames - 1, Math.max(0, Math.floor(Number(value)) || 0));
    this.pictureChanged();
  }

  override valueKey(): string {
    return 'index';
  }

  protected override get picture(): Texture2D | null {
    const whole = super.picture;
    return whole && partOf(whole, 'across', this.frames, this.frame);
  }
}
