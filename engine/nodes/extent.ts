import { type Point, toParent } from './coordinates';
import type { Node } from './Node';
import { roomOnAxis } from './Placement';

const corner: Point = { x: 0, y: 0 };
const edge: Point = { x: 0, y: 0 };

/**
 * How far a settled child reaches to the right and down in its parent.
 * One that is placed by the parent's size counts with the room that it needs. The answer is good until the next call.
 */
export function furthestEdge(child: Node): Readonly<Point> {
  const { left, right, centerX, top, bottom, centerY } = child.relative;
  const width = child.settledWidth;
  const height = child.settledHeight;
  edge.x = Number.NEGATIVE_INFINITY;
  edge.y = Number.NEGATIVE_INFINITY;
  // two opposite corners say it all of an upright one
  for (let i = 0; i < 4; i += child.rotation === 0 ? 3 : 1) {
    corner.x = i & 1 ? width : 0;
    corner.y = i & 2 ? height : 0;
    toParent(child, corner);
    edge.x = Math.max(edge.x, corner.x);
    edge.y = Math.max(edge.y, corner.y);
  }
  edge.x = roomOnAxis(left, right, centerX, width) ?? edge.x;
  edge.y = roomOnAxis(top, bottom, centerY, height) ?? edge.y;
  return edge;
}
