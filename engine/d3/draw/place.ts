import type { Container } from 'pixi.js';
import type { Rect } from '../../nodes/coordinates';
import { stage } from '../../stage/Stage';

/** Region that cuts a 3D node, in stage units. The id changes only with the region. */
export interface ClipRect {
  readonly id: number;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** What a 3D node is told each time it is drawn; stage units. */
export interface DrawPlace {
  readonly x: number;
  readonly y: number;
  /** With all ancestors. */
  readonly scale: number;
  readonly alpha: number;
  /** Null: nothing cuts it. */
  readonly clip: ClipRect | null;
}

let lastClipId = 0;

/** The place of one 3D node; kept from frame to frame. */
export class Place implements DrawPlace {
  x = 0;
  y = 0;
  scale = 1;
  alpha = 1;
  clip: ClipRect | null = null;

  /** Reads where a display is drawn now. */
  follow(display: Container, cut: Rect | undefined): void {
    const { a, b, tx, ty } = display.worldTransform;
    const { pixelScale } = stage;
    this.x = tx / pixelScale;
    this.y = ty / pixelScale;
    this.scale = Math.hypot(a, b) / pixelScale;
    this.alpha = display.groupAlpha * (display.parentRenderGroup?.worldAlpha ?? 1);
    if (!cut) this.clip = null;
    else if (!this.clip || !same(this.clip, cut, pixelScale)) this.clip = toClip(cut, pixelScale);
  }
}

const same = (clip: ClipRect, { x, y, width, height }: Rect, scale: number): boolean =>
  clip.x === x / scale &&
  clip.y === y / scale &&
  clip.width === width / scale &&
  clip.height === height / scale;

const toClip = ({ x, y, width, height }: Rect, scale: number): ClipRect => ({
  id: ++lastClipId,
  x: x / scale,
  y: y / scale,
  width: width / scale,
  height: height / scale,
});
