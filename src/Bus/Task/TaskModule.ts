import type { vorlane_pt } from '#messages';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import type { IT_heroMilitaryrank, IT_mission } from '#tables';
import { checkCanTalkToNpc, goTo, openStory, showGeneCheckUIView, wasGuided } from './guidance';
import { MainTasks } from './MainTasks';
import { SquadLevel } from './SquadLevel';
import { taskName, taskRow } from './taskRows';
import { type mainTaskItem, type TaskStatus, TaskType } from './taskTypes';
import { MainTaskUIView } from './UI/MainTaskUIView';

/** All tasks: the main chain, those of the squad's level, and the ways to where they are done. */
export class TaskModule implements AppModule {
  static readonly _name = 'task_m';
  private readonly main = new MainTasks();
  private readonly level = new SquadLevel();
  /** Shows the main task on the main screen. */
  readonly mainTaskUI = new MainTaskUIView();

  // Tasks of every line
  readonly getOneTaskTabData = (id: number): IT_mission | undefined => taskRow(id);
  readonly getTaskType = (id: number) => taskRow(id)?.mis_line;
  readonly getTaskName = taskName;
  readonly goTo = goTo;
  readonly wasGuided = wasGuided;
  readonly openStory = openStory;
  readonly checkCanTalkToNpc = checkCanTalkToNpc;
  readonly showGeneCheckUIView = showGeneCheckUIView;

  // The main chain
  readonly onTaskComplete = this.main.onTaskComplete;
  readonly changed = this.main.changed;
  readonly setMainTask = (task: mainTaskItem | undefined) => this.main.setMainTask(task);
  readonly getMainTaskItem = (id: number, status: TaskStatus, done?: number) =>
    this.main.getMainTaskItem(id, status, done);
  readonly updateAllTasksList = (tasks: readonly vorlane_pt.Pt_TaskItem[], last: number) =>
    this.main.updateAllTasksList(tasks, last);
  readonly updateMainTask = (progress: vorlane_pt.Pt_task_doing) => this.main.updateMainTask(progress);
  readonly completeMainTask = () => this.main.completeMainTask();
  readonly taskIsComplete = (id?: number) => this.main.taskIsComplete(id);

  // The level of the squad
  readonly squad = this.level.squad;
  readonly getCurTeamLv = () => this.level.getCurTeamLv();
  readonly getOneTeamtaskByRank = (level: number) => this.level.getOneTeamtaskByRank(level);
  readonly getOneTeamtask_NET = (id: number) => this.level.getOneTeamtask_NET(id);
  readonly getUnMeetTips = (row: IT_mission | undefined) => this.level.getUnMeetTips(row);
  readonly showTeamTaskUIView = () => this.level.showTeamTaskUIView();
  readonly showTasks = () => this.level.showTasks();
  readonly teamTaskIsShowRedDot = () => this.level.teamTaskIsShowRedDot();
  readonly setTTaskProgress = (id: number, done: number) => this.level.setTTaskProgress(id, done);
  readonly onTeamTaskAccept = (push: vorlane_pt.Sc_10160004) => this.level.onTeamTaskAccept(push);
  readonly completeTeamTask = (id: number) => this.level.completeTeamTask(id);
  readonly showAwardGainView = (id: number) => this.level.showAwardGainView(id);
  readonly upgradeTeamLv = () => this.level.upgradeTeamLv();

  // Military ranks, as rows of `cfg_uiview` may name their way in
  readonly show_MtRankAdvanced = () => m.military.showMilitaryView();
  readonly showRole_MtRankAdvanced = () => m.military.showMilitaryView();
  readonly showRankAdvanced = () => m.military.showMilitaryView();
  readonly getOneMtaskByRank = (rank: number) => m.st.getArmyRankItem(rank);
  /** Whether there is such a rank; nothing for none. */
  readonly ifHadMtRank = (rank?: number) => (rank ? m.st.getArmyRankItem(rank) !== undefined : undefined);
  readonly returnMosterName = (text: string) => m.military.getMosterName(text);

  get mainTask(): mainTaskItem | undefined {
    return this.main.mainTask;
  }

  get isMainTaskEnd(): boolean {
    return this.main.isMainTaskEnd;
  }

  get teamLvInfoMap() {
    return this.level.teamLvInfoMap;
  }

  get lv_prog() {
    return this.level.lv_prog;
  }

  get next_teamName() {
    return this.level.next_teamName;
  }

  get teamUpgradeHasDot() {
    return this.level.teamUpgradeHasDot;
  }

  get canUpgrade() {
    return this.level.canUpgrade;
  }

  get curLvCreateRoleCount() {
    return this.level.curLvCreateRoleCount;
  }

  get levelTasks() {
    return this.level.levelTasks;
  }

  start(): void {}

  initModule(): void {
    hear(10150001, ({ all_rank_tasks, last_complete_task_id }) => {
      this.main.updateAllTasksList(all_rank_tasks, last_complete_task_id);
      m.military.updateTaskData(all_rank_tasks);
    });
    hear(10150005, ({ task_doing }) => this.updateTaskProgress(task_doing));
    this.level.initModule();
  }

  /** Hands what counts to the line of each task. */
  updateTaskProgress(tasks: readonly vorlane_pt.Pt_task_doing[]): void {
    for (const task of tasks) {
      const done = task.pt_cur[0]?.cur_num ?? 0;
      const line = this.getTaskType(task.t_id);
      if (line === TaskType.Main) this.main.updateMainTask(task);
      if (line === TaskType.Team) this.level.setTTaskProgress(task.t_id, done);
      if (line === TaskType.Military) m.military.updateMtaskProgress(task);
      if (line === TaskType.Daily) m.dailyTask_m.updataDailyTaskData(task.t_id, done);
    }
  }

  /** All ranks up to one; nothing for none. */
  getMoreMtaskByMaxRank(rank?: number): IT_heroMilitaryrank[] | undefined {
    if (!rank) return undefined;
    return [...m.st.getAllArmyRank().values()].filter(({ military_rank }) => military_rank <= rank);
  }
}

declare global {
  interface Registry {
    task_m: TaskModule;
  }
}
