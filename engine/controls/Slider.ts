import { Node } from '../nodes/Node';
import type { Size } from '../nodes/Placed';
import { set } from '../nodes/set';
import type { PointerInfo } from '../pointer/PointerInfo';
import { Label } from '../text/Label';
import { Image } from './Image';

/** Border parts of the track's pictures. */
const trackGrid = '0,5,0,5';

/** A number set by a thumb on a track; pictures are the skin, and beside it those with "_fill" and "_thumb". */
export class Slider extends Node {
  private readonly track = new Image();
  private readonly fill = new Image();
  private readonly thumb = new Image();
  private readonly number = new Label();
  private current = 0;
  private lowest = 0;
  private highest = 100;
  private stepSize = 1;
  private upright = false;
  /** From the thumb's edge to the finger that holds it. */
  private grip: number | null = null;

  constructor() {
    super();
    this.number.visible = false;
    set(this.number, {
      align: 'center',
      fontSize: 22,
      color: '#ffffff',
      stroke: 4,
      strokeColor: '#0d131b',
    });
    for (const part of [this.track, this.fill, this.thumb, this.number]) {
      part.touchable = false;
      this.addChild(part);
    }
    this.track.grid = trackGrid;
    this.fill.grid = trackGrid;
  }

  /** Held within the range and on a step; each real change sends `change`. */
  get value(): number {
    return this.current;
  }
  set value(value: number) {
    const steps = Math.round((value - this.lowest) / this.stepSize);
    const held = Math.min(this.highest, Math.max(this.lowest, this.lowest + steps * this.stepSize));
    // keeps 0.1 × 3 from being 0.30000000000000004
    const next = Number(held.toFixed(6)) || 0;
    const changed = next !== this.current;
    this.current = next;
    this.arrangeParts();
    if (changed) this.emit('change');
  }

  get min(): number {
    return this.lowest;
  }
  set min(value: number) {
    this.lowest = value;
    this.value = this.current;
  }
  get max(): number {
    return this.highest;
  }
  set max(value: number) {
    this.highest = value;
    this.value = this.current;
  }
  get step(): number {
    return this.stepSize;
  }
  set step(value: number) {
    this.stepSize = value > 0 ? value : 1;
    this.value = this.current;
  }

  get horizontal(): boolean {
    return !this.upright;
  }
  set horizontal(value: boolean) {
    this.upright = !value;
    this.arrangeParts();
  }

  /** Shows the number above the thumb. */
  get showValue(): boolean {
    return this.number.visible;
  }
  set showValue(value: boolean) {
    this.number.visible = value;
    this.arrangeParts();
  }

  get skin(): string {
    return this.track.skin;
  }
  set skin(path: string) {
    this.track.skin = path;
    this.fill.skin = path.replace(/(\.\w+)?$/, '_fill$1');
    this.thumb.skin = path.replace(/(\.\w+)?$/, '_thumb$1');
    this.contentChanged();
    this.arrangeParts();
  }

  /** Left edge of the thumb in own coordinates. */
  get thumbX(): number {
    return this.thumb.x;
  }

  override get reacts(): boolean {
    return true;
  }

  override get keepsPress(): boolean {
    return true;
  }

  override react({ kind, stageX, stageY }: PointerInfo): void {
    const place = this.fromStage(stageX, stageY);
    const along = this.upright ? place.y : place.x;
    if (kind === 'down') {
      const start = this.upright ? this.thumb.y : this.thumb.x;
      const onThumb = along >= start && along <= start + this.thumbLength;
      this.grip = onThumb ? along - start : this.thumbLength / 2;
    }
    if (this.grip === null) return;
    if (kind === 'down' || kind === 'dragStart' || kind === 'dragMove') this.follow(along - this.grip);
    if (kind === 'dragEnd' || kind === 'up') this.grip = null;
  }

  override valueKey(): string {
    return 'value';
  }

  override childChanged(): void {
    this.contentChanged();
  }

  protected override measure(): Size {
    const { track, thumb } = this;
    const thick = Math.max(thumb.settledHeight, track.settledHeight);
    return this.upright ? { width: thick, height: 200 } : { width: 200, height: thick };
  }

  protected override sizeChanged(): void {
    this.arrangeParts();
  }

  private get thumbLength(): number {
    return this.upright ? this.thumb.height : this.thumb.width;
  }

  /** Length that the thumb can go. */
  private get way(): number {
    return (this.upright ? this.settledHeight : this.settledWidth) - this.thumbLength;
  }

  private follow(start: number): void {
    const share = this.way > 0 ? start / this.way : 0;
    this.value = this.lowest + (this.upright ? 1 - share : share) * (this.highest - this.lowest);
  }

  private arrangeParts(): void {
    const { track, fill, thumb, number } = this;
    const range = this.highest - this.lowest;
    const share = range > 0 ? (this.current - this.lowest) / range : 0;
    const across = this.upright ? this.settledWidth : this.settledHeight;
    const start = this.way * (this.upright ? 1 - share : share);
    const middle = start + this.thumbLength / 2;
    const long = this.upright ? this.settledHeight : this.settledWidth;
    track.width = long;
    fill.width = this.upright ? long - middle : middle;
    for (const part of [track, fill]) {
      part.rotation = this.upright ? -90 : 0;
      part.x = this.upright ? (across - part.height) / 2 : 0;
      part.y = this.upright ? long : (across - part.height) / 2;
    }
    thumb.x = this.upright ? (across - thumb.width) / 2 : start;
    thumb.y = this.upright ? start : (across - thumb.height) / 2;
    number.text = String(this.current);
    number.x = thumb.x + (thumb.width - number.width) / 2;
    number.y = thumb.y - number.height - 6;
  }
}
