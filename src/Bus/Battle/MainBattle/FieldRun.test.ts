import { expect, it, vi } from 'vitest';
import { enter, fighter, surround } from '../../../../test/fights';
import { ECSWorld } from '../../../Torv/TorvCore/ECS/ECSWorld';
import { SpecialMotionComp } from '../ECS/Comps/SpecialMotionComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { SpecialMoveSystem } from '../ECS/Systems/SpecialMoveSystem';
import { FieldRun } from './FieldRun';

vi.mock('../../MapModule/MapUtitl', () => ({ MapUtitl: { ins: { findPath: () => [] } } }));

it('whoever still dashes when the run is stopped goes no further', () => {
  vi.spyOn(ELog, 'log').mockReturnValue();
  surround({});
  const world = new ECSWorld();
  world.addSys(SpecialMoveSystem);
  const [near, far] = [10, 40].map((x) => {
    const hero = enter(world, fighter(1, {}), x);
    world.addComp(hero, new SpecialMotionComp());
    return hero;
  });
  const monster = enter(world, fighter(2, {}));
  Object.assign(m, { ecsCtrl: { getEnemys: () => [monster] } });
  if (!near || !far) throw new Error('nobody');
  const met = vi.fn();
  const run = new FieldRun([near, far], [], undefined, met);
  run.start();
  const pass = () => ECSWorld.onTickUpdate.dispatch(1 / 60);
  for (let tick = 0; tick < 100 && met.mock.calls.length === 0; tick++) pass();
  run.stop();
  const place = far[EAFCompType.Transform]?.x ?? 0;
  expect(place).toBeGreaterThan(20);
  for (let tick = 0; tick < 10; tick++) pass();
  expect([far[EAFCompType.Transform]?.x, met.mock.calls.length]).toEqual([place, 2]);
});

it('who is behind runs faster until the squad is there', () => {
  const world = new ECSWorld();
  const heroes = [12, 16].map((x) => enter(world, fighter(1, {}), x));
  const speeds = () => heroes.map(({ [EAFCompType.Motion]: motion }) => motion?.speed ?? 0);
  const [usual = 0] = speeds();
  const run = new FieldRun(
    heroes,
    [
      { x: 0, y: 0 },
      { x: 0, y: 0 },
    ],
    undefined,
    vi.fn(),
  );
  run.start();
  const [near = 0, far = 0] = speeds();
  expect(far / near).toBeCloseTo(16 / 12, 0);
  expect(near).toBeLessThan(usual);
  expect(far).toBeGreaterThan(usual);
  run.stop();
  expect(speeds()).toEqual([usual, usual]);
});
