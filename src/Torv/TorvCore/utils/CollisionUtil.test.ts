import { describe, expect, it } from 'vitest';
import { CollisionUtil } from './CollisionUtil';

const circle = (x: number, y: number, radius: number) => ({ pos: { x, y }, radius });
const start = { x: 0, y: 0 };

it('does not count circles that only touch', () => {
  expect(CollisionUtil.circleCircle(circle(0, 0, 1), circle(2, 0, 1))).toBe(false);
  expect(CollisionUtil.circleCircle(circle(0, 0, 1), circle(1.9, 0, 1))).toBe(true);
});

it.each([
  [0, circle(0, 9.5, 0.1), true],
  [0, circle(0, 10.5, 0.4), false],
  [0, circle(0, 10.5, 0.6), true],
  [0, circle(1.3, 5, 0.4), true],
  [0, circle(1.5, 5, 0.4), false],
  [0, circle(0, -0.5, 0.4), false],
  [90, circle(5, 0, 0.1), true],
  [90, circle(0, 5, 0.1), false],
  [45, circle(5, 5, 0.1), true],
  [45, circle(-5, 5, 0.1), false],
  [45, circle(9, 9, 0.1), false],
  [45, circle(3, 5, 0.5), true],
  [45, circle(3, 5, 0.4), false],
])('tests a 2 × 10 rectangle turned by %d° against %o', (rotation, target, collides) => {
  expect(CollisionUtil.checkRectCircleCollision(start, rotation, 2, 10, target)).toBe(collides);
});

describe('a point in a polygon', () => {
  const square = [start, { x: 1, y: 0 }, { x: 1, y: 1 }, { x: 0, y: 1 }];

  it.each([
    [0.5, 0.5, true],
    [0, 0.5, true],
    [0.5, 0, true],
    [1, 0.5, false],
    [0.5, 1, false],
    [2, 0.5, false],
  ])('(%d, %d)', (x, y, isInside) => {
    expect(CollisionUtil.pointInPolygon({ x, y }, square)).toBe(isInside);
  });
});
