import { beforeEach, expect, test, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { smallStore } from '../../../../test/smallStore';
import { frames, letPass, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { DailyTaskModule } from '../DailyTaskModule';

const request = vi.fn();
const goTo = vi.fn();

const task = (daily_id: number, cur_num: number, vitality = 0) =>
  vorlane_pt.Pt_Daily_Task_Msg.create({ daily_id, vitality, is_join: true, pt_cur: [{ type: 1, cur_num }] });

beforeEach(async () => {
  await openViews();
  request.mockReset();
  goTo.mockReset();
  const ids = [1, 2, 3];
  const rows = (row: (id: number) => object) => Object.fromEntries(ids.map((id) => [id, row(id)]));
  Object.assign(m, {
    netMgr: { request },
    ueMgr: { show: vi.fn(), hide: vi.fn() },
    task_m: { goTo },
    st: smallStore({
      cfg_mission: rows(() => ({ progress_detection: [3] })),
      cfg_missionDaily: rows((id) => ({ mis_id: id, award_limit: 20, title: `${id}`, award: [] })),
      cfg_missionDailyactive: {
        1: { vitality: 20, active_award: [] },
        2: { vitality: 60, active_award: [] },
      },
    }),
  });
  Object.assign(m, { dailyTask_m: new DailyTaskModule() });
});

const success = vorlane_pt.ResData.create({ result: 1 });

/** The open page with these tasks; `titles` are those of its rows. */
async function open(...task_msg: vorlane_pt.Pt_Daily_Task_Msg[]) {
  const { DailyTaskMainView } = await import('./DailyTaskMainView');
  request.mockImplementation((id, _payload, answer) => {
    if (id === 10080001) answer({ data: vorlane_pt.Sc_10080001.create({ res: success, task_msg }) });
  });
  const view = await m.uiMgr.showUI(DailyTaskMainView);
  if (!view) throw new Error('The page does not show.');
  await letPass(100);
  frames(2);
  const { tasks } = view.ui;
  const cellOf = (row: number) => {
    const cell = tasks.cells[row];
    if (!cell) throw new Error(`There is no row ${row}.`);
    return cell;
  };
  return {
    titles: () => tasks.cells.map((cell) => cell.getChildByName('title').text),
    cellOf,
    /** Where all rows have their button. */
    press: (row: number) => {
      const { x, y } = cellOf(row).toStage(600, 70);
      return tap(x, y);
    },
  };
}

test('many taps on what can be taken ask once; the row makes room, and the next one is not tapped by mistake', async () => {
  const { titles, press, cellOf } = await open(task(1, 0), task(2, 3), task(3, 1));
  expect(titles()).toEqual(['2', '1', '3']);
  const claims = () => request.mock.calls.filter(([id]) => id === 10080002);
  for (let i = 0; i < 5; i++) await press(0);
  expect(claims()).toHaveLength(1);
  const data = { res: success, task_msg: task(2, 3, 20), total_active: 20 };
  claims()[0]?.[2]({ data: vorlane_pt.Sc_10080002.create(data) });
  await letPass(400);
  frames(2);
  expect([titles(), cellOf(0).x, cellOf(0).alpha]).toEqual([['1', '3', '2'], 0, 1]);
  // whoever goes on tapping still means the reward
  for (let taps = 0; taps < 6; taps++) {
    await press(0);
    await letPass(250);
  }
  expect(goTo).not.toHaveBeenCalled();
  await letPass(400);
  await press(0);
  expect(goTo).toHaveBeenCalledWith(1, expect.any(Function));
});

test('news light up a row where it stands', async () => {
  const { titles, cellOf } = await open(task(1, 0), task(2, 2));
  m.dailyTask_m.updataDailyTaskData(2, 3);
  await letPass(50);
  frames(2);
  expect([titles(), cellOf(1).getChildByName('take').visible]).toEqual([['1', '2'], true]);
  expect(m.dailyTask_m.dailyTaskIsShowRedDot()).toBe(true);
});
