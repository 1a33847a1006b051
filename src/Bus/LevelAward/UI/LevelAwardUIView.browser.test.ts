import { expect, test, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import { smallStore } from '../../../../test/smallStore';
import { frames, letPass, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { LevelAwardType } from '../LevelAwardConst';
import { LevelAwardModule } from '../LevelAwardModule';

const { HAS_GET, CAN_NOT_GET, CAN_GET } = LevelAwardType;
const success = vorlane_pt.ResData.create({ result: 1 });
const texts = {
  [Language.LEVEL_AWARD_LEVEL_STATE]: '{0}/{1}',
  [Language.LEVEL_AWARD_GET_OVER]: 'all taken',
  [Language.LEVEL_AWARD_CAN_NOT_GET]: 'not yet',
  [Language.PRAY_HAS_OVER]: 'over',
};

/** The page on an empty stage; `states` are [tier, claims left, state]. */
async function open(
  states: readonly (readonly [number, number, LevelAwardType])[],
  { room = 9, left = 60 } = {},
) {
  await openViews();
  const pushes = new Map<number, (message: { data: object }) => void>();
  const state_info = states.map(([stall_id, role_num, reward_state]) =>
    vorlane_pt.stateData.create({ stall_id, role_num, reward_state }),
  );
  const claims: object[] = [];
  const row = { level: [1, 30] as [number, number], quota: 1, awards: [] };
  const registETabBtn = vi.fn();
  const set_is_open = vi.fn();
  Object.assign(m, {
    netMgr: {
      on: (id: number, heard: (message: { data: object }) => void) => pushes.set(id, heard),
      request: (id: number, payload: object, answer: (message: object) => void) => {
        const time = Date.now() / 1000 + left;
        if (id === 10530001)
          return answer({ data: vorlane_pt.Sc_10530001.create({ res: success, time, state_info }) });
        claims.push(payload);
        const reply = { res: success, ...payload, reward_state: HAS_GET };
        return answer({ data: vorlane_pt.Sc_10530002.create(reply) });
      },
    },
    bag_m: { getAllBagGoodsId: () => [1, 2] },
    role_m: { getRolesNum: () => 1, tallestLevel: 40 },
    common_popUp_m: { showGainGoods: vi.fn(async () => {}) },
    common_tab: { registETabBtn, refreshETabViewBtns: vi.fn() },
    main_m: { unLockBtnById: vi.fn(), updateBtns: vi.fn() },
    YMain: { set_is_open, get_is_open: () => set_is_open.mock.lastCall?.[1] },
    st: smallStore({
      cfg_general: { 1: { value: room } },
      cfg_levelAward: { 1: row, 2: { ...row, quota: 0 }, 3: { ...row, level: [1, 50] } },
    }),
  });
  vi.spyOn(m.st, 'getLanguage').mockImplementation(
    (id) => Object.entries(texts).find(([key]) => key === `${id}`)?.[1] ?? '',
  );
  const module = new LevelAwardModule();
  Object.assign(m, { levelAward_m: module });
  module.initModule();
  const push = (id: number, data: object) => pushes.get(id)?.({ data: { res: success, ...data } });
  push(10480004, { campaign_id: 11, is_open: 1 });
  await letPass(50);
  const { LevelAwardUIView } = await import('./LevelAwardUIView');
  const view = await m.uiMgr.showUI(LevelAwardUIView);
  if (!view) throw new Error('The page does not show.');
  const settle = async (ms = 900) => {
    await letPass(ms);
    frames(2);
  };
  await settle();
  const { achieveList, countDownDate } = view.ui;
  return {
    module,
    claims,
    push,
    settle,
    registETabBtn,
    set_is_open,
    countDownDate,
    /** What stands at the right end of each row. */
    tiers: () =>
      achieveList.cells.map((cell) => {
        const lock = cell.getChildByName('btn_lock');
        if (lock.visible) return lock.getChildByName('label_lock').text;
        return cell.getChildByName('stamp').visible ? 'stamp' : 'claim';
      }),
    press: () => {
      const { x, y } = achieveList.cells[0]?.toStage(600, 66) ?? { x: 0, y: 0 };
      return tap(x, y);
    },
  };
}

test('a double tap claims one tier, which then lies below the others; the dot goes out with it', async () => {
  const { module, claims, tiers, press, settle } = await open([
    [1, -1, CAN_GET],
    [2, -1, CAN_GET],
    [3, 0, CAN_NOT_GET],
  ]);
  expect(module.displayRedDot()).toBe(true);
  await press();
  await press();
  await settle();
  expect(claims).toEqual([{ stall_id: 1 }]);
  expect(tiers()).toEqual(['claim', 'all taken', 'stamp']);
  // the second tier can be claimed too, but shows no dot
  expect(module.displayRedDot()).toBe(false);
});

test.each([
  ['a full bag', { room: 2 }, -1],
  ['no claim left', {}, 0],
  ['the end of the campaign', { left: -1 }, -1],
])('%s keeps a claim from being sent', async (_, rules, claimsLeft) => {
  const { claims, press, settle, countDownDate } = await open([[1, claimsLeft, CAN_GET]], rules);
  await press();
  await settle();
  expect(claims).toEqual([]);
  expect(countDownDate.text === 'over').toBe('left' in rules);
});

test('a campaign that opens twice has one page, and hears how tiers change', async () => {
  const { module, push, tiers, settle, registETabBtn, set_is_open } = await open([[1, -1, CAN_NOT_GET]]);
  push(10480004, { campaign_id: 11, is_open: 0 });
  expect(set_is_open).toHaveBeenLastCalledWith(UIViewOpenID.LEVEL_AWARD, false);
  push(10480004, { campaign_id: 11, is_open: 1 });
  expect(registETabBtn).toHaveBeenCalledOnce();
  await settle();
  const { closeDate } = module;
  push(10530001, { state_info: [{ stall_id: 1, role_num: -1, reward_state: CAN_GET }] });
  await settle();
  expect(tiers()[0]).toBe('claim');
  expect(module.closeDate).toBe(closeDate);
  expect(module.displayRedDot()).toBe(true);
  // what is left unclaimed comes by letter
  push(10480004, { campaign_id: 11, is_open: 0 });
  expect(module.displayRedDot()).toBe(false);
});
