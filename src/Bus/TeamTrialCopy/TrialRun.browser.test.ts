import { beforeEach, expect, it, vi } from 'vitest';
import { smallStore } from '../../../test/smallStore';
import { letPass } from '../../../test/stage';
import { TeamTrialUIViewState } from './TeamTrialDefines';
import { TrialRun } from './TrialRun';

/** Yards of the two exams. */
const yards = [405101, 405102];
const limit = 90;

let run: TrialRun;
/** The way into the next yard. */
let way: PromiseWithResolvers<void>;
/** The sheet that shows, and what its button does. */
let [sheet, goOn]: [unknown?, (() => void)?] = [];
const showMainScene = vi.fn();

const res = { result: 1, param: [] };
const progress = { msgs: [], use_time: 1, res };
/** Of a fight that is lost. */
const bs = { war_heros: [], war_res: 2 };
const end = (use_time: number, next_layer_id: number) =>
  run.onDrop({ use_time, next_layer_id, drop_item: [], res });

beforeEach(async () => {
  way = Promise.withResolvers();
  way.resolve();
  sheet = goOn = undefined;
  showMainScene.mockClear();
  const st = smallStore({
    cfg_instanceBossTrials: Object.fromEntries(
      yards.map((map_safety_id, i) => [
        i + 1,
        { pass_id: [], pass_time: 300, layer_time: [[1, limit]], layer_condition: [1, limit], map_safety_id },
      ]),
    ),
  });
  const nothing = () => {};
  const showTrialDrop = (...shown: [unknown, () => void]) => {
    [sheet, goOn] = shown;
  };
  const ecsCtrl = {
    curMapId: 0,
    getCurMapNpcMap: nothing,
    getLastSafePos: nothing,
    async onEnterSafeMap(map: number) {
      await way.promise;
      ecsCtrl.curMapId = map;
    },
  };
  Object.assign(m, {
    st,
    ecsCtrl,
    netMgr: {
      request: (_: number, __: object, answer?: (reply: object) => void) =>
        answer?.({ data: { ...progress, use_times: [], bs } }),
    },
    uiMgr: {
      showUI: nothing,
      loadUIAsync: async () => run,
      hideUI: nothing,
      updateUI: nothing,
      closeUI: nothing,
      getUI: () => ({ showTrialDrop }),
      isShowing: () => sheet !== undefined,
      sigUICache: new Map(),
    },
    common_tab: { hideETabView: nothing },
    maincity_m: { hide: nothing },
    main_m: { showNoneMainView: nothing, showMainScene },
    common_popUp_m: { hideBossInfoDialog: nothing },
  });
  run = new TrialRun();
  await run.enterLayer(1);
});

it('whoever comes to the next exam after the others have begun it still plays it', async () => {
  end(80, 2);
  way = Promise.withResolvers();
  goOn?.();
  await letPass(10);
  // the clock of the next one runs already
  run.onProgress(progress);
  way.resolve();
  await vi.waitFor(() => expect(run.model.isStartedCopy).toBe(true));
  run.onProgress({ ...progress, use_time: 2 });
  expect([run.state, run.model.layer?.useTime]).toEqual([TeamTrialUIViewState.IN_COPY, 2]);
});

it.each([
  ['in time', limit, true],
  ['too late', limit + 1, false],
])('the last exam ends the run, and counts as passed or not: %s', (_, time, isPassed) => {
  end(time, 0);
  expect(sheet).toEqual({ isPassed, hasNext: false });
});

it.each([
  ['before its fight is lost', 0],
  ['while the lost fight leads back into the yard', 1],
  ['and its news is lost', 2],
])('the last exam ends %s, and he comes home', async (_, step) => {
  let lose: (() => void) | undefined;
  const stopped = Promise.withResolvers<void>();
  const nothing = () => {};
  Object.assign(m, {
    battle_m: {
      initCommandFight: async () => true,
      startCommandFight(_report: object, finish: () => void) {
        lose = finish;
        return true;
      },
      stopCommandFight: () => stopped.promise,
    },
    bossCommon_m: { hideBossHpUI: nothing, closeDialogs: nothing },
    common_tips: { hideTipsDialog: nothing },
    YMain: { resetHp: nothing },
    gEventMgr: { on: nothing, off: nothing },
  });
  const passItem = {
    id: 1,
    target_type: 1,
    target_explain: '',
    boss_id: [[1, 1]],
    monster_num: 1,
    map_boss_id: 3,
  } as const;
  await run.fight.begin({ id: 1, isBoss: false, passItem, prog: 0, total: 1, state: 1 });
  // the yard lets nobody in any more
  vi.spyOn(m.ecsCtrl, 'onEnterSafeMap').mockResolvedValue(false);
  if (step === 0) end(limit, 0);
  lose?.();
  if (step === 1) end(limit, 0);
  stopped.resolve();
  await letPass(10);
  expect(showMainScene).toHaveBeenCalledTimes(step === 2 ? 1 : 0);
  goOn?.();
  await vi.waitFor(() => expect(showMainScene).toHaveBeenCalledOnce());
  expect(run.isInside).toBe(false);
});
