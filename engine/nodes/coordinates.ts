import type { Node } from './Node';

// The underscored points of a display are read because the plain ones make a new point for each node.

export interface Point {
  x: number;
  y: number;
}

export interface Rect extends Point {
  width: number;
  height: number;
}

/** From a node's own coordinates to its parent's; changes the given point. */
export function toParent({ display }: Node, point: Point): Point {
  const { position, _pivot: pivot, _scale: scale, rotation } = display;
  const x = (point.x - pivot.x) * scale.x;
  const y = (point.y - pivot.y) * scale.y;
  if (rotation === 0) {
    point.x = x + position.x;
    point.y = y + position.y;
  } else {
    const cos = Math.cos(rotation);
    const sin = Math.sin(rotation);
    point.x = x * cos - y * sin + position.x;
    point.y = x * sin + y * cos + position.y;
  }
  return point;
}

/** From the parent's coordinates to the node's own; changes the given point. The scale must not be 0. */
export function fromParent({ display }: Node, point: Point): Point {
  const { position, _pivot: pivot, _scale: scale, rotation } = display;
  let x = point.x - position.x;
  let y = point.y - position.y;
  if (rotation !== 0) {
    const cos = Math.cos(rotation);
    const sin = Math.sin(rotation);
    [x, y] = [x * cos + y * sin, y * cos - x * sin];
  }
  point.x = x / scale.x + pivot.x;
  point.y = y / scale.y + pivot.y;
  return point;
}
