/*
 * Checks where fighters come to stand: the search for a free place on a ring around a target,
 * flashes, setting out for a target, and the line-up of both sides. Each test puts bodies of
 * radius 0.5 into a fresh world. With a reach of 1 the ring around a target therefore has radius 1
 * + 0.5 + 0.5 = 2, on which most expected places rest.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enter, fighter, surround } from '../../../../../../../test/fights';
import { smallStore } from '../../../../../../../test/smallStore';
import type { IEntity } from '../../../../../../Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '../../../../../../Torv/TorvCore/ECS/ECSWorld';
import { EAFCompType } from '../../../Const/CompType';
import { MoveAI } from '../MoveAI';
import { clearCentralAngles } from './geometry';
import { getSelfPosInRange, getTargetPos } from './places';
import { createGrid, createStandPointsV2 } from './standPoints';

const { Transform, MotionCtrl, Fighter } = EAFCompType;
/**
 * `flash_to` holds a side of the target and the arc to search there, `flash_out` a distance and a
 * turn from the own front, both in degrees.
 */
const st = smallStore({
  cfg_skillV2: {
    1: { skill_type: 0, skill_distance: 1 },
    2: { skill_type: 1, skill_distance: 1, flash_to: [1, 60] },
    3: { skill_type: 1, skill_distance: 1, flash_out: [2, 180] },
  },
});
let world: ECSWorld;

beforeEach(() => {
  vi.spyOn(ELog, 'log').mockReturnValue();
  surround({ st });
  world = new ECSWorld();
  // Central angles are cached by radii for the whole module, so without this the search steps of
  // one test could depend on distances from an earlier one.
  clearCentralAngles();
});

const stand = (x: number, y: number, radius = 0.5) => enter(world, fighter(1, {}, [1, 2, 3]), x, y, radius);
const all = () => [...world.getAllEntities().values()];
const placeOf = ({ [Transform]: trans }: IEntity) => trans && { x: trans.x, y: trans.y };

test('somebody comes to the near side of his target, or stays when he is near enough', () => {
  const target = stand(0, 0);
  const comer = stand(0, 10);
  // The angle is rounded to 1.57 radians, just short of a quarter turn, so x comes out as -0.002
  // rather than 0.
  expect(getTargetPos(comer, target, all(), 1, false, {})).toEqual({ x: expect.closeTo(0, 1), y: 2 });
  // At 1.9 it is already inside the ring of radius 2, so its own place comes back unchanged.
  expect(getTargetPos(stand(0, 1.9), target, all(), 1, false, {})).toEqual({ x: 0, y: 1.9 });
});

test('whoever finds his place taken goes to the next free one, the nearer side first', () => {
  const target = stand(0, 0);
  stand(0, 2);
  const comer = stand(0.4, 10);
  const place = getTargetPos(comer, target, all(), 1, false, {}) ?? expect.fail();
  expect(Math.hypot(place.x, place.y)).toBeCloseTo(2, 0);
  expect(Math.hypot(place.x, place.y - 2)).toBeGreaterThanOrEqual(1);
  // The search starts at about 92.2 degrees and goes 9 degrees further to both sides each time. At
  // 27 degrees away the side of greater x is free first, at (1, 1.7), which is 1.04 from the body
  // at (0, 2); the other side is still taken.
  expect(place.x).toBeGreaterThan(0);
});

test('there is no place where all are taken, and none outside the fight', () => {
  const target = stand(0, 0);
  const comer = stand(0, 10);
  const range = { pos: { x: 0, y: 0 }, radius: 1.5 };
  expect(getTargetPos(comer, target, all(), 1, false, { range })).toEqual({
    x: expect.closeTo(0, 1),
    y: 1.5,
  });
  // Twelve bodies stand 30 degrees apart, so no point of the ring is more than about 0.52 from one
  // of them, while two bodies need 1.
  for (let i = 0; i < 12; i++) stand(2 * Math.sin((i * Math.PI) / 6), 2 * Math.cos((i * Math.PI) / 6));
  expect(getTargetPos(comer, target, all(), 1, false, {})).toBeUndefined();
});

test('a flash ends behind the target, and one away behind its fighter', () => {
  const target = stand(0, 0);
  const comer = stand(0, 10);
  const skills = comer[Fighter]?.skillState.initSkillItemMap;
  const [to, out] = [skills?.get(2), skills?.get(3)];
  if (!to || !out) return expect.fail();
  // it looks along y
  MoveAI.flashTo(comer, target, all(), to);
  expect(placeOf(comer)).toEqual({ x: expect.closeTo(0, 3), y: -2 });
  expect(comer[Transform]?.rotation).toBeCloseTo(0, 3);
  MoveAI.flashOut(comer, all(), out);
  // The flash before left it at (0, -2) with rotation 0, so its front is at 90 degrees and the
  // start at 270. The ring has radius 2 + 0.5, hence y = -2 - 2.5.
  expect(placeOf(comer)).toEqual({ x: expect.closeTo(0, 3), y: -4.5 });
  // Without a start the search begins at the ring's own centre, which is inside, so the fighter
  // stays.
  expect(getSelfPosInRange(comer, all(), 2, {})).toEqual(placeOf(comer));
});

test('somebody sets out for his target once, and casts from where he is near enough', () => {
  const target = stand(0, 0);
  const comer = stand(0, 10);
  const [skill] = comer[Fighter]?.skillState.skillStateItems ?? [];
  const ctrl = comer[MotionCtrl] ?? expect.fail();
  const goes = () => {
    // The target has to be set again before each call, since setting out resets it to 0.
    ctrl.targetEId = target.id;
    return MoveAI.gotoSkillTarFighter(skill, comer, all(), world);
  };
  expect([goes(), ctrl.lastTargetId, ctrl.targetPos.y]).toEqual([true, target.id, 2]);
  // The space left is 2.05 - 1 - 0.5 - 0.5 = 0.05, below `nearEnough`.
  Object.assign(comer[Transform] ?? {}, { x: 0, y: 2.05 });
  expect([goes(), ctrl.lastTargetId]).toEqual([false, 0]);
});

test('both sides line up face to face, the middle first', () => {
  const points = createStandPointsV2({ x: 0, y: 10 }, { x: 0, y: 0 }, 1.5);
  // Places are taken from the end of a row, so the middle, 0, stands last.
  expect(points[1].front.map(({ x }) => x)).toEqual([-3, 3, -1.5, 1.5, 0]);
  expect([points[1], points[2]].map(({ front, back }) => [front[0]?.y, back[0]?.y])).toEqual([
    [0.75, -0.75],
    [9.25, 10.75],
  ]);
  const grid = createGrid({ x: 10, y: 20 }, 3, 3, 2, 2);
  // The corner is (10 + 2, 20 - 2) and the grid is reversed, so that corner comes last.
  expect([grid[0], grid.at(-1)]).toEqual([
    { x: 8, y: 22 },
    { x: 12, y: 18 },
  ]);
});
