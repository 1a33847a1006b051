import { Node } from '../nodes/Node';
import type { Size } from '../nodes/Placed';
import type { PointerInfo } from '../pointer/PointerInfo';
import { Image } from './Image';

/** Border parts of the track's pictures. */
const trackGrid = '0,5,0,5';

/** A number set by a thumb on a track; pictures are the skin, and beside it those with "_fill" and "_thumb". */
export class Slider extends Node {
  private readonly track = new Image();
  private readonly fill = new Image();
  private readonly thumb = new Image();
  private current = 0;
  private lowest = 0;
  private highest = 100;
  private stepSize = 1;
  /** From the thumb's edge to the finger that holds it. */
  private grip: number | null = null;

  constructor() {
    super();
    for (const part of [this.track, this.fill, this.thumb]) {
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

  override get reacts(): boolean {
    return true;
  }

  override get keepsPress(): boolean {
    return true;
  }

  override react({ kind, stageX, stageY }: PointerInfo): void {
    const { x } = this.fromStage(stageX, stageY);
    if (kind === 'down') {
      const { x: start, width } = this.thumb;
      this.grip = x >= start && x <= start + width ? x - start : width / 2;
    }
    if (this.grip === null) return;
    if (kind === 'down' || kind === 'dragStart' || kind === 'dragMove') this.follow(x - this.grip);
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
    return { width: 200, height: Math.max(thumb.settledHeight, track.settledHeight) };
  }

  protected override sizeChanged(): void {
    this.arrangeParts();
  }

  /** Length that the thumb can go. */
  private get way(): number {
    return this.settledWidth - this.thumb.width;
  }

  private follow(start: number): void {
    const share = this.way > 0 ? start / this.way : 0;
    this.value = this.lowest + share * (this.highest - this.lowest);
  }

  private arrangeParts(): void {
    const { track, fill, thumb, settledWidth, settledHeight } = this;
    const range = this.highest - this.lowest;
    const start = range > 0 ? (this.way * (this.current - this.lowest)) / range : 0;
    track.width = settledWidth;
    fill.width = start + thumb.width / 2;
    thumb.x = start;
    for (const part of [track, fill, thumb]) part.y = (settledHeight - part.height) / 2;
  }
}
