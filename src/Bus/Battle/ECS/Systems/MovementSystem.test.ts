/*
 * Runs the movement system on one walker in a small world and checks where he ends up, which clips
 * were started and which end signals came. Each test sends him off by the static methods and then
 * dispatches ticks by hand, so time passes only through `ticks`. `wall`, `told` and `ends` are
 * shared with the callbacks set up in `beforeEach`, which starts them afresh for each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { surround } from '../../../../../test/fights';
import { type Component, type IEntity, NODE } from '../../../../Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '../../../../Torv/TorvCore/ECS/ECSWorld';
import type { IPos } from '../../../../Torv/TorvEngine/Map/MapFile';
import { AnimComp } from '../Comps/AnimComp';
import { getMotionComp } from '../Comps/MotionComp';
import { MotionCtrlComp } from '../Comps/MotionCtrlComp';
import { RoleStateComp } from '../Comps/RoleStateComp';
import { TransformComp } from '../Comps/TransformComp';
import { EAFCompType } from '../Const/CompType';
import { MovementSystem, onEntityMoveEnd, onEntityNavEnd } from './MovementSystem';

const { Transform, Motion, Animation } = EAFCompType;
/** Clips that were told to whoever watches. */
let told: string[] = [];
/** Nobody may stand beyond this x. */
let wall = Number.POSITIVE_INFINITY;
let walker: IEntity;
let ends: unknown[] = [];

beforeEach(() => {
  told = [];
  ends = [];
  wall = Number.POSITIVE_INFINITY;
  surround({ canMove: ({ x }) => x < wall, show: { clip: (_figure, name) => told.push(name) } });
  // The signals are shared by all worlds, so the system of the test before would go on ticking.
  // This has to come before `addSys`, or the new system would lose its tick as well.
  for (const signal of [ECSWorld.onTickUpdate, onEntityMoveEnd, onEntityNavEnd]) signal.removeAll();
  onEntityMoveEnd.add((id) => ends.push(['there', id]));
  onEntityNavEnd.add((id) => ends.push(['end', id]));
  const world = new ECSWorld();
  world.addSys(MovementSystem);
  const at = { x: 0, y: 0 };
  const comps: Component[] = [
    new TransformComp(at, 1, 0),
    new AnimComp('idle'),
    new RoleStateComp(),
    getMotionComp(3, 0.5),
    new MotionCtrlComp(at, 1),
  ];
  const entity = world.addEntityToWorld(comps);
  if (!entity) throw new Error(NODE);
  walker = entity;
});

function ticks(count: number, seconds = 0.1): void {
  for (let i = 0; i < count; i++) ECSWorld.onTickUpdate.dispatch(seconds);
}

/**
 * A plain copy, so a place noted before some ticks does not move along with the walker.
 */
const at = (): IPos => ({ x: walker[Transform]?.x ?? 0, y: walker[Transform]?.y ?? 0 });

test('somebody who is sent to a place arrives exactly there, and turns to what he is to look at', () => {
  MovementSystem.setLookTarMove(walker, { x: 1, y: 2 }, { x: 2, y: 2 });
  ticks(1);
  const { vx, vy } = walker[Motion] ?? {};
  // The way is √5 ≈ 2.236 long, so a speed of 3 splits into 3 · 1 / 2.236 = 1.3416 and 3 · 2 /
  // 2.236 = 2.6833.
  expect([vx, vy, walker[Animation]?.animName]).toEqual([1.3416, 2.6833, 'run']);
  ticks(20);
  expect([at(), walker[Transform]?.rotation, ends]).toEqual([{ x: 1, y: 2 }, 90, [['there', walker.id]]]);
  expect([walker[Animation]?.animName, told]).toEqual(['idle', ['run', 'idle']]);
});

test('a route leads round its corners without a stop, and ends once', () => {
  // Listed from the goal backwards: he walks to (1, 0), then (3, 0), then (3, 3).
  const corners = [
    { x: 3, y: 3 },
    { x: 3, y: 0 },
    { x: 1, y: 0 },
  ];
  MovementSystem.setNavMovePoints(walker, corners);
  let standing = 0;
  for (let i = 0; i < 40; i++) {
    ticks(1, 0.05);
    if (ends.length === 0 && walker[Motion]?.vx === 0 && walker[Motion]?.vy === 0) standing++;
  }
  // Time enough to show that the end is not told a second time.
  ticks(40);
  expect([at(), standing, ends]).toEqual([{ x: 3, y: 3 }, 0, [['end', walker.id]]]);
  // A route to where he already stands ends on the next tick without a step.
  MovementSystem.setNavMovePoints(walker, [at()]);
  ticks(1);
  expect(ends).toHaveLength(2);
});

test('a joystick leads until it is let go, by way of the camera, and not into walls but out of them', () => {
  const turns = [
    [90, undefined, -90, -3, 0],
    [0, undefined, 0, 0, 3],
    [0, 90, -90, -3, 0],
  ] as const;
  for (const [degree, camera, rotation, vx, vy] of turns) {
    const trans = walker[Transform];
    if (trans) trans.camFocusRotation = camera;
    MovementSystem.setDirMove(walker, degree);
    expect(trans?.rotation).toBeCloseTo(rotation);
    expect(walker[Motion]?.vx).toBeCloseTo(vx);
    expect(walker[Motion]?.vy).toBeCloseTo(vy);
  }
  wall = 0.7;
  if (walker[Transform]) walker[Transform].camFocusRotation = undefined;
  // The joystick takes over from this route before it has begun; `ends` stays empty to show that
  // it is dropped without a signal.
  MovementSystem.setNavMovePoints(walker, [{ x: 9, y: 9 }]);
  MovementSystem.setDirMove(walker, 270);
  ticks(10);
  // Steps of 0.3 lead to 0.3 and 0.6; 0.9 would be beyond the wall at 0.7 and is refused.
  expect(at().x).toBeCloseTo(0.6);
  MovementSystem.stopDirMove(walker);
  const { x } = at();
  ticks(5);
  expect([at().x, ends, walker[Animation]?.animName]).toEqual([x, [], 'idle']);

  // where a route may have led him
  wall = 0.2;
  // He stands at 0.6, now beyond the wall. He may still move within his cell to 0.9, but 1.2 lies
  // in the next one.
  MovementSystem.setDirMove(walker, 270);
  ticks(9);
  expect(at().x).toBeLessThan(1);
  MovementSystem.setDirMove(walker, 90);
  ticks(5);
  expect(at().x).toBeLessThan(wall);
});

test('whoever has nothing to do with walking stays, until he is sent again', () => {
  MovementSystem.setLookTarMove(walker, { x: 5, y: 0 });
  ticks(1);
  // The state 0 is the one that `update` passes over, so he stops halfway though his target is
  // still set.
  MovementSystem.setMotionState(walker, 0);
  const before = at();
  ticks(5);
  expect(at()).toEqual(before);
  // This also replaces the old target, so he does not set out for (5, 0) again.
  MovementSystem.resetEntityMotionAndTrans(walker);
  ticks(5);
  expect([at(), walker[Transform]?.height]).toEqual([{ x: 0, y: 0 }, 1]);
});
