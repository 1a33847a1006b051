import { Box, elasticOut, Label, set, tween } from '#engine';
import type { IPoolObj } from '#src/Torv/TorvEngine/ObjPool/LPoolMgr';

const charScale = 0.4;
const hurtScale = 0.5;

/** How far it jumps, and how far it has gone when it is no longer seen; downwards the same. */
const jump = { x: 30, y: -50 };
const drift = { x: 90, y: -90 };
/** Milliseconds in which it lands, and during which it can be read; after them it fades. */
const landing = 200;
export const standing = 450;
const flying = 900;
/** How large it gets on the way, and when it is so and no longer, in ms. */
const pop = { scale: 1.2, from: 100, until: 200, end: 250 };

/** A number that floats off, with a sign before it for what was special about the hit. */
export class HitLabelBox extends Box implements IPoolObj {
  private readonly charLabel = this.addChild(new Label());
  private readonly hurtLabel = this.addChild(new Label());
  private isDown = false;
  private flown = 0;

  constructor() {
    super();
    set<HitLabelBox>(this, { touchable: false, anchorX: 0.5, anchorY: 0.5 });
    this.charLabel.font = 'hit_char_bmf';
  }

  /** `size` is 1 for a usual one. */
  onGet(text: string, font: string, sign = '', size = 1): void {
    const { charLabel, hurtLabel } = this;
    charLabel.text = sign.trim();
    set(charLabel, { visible: charLabel.text !== '', scaleX: charScale * size, scaleY: charScale * size });
    set(hurtLabel, { font, text, scaleX: hurtScale * size, scaleY: hurtScale * size });
    const { width, height } = sizeOf(charLabel);
    hurtLabel.x = charLabel.visible ? width : 0;
    hurtLabel.y = charLabel.visible ? height - sizeOf(hurtLabel).height : 0;
    set<HitLabelBox>(this, { width: this.getWidth(), height: this.getHeight() });
    this.name = `float,char:${sign}hurt:${text},font:${font}`;
  }

  getWidth(): number {
    const { charLabel, hurtLabel } = this;
    return (charLabel.visible ? sizeOf(charLabel).width : 0) + sizeOf(hurtLabel).width;
  }

  getHeight(): number {
    return sizeOf(this.charLabel.visible ? this.charLabel : this.hurtLabel).height;
  }

  /** From where it stands, after so many ms, and back to its pool. */
  fly(isDown: boolean, delay: number): void {
    this.isDown = isDown;
    this.age = 0;
    this.visible = delay <= 0;
    tween.to<HitLabelBox>(this, { age: flying }, flying, { delay, onEnd: () => m.gPoolMgr.free(this) });
  }

  /** How long it has been flying, in ms. */
  get age(): number {
    return this.flown;
  }
  set age(value: number) {
    this.flown = value;
    const jumped = value < landing ? elasticOut(value, 0, 1, landing) : 1;
    const gone = Math.max(0, value - standing) / (flying - standing);
    this.offsetX = jump.x * jumped + (drift.x - jump.x) * gone;
    this.offsetY = (jump.y * jumped + (drift.y - jump.y) * gone) * (this.isDown ? -1 : 1);
    this.alpha = 1 - gone;
    this.visible = true;
    const scale = scaleAt(value);
    if (scale !== this.scaleX) set<HitLabelBox>(this, { scaleX: scale, scaleY: scale });
  }

  onFree(): void {
    tween.stop(this);
    this.visible = false;
    this.remove();
  }
}

/** Where it stands while it can be read, seen from its start. */
export const landingOf = (isDown: boolean): typeof jump => ({ x: jump.x, y: isDown ? -jump.y : jump.y });

const sizeOf = ({ width, height, scaleX, scaleY }: Label): { width: number; height: number } => ({
  width: width * scaleX,
  height: height * scaleY,
});

function scaleAt(ms: number): number {
  const { scale, from, until, end } = pop;
  if (ms >= end) return 1;
  const grown = ms < from ? ms / from : ms < until ? 1 : (end - ms) / (end - until);
  return 1 + (scale - 1) * grown;
}
