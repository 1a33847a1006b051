import type { vorlane_pt } from '#messages';
import { firstTask } from '#src/Const/firstTask';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { ring } from '../Common/goods/ring';
import { after, before, playTalk, talkOf } from '../Common/talk/talks';
import { goTo } from './guidance';
import { taskRow } from './taskRows';
import { type mainTaskItem, TaskStatus, TaskType } from './taskTypes';

/** The main chain of tasks: one at a time, which the server moves along. */
export class MainTasks {
  /** Carries each main task that was rewarded. */
  readonly onTaskComplete = new Signal<number>('onTaskComplete');
  /** The main task, or how far it has come. */
  readonly changed = new Signal('mainTask');
  /** The chain has ended. */
  isMainTaskEnd = false;
  private current: mainTaskItem | undefined;
  /** The last task whose reward was asked for; 0 when that was refused. */
  private rewarded = 0;

  get mainTask(): mainTaskItem | undefined {
    return this.current;
  }

  setMainTask(task: mainTaskItem | undefined): void {
    this.current = task;
    this.changed.dispatch();
  }

  /** A main task as a record; the present one stays as it is. */
  getMainTaskItem(id: number, status: TaskStatus, cur_num = 0): mainTaskItem | undefined {
    const row = taskRow(id);
    if (!row) {
      m.st.reportMissing(`cfg_mission ${id} 不存在`);
      return undefined;
    }
    if (this.current?.t_tabid === id) return this.current;
    return {
      t_tabid: id,
      t_type: row.mis_line,
      target_num: row.progress_detection[0] ?? 0,
      isAutoAccept: row.receive_type === 1,
      isAutoGet: Boolean(row.auto_complete),
      isAutoGuide: Boolean(row.guide_auto),
      cur_num,
      status,
    };
  }

  /** Takes the tasks that run. A main task that is only offered follows from the last one that was rewarded. */
  updateAllTasksList(tasks: readonly vorlane_pt.Pt_TaskItem[], last: number): void {
    for (const { t_id, task_type, status } of tasks) {
      if ((taskRow(t_id)?.mis_line ?? task_type) !== TaskType.Main) continue;
      this.setMainTask(this.getMainTaskItem(t_id, status));
    }
    if (this.current) return;
    const next = last ? (taskRow(last)?.next_mis?.[0] ?? 0) : firstTask;
    this.isMainTaskEnd = next === 0;
    this.setMainTask(next ? this.getMainTaskItem(next, TaskStatus.UNACCEPT) : undefined);
    m.YMain.allFuncIsOpenInit();
    if (this.mainTask?.isAutoAccept) void this.completeMainTask();
  }

  updateMainTask({ t_id, pt_cur }: vorlane_pt.Pt_task_doing): void {
    const done = pt_cur[0]?.cur_num ?? 0;
    const task = this.getMainTaskItem(t_id, TaskStatus.ACCEPT, done);
    if (!task) return;
    task.cur_num = done;
    task.status = done >= task.target_num ? TaskStatus.COMPLETE : TaskStatus.ACCEPT;
    this.setMainTask(task);
    if (task.status === TaskStatus.COMPLETE && task.isAutoGet) void this.completeMainTask();
  }

  /** Accepts the main task, leads to it, or takes its reward, whichever is due. */
  async completeMainTask(): Promise<void> {
    const { t_tabid: id = 0, status } = this.current ?? {};
    if (status === TaskStatus.UNACCEPT) {
      explain(await ask(10150006, { task_id: id }));
      // whether he has accepted it or the answer was lost, it is said now or never
      await playTalk(talkOf.task, id, before);
    } else if (status === TaskStatus.ACCEPT) {
      await playTalk(talkOf.task, id, before);
      void goTo(id);
    } else if (status === TaskStatus.COMPLETE) {
      await this.takeReward(id);
    }
  }

  /** Main tasks rise by their ids, so that all below the present one are done. */
  taskIsComplete(id?: number): boolean {
    if (this.isMainTaskEnd) return true;
    const { t_tabid = 0, status = TaskStatus.NONE } = this.current ?? {};
    return id !== undefined && (t_tabid > id || (t_tabid === id && status >= TaskStatus.COMPLETE));
  }

  private async takeReward(task_id: number): Promise<void> {
    // more of what it takes may be done before the answer comes
    if (task_id === this.rewarded) return;
    this.rewarded = task_id;
    const answer = await ring(askTwice(10150007, { task_id }));
    if (!answer.ok) {
      this.rewarded = 0;
      explain(answer);
      return;
    }
    await playTalk(talkOf.task, task_id, after);
    // whoever hears of it still finds the task complete
    this.onTaskComplete.dispatch(task_id);
    const { next_task_id } = answer.data;
    this.isMainTaskEnd = next_task_id === 0;
    if (next_task_id === 0) this.setMainTask(undefined);
    else if (taskRow(next_task_id)) {
      void playTalk(talkOf.task, next_task_id, before);
      this.setMainTask(this.getMainTaskItem(next_task_id, TaskStatus.ACCEPT));
    }
  }
}
