/*
 * Checks the distances and points that rays give for a box and a sphere, with rays that all point
 * straight down so that the results can be read off the heights.
 */
import { Box3, Ray, Sphere, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { rayBox, raySphere } from './rays';

const box = new Box3(new Vector3(-1, -4, -1), new Vector3(1, 4, 1));
const sphere = new Sphere(new Vector3(0, 0, 0), 2);
const down = (x: number, y: number): Ray => new Ray(new Vector3(x, y, 0), new Vector3(0, -1, 0));

// From y 10 to the top of the box at y 4 are 6 units. At x 1.1 the ray passes the side at x 1, and
// from y −10 the box lies behind it.
test.each([
  ['from above', down(0.9, 10), 6, [0.9, 4, 0]],
  ['beside it', down(1.1, 10), -1, null],
  ['away from it', down(0, -10), -1, null],
  ['from inside', down(0, 1), 0, [0, 1, 0]],
])('a ray %s meets a box at %s', (_, ray, distance, point) => {
  const hit = new Vector3();
  expect(rayBox(ray, box, hit)).toBeCloseTo(distance);
  if (point) expect(hit.toArray()).toEqual(point);
});

test('a ray meets a sphere at its near side, or where it starts inside', () => {
  const hit = new Vector3();
  // The list is filled from left to right, so `hit.y` is read after the call has written it: 10 −
  // 2 = 8 units down, at y 2.
  expect([raySphere(down(0, 10), sphere, hit), hit.y]).toEqual([8, 2]);
  expect([raySphere(down(0, 1), sphere, hit), hit.y]).toEqual([0, 1]);
  // x 3 is outside the radius of 2.
  expect(raySphere(down(3, 10), sphere, hit)).toBe(-1);
});
