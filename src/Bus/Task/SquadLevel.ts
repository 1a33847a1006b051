import type { vorlane_pt } from '#messages';
import { TopCoinType } from '#src/Const/coins';
import { genesOf } from '#src/Its/Goods';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { IT_mission, IT_team } from '#tables';
import { watchDot } from '../Common/opening/watchDot';
import type { ETabViewConfig, TabBtn } from '../CommonBg/ETabViewConfig';
import { taskName, taskRow } from './taskRows';
import { TaskStatus } from './taskTypes';
import { TeamTaskUIView } from './UI/TeamTaskUIView';

/** Button of the main screen that leads to the squad. */
const squadButton = 308;
/** Key of its window, which only it fills. */
const window = 'TeamTask';

/** A task of the squad's level, as far as it has come. */
interface SquadTask {
  readonly t_id: number;
  readonly cur_num: number;
  readonly aim_num: number;
  readonly status: TaskStatus;
}

/** The level of the squad, and the tasks that lead to the next one. */
export class SquadLevel {
  /** Level and tasks as the server last told them. */
  readonly squad = new Held(10160001, { id: 1 });

  get teamLvInfoMap(): ReadonlyMap<string, IT_team> {
    return m.st.table.cfg_team.rows;
  }

  /** Claimed tasks of the level, and how many it has. */
  get lv_prog(): { readonly cur: number; readonly aim: number } {
    const tasks = this.levelTasks;
    const claimed = tasks.filter((id) => this.getOneTeamtask_NET(id)?.status === TaskStatus.GET);
    return { cur: claimed.length, aim: tasks.length };
  }

  /** Name of the next level; on the highest one its own. */
  get next_teamName(): string {
    const level = this.getCurTeamLv();
    return (this.getOneTeamtaskByRank(level + 1) ?? this.getOneTeamtaskByRank(level))?.team_name ?? '';
  }

  /** Something can be claimed, or the level be raised. */
  get teamUpgradeHasDot(): boolean {
    const isClaimable = (id: number) => this.getOneTeamtask_NET(id)?.status === TaskStatus.COMPLETE;
    return this.canUpgrade || this.levelTasks.some(isClaimable);
  }

  get canUpgrade(): boolean {
    const { cur, aim } = this.lv_prog;
    return aim > 0 && cur === aim && this.getOneTeamtaskByRank(this.getCurTeamLv() + 1) !== undefined;
  }

  /** Number of heroes that belong to the level. */
  get curLvCreateRoleCount(): number {
    return this.getOneTeamtaskByRank(this.getCurTeamLv())?.role_number ?? 0;
  }

  /** Tasks of the level by their ids. */
  get levelTasks(): readonly number[] {
    return this.getOneTeamtaskByRank(this.getCurTeamLv())?.team_mission ?? [];
  }

  getCurTeamLv(): number {
    return this.squad.value?.team_lv || 1;
  }

  getOneTeamtaskByRank(level: number): IT_team | undefined {
    return this.teamLvInfoMap.get(String(level));
  }

  getOneTeamtask_NET(id: number): SquadTask | undefined {
    const entry = this.squad.value?.team_cur.find(({ task_id }) => task_id === id);
    if (!entry) return undefined;
    const aim_num = taskRow(id)?.progress_detection[0] ?? 0;
    const cur_num = entry.get_award ? aim_num : (entry.pt_cur[0]?.cur_num ?? 0);
    return { t_id: id, cur_num, aim_num, status: statusOf(entry, cur_num >= aim_num) };
  }

  showTeamTaskUIView(): Promise<void> {
    return m.common_tab.showETabViewByType(window);
  }

  /** Leads from the privileges to the tasks. */
  showTasks(): Promise<void> {
    return m.common_tab.showETabViewByType(window, TeamTaskUIView._name);
  }

  teamTaskIsShowRedDot(): boolean {
    return this.squad.known() !== undefined && this.teamUpgradeHasDot;
  }

  setTTaskProgress(id: number, done: number): void {
    const entry = this.squad.value?.team_cur.find(({ task_id }) => task_id === id);
    if (!entry) return;
    entry.pt_cur = [{ type: 1, cur_num: done }];
    this.squad.set();
  }

  /** Tasks whose conditions the player meets by now. */
  onTeamTaskAccept({ task_cur }: vorlane_pt.Sc_10160004): void {
    for (const news of task_cur) {
      const entry = this.squad.value?.team_cur.find(({ task_id }) => task_id === news.task_id);
      if (entry && news.is_join) Object.assign(entry, news);
    }
    this.squad.set();
  }

  /** Claims a task. */
  async completeTeamTask(task_id: number): Promise<Answer<unknown>> {
    const answer = await ask(10160003, { task_id });
    if (!answer.ok) return answer;
    this.showAwardGainView(task_id);
    const entry = this.squad.value?.team_cur.find((task) => task.task_id === task_id);
    if (entry) entry.get_award = true;
    this.squad.set();
    return answer;
  }

  showAwardGainView(id: number): void {
    const { award_item: items = [], award_gene } = taskRow(id) ?? {};
    void m.common_popUp_m.showGainGoods({ items, genes: genesOf(award_gene) });
  }

  /** Raises the level; the answer brings the tasks of the next one. */
  async upgradeTeamLv(): Promise<Answer<unknown>> {
    const answer = await ask(10160002, { id: 0 });
    if (answer.ok) this.squad.set(answer.data);
    return answer;
  }

  /** What a task waits for before it can be accepted. */
  getUnMeetTips(row: IT_mission | undefined): string | undefined {
    if (!row) return undefined;
    const { need_combat, need_level, need_mis } = row;
    if (need_combat) return `达到${need_combat}战斗力可接任务`;
    if (need_level) return `${need_level[0]}角色达到${need_level[1]}级可接任务`;
    if (!need_mis) return '未满足接取条件';
    const names = need_mis.flatMap((id) => taskName(id) || []);
    return `需要完成前置任务${names.length > 0 ? `${names.join('、')}后可接任务` : ''}`;
  }

  /** Prepares the window, and hears of tasks that open. */
  initModule(): void {
    hear(10160004, (push) => this.onTeamTaskAccept(push));
    m.common_tab.registETabView(this.squadWindow());
    watchDot(squadButton, this.squad.changed);
  }

  private squadWindow(): ETabViewConfig {
    const tab = (uiKey: string, showName: string, icon: string, isPreview: boolean): TabBtn => ({
      type: window,
      uiKey,
      showName,
      viewTitle: showName,
      icon: `uiRes/main-view/${icon}.png`,
      onSelect: () => openWith(TeamTaskUIView, isPreview),
    });
    const tasks = tab(TeamTaskUIView._name, '战队升级', 'icon_sys_zhandui', false);
    return {
      type: window,
      isShowTabBar: true,
      tabBtns: [
        { ...tasks, isShowDot: () => this.teamUpgradeHasDot },
        tab('TeamLvHasView', '特权预览', 'icon_sys_tequan', true),
      ],
      defaultCoinTypes: [TopCoinType.gold_coin, TopCoinType.diamond],
      onClickBackBtn: () => m.uiMgr.hideUI(TeamTaskUIView),
    };
  }
}

function statusOf({ get_award, is_join }: vorlane_pt.Pt_TeamTaskCur, isDone: boolean): TaskStatus {
  if (get_award) return TaskStatus.GET;
  if (!is_join) return TaskStatus.UNACCEPT;
  return isDone ? TaskStatus.COMPLETE : TaskStatus.ACCEPT;
}
