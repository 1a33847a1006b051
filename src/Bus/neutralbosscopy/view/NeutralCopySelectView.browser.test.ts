import { beforeEach, expect, it, vi } from 'vitest';
import { registerClass } from '#engine';
import { ECopy } from '#src/Const/ECopy';
import { FUNC_OPEN_EVENT_KEY } from '#src/Const/playerEvents';
import { smallStore } from '../../../../test/smallStore';
import { frames, letPass } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { ComboListRuntime } from '../../Common/ComboListRunTime';

/** Bosses by their levels; the squad can fight up to the third. */
const levels = [1, 2, 3, 4, 5, 6];
const copyOf = (level: number): number => 224000 + level;
/** Result codes by request; without one it succeeds. */
let codes: Partial<Record<number, number>>;
/** Entries that the player has, and seconds until the next one. */
let left: { surplus_num: number; surplus_time: number };
/** Answers come once it has settled. */
let line: Promise<void>;

beforeEach(async () => {
  await openViews();
  registerClass('Bus/Common/ComboListRunTime', ComboListRuntime);
  codes = {};
  left = { surplus_num: 1, surplus_time: 0 };
  line = Promise.resolve();
  const rows = levels.map((level) => [
    copyOf(level),
    { instance_lv: level, boss_id: [level], lvl_limit: [1, level], gene_show: [], item_show: [] },
  ]);
  const st = smallStore({ cfg_instanceBossDps: Object.fromEntries(rows) });
  const boss = { boss_init_hp: 100, boss_now_hp: 100, cool_time: 0, team_num: 0, is_joined: false };
  const list = () => ({
    ...left,
    total_num: 3,
    inspire: 1,
    boss_msg_list: levels.map((level) => ({
      ...boss,
      id: copyOf(level),
      boss_id: level,
      focus_falg: 0,
    })),
  });
  Object.assign(st, { getLanguage: String, errorCodeTips: String });
  Object.assign(m, {
    st,
    YMain: { isLimit: (level: number) => level <= 3 },
    vip: { hasVipFunc: () => false },
    netMgr: {
      request: (id: number, _: object, answer: (reply: object) => void) =>
        void line.then(() => answer({ data: { res: { result: codes[id] ?? 1 }, ...list() } })),
      on: () => () => {},
    },
  });
  const { NeutralModule } = await import('../NeutralModule_torv');
  Object.assign(m, { neutral_m: new NeutralModule() });
});

async function open() {
  const { NeutralCopySelectView } = await import('./NeutralCopySelectView');
  const view = await m.uiMgr.showUI(NeutralCopySelectView);
  await letPass(50);
  frames(3);
  if (!view) throw new Error('The list does not show.');
  return view;
}

it('opens the highest row that the squad can fight, and leaves the row that the player has opened', async () => {
  const view = await open();
  const { list_boss } = view.ui;
  expect([list_boss.length, list_boss.selectedIndex]).toEqual([5, 2]);
  list_boss.selectedIndex = 1;
  await frames(2);
  view.refused({ ok: false, data: {}, code: 3, timedOut: false });
  await frames(3);
  expect(list_boss.selectedIndex).toBe(1);
});

it('with a list that its dot has brought the row is open at once, and stays as the player has it', async () => {
  await m.neutral_m.list.load();
  let answer = (): void => {};
  line = new Promise((settle) => {
    answer = settle;
  });
  const { list_boss } = (await open()).ui;
  expect(list_boss.selectedIndex).toBe(2);
  list_boss.selectedIndex = 1;
  answer();
  await letPass(50);
  frames(3);
  expect(list_boss.selectedIndex).toBe(1);
});

it('an entry that comes back lights the dot, though no page asks', async () => {
  const { neutral_m } = m;
  const common_tab = { registETabBtn() {}, refreshETabViewBtns() {} };
  Object.assign(m, { common_tab, main_m: { updateBtns() {} }, bossCommon_m: { serve() {} } });
  neutral_m.afterStart();
  m.gEventMgr.event(FUNC_OPEN_EVENT_KEY, { view_id: 391801 });
  left = { surplus_num: 0, surplus_time: 28_800 };
  await neutral_m.list.load();
  left = { surplus_num: 1, surplus_time: 0 };
  await letPass(28_000_000, 1_000_000);
  expect(neutral_m.showRedDot()).toBe(false);
  await letPass(1_000_000, 1_000_000);
  expect(neutral_m.showRedDot()).toBe(true);
});

it('a tick shows at once, whatever the server still tells, and goes back when it refuses', async () => {
  const { ui } = await open();
  const isTicked = async () => {
    await frames(2);
    return ui.list_defails.cells[0]?.getChildByName('check_focus').getChildByName('icon').visible;
  };
  const entry = m.neutral_m.getBossListItemData(copyOf(3));
  if (!entry) throw new Error('There is no boss.');
  codes = { 10180002: 3 };
  const refused = m.neutral_m.requestFocusOnBoss(entry);
  expect(m.neutral_m.isFollowed(entry)).toBe(true);
  await refused;
  expect(await isTicked()).toBe(false);
  codes = {};
  await m.neutral_m.requestFocusOnBoss(entry);
  expect(await isTicked()).toBe(true);
});

it('inspires that are counted anew still cost as often as the fight has taken entries', async () => {
  const { fight } = m.neutral_m;
  const updateInspire = vi.fn();
  Object.assign(m, { bossCommon_m: { updateInspire } });
  vi.spyOn(fight, 'isOn', 'get').mockReturnValue(true);
  vi.spyOn(fight, 'enter').mockResolvedValue({ ok: true, data: {}, code: 1, timedOut: false });
  fight.race.several = 3;
  await m.neutral_m.challenge(copyOf(1));
  await frames(1);
  expect(updateInspire).toHaveBeenCalledWith(1, ECopy.NeutralBoss, 0, 3);
});
