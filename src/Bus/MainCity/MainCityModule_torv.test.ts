import { beforeEach, expect, it, vi } from 'vitest';
import { MainViewState } from '#src/Const/MainViewState';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { LEventMgr } from '#src/Torv/TorvEngine/Event/LEventMgr';
import { smallStore } from '../../../test/smallStore';
import { HAD_SHOW_MAIN_CITY, MAP_ID, MainCityModule, NEWER_MAP_ID } from './MainCityModule_torv';

const endTask = 310005;

let city: MainCityModule;
let states: MainViewState[];
let scene: { lock: boolean };
const arrived = vi.fn();
const onTaskComplete = new Signal<number>();
const ecsCtrl = {
  onVisit: new Signal<number>(),
  getLastSafePos: () => undefined,
  onEnterSafeMap: vi.fn(async (_map: number): Promise<boolean | undefined> => true),
  onEnterSingleMap: vi.fn(async (_map: number) => true),
};

beforeEach(() => {
  vi.clearAllMocks();
  onTaskComplete.removeAll();
  states = [];
  scene = { lock: false };
  Object.assign(m, {
    ecsCtrl,
    st: smallStore({ cfg_general: { 21: { value: endTask } } }),
    gEventMgr: new LEventMgr(),
    YMain: { get_is_open: () => true },
    yd3Mgr: { getCurShowScene: () => scene },
    main_m: {
      showMainView: async (state: MainViewState) => states.push(state),
      openViewById: async () => states.push(MainViewState.FIELD),
    },
    battle_m: { startBackFieldFight() {} },
    task_m: { mainTask: { t_tabid: endTask }, onTaskComplete },
  });
  m.gEventMgr.on(HAD_SHOW_MAIN_CITY, arrived);
  city = new MainCityModule(new TorvApp());
});

it('is entered once, however often one asks, and once more after an entry that failed or led to the field', async () => {
  ecsCtrl.onEnterSafeMap.mockRejectedValueOnce(new Error('broken')).mockResolvedValueOnce(false);
  await expect(city.show()).rejects.toThrow('broken');
  await city.show();
  expect([states, arrived.mock.calls.length]).toEqual([[MainViewState.FIELD], 0]);
  await Promise.all([city.show(), city.show()]);
  expect([ecsCtrl.onEnterSafeMap.mock.calls.length, arrived.mock.calls.length]).toEqual([3, 1]);
  expect([states, scene.lock]).toEqual([[MainViewState.FIELD, MainViewState.MAIN_CITY], true]);
});

it('leaves the screen to whoever has taken the player elsewhere meanwhile', async () => {
  const entry = city.show();
  city.hide();
  await entry;
  expect([states, arrived.mock.calls.length]).toEqual([[MainViewState.NONE], 0]);
});

it('keeps newcomers in the yard until their last task there is done, and then lets them in', async () => {
  city.checkNewerScene();
  await city.show();
  const yard = scene;
  expect([ecsCtrl.onEnterSingleMap.mock.calls[0]?.[0], yard.lock]).toEqual([NEWER_MAP_ID, true]);
  onTaskComplete.dispatch(endTask - 1);
  expect(ecsCtrl.onEnterSafeMap).not.toHaveBeenCalled();
  scene = { lock: false };
  onTaskComplete.dispatch(endTask);
  await vi.waitFor(() => expect(arrived).toHaveBeenCalledTimes(2));
  expect([ecsCtrl.onEnterSafeMap.mock.calls[0]?.[0], yard.lock, scene.lock]).toEqual([MAP_ID, false, true]);
});

it('a newcomer who ends his time in the yard elsewhere keeps his screen, and then comes into the city', async () => {
  city.checkNewerScene();
  await city.show();
  city.hide();
  states = [];
  onTaskComplete.dispatch(endTask);
  expect(states).toEqual([]);
  await city.show();
  expect([ecsCtrl.onEnterSafeMap.mock.calls[0]?.[0], states]).toEqual([MAP_ID, [MainViewState.MAIN_CITY]]);
});

it.each([
  ['before his first visit', () => {}],
  ['on his way there', () => city.show()],
])('whose time in the yard ends %s comes into the city', async (_when, begin) => {
  city.checkNewerScene();
  const entry = begin();
  onTaskComplete.dispatch(endTask);
  Object.assign(m.task_m, { mainTask: { t_tabid: endTask + 1 } });
  await entry;
  await city.show();
  expect(ecsCtrl.onEnterSafeMap.mock.calls[0]?.[0]).toBe(MAP_ID);
});
