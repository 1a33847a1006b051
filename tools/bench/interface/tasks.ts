/*
 * Shows the daily tasks, filled from one message that has an entry for each row of the table, and
 * measures a second of frames with or without news.
 */
import { stage } from '#engine';
import { vorlane_pt } from '#messages';
import { DailyTaskModule } from '#src/Bus/DailyTask/DailyTaskModule';
import { startModules } from '../../startModules';
import { repeat } from '../measure';
import { frame, openStage } from '../openStage';

/** Pictures of a second. */
const second = 60;

await openStage();
await startModules(stage);
/**
 * Requests get no answer, so the tasks come from the message below.
 */
const request = (): void => {};
Object.assign(m, { netMgr: { request } });
const daily = new DailyTaskModule();
Object.assign(m, { dailyTask_m: daily });

const tasks = [...m.st.table.cfg_missionDaily.rows.values()];
daily.tasks.set(
  vorlane_pt.Sc_10080001.create({
    total_active: 50,
    task_msg: tasks.map(({ id }) =>
      vorlane_pt.Pt_Daily_Task_Msg.create({ daily_id: id, is_join: true, pt_cur: [{ type: 1, cur_num: 0 }] }),
    ),
  }),
);
/**
 * A static import would run the view's code before `m` is filled above.
 */
const { DailyTaskMainView } = await import('#src/Bus/DailyTask/view/DailyTaskMainView');
await m.uiMgr.showUI(DailyTaskMainView);
repeat(second, frame);

let kills = 0;

window.measurements = {
  rest: () => repeat(second, frame),
  /** With news once in it. */
  push: () => {
    // `kills` counts on between calls and goes 0, 1 … 29, 0, so each push brings another number
    // than the last.
    daily.updataDailyTaskData(tasks[0]?.mis_id ?? 0, kills++ % 30);
    return repeat(second, frame);
  },
};
