import { beforeEach, expect, test, vi } from 'vitest';
import { enter, fighter, surround } from '../../../../../test/fights';
import { type IEntity, NODE } from '../../../../Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '../../../../Torv/TorvCore/ECS/ECSWorld';
import { SpecialMotionComp } from '../Comps/SpecialMotionComp';
import { EAFCompType } from '../Const/CompType';
import { MoveAI } from './AutoFightSys/MoveAI';
import { SpecialMoveSystem } from './SpecialMoveSystem';

const { Transform, SpecialMotion, Animation } = EAFCompType;
let flier: IEntity;
let ground: number | undefined;
const landed = vi.fn();

beforeEach(() => {
  vi.spyOn(ELog, 'log').mockReturnValue();
  landed.mockClear();
  ground = 1;
  surround({ ground: () => ground });
  ECSWorld.onTickUpdate.removeAll();
  const world = new ECSWorld();
  world.addSys(SpecialMoveSystem);
  flier = enter(world, fighter(1, {}));
  world.addComp(flier, new SpecialMotionComp());
  // jumps are for those whom one sees
  Reflect.set(flier, NODE, {});
});

/** The heights of a flight until it ends. */
function fly(): number[] {
  const heights: number[] = [];
  while (landed.mock.calls.length === 0 && heights.length < 600) {
    ECSWorld.onTickUpdate.dispatch(1 / 60);
    heights.push(flier[Transform]?.height ?? Number.NaN);
  }
  return heights;
}

test('a sprint is a straight line at 25 units a second, which ends on the tick after its last', () => {
  MoveAI.sprintEntityV2(flier, { x: -5, y: 0 }, landed);
  expect(fly().length).toBe(13);
  expect([flier[Transform]?.x, flier[Transform]?.height, landed.mock.calls.length]).toEqual([-5, 1, 1]);
});

test.each([
  ['over 10 units', 10, 1, 3.25, 'jump'],
  ['up by 1', 10, 2, 5.25, 'down'],
  ['over 5 units', 5, 1, 7.625, 'down'],
])('a jump %s rises and lands', (_name, x, height, speed, clip) => {
  ground = height;
  MoveAI.jumpToV2(flier, { x, y: 0 }, landed);
  ECSWorld.onTickUpdate.dispatch(0);
  expect(flier[SpecialMotion]?.vh).toBeCloseTo(speed, 3);
  const heights = fly();
  expect(Math.max(...heights)).toBeGreaterThan(height + 1);
  expect([flier[Transform]?.x, heights.at(-1), flier[Animation]?.animName]).toEqual([x, height, clip]);
});

test.each([
  ['where the ground is not known', undefined, 5],
  ['to where it stands', 1, 0],
  ['that is too long to rise', 1, 30],
])('a jump %s lands all the same', (_name, height, x) => {
  ground = height;
  MoveAI.jumpToV2(flier, { x, y: 0 }, landed);
  expect(fly().at(-1)).toBe(1);
  expect([flier[Transform]?.x, landed.mock.calls.length]).toEqual([x, 1]);
});

test('whoever is stopped in flight has ended it once', () => {
  MoveAI.sprintEntityV2(flier, { x: -5, y: 0 }, landed);
  ECSWorld.onTickUpdate.dispatch(1 / 60);
  MoveAI.stopSpecialMotion(flier);
  MoveAI.stopSpecialMotion(flier);
  expect(landed).toHaveBeenCalledOnce();
});
