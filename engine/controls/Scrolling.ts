import type { Node } from '../nodes/Node';
import type { PointerPlace } from '../pointer/PointerInfo';
import type { Scroller } from '../pointer/Scroller';
import { Image } from './Image';
import { ScrollBar } from './ScrollBar';

export type ScrollMode = 'none' | 'vertical' | 'horizontal' | 'both';

/** Border parts of a bar's pictures. */
const barGrid = '5,0,5,0';

/** The scrolling of a panel or list: its bars, and what finger and wheel do with them. */
export class Scrolling implements Scroller {
  mode: ScrollMode = 'none';
  readonly x: ScrollBar;
  readonly y: ScrollBar;
  private ground: Image | null = null;
  private thumb: Image | null = null;
  /** The pointer that holds the content. */
  private holder: number | null = null;

  /** `moved` places the content; `addBar` takes the visible bar above the content. */
  constructor(
    private readonly owner: Node,
    private readonly moved: () => void,
    private readonly addBar: (bar: Node) => void,
  ) {
    const skinChanged = (): void => this.showBar();
    const changed = (): void => {
      this.placeThumb();
      this.moved();
    };
    this.x = new ScrollBar(changed, skinChanged);
    this.y = new ScrollBar(changed, skinChanged);
  }

  /** The bar of the scroll axis; with both the upright one. */
  get main(): ScrollBar {
    return this.mode === 'horizontal' ? this.x : this.y;
  }

  canScroll(axis: 'x' | 'y', by: 'touch' | 'wheel'): boolean {
    const along = axis === 'x' ? 'horizontal' : 'vertical';
    const bar = this[axis];
    return (this.mode === along || this.mode === 'both') && bar.max > 0 && bar[by];
  }

  catch(place: PointerPlace): boolean {
    if (this.holder === null && !this.x.runs && !this.y.runs) return false;
    this.hold(place);
    return true;
  }

  hold(place: PointerPlace): void {
    const { x, y } = this.owner.fromStage(place.stageX, place.stageY);
    this.holder = place.pointerId;
    if (this.canScroll('x', 'touch')) this.x.hold(x, place.time);
    if (this.canScroll('y', 'touch')) this.y.hold(y, place.time);
  }

  follow(place: PointerPlace): void {
    if (this.holder === null) this.hold(place);
    if (this.holder !== place.pointerId) return;
    const { x, y } = this.owner.fromStage(place.stageX, place.stageY);
    this.x.follow(x, place.time);
    this.y.follow(y, place.time);
  }

  release(place: PointerPlace): void {
    if (this.holder !== place.pointerId) return;
    this.holder = null;
    this.x.release(place.time);
    this.y.release(place.time);
  }

  turnWheel(axis: 'x' | 'y', distance: number): void {
    this[axis].value += distance;
  }

  /** The range is the part of the content that does not fit. */
  setRange(contentWidth: number, contentHeight: number, width: number, height: number): void {
    this.x.max = contentWidth - width;
    this.y.max = contentHeight - height;
  }

  private showBar(): void {
    const { skin } = this.main;
    if (!this.ground || !this.thumb) {
      if (!skin) return;
      this.ground = new Image();
      this.thumb = new Image();
      for (const part of [this.ground, this.thumb]) {
        part.grid = barGrid;
        part.touchable = false;
        this.addBar(part);
      }
    }
    this.ground.skin = skin;
    this.thumb.skin = skin.replace(/(\.\w+)?$/, '_thumb$1');
    this.placeThumb();
  }

  /** The thumb is as long as the share of the content that shows. */
  private placeThumb(): void {
    const { ground, thumb, main, owner } = this;
    if (!ground || !thumb) return;
    ground.visible = main.max > 0 && main.skin !== '';
    thumb.visible = ground.visible;
    if (!ground.visible) return;
    const length = this.mode === 'horizontal' ? owner.width : owner.height;
    const share = length / (length + main.max);
    const size = Math.max(24, length * share);
    const start = ((length - size) * main.value) / main.max;
    for (const [part, from, long] of [
      [ground, 0, length],
      [thumb, start, size],
    ] as const) {
      part.height = long;
      part.rotation = this.mode === 'horizontal' ? -90 : 0;
      part.x = this.mode === 'horizontal' ? from : owner.width - part.width;
      part.y = this.mode === 'horizontal' ? owner.height : from;
    }
  }
}
