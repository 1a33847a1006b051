import { beforeEach, expect, it, vi } from 'vitest';
import { realClock } from '#engine';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { enter, fighter, surround } from '../../../../test/fights';
import { smallStore } from '../../../../test/smallStore';
import { ModelShowComp } from '../ECS/Comps/ModelShowComp';
import { MOTION_STATE } from '../ECS/Comps/MotionComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { Footsteps } from './Footsteps';

// The rest of the engine needs a page.
vi.mock('#engine', () => vi.importActual('../../../../engine/time/clocks'));

const own = [1, 2];
let looping: Set<string>;
/** Sounds that began lately keep others from beginning. */
let isBusy: boolean;
/** A page lies over the field. */
let covered: boolean;
let world: ECSWorld;
let steps: Footsteps;

beforeEach(() => {
  surround({});
  looping = new Set();
  isBusy = false;
  covered = false;
  world = new ECSWorld();
  world.initWorld();
  Object.assign(m, {
    st: smallStore({
      cfg_mode: { 7: { url: 'a.lh', sound: 'run,301' } },
      cfg_sound: { 301: { type: 2, music_name: 'steps' } },
    }),
    role_m: { getRoleById: (hid: number) => own.includes(hid) },
    ecsCtrl: { world: { processer: { isRunning: true } } },
    gLayerMgr: { getLayerByType: () => ({ covered }) },
    audioMgr: {
      effect: {
        isLooping: (name: string) => looping.has(name),
        clearSameLoopChannel: (name: string) => looping.delete(name),
      },
      playSound: (name: string) => isBusy || looping.add(name),
    },
  });
  steps = new Footsteps();
  return () => realClock.clearAll(steps);
});

function somebody(heroId: number): IEntity {
  const figure = enter(world, fighter(1, {}));
  world.addComp(figure, new ModelShowComp(7, ''));
  const info = figure[EAFCompType.RoleInfoComp];
  if (info) Object.assign(info, { info: { heroId } });
  return Object.assign(figure, { node: {} });
}

function run(figure: IEntity): void {
  move(figure, MOTION_STATE.MOVING);
  steps.begin(figure);
}

function move(figure: IEntity, state: MOTION_STATE): void {
  const motion = figure[EAFCompType.Motion];
  if (motion) motion.state = state;
}

/** What is heard a moment later. */
function heard(): string[] {
  realClock.advance(100);
  return [...looping];
}

it('two who run are heard until both have stopped, however they ended; strangers change nothing', () => {
  const [first, second, stranger] = [somebody(1), somebody(2), somebody(9)];
  run(stranger);
  expect(heard()).toEqual([]);
  run(first);
  run(second);
  move(stranger, MOTION_STATE.STAND);
  move(first, MOTION_STATE.NONE);
  expect(heard()).toEqual(['steps']);
  move(second, MOTION_STATE.STAND);
  expect(heard()).toEqual([]);
});

it('steps wait for other sounds, and rest while the world stands still, nobody is seen or a page lies over them', () => {
  const hero = somebody(1);
  isBusy = true;
  run(hero);
  expect(heard()).toEqual([]);
  isBusy = false;
  expect(heard()).toEqual(['steps']);
  const { node } = hero;
  delete hero.node;
  expect(heard()).toEqual([]);
  Object.assign(hero, { node });
  expect(heard()).toEqual(['steps']);
  covered = true;
  expect(heard()).toEqual([]);
  covered = false;
  expect(heard()).toEqual(['steps']);
  Object.assign(m, { ecsCtrl: { world: { processer: { isRunning: false } } } });
  expect(heard()).toEqual([]);
});
