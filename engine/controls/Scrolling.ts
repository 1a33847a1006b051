import type { Node } from '../nodes/Node';
import type { PointerPlace } from '../pointer/PointerInfo';
import type { Scroller } from '../pointer/Scroller';
import { ScrollBar } from './ScrollBar';

export type ScrollMode = 'none' | 'vertical' | 'horizontal';

/** The scrolling of a panel or list: what finger and wheel do with its content. */
export class Scrolling implements Scroller {
  mode: ScrollMode = 'none';
  readonly bar: ScrollBar;
  /** The pointer that holds the content. */
  private holder: number | null = null;

  /** `moved` places the content. */
  constructor(
    private readonly owner: Node,
    moved: () => void,
  ) {
    this.bar = new ScrollBar(moved);
  }

  /** The axis along which the content moves. */
  get axis(): 'x' | 'y' {
    return this.mode === 'horizontal' ? 'x' : 'y';
  }

  canScroll(axis: 'x' | 'y', by: 'touch' | 'wheel'): boolean {
    const { mode, bar } = this;
    return mode !== 'none' && axis === this.axis && bar.max > 0 && (by === 'touch' || bar.wheel);
  }

  catch(place: PointerPlace): boolean {
    if (this.holder === null && !this.bar.runs) {
      // what only creeps stands still under the finger, which may tap
      this.bar.stop();
      return false;
    }
    this.hold(place);
    return true;
  }

  hold(place: PointerPlace): void {
    this.holder = place.pointerId;
    if (this.canScroll(this.axis, 'touch')) this.bar.hold(this.along(place), place.time);
  }

  follow(place: PointerPlace): void {
    if (this.holder === null) this.hold(place);
    if (this.holder === place.pointerId) this.bar.follow(this.along(place), place.time);
  }

  release(place: PointerPlace): void {
    if (this.holder !== place.pointerId) return;
    this.holder = null;
    this.bar.release(place.time);
  }

  turnWheel(distance: number): void {
    this.bar.value += distance;
  }

  /** Puts the content where the bar says. */
  place(content: Node): void {
    const { value } = this.bar;
    content.moveTo(this.axis === 'x' ? -value : 0, this.axis === 'y' ? -value : 0);
  }

  private along({ stageX, stageY }: PointerPlace): number {
    return this.owner.fromStage(stageX, stageY)[this.axis];
  }
}
