import { expect, test } from 'vitest';
import { type Area, StandingRoom } from './StandingRoom';

const size = { width: 90, height: 32 };

/** How much of a number lies under another one, 0 to 1. */
const covered = (a: Area, b: Area): number =>
  (Math.max(0, size.width - Math.abs(a.x - b.x)) * Math.max(0, size.height - Math.abs(a.y - b.y))) /
  (size.width * size.height);

test('the numbers of a volley can be read side by side, within the screen, until their time is over', () => {
  const room = new StandingRoom();
  const places = Array.from({ length: 35 }, (_, i) => {
    const head = { x: 60 + (i % 5) * 150, y: 300 + Math.floor(i / 5) * 30 };
    return room.take({ ...head, ...size }, false, { left: 0, right: 750, top: 308, bottom: 1334 }, 450);
  });
  const heaps = places.flatMap((a, i) => places.slice(0, i).map((b) => covered(a, b)));
  expect(Math.max(...heaps)).toBeLessThan(0.3);
  expect(Math.max(...places.map(({ x }) => x))).toBeLessThanOrEqual(660);
  expect(Math.min(...places.map(({ y }) => y))).toBeGreaterThanOrEqual(308);
  expect([room.crowd(449), room.crowd(450)]).toEqual([35, 0]);
});
