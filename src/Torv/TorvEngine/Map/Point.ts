import type { IPos } from './MapFile';

/** A cell that a search has reached. */
export class Point implements IPos {
  parentPoint: Point | null = null;
  /** Cost from the root, estimated cost to the goal, and their sum. */
  g = 0;
  h = 0;
  f = 0;
  isClosed = false;
  /** Its place in the waiting line, and what that place goes by: the sum, and who came first. */
  place = 0;
  key = 0;
  rank = 0;

  constructor(
    readonly x: number,
    readonly y: number,
  ) {}

  calcF(): void {
    this.f = this.g + this.h;
  }
}
