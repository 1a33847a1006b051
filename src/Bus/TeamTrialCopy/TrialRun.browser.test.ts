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

const res = { result: 1, param: [] };
const progress = { msgs: [], use_time: 1, res };
const end = (use_time: number, next_layer_id: number) =>
  run.onDrop({ use_time, next_layer_id, drop_item: [], res });

beforeEach(async () => {
  way = Promise.withResolvers();
  way.resolve();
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
        answer?.({ data: { ...progress, use_times: [] } }),
    },
    uiMgr: {
      showUI: nothing,
      loadUIAsync: async () => run,
      hideUI: nothing,
      getUI: () => ({ showTrialDrop }),
    },
    common_tab: { hideETabView: nothing },
    maincity_m: { hide: nothing },
    main_m: { showNoneMainView: nothing, showMainScene: nothing },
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
