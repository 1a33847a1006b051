import { Box, Label, set, type Timeline } from '#engine';
import type { IPoolObj } from '#src/Torv/TorvEngine/ObjPool/LPoolMgr';

const charScale = 0.4;
const hurtScale = 0.5;

/** A number that floats off, with a sign before it for what was special about the hit. */
export class HitLabelBox extends Box implements IPoolObj {
  /** Its flight, which ends with it. */
  flight: Timeline | null = null;
  private readonly charLabel = this.addChild(new Label());
  private readonly hurtLabel = this.addChild(new Label());

  constructor() {
    super();
    this.touchable = false;
    set(this.charLabel, { font: 'hit_char_bmf', scaleX: charScale, scaleY: charScale, visible: false });
    set(this.hurtLabel, { scaleX: hurtScale, scaleY: hurtScale });
  }

  onGet(text: string, font: string, sign = ''): void {
    const { charLabel, hurtLabel } = this;
    charLabel.text = sign.trim();
    charLabel.visible = charLabel.text !== '';
    set(hurtLabel, { font, text });
    hurtLabel.x = charLabel.visible ? charLabel.width * charScale : 0;
    hurtLabel.y = charLabel.visible ? charLabel.height * charScale - hurtLabel.height * hurtScale : 0;
    set<HitLabelBox>(this, { alpha: 1, scaleX: 1, scaleY: 1, visible: true });
    this.name = `float,char:${sign}hurt:${text},font:${font}`;
  }

  getWidth(): number {
    return this.charLabel.width * charScale + this.hurtLabel.width * hurtScale;
  }

  getHeight(): number {
    const { charLabel, hurtLabel } = this;
    return charLabel.visible ? charLabel.height * charScale : hurtLabel.height * hurtScale;
  }

  onFree(): void {
    this.flight?.stop();
    this.flight = null;
    this.visible = false;
    this.charLabel.visible = false;
    this.remove();
  }
}
