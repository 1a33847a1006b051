/** What a scrolling node offers to the finger and the wheel; lengths are stage units. */
export interface Scroller {
  /** Whether it can move along this axis now. */
  canScroll(axis: 'x' | 'y', by: 'touch' | 'wheel'): boolean;
  /** A finger took hold of it. */
  hold(stageX: number, stageY: number): void;
  follow(stageX: number, stageY: number): void;
  /** The finger let go; it may run on. */
  release(): void;
  turnWheel(distance: number): void;
}
