import { MathUtil } from './MathUtil';

export interface Point {
  x: number;
  y: number;
}

export interface Circle {
  pos: Readonly<Point>;
  radius: number;
}

/** A rotated rectangle: "left" is the side at its start, "right" the far one. */
export interface RectInfo {
  startPos: Point;
  endPos: Point;
  rightTPos: Point;
  rightBPos: Point;
  leftTPos: Point;
  leftBPos: Point;
  width: number;
  long: number;
  cosValue: number;
  sinValue: number;
}

/** Geometry tests on the battle's ground plane; angles are degrees. */
export class CollisionUtil {
  /** Squared distance. */
  static getDisPow(a: Readonly<Point>, b: Readonly<Point>): number {
    return (a.x - b.x) ** 2 + (a.y - b.y) ** 2;
  }

  /** Its sign tells on which side of the line from `p1` to `p2` the target lies. */
  static getCross(target: Readonly<Point>, p1: Readonly<Point>, p2: Readonly<Point>): number {
    return (p2.x - p1.x) * (target.y - p1.y) - (target.x - p1.x) * (p2.y - p1.y);
  }

  /** Circles that only touch do not collide. */
  static circleCircle(a: Readonly<Circle>, b: Readonly<Circle>): boolean {
    return CollisionUtil.getDisPow(a.pos, b.pos) < (a.radius + b.radius) ** 2;
  }

  /** The rectangle of a width and length that starts at a point; angle 180 runs along +x, 90 along +y. */
  static getRectInfo(start: Readonly<Point>, width: number, long: number, angle: number): RectInfo {
    const radians = MathUtil.angleToRadians(angle);
    const cosValue = MathUtil.cosByMap(radians);
    const sinValue = MathUtil.sinByMap(radians);
    const end = { x: start.x - long * cosValue, y: start.y + long * sinValue };
    const side = halfWidth(end.x - start.x, end.y - start.y, width / 2);
    return {
      startPos: { x: start.x, y: start.y },
      endPos: end,
      rightTPos: { x: end.x + side.x, y: end.y + side.y },
      rightBPos: { x: end.x - side.x, y: end.y - side.y },
      leftTPos: { x: start.x + side.x, y: start.y + side.y },
      leftBPos: { x: start.x - side.x, y: start.y - side.y },
      width,
      long,
      cosValue,
      sinValue,
    };
  }

  /** A skill's rectangle against a fighter's circle; rotation 0 points along +y, 90 along +x. */
  static checkRectCircleCollision(
    start: Readonly<Point>,
    rotation: number,
    width: number,
    long: number,
    circle: Readonly<Circle>,
  ): boolean {
    const rect = CollisionUtil.getRectInfo(start, width, long, rotation + 90);
    const { pos, radius } = circle;
    if (isBetween(pos, rect.rightBPos, rect.rightTPos, rect.leftTPos, rect.leftBPos)) {
      if (isBetween(pos, rect.rightTPos, rect.leftTPos, rect.leftBPos, rect.rightBPos)) return true;
    }
    const { cosValue, sinValue } = rect;
    const dx = pos.x - start.x;
    const dy = pos.y - start.y;
    const turned = { x: cosValue * dx - sinValue * dy + start.x, y: cosValue * dy + sinValue * dx + start.y };
    const nearest = {
      x: clamp(turned.x, start.x - long, start.x),
      y: clamp(turned.y, start.y - width / 2, start.y + width / 2),
    };
    return CollisionUtil.getDisPow(turned, nearest) <= radius ** 2;
  }

  /** By the even-odd rule; left and bottom edges are inside, right and top edges are not. */
  static pointInPolygon(point: Readonly<Point>, polygon: readonly Readonly<Point>[]): boolean {
    let inside = false;
    let previous = polygon.at(-1);
    for (const vertex of polygon) {
      if (previous && vertex.y > point.y !== previous.y > point.y) {
        const crossing =
          ((previous.x - vertex.x) * (point.y - vertex.y)) / (previous.y - vertex.y) + vertex.x;
        if (point.x < crossing) inside = !inside;
      }
      previous = vertex;
    }
    return inside;
  }
}

/** A vector of the given length at a right angle to a direction. */
function halfWidth(dx: number, dy: number, length: number): Point {
  if (dy === 0) return { x: 0, y: length };
  const slope = dx / dy;
  const scale = length / MathUtil.sqrtByMap(1 + slope ** 2);
  return { x: scale, y: -slope * scale };
}

/** Between two parallel lines that run in opposite directions, or on one of them. */
function isBetween(
  point: Readonly<Point>,
  a: Readonly<Point>,
  b: Readonly<Point>,
  c: Readonly<Point>,
  d: Readonly<Point>,
): boolean {
  return CollisionUtil.getCross(point, a, b) * CollisionUtil.getCross(point, c, d) >= 0;
}

function clamp(value: number, min: number, max: number): number {
  return Math.max(min, Math.min(max, value));
}
