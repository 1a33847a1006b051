/*
 * Drives a real `ECSWorld` with a few components, then its systems, the clock and the frame
 * processer, and compares what they report with whole expected lists. Kinds are live lists, so
 * they are fetched once and read again after each change. Listeners sit on static signals that
 * outlive a world, which is why the setup clears them before each test. Entity numbers start at 1
 * in each new world, and the expected lists rely on that.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getMotionComp } from '../../../Bus/Battle/ECS/Comps/MotionComp';
import { MotionCtrlComp } from '../../../Bus/Battle/ECS/Comps/MotionCtrlComp';
import { TransformComp } from '../../../Bus/Battle/ECS/Comps/TransformComp';
import { EAFCompType } from '../../../Bus/Battle/ECS/Const/CompType';
import { Clock, clock } from './Clock';
import { DefaultProcesser } from './DefaultProcesser';
import type { IEntity } from './ECSCore';
import { ECSUtil } from './ECSUtil';
import { ECSWorld, type System } from './ECSWorld';

const { Transform, Motion, MotionCtrl } = EAFCompType;
const place = { x: 0, y: 0 };
const body = () => new TransformComp(place, 1, 0);

let world: ECSWorld;
/**
 * This first spy only gives the variable its type; the setup replaces it before each test, so
 * calls are counted per test.
 */
let warnings = vi.spyOn(ELog, 'w');

beforeEach(() => {
  vi.restoreAllMocks();
  warnings = vi.spyOn(ELog, 'w').mockImplementation(() => {});
  vi.spyOn(ELog, 'i').mockImplementation(() => {});
  vi.spyOn(ELog, 'e').mockImplementation(() => {});
  // `stop` leaves the listeners of ticks and frames in place, so all static signals are emptied
  // here.
  for (const signal of Object.values(ECSWorld)) signal.removeAll?.();
  world = new ECSWorld();
});

const idsOf = (kind: readonly IEntity[]): number[] => kind.map(({ id }) => id);

test('kinds hold whoever has what they ask for, at every moment', () => {
  const walker = world.addEntityToWorld([body(), getMotionComp(1, 1)]);
  const walkers = world.getKindByType(`${Transform},${Motion}`);
  // The key has an empty middle part: Transform is needed, Motion is forbidden, and nothing is
  // asked for in between.
  const still = world.getKindByType(ECSUtil.makeKindType([Transform], undefined, [Motion]));
  const either = world.getKindByType(ECSUtil.makeKindType([Transform], [Motion, MotionCtrl]));
  const stone = world.addEntityToWorld([body()]);
  const members = () => [walkers, still, either].map(idsOf);
  expect(members()).toEqual([[1], [2], [1]]);
  world.disableComp(walker, Motion);
  // Without Motion in its key list, 1 drops out of two kinds and joins `still` behind 2, since
  // joining appends.
  expect([world.getComp(walker, Motion), ...members()]).toEqual([null, [], [2, 1], []]);
  // The disabled component still fills its slot, so this one is refused with the single warning,
  // and the speed stays 1.
  world.addComp(walker, getMotionComp(2, 2));
  expect([walker?.[Motion]?.speed, warnings.mock.calls.length]).toEqual([1, 1]);
  world.enableComp(walker, Motion);
  world.addComp(stone, new MotionCtrlComp(place, 0));
  expect(members()).toEqual([[1], [2], [1, 2]]);
  world.removeComp(stone, MotionCtrl);
  world.destroyEntity(walker);
  expect([members(), world.getEntityById(1), world.getEntityCount()]).toEqual([[[], [2], []], undefined, 1]);
});

test('signals tell what happens, and an empty list of components still takes a number', () => {
  const heard: unknown[] = [];
  const kind = String(Transform);
  // Only kinds that somebody has asked for are tracked, so without this line no joining or leaving
  // would be heard.
  world.getKindByType(kind);
  ECSWorld.onEntityAddToKind.add(([{ id }, key]) => heard.push(['in', id, key]));
  ECSWorld.onEntityAdded.add(({ id }) => heard.push(['new', id]));
  ECSWorld.onEntityRemoveFromKind.add(([{ id }, key]) => heard.push(['out', id, key]));
  ECSWorld.onEntityDestroy.add(([{ id }]) => heard.push(['gone', id]));
  // The number is taken before the list is checked, so 1 is used up and the next entity is 2.
  expect(world.addEntityToWorld([])).toBeUndefined();
  const entity = world.addEntityToWorld([null, body()]);
  world.destroyEntity(entity);
  // The second call finds no such entity and dispatches nothing. Joining is heard before `new`,
  // because components are added before the entity is stored.
  world.destroyEntity(entity);
  expect(heard).toEqual([
    ['in', 2, kind],
    ['new', 2],
    ['out', 2, kind],
    ['gone', 2],
  ]);
});

test('systems go through their life in order, and a stopped world has none', () => {
  const life: string[] = [];
  class Noted implements System {
    static readonly _name = 'Noted';
    enable = false;
    onRegister = (what: string): number => life.push(`register ${what}`);
    /**
     * Noting `enable` inside the callbacks shows the order: it is set before `onEnable` and
     * cleared only after `onDisable`.
     */
    onEnable = (): number => life.push(`on ${this.enable}`);
    onStart = (): number => life.push('start');
    onDisable = (): number => life.push(`off ${this.enable}`);
    onDes = (): number => life.push('end');
  }
  const system = world.addSys(Noted, 'it');
  world.startWorld();
  world.startWorld();
  world.disableSys(Noted);
  world.stop();
  expect(life).toEqual(['register it', 'on true', 'start', 'off true', 'end']);
  expect([system?.enable, world.getSys('Noted')]).toEqual([false, undefined]);
});

test('a clock gives each frame its tick, makes up for a short stall and drops the rest of a long one', () => {
  let now = 0;
  new Clock(() => now).initialize();
  const ticksAfter = (ms: number): number => {
    now += ms;
    return clock.update(now).tickCount;
  };
  // Each number is the wait since the frame before: 5 ms bring no tick, 50 ms bring three, and a
  // minute is cut to 15 with nothing left over for the last frame.
  expect([17, 16, 17, 17, 16, 5, 50, 60_000, 17].map(ticksAfter)).toEqual([1, 1, 1, 1, 1, 0, 3, 15, 1]);
  // This second passes before the reset, so it must not show up in the next delta of 0.017.
  now += 1000;
  clock.reset();
  expect([ticksAfter(17), clock.lastFrameDelta]).toEqual([1, 0.017]);
});

test('destroyed later means before the next tick, the last one first; a paused world keeps them', () => {
  const frames: FrameRequestCallback[] = [];
  // `push` returns the new length, which serves as a request number from 1; cancelling therefore
  // empties the place before it.
  vi.stubGlobal('requestAnimationFrame', (frame: FrameRequestCallback) => frames.push(frame));
  vi.stubGlobal('cancelAnimationFrame', (id: number) => delete frames[id - 1]);
  const heard: unknown[] = [];
  ECSWorld.onEntityDestroy.add(([{ id }]) => heard.push(id));
  ECSWorld.onTickUpdate.add(() => heard.push('tick'));
  ECSWorld.onFrameUpdate.add(() => heard.push('frame'));
  const processer = new DefaultProcesser();
  world.initWorld(processer);
  const runFrame = (): void => {
    // The list is emptied before the callbacks run, so a frame requested meanwhile waits for the
    // next call; cancelled ones are holes and are skipped.
    for (const frame of frames.splice(0)) frame?.(performance.now());
  };
  const [a, b] = [world.addEntityToWorld([body()]), world.addEntityToWorld([body()])];
  // A second entry for `a` would be popped first and put 1 before 2 in the expected list.
  for (const entity of [a, b, a]) if (entity) processer.destroyEntity(entity);
  world.startUpdate();
  processer.pause();
  runFrame();
  expect(heard).toEqual([]);
  processer.resume();
  // A repeated `resume` must not request a second frame, or `tick` and `frame` would be heard
  // twice.
  processer.resume();
  runFrame();
  expect(heard).toEqual([2, 1, 'tick', 'frame']);
  // The last frame has requested another, which must be cancelled while the stubs are still there.
  processer.onStop();
  vi.unstubAllGlobals();
});
