import { nextFrame } from '#engine';
import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { FUNC_OPEN_EVENT_KEY, type IFuncOpenEvent } from '#src/Const/playerEvents';
import type { Pairs } from '#src/Its/Goods';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { IT_missionDaily } from '#tables';
import { ring } from '../Common/goods/ring';
import { renewDaily } from '../Common/opening/renewDaily';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { StrongerGuide } from './StrongerGuide';
import { DailyTaskMainView } from './view/DailyTaskMainView';
import { TaskDescribeUIView } from './view/TaskDescribeUIView';

const viewId = 391002;
const mainButton = 304;

/** The tasks of the day, their activity points, and the boxes that these open. */
export class DailyTaskModule implements AppModule {
  static readonly _name = 'dailyTask_m';
  readonly tasks = new Held(10080001, { id: 0 });
  readonly stronger = new StrongerGuide();

  /** What each box holds besides, for some days. */
  bonus: Pairs = [];

  afterStart(): void {
    this.stronger.afterStart();
    m.gEventMgr.on(FUNC_OPEN_EVENT_KEY, this.onInit, this);
    watchDot(mainButton, this.tasks.changed);
    renewDaily(this.tasks);
  }

  /** The page becomes a window of its own once it is open; what opens later brings a task of its own. */
  onInit({ view_id }: IFuncOpenEvent): void {
    if (view_id === viewId) {
      const icon = 'uiRes/common-tabs-icon/icon_sys_meirirenwu.png';
      const name = m.st.getLanguage(Language.TASK_DAILY);
      addTab(DailyTaskMainView._name, DailyTaskMainView, name, icon);
    }
    nextFrame(this, this.renew);
  }

  setBonus(bonus: Pairs): void {
    this.bonus = bonus;
    this.tasks.changed.dispatch();
  }

  showDailyTaskView(): Promise<void> {
    return m.common_tab.showETabViewByType(DailyTaskMainView._name, DailyTaskMainView._name);
  }

  requestDailyTaskInfo(): Promise<Answer<unknown>> {
    return this.tasks.load();
  }

  /** Takes what a task has earned. */
  async requestDailyAvtive(daily_id: number): Promise<Answer<unknown>> {
    const answer = await ring(ask(10080002, { daily_id }));
    const { value } = this.tasks;
    if (!answer.ok || !value) return answer;
    const { task_msg: task, total_active } = answer.data;
    value.total_active = total_active;
    if (task) value.task_msg = value.task_msg.map((old) => (old.daily_id === daily_id ? task : old));
    this.tasks.set();
    return answer;
  }

  /** Takes what is in a box. */
  async requestGetReward(award_id: number): Promise<Answer<unknown>> {
    const answer = await ask(10080003, { award_id });
    const { value } = this.tasks;
    if (!answer.ok || !value) return answer;
    value.award_msg = answer.data.award_msg;
    this.tasks.set();
    return answer;
  }

  /** Takes the progress of a task of `cfg_mission`. */
  updataDailyTaskData(task: number, count: number): void {
    for (const { daily_id, pt_cur } of this.tasks.known()?.task_msg ?? []) {
      const [progress] = pt_cur;
      if (!progress || m.st.getDailyTaskData(daily_id)?.mis_id !== task) continue;
      progress.cur_num = count;
      this.tasks.set();
    }
  }

  dailyTaskIsShowRedDot(): boolean {
    return this.tasks.known() !== undefined && (this.checkAward() || this.isRewardGet());
  }

  /** Whether a task has earned something. */
  checkAward(): boolean {
    return this.tasks.value?.task_msg.some((task) => this.isDue(task)) ?? false;
  }

  /** Whether a box can be opened. */
  isRewardGet(): boolean {
    return [...m.st.getDailyActive().values()].some(({ id }) => this.isReached(id) && !this.isTaken(id));
  }

  /** Done, and not yet rewarded today. */
  isDue({ daily_id, is_join, vitality, award_num, pt_cur }: vorlane_pt.Pt_Daily_Task_Msg): boolean {
    const row = m.st.getDailyTaskData(daily_id);
    const needed = m.st.getMissonItem(row?.mis_id)?.progress_detection[0] ?? Number.POSITIVE_INFINITY;
    const isDone = award_num > 0 || (pt_cur[0]?.cur_num ?? 0) >= needed;
    return is_join && isDone && vitality < (row?.award_limit ?? 0);
  }

  /** Whether there are activity points enough for a box. */
  isReached(box: number): boolean {
    const needed = m.st.getDailyActive().get(String(box))?.vitality ?? Number.POSITIVE_INFINITY;
    return (this.tasks.value?.total_active ?? 0) >= needed;
  }

  isTaken(box: number): boolean {
    return this.tasks.value?.award_msg?.award_ids.includes(box) ?? false;
  }

  /** Tells what a task is about. */
  showDialog(task: IT_missionDaily): void {
    void openWith(TaskDescribeUIView, task);
  }

  // Advice on how to get stronger
  readonly openStongerGuideTip = () => this.stronger.openStongerGuideTip();
  readonly showStongerDot = () => this.stronger.showStongerDot();
  readonly setShowStongerDot = (isShown: boolean) => this.stronger.setShowStongerDot(isShown);
  readonly reciveBattleResult = () => this.stronger.reciveBattleResult();

  /** Asks anew, if anybody has asked before. */
  private renew(): void {
    if (this.tasks.value) void this.tasks.load();
  }
}

declare global {
  interface Registry {
    dailyTask_m: DailyTaskModule;
  }
}
