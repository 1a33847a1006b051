import { type Ease, Image, linear, type Running, set, tween } from '#engine';

/** ms in which follows what a loss has left behind. */
const trailTime = 400;

/**
 * A bar that moves to its value: a ground with the fill "bar", and perhaps "buf_bar" behind it, which shows for a
 * moment what is lost. Several segments are bars of their own that lie over each other.
 */
export class EProgressBarRuntime extends Image {
  private skins: readonly string[] = [];
  private segments = 1;
  private fromRight = false;
  private trails = false;
  private duration = 0;
  private ease: Ease = linear;
  private target = 1;
  /** The fills, once they have been looked for. */
  private readonly fills: { bar?: Image; buf_bar?: Image } = {};
  /** What they show, 0 to 1. */
  private readonly front = { share: 1 };
  private readonly rear = { share: 1 };
  /** The rear on its way to the front. */
  private trail: Running | null = null;
  /** The next segment, behind the present one. */
  private under: Image | null = null;

  /** `skins` are those of the segments in turn, from the last one on; without them the fill stays as it is. */
  init(
    fill: number,
    skins?: readonly string[] | null,
    segments = 1,
    fromRight = false,
    trails = false,
  ): void {
    this.skins = skins ?? [];
    this.segments = Math.max(1, segments);
    this.fromRight = fromRight;
    this.trails = trails;
    this.goTo(fill, 0);
  }

  /** How a new value is reached; the time in ms. */
  setTweenParam(duration: number, ease: Ease = linear): void {
    this.duration = duration;
    this.ease = ease;
  }

  /** From wherever the bar stands to a share of the whole, 0 to 1. */
  setPer(share: number): void {
    this.goTo(share, this.duration);
  }

  /** Changes the picture of the fill. */
  setCurBarShow(skin: string): void {
    const bar = this.fillOf('bar');
    if (bar) bar.skin = skin;
  }

  /** Full at once, as after `init`. */
  resetShow(): void {
    this.goTo(1, 0);
  }

  private goTo(share: number, duration: number): void {
    this.target = Math.min(1, Math.max(0, share || 0));
    tween.stop(this.front);
    if (duration > 0) {
      tween.to(this.front, { share: this.target }, duration, {
        ease: this.ease,
        onUpdate: () => this.draw(),
      });
    } else {
      this.front.share = this.target;
    }
    if (this.trails && duration > 0 && this.rear.share > this.target) {
      this.follow();
    } else {
      this.trail?.stop();
      this.trail = null;
      this.rear.share = this.target;
    }
    if (duration <= 0) this.draw();
  }

  /** The rear starts when the front has arrived. More losses meanwhile don't hold it up: they follow next. */
  private follow(): void {
    this.trail ??= tween.to(this.rear, { share: this.target }, trailTime, {
      delay: this.duration,
      onUpdate: () => this.draw(),
      onEnd: () => {
        this.trail = null;
        if (this.rear.share > this.target) this.follow();
      },
    });
  }

  private draw(): void {
    if (this.destroyed) return;
    const { segments, skins } = this;
    const filled = this.front.share * segments;
    /** Full segments behind the present one. */
    const full = Math.max(0, Math.ceil(filled) - 1);
    const bar = this.fillOf('bar');
    if (bar) this.stretch(bar, filled - full);
    const buffer = this.fillOf('buf_bar');
    if (buffer) this.stretch(buffer, this.trails ? Math.min(1, this.rear.share * segments - full) : 0);
    if (skins.length === 0 || !bar) return;
    bar.skin = skins[full % skins.length] ?? '';
    if (segments > 1) this.drawUnder(bar, full > 0 ? (skins[(full - 1) % skins.length] ?? '') : '');
  }

  private drawUnder(bar: Image, skin: string): void {
    if (!this.under) {
      const { grid, y, width, height } = bar;
      this.under = this.addChild(set(new Image(), { grid, x: startOf(bar), y, width, height }), 0);
    }
    this.under.skin = skin;
  }

  /** By its scale: a new width would cut the picture anew in each frame. */
  private stretch(fill: Image, share: number): void {
    const isVisible = share > 0;
    if (fill.visible !== isVisible) fill.visible = isVisible;
    if (fill.scaleX === share) return;
    fill.scaleX = share;
    if (this.fromRight) fill.x = startOf(fill) + fill.width * (1 - share);
  }

  private fillOf(name: 'bar' | 'buf_bar'): Image | null {
    const known = this.fills[name];
    if (known) return known;
    const fill = this.getChildByName(name);
    if (!(fill instanceof Image)) return null;
    this.fills[name] = fill;
    return fill;
  }
}

/** Where a fill begins when it is full. */
const startOf = (fill: Image): number => fill.fromLayout('x') ?? fill.fromLayout('left') ?? 0;
