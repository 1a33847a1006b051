import { beforeEach, expect, test, vi } from 'vitest';
import type { NodeExtras, Scene3D } from '#d3';
import { serve } from '../../../test/files';
import { emptyScene, load3D, type TestNode } from '../../../test/files3D';
import { smallStore } from '../../../test/smallStore';
import { TorvApp } from '../../Torv/TorvCore/TorvApp';
import type { MapFile, MapPoint } from '../../Torv/TorvEngine/Map/MapFile';
import { LResMgr } from '../../Torv/TorvEngine/ResMgr/LResMgr';
import { raycastUtil } from '../D3/RaycastUtil';
import { MapUtitl } from './MapUtitl';

const map = MapUtitl.ins;
let warnings = vi.spyOn(ELog, 'w');
let errors = vi.spyOn(ELog, 'e');

beforeEach(() => {
  vi.restoreAllMocks();
  warnings = vi.spyOn(ELog, 'w').mockImplementation(() => {});
  errors = vi.spyOn(ELog, 'e').mockImplementation(() => {});
  vi.spyOn(ELog, 'i').mockImplementation(() => {});
  m.resMgr = new LResMgr(new TorvApp());
  Object.assign(m, {
    st: smallStore({
      cfg_monster: { 45150: { monstertype: 6 }, 47001: { monstertype: 7 }, 47002: { monstertype: 7 } },
    }),
  });
});

/** Has a map of 6 × 4 cells loaded. */
async function open(mapId: number, itemData: Readonly<Record<string, readonly MapPoint[]>>) {
  const file: MapFile = { mapId, mapUrl: '', mapWidth: 6, mapHeight: 4, itemData, mapItems: {} };
  serve(`map/map_${mapId}.json`, file);
  return map.initMap(mapId);
}

/** A floor slab: where its middle is, half of its size, and its layer. */
const slab = (name: string, at: readonly [number, number, number], half: number, layer = 0): TestNode => {
  const shapes = [{ type: 'BoxColliderShape', size: [half, 0.1, half], center: [0, -0.1, 0] }] as const;
  const extras: NodeExtras = { layer, components: [{ type: 'PhysicsCollider', shapes }] };
  return { name, at, extras };
};

const floors = (...slabs: TestNode[]): Promise<Scene3D> =>
  load3D(`d3Res/floors${Math.random()}.ls`, { ...emptyScene, nodes: [...emptyScene.nodes, ...slabs] });

test('points make their cells free, walls and ids without a row block them', async () => {
  const record = await open(1, {
    40000: [
      { x: 1, y: 0 },
      { x: 2, y: 0 },
    ],
    45150: [{ x: 2, y: 0 }],
    99: [{ x: 3, y: 1 }],
  });
  expect(record?.data.map((column) => column.join(''))).toEqual([
    '0000',
    '1000',
    '0000',
    '0100',
    '0000',
    '0000',
  ]);
  expect(warnings).toHaveBeenCalledTimes(1);
  expect(await map.initMap(1)).toBe(record);
  const places = [
    [-0.5, 0.5],
    [-1.5, 0.5],
    [0, 0],
    [0.5, 0.5],
    [-6.5, 0.5],
    [-0.5, -0.5],
    [-0.5, 4.5],
    [Number.NaN, 0],
  ] as const;
  const free = places.filter(([x, y]) => map.checkCanMove(x, y, 1));
  expect(free).toEqual([
    [-0.5, 0.5],
    [0, 0],
  ]);
});

test('points are found by id and by kind, at the middle of their cells', async () => {
  await open(2, { 47002: [{ x: 3, y: 1 }], 47001: [{ x: 5, y: 2, euler: '270' }], 45150: [{ x: 0, y: 0 }] });
  const [point] = map.getPointsById(2, 47001);
  expect(point).toEqual({ x: -5.5, y: 2.5, euler: '270' });
  if (point) point.x = 0;
  expect(map.getPointsById(2, 47001)[0]?.x).toBe(-5.5);
  const groups = map.getPointsByType(2, 7);
  expect(groups.map(({ id, poss }) => [id, poss.length])).toEqual([
    [47001, 1],
    [47002, 1],
  ]);
  expect(map.getPointsByType(2, 7)).toBe(groups);
  expect(map.getPointsById(2, 45101)).toEqual([]);
});

test('a map without a file is no map', async () => {
  expect(await map.initMap(3)).toBeNull();
  expect([map.checkCanMove(-1, 1, 3), map.findPath(3, { x: 0, y: 0 }, { x: -1, y: 1 })]).toEqual([false, []]);
  expect([map.getPointsById(3, 1), map.getPointsByType(3, 1)]).toEqual([[], []]);
  expect(errors).toHaveBeenCalledTimes(4);
});

test('routes begin with the goal and follow the ground', async () => {
  await open(4, {
    40000: [
      { x: 2, y: 0 },
      { x: 2, y: 1 },
      { x: 2, y: 2 },
    ],
  });
  const scene = await floors(slab('step', [-5, 0.6, 2], 1), slab('floor', [-3, 0, 2], 4));
  const path = map.findPath(4, { x: -0.5, y: 0.5 }, { x: -4.5, y: 1.5 }, scene);
  expect(path[0]).toEqual({ x: -4.5, y: 1.5, h: expect.closeTo(0.6) });
  expect(path.at(-1)?.h).toBeCloseTo(0);
});

test('the ground is looked for once a place, and misses are no ground', async () => {
  const scene = await floors(slab('floor', [0, 0, 0], 1), slab('roof', [0, 3, 0], 1, 10));
  const rays = vi.spyOn(raycastUtil, 'raycastFromTo');
  const heights = [0.5001, 0.5002, 1.5].map((x) => map.getHeight(5, scene, { x, y: 0 }));
  expect(heights).toEqual([expect.closeTo(0), expect.closeTo(0), undefined]);
  expect(rays).toHaveBeenCalledTimes(2);
});
