import type { vorlane_pt } from '#messages';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { showHMS2 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import type { IT_missionDaily } from '#tables';
import { itemThing } from '../../Common/goods/things';

type Task = vorlane_pt.Pt_Daily_Task_Msg;

/** The task about the world boss: its entries are counted in the boss's own way. */
const worldBoss = 8;

/** When tasks can be entered again, on the server's clock. */
const ends = new WeakMap<Task, number>();

/** Seconds until a task can be entered again. */
export function coolDown(task: Task): number {
  const end = ends.get(task) ?? DateUtil.serverTime + task.cd_time * DateUtil.MS_PER_SECOND;
  ends.set(task, end);
  return Math.max(0, Math.ceil((end - DateUtil.serverTime) / DateUtil.MS_PER_SECOND));
}

export const isOver = ({ daily_id, vitality }: Task): boolean =>
  vitality >= (m.st.getDailyTaskData(daily_id)?.award_limit ?? 0);

/** What can be taken comes first, then what is under way, what is over, and what is still closed. */
export function inOrder(tasks: readonly Task[]): Task[] {
  const groupOf = (task: Task): number =>
    m.dailyTask_m.isDue(task) ? 1 : !task.is_join ? 4 : isOver(task) ? 3 : 2;
  return [...tasks].sort((a, b) => groupOf(a) - groupOf(b) || a.daily_id - b.daily_id);
}

/** The view where a task is done, if it sells entries. */
export function shopOf({ mis_id }: IT_missionDaily) {
  const [view] = m.st.getMissonItem(mis_id)?.guide_parameter?.[0] ?? [];
  const row = m.st.getUIViewItem(view);
  return row?.bugfunc ? row : undefined;
}

/** A task as the page shows it; nothing for one that the tables don't have. */
export function taskRow(task: Task) {
  const row = m.st.getDailyTaskData(task.daily_id);
  if (!row) return undefined;
  const { is_join, vitality } = task;
  const isDue = m.dailyTask_m.isDue(task);
  const isDone = isOver(task);
  const isOpen = is_join && !isDue && !isDone;
  const canBuy = isOpen && shopOf(row) !== undefined;
  const wait = coolDown(task);
  return {
    picture: { icon: row.icon },
    title: row.title,
    goal: m.st.getMissonItem(row.mis_id)?.mis_goal ?? '',
    points: `${vitality}/${row.award_limit}`,
    count: { times: countOf(task, row), visible: is_join },
    award: { ...awardOf(row), visible: !canBuy },
    add: canBuy,
    take: isDue,
    go: isOpen && wait === 0,
    wait: { time: showHMS2(wait), visible: isOpen && wait > 0 },
    done: is_join && isDone,
    closed: { text: row.condition, visible: !is_join },
  };
}

function awardOf({ award }: IT_missionDaily) {
  const [thing] = award.flatMap(itemThing);
  return { frame: thing?.frame ?? '', skin: thing?.skin ?? '', num: thing?.num ?? '' };
}

function countOf(task: Task, row: IT_missionDaily): string {
  const mission = m.st.getMissonItem(row.mis_id);
  const instance = m.st.getCopyOneData(mission?.target1_type_parameter?.[0]?.[0]);
  const { may_innum, buy_num } = task;
  if (task.daily_id === worldBoss) return `${may_innum}/${instance?.tired_limit ?? 0}`;
  if (shopOf(row)) return `${may_innum}/${buy_num + (instance?.challenge_num ?? 0)}`;
  const needed = mission?.progress_detection[0] ?? 0;
  return `${Math.min(needed, task.pt_cur[0]?.cur_num ?? 0)}/${needed}`;
}
