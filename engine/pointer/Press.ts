import type { Node } from '../nodes/Node';
import { hoverOver } from './hover';
import { type PointerPlace, send } from './PointerInfo';

/** Movement in stage units from which a press is a drag. */
const dragDistance = 10;
/** The same for a scroll, which takes the tap away: a thumb rolls by some of a phone's points. */
const scrollDistance = 16;

/** One finger or mouse button from press to release. */
export class Press {
  private dragging = false;
  /** The list or panel that the finger moves. */
  private scrolling: Node | null;
  private last: PointerPlace;

  constructor(
    readonly path: readonly Node[],
    private readonly start: PointerPlace,
  ) {
    this.last = start;
    this.scrolling = path.find((node) => node.scroller?.catch(start)) ?? null;
  }

  /** A slider follows the finger at once. */
  private get threshold(): number {
    return this.path.some((node) => node.keepsPress) ? 1 : dragDistance;
  }

  /** True when the release can still make a click. */
  get canClick(): boolean {
    return this.scrolling === null;
  }

  /** Leaves out the nodes that hear nothing more of a press which has become a scroll. */
  audible(path: readonly Node[]): readonly Node[] {
    if (!this.scrolling) return path;
    const index = this.path.indexOf(this.scrolling);
    const allowed = this.path.slice(index);
    return path.filter((node) => allowed.includes(node));
  }

  move(place: PointerPlace): void {
    const { last } = this;
    this.last = place;
    if (this.scrolling) {
      this.scrolling.scroller?.follow(place);
      return;
    }
    const distanceX = Math.abs(place.stageX - this.start.stageX);
    const distanceY = Math.abs(place.stageY - this.start.stageY);
    const scrolling = this.findScroller(distanceX, distanceY);
    if (scrolling) {
      this.endDrag(place);
      this.scrolling = scrolling;
      // from the place before, so that a quick swipe loses nothing of its way
      scrolling.scroller?.hold(last);
      scrolling.scroller?.follow(place);
      hoverOver(this.audible(this.path), place);
    } else if (this.dragging) {
      send('dragMove', this.path, place);
    } else if (Math.max(distanceX, distanceY) >= this.threshold) {
      this.dragging = true;
      send('dragStart', this.path, place);
    }
  }

  end(place: PointerPlace): void {
    this.scrolling?.scroller?.release(place);
    this.endDrag(place);
  }

  private endDrag(place: PointerPlace): void {
    if (this.dragging) send('dragEnd', this.path, place);
    this.dragging = false;
  }

  /** The innermost node around the press that can move the way the finger goes. */
  private findScroller(distanceX: number, distanceY: number): Node | null {
    const axes: ('x' | 'y')[] = distanceX > distanceY ? ['x', 'y'] : ['y', 'x'];
    for (const axis of axes) {
      if ((axis === 'x' ? distanceX : distanceY) < scrollDistance) continue;
      for (const node of this.path) {
        if (node.keepsPress) return null;
        if (node.scroller?.canScroll(axis, 'touch')) return node;
      }
    }
    return null;
  }
}
