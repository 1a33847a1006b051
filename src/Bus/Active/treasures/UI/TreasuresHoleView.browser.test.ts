import { afterEach, expect, it, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { smallStore } from '../../../../../test/smallStore';
import { frames, letPass } from '../../../../../test/stage';
import { openViews } from '../../../../../test/views';
import { Hunt } from '../Hunt';
import { TreasuresHoleView } from './TreasuresHoleView';

afterEach(() => void vi.useRealTimers());

const success = vorlane_pt.ResData.create({ result: 1 });

/** The page on an empty stage, in a hunt with one cave. */
async function open() {
  await openViews();
  const pushes = new Map<number, (message: { data: object }) => void>();
  Object.assign(m, {
    netMgr: { on: (id: number, heard: (message: { data: object }) => void) => pushes.set(id, heard) },
    bag_m: { item_num_change: new Signal() },
    main_m: { unLockBtnById() {}, lockBtnById() {}, updateBtnById() {}, updateBtns() {} },
    common_tab: { refreshETabViewBtns() {} },
    dailyTask_m: { setBonus() {} },
    st: smallStore({
      cfg_treasurecaves: { 1: { lv: 1, boss_id: [[5, 1]], award: [] } },
      cfg_monster: { 5: {} },
    }),
  });
  const hunt = new Hunt();
  Object.assign(m, { active_m: { hunt } });
  hunt.listen();
  const push = async (id: number, data: object) => {
    pushes.get(id)?.({ data: { res: success, ...data } });
    await letPass(50);
    frames(2);
  };
  await push(10500001, { instance_id: 1, end_time: 100 });
  const view = await m.uiMgr.showUI(TreasuresHoleView);
  if (!view) throw new Error('The page does not show.');
  frames(2);
  const { level_name, btn_challage } = view.ui;
  const shown = () => [level_name.text, btn_challage.visible && !btn_challage.disabled && btn_challage.label];
  return { hunt, push, shown };
}

it('shows the next cave, that all are cleared, and that the hunt is over', async () => {
  const { push, shown } = await open();
  expect(shown()).toEqual(['第1层', '挑 战']);
  await push(10500001, { instance_id: 2, end_time: 100 });
  expect(shown()).toEqual(['矿底', false]);
  await push(10500001, { instance_id: 1, end_time: 100 });
  await push(10480004, { campaign_id: 10, is_open: 0 });
  expect(shown()).toEqual(['第1层', false]);
});

it('counts the time that is left from when it was told, whatever changes meanwhile', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const { hunt } = await open();
  vi.setSystemTime(Date.now() + 40_000);
  // only now the client learns that the device's clock is wrong
  DateUtil.setServerTime(Date.now() + DateUtil.MS_PER_HOUR);
  hunt.treasuresData.set();
  expect(hunt.left).toBe(60);
});
