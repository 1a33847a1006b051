import type { PointerPlace } from './PointerInfo';

/** What a scrolling node offers to the finger and the wheel; lengths are stage units. */
export interface Scroller {
  /** Whether it can move along this axis now. */
  canScroll(axis: 'x' | 'y', by: 'touch' | 'wheel'): boolean;
  /** A finger came down on it. True when it was moving: the touch only takes hold of it. */
  catch(place: PointerPlace): boolean;
  /** A finger took hold of it; the newest one moves it. */
  hold(place: PointerPlace): void;
  follow(place: PointerPlace): void;
  /** The finger let go; it may run on. */
  release(place: PointerPlace): void;
  turnWheel(distance: number): void;
}
