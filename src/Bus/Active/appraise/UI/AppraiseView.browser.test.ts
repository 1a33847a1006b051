/*
 * Plays the appraisal page on a real stage against a fake server. `start` builds the globals,
 * opens the page and taps the start button; the chances and the deal are answered at once, while
 * claims are collected in `claims` until a test answers them. That gap lets the tests tap again or
 * hide the page while a claim is pending, and count how many claims went out.
 */
import { expect, test, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { smallStore } from '../../../../../test/smallStore';
import { letPass, tap } from '../../../../../test/stage';
import { openViews } from '../../../../../test/views';
import { ActiveModule } from '../../ActiveModule';

const success = vorlane_pt.ResData.create({ result: 1 });
/**
 * Ids 1 to 16 are dealt in order, so the chest at place 4 has id 5.
 */
const all = Array.from({ length: 16 }, (_, i) => i + 1);
/** ms until the last chest has landed. */
const flight = 4800;

/** The page after a tap on the start button; claims are answered when the test says so. */
async function start(info_list = all) {
  await openViews();
  const claims: { readonly stall_id: number; answer(): void }[] = [];
  const showGainGoods = vi.fn(async () => {});
  Object.assign(m, {
    netMgr: {
      on: () => {},
      request: (id: number, payload: { stall_id: number }, answer: (message: object) => void) => {
        const reply = (data: object) => answer({ data });
        if (id === 10480001) reply(vorlane_pt.Sc_10480001.create({ res: success, times: 2, time: 60 }));
        if (id === 10480002) reply(vorlane_pt.Sc_10480002.create({ res: success, info_list }));
        // Only noted here: the reply goes out when a test calls `answer`.
        if (id === 10480003) {
          const won = vorlane_pt.Sc_10480003.create({
            res: success,
            base_goods_list: [{ base_id: 7, num: 1 }],
          });
          claims.push({ ...payload, answer: () => reply(won) });
        }
      },
    },
    bag_m: { beginDraw: () => () => {} },
    common_popUp_m: { showGainGoods },
    common_tab: { registETabBtn: vi.fn(), refreshETabViewBtns: vi.fn() },
    main_m: { updateBtnById: vi.fn(), updateBtns: vi.fn() },
    st: smallStore({
      cfg_general: { 50: { value2: [[2, 500]] } },
      cfg_identifyTreasures: Object.fromEntries(all.map((id) => [id, { effect: 'yellow', shake: '1' }])),
    }),
  });
  vi.spyOn(m.st, 'getLanguage').mockReturnValue('');
  const module = new ActiveModule();
  // The page reads `m.active_m` as soon as it shows, so the module must be in place before
  // `reqLottery`.
  Object.assign(m, { active_m: module });
  await module.reqLottery();
  const { AppraiseView } = await import('./AppraiseView');
  const view = m.uiMgr.getUI(AppraiseView);
  if (!view) throw new Error('The page does not show.');
  await letPass(100);
  const { btn_start, main_box } = view.ui;
  const { x, y } = btn_start.toStage(btn_start.width / 2, btn_start.height / 2);
  await tap(x, y);
  return {
    module,
    claims,
    showGainGoods,
    btn_start,
    hide: () => m.uiMgr.hideUI(AppraiseView),
    /** Taps the first chest of the second row. */
    choose: async () => {
      // Place 4 lies at x 109, y 621. Chests are anchored at their middle in x, so 109 is the
      // centre, and 690 is 69 further down.
      const place = main_box.toStage(109, 690);
      await tap(place.x, place.y);
      await letPass(100);
    },
  };
}

test('a chest can be chosen once it lies still, and is claimed once, whatever happens before the answer', async () => {
  const { module, claims, showGainGoods, btn_start, hide, choose } = await start();
  // Two chances less the one just used leave 1, so the dot stays.
  expect([btn_start.visible, module.appraiseRedDot()]).toEqual([false, true]);
  // Half of the flight is over: the fifth chest has landed, but taps count only after the last
  // one.
  await letPass(flight / 2);
  await choose();
  expect(claims).toEqual([]);
  await letPass(flight / 2);
  await choose();
  // The claim is pending, so this tap does nothing; hiding the page next joins the same claim
  // instead of sending a second.
  await choose();
  hide();
  expect(claims).toMatchObject([{ stall_id: 5 }]);
  claims[0]?.answer();
  // The answer is there, but the award waits until the chest has shone for 1000 ms.
  expect(showGainGoods).not.toHaveBeenCalled();
  await letPass(1000);
  expect(showGainGoods).toHaveBeenCalledExactlyOnceWith({ items: [[7, 1]], genes: [] });
  expect([claims.length, btn_start.visible, module.appraisal.isLottery]).toEqual([1, true, false]);
});

test('whoever leaves without a choice gets one of the chests', async () => {
  const { claims, hide } = await start();
  hide();
  expect(claims).toHaveLength(1);
  expect(all).toContain(claims[0]?.stall_id);
});

// No chests, 15 chests, and 16 ids of which 99 is not in the table, which also leaves 15. Each
// case sits in an array of its own because `test.each` spreads arrays into arguments.
test.each([[[]], [all.slice(1)], [[...all.slice(1), 99]]])('a deal of %j is none', async (chests) => {
  const { claims, btn_start, hide } = await start(chests);
  expect(btn_start.visible).toBe(true);
  hide();
  expect(claims).toEqual([]);
});
