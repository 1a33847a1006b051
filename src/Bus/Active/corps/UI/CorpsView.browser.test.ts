/*
 * Opens the ranking page with a made-up standing and reads back what it tells. `open` takes one
 * entry for each count, answers the request with them and returns small readers for the labels,
 * the marked tier and the leader's name. The tests check how the player's place is worded and
 * which count is selected first.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { smallStore } from '../../../../../test/smallStore';
import { frames, letPass } from '../../../../../test/stage';
import { openViews } from '../../../../../test/views';
import { ActiveModule } from '../../ActiveModule';

// `open` fakes the clock, which would otherwise stay fake for the next test.
afterEach(() => void vi.useRealTimers());

const success = vorlane_pt.ResData.create({ result: 1 });

/** Two tiers for each count: the leader's, and one for whoever has surpassed half of the others. */
const tiers = [5, 6, 7].flatMap((activity_id) =>
  [100, 50].map((over) => ({ type: 1, activity_id, over, award_name: `${over}`, icon_path: '', awards: [] })),
);

/**
 * Whatever is left out becomes rank 0, an empty name and state 1.
 */
interface Count {
  readonly time: number;
  readonly rank?: number;
  readonly role_name?: string;
  readonly state?: number;
}

/** The page as it opens for a squad led by 阿灰. */
async function open(...campaign_info: readonly Count[]) {
  // Only `Date` is faked and stands still; timers stay real, so waiting on the stage still works.
  vi.useFakeTimers({ toFake: ['Date'] });
  await openViews();
  Object.assign(m, {
    netMgr: {
      request: (_id: number, _payload: object, answer: (message: object) => void) =>
        answer({
          data: vorlane_pt.Sc_10470001.create({
            res: success,
            campaign_info: campaign_info.map((info) =>
              vorlane_pt.Pt_campaign_info.create({ rank: 0, role_name: '', state: 1, ...info }),
            ),
          }),
        }),
    },
    main_m: { updateBtnById: vi.fn() },
    role_m: { getRoleByIndex: () => ({ h_name: '阿灰' }) },
    st: smallStore({ cfg_rankingAward: Object.fromEntries(tiers.map((row, i) => [i + 1, row])) }),
  });
  const module = new ActiveModule();
  Object.assign(m, { active_m: module });
  // Set beforehand, to prove that opening the page takes the dot away.
  module.corps.initCorpRedDot = true;
  await module.reqCorps();
  expect(module.corpsRedDot()).toBe(false);
  const { CorpsView } = await import('./CorpsView');
  const view = m.uiMgr.getUI(CorpsView);
  if (!view) throw new Error('The page does not show.');
  await letPass(100);
  frames(2);
  const { tab, my_rank, account, time, list } = view.ui;
  return {
    tab,
    // The label and the index of the marked tier, or -1 when none is marked.
    own: () => [my_rank.text, list.cells.findIndex((cell) => cell.getChildByName('mine').visible)],
    count: () => [account.text, time.text],
    leader: () => list.cells.map((cell) => cell.getChildByName('name').visible),
  };
}

// The tiers ask for 100 and 50. 79.37 reaches the second, 46.42 reaches none. A role name equal to
// the squad leader's makes first place whatever the rank, and state 0 overrides even that.
test.each([
  [{ rank: 5000 }, ['超过79.37%', 1]],
  [{ rank: 1000 }, ['超过46.42%', -1]],
  [{ rank: 9000, role_name: '阿灰' }, ['第一名', 0]],
  [{ rank: 9000, role_name: '阿灰', state: 0 }, ['未参加', -1]],
])('%j is told as %j', async (info, told) => {
  const { own } = await open({ time: 60, ...info });
  expect(own()).toEqual(told);
});

test('opens with the next count, and counts down until it is over', async () => {
  // The first count has no time left, so the second is selected; 3700 seconds are 1 hour, 1 minute
  // and 40 seconds. It has no leader, so no name shows.
  const { tab, count, leader } = await open({ time: 0, role_name: '白塔' }, { time: 3_700 }, { time: 9_000 });
  expect([tab.selectedIndex, ...count()]).toEqual([1, '4日结算', '剩余时间：01:01:40']);
  expect(leader()).toEqual([false, false]);
  tab.selectedIndex = 0;
  frames(2);
  expect(count()).toEqual(['2日结算', '活动已结束']);
  expect(leader()).toEqual([true, false]);
});
