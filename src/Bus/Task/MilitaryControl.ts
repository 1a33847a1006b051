import type { vorlane_pt } from '#messages';
import { TopCoinType } from '#src/Const/coins';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { CMClass } from '#src/Torv/TorvEngine/EngineUI/CMClass';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { untilHidden } from '#src/Torv/TorvEngine/EngineUI/untilHidden';
import type { ETabViewConfig, TabBtn } from '../CommonBg/ETabViewConfig';
import { TabViewType } from '../const/TabViewType';
import { TaskStatus, TaskType } from './taskTypes';
import { MilitaryRankView } from './UI/MilitaryRankView';
import { TaskProgressUIView } from './UI/TaskProgressUIView';
import { TaskUpgradeUIView } from './UI/TaskUpgradeUIView';

/** Button of the main screen; it shows while a promotion is on offer. */
const rankButton = 310;

/** A task on the way to the next rank. */
interface PromotionTask {
  /** 0 when none is issued. */
  t_id: number;
  status: TaskStatus;
}

/** Military ranks: the player's, and the tasks that lead to the next one. */
export class MilitaryControl implements AppModule {
  static readonly _name = 'military';
  /** The promotion task, its progress or the rank. */
  readonly changed = new Signal('military');
  curMtTaskData: PromotionTask | undefined;
  /** Progress of the task that counted last. */
  doingMtTaskData: vorlane_pt.Pt_task_doing | undefined;
  /** The window of the ranks, with a tab for each that is open. */
  readonly tabConfig: ETabViewConfig = {
    type: TabViewType.ArmyRank,
    isShowTabBar: true,
    tabBtns: [],
    defaultTitle: '军衔进阶',
    defaultCoinTypes: [TopCoinType.gold_coin, TopCoinType.diamond],
    onClickBackBtn: () => m.uiMgr.hideUI(MilitaryRankView),
  };
  private mRedot = false;

  start(): void {}

  afterStart(): void {
    m.common_tab.registETabView(this.tabConfig);
  }

  /** Shows the ranks, the highest one that is open first. */
  async showMilitaryView(): Promise<void> {
    await m.uiMgr.showUI(MilitaryRankView);
  }

  /** Puts the window around the ranks, with a tab for each that is open; tells the highest. */
  showTabs(): number {
    const ranks = [...m.st.getAllArmyRank().values()].filter((row) => this.isRankUnLock(row.military_rank));
    this.tabConfig.tabBtns = ranks.map(({ military_rank: rank, name }) => this.tabOf(rank, name));
    const highest = ranks.at(-1)?.military_rank ?? 1;
    void m.common_tab.showETabViewByType(TabViewType.ArmyRank, String(highest));
    return highest;
  }

  /** Tells of the tasks that lead to the next rank. */
  showProgressView(): Promise<void> {
    return openWith(TaskProgressUIView);
  }

  /** The rank of the hero with the highest level. */
  get maxRank(): number {
    return m.st.GetRoleRankMilitRank(m.role_m.tallestLevel) ?? 1;
  }

  isRankUnLock(rank = 1): boolean {
    return rank <= this.maxRank + 1;
  }

  /** Hero level from which the next promotion is on offer. */
  getOpenLevel(): number | undefined {
    return m.st.getArmyRankItem(this.maxRank + 1)?.open_level;
  }

  getBtnIfDot(rank: number): boolean {
    return Boolean(this.curMtTaskData?.t_id) && rank === this.maxRank + 1;
  }

  getMtRankDot(): boolean {
    return this.mRedot;
  }

  isMtTask(id: number): boolean {
    return m.task_m.getTaskType(id) === TaskType.Military;
  }

  /** Takes the promotion task out of all that run; an empty list leaves it. */
  updateTaskData(tasks: readonly vorlane_pt.Pt_TaskItem[]): void {
    if (tasks.length === 0) return;
    const task = tasks.find(({ t_id, task_type }) =>
      t_id ? this.isMtTask(t_id) : task_type === TaskType.Military,
    );
    this.setTask(task && { t_id: task.t_id, status: task.status });
  }

  updateMtaskProgress(progress: vorlane_pt.Pt_task_doing): void {
    const task = this.curMtTaskData;
    if (!task) return;
    this.doingMtTaskData = progress;
    const needed = m.task_m.getOneTaskTabData(progress.t_id)?.progress_detection[0] ?? 0;
    const isDone = (progress.pt_cur[0]?.cur_num ?? 0) >= needed;
    this.setTask({ ...task, status: isDone ? TaskStatus.COMPLETE : TaskStatus.ACCEPT });
  }

  /** Monsters in a task's goal stand as "id=600101#". */
  getMosterName(text: string): string {
    return CMClass.returnMosterName(text);
  }

  async acceptMtRankTask(t_id: number): Promise<Answer<unknown>> {
    const answer = await ask(10150002, { t_id });
    if (answer.ok) this.setTask({ t_id: answer.data.t_id, status: answer.data.status });
    return answer;
  }

  /** Hands a task in; after the last one the player can be promoted. */
  async sendFinishRankTask(t_id: number): Promise<Answer<unknown>> {
    const answer = await ask(10150003, { t_id });
    const { can_upgrading, rank_task } = answer.data ?? {};
    if (can_upgrading) this.setTask({ t_id, status: TaskStatus.GET });
    else if (answer.ok && rank_task) this.setTask({ t_id: rank_task.t_id, status: rank_task.status });
    return answer;
  }

  /** What opens with the new rank waits until the report is signed. */
  sendUpgrade(): Promise<Answer<unknown>> {
    const upgrade = this.upgrade();
    m.tip_open_m.waitFor(upgrade.then(() => untilHidden(TaskUpgradeUIView._name)));
    return upgrade;
  }

  updateBtnAndDot(hasTask: boolean): void {
    this.mRedot = hasTask && Boolean(this.curMtTaskData?.t_id);
    if (this.mRedot) m.main_m.unLockBtnById(rankButton);
    else m.main_m.lockBtnById(rankButton);
  }

  private async upgrade(): Promise<Answer<unknown>> {
    // the leader's new level may come before the answer
    const rank = this.maxRank + 1;
    const answer = await ask(10150004, {});
    if (!answer.ok) return answer;
    const leader = m.role_m.getRoleByIndex(0);
    if (leader) m.role_m.militaryRanksUpgrade(leader.h_id);
    this.updateBtnAndDot(false);
    this.changed.dispatch();
    await openWith(TaskUpgradeUIView, rank);
    return answer;
  }

  private tabOf(rank: number, showName: string): TabBtn {
    return {
      type: TabViewType.ArmyRank,
      uiKey: String(rank),
      showName,
      icon: `uiRes/common-tabs-icon/icon_sys_military_rank_${rank}.png`,
      isShowDot: () => this.getBtnIfDot(rank),
      onSelect: () => openWith(MilitaryRankView, rank),
    };
  }

  private setTask(task: PromotionTask | undefined): void {
    this.curMtTaskData = task;
    this.updateBtnAndDot(task !== undefined);
    this.changed.dispatch();
  }
}

declare global {
  interface Registry {
    military: MilitaryControl;
  }
}
