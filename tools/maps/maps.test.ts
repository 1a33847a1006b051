import { expect, test } from 'vitest';
import { dusk } from '../../content/maps/kit/air';
import type { MapDraft } from '../../content/maps/kit/MapDraft';
import { map, mapRows, pointsByMap } from '../../content/maps/kit/MapSource';
import { thing } from '../../content/maps/kit/Thing';
import { mapFile } from './grid/mapFile';
import { closedPoints, closeGaps } from './grid/routes';
import { layOut } from './Layout';

const post = thing([1, 1], []);
const kindOf = (id: number): number => ({ 44101: 4, 45150: 6 })[id] ?? 0;

/** Builds a small map and answers what the build finds about its points. */
function build(draw: (m: MapDraft) => void) {
  const source = map({
    id: 1,
    scene: 'test',
    name: '',
    size: [12, 9],
    air: dusk({ fogFrom: 20, fogOver: 20 }),
    camera: { position: [-12.9, 14.25, -11.6] },
    draw,
  });
  const { draft, terrain } = layOut(source);
  const file = closeGaps(mapFile(source, draft, terrain, kindOf), kindOf);
  const walls = new Set(file.itemData[40000]?.map(({ x, y }) => `${x},${y}`));
  return { terrain, walls, closed: closedPoints(file, kindOf) };
}

test('a point behind a closed door is named, and the room counts as wall', () => {
  const room = (m: MapDraft, door: boolean): void => {
    m.point(45150, [1, 4]);
    m.point(44101, [10, 4], 90);
    for (let y = 0; y < 9; y++) if (Math.abs(y - 4) > 1 || !door) m.put(post, [6.5, y + 0.5]);
  };
  const rooms = [true, false].map((door) => build((m) => room(m, door)));
  expect(rooms.map(({ closed }) => closed)).toEqual([[], ['44101 at 10, 4']]);
  expect(rooms.map(({ walls }) => walls.has('9,1'))).toEqual([false, true]);
});

test('a terrace is reached by its stairs alone, in steps that feet can take', () => {
  const { terrain, walls, closed } = build((m) => {
    m.point(45150, [1, 4]);
    m.terrace([6, 2, 5, 5], 0.8, 'slabs').stairs('x-', 2);
    m.point(44101, [9, 4]);
  });
  expect(closed).toEqual([]);
  expect([walls.has('5,2'), walls.has('5,4')]).toEqual([true, false]);

  const heights = Array.from({ length: 80 }, (_, i) => terrain.heightAt([1 + i / 10, 4.5]));
  const steps = heights.slice(1).map((height, i) => height - (heights[i] ?? 0));
  expect(heights.at(-1)).toBe(0.8);
  expect(Math.max(...steps)).toBeLessThan(0.101);
  expect(Math.min(...steps)).toBe(0);
});

test('maps that share a scene have points of their own', () => {
  const source = map({
    id: 1,
    scene: 'test',
    name: '',
    size: [12, 9],
    air: dusk({ fogFrom: 20, fogOver: 20 }),
    camera: { position: [-12.9, 14.25, -11.6] },
    draw: (m) => m.point(45150, [1, 4]),
    others: { 2: (m) => m.point(40001, [5, 5]) },
  });
  expect(Object.keys(mapRows(source))).toEqual(['1', '2']);
  expect(layOut(source).draft.points.map(({ id }) => id)).toEqual([45150, 40001]);
  expect([...pointsByMap(source)].map(([id, points]) => [id, points.map((point) => point.id)])).toEqual([
    [1, [45150]],
    [2, [40001]],
  ]);
});
