import { firstTask } from '#src/Const/firstTask';
import { taskOf } from '../../content/tables/kit/openings';
import { promotionTasks } from '../../content/tables/kit/promotion';
import { Deed, happened } from '../common/deeds';
import { promote } from '../common/levels';
import { awardOf, countOf, isDone, missionOf } from '../common/missions';
import { give, pay } from '../common/purse';
import { topLevel } from '../common/standing';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';

/** How far somebody is with a task, as messages name it. */
export enum Status {
  none = 0,
  offered = 1,
  running = 2,
  complete = 3,
  claimed = 4,
}

interface Tasks {
  /** The main task that comes next or runs; 0 at the end of the chain. */
  main: number;
  isRunning: boolean;
  /** The last main task that was rewarded. */
  last: number;
  /** The task on the way to the next military rank; 0 when none is issued. */
  promotion: number;
  promotionStatus: Status;
}

declare module '../game/part' {
  interface PlayerParts {
    tasks: Tasks;
  }
}

export const tasksOf = part('tasks', {
  main: firstTask,
  isRunning: false,
  last: 0,
  promotion: 0,
  promotionStatus: 0,
});

const promotionType = 3;

/** What each client was last told of the progress of his tasks. */
const told = new WeakMap<Client, string>();

/** The main chain, and the tasks that lead to the next military rank. */
export default {
  handlers: {
    10150002: ({ t_id }, client) => {
      const tasks = tasksOf(client.player);
      check(tasks.promotion === t_id && tasks.promotionStatus === Status.offered);
      pay(client, missionOf(client, t_id).need_gold ?? []);
      tasks.promotionStatus = Status.running;
      tellProgress(client, true);
      const { status, timer } = promotionOf(client);
      return { t_id, status, timer };
    },

    10150003: ({ t_id }, client) => {
      const tasks = tasksOf(client.player);
      check(tasks.promotion === t_id && tasks.promotionStatus === Status.running && isDone(client, t_id));
      const next = missionOf(client, t_id).next_mis?.[0];
      tasks.promotionStatus = next ? Status.offered : Status.claimed;
      if (next) tasks.promotion = next;
      // also for a client that misses the answer
      issue(client);
      if (!next) return { can_upgrading: true };
      return { can_upgrading: false, rank_task: promotionOf(client) };
    },

    10150004: (_, client) => {
      check(tasksOf(client.player).promotionStatus === Status.claimed);
      promote(client);
      happened(client, Deed.promote);
      issue(client);
      return {};
    },

    10150006: ({ task_id }, client) => {
      const tasks = tasksOf(client.player);
      check(tasks.main === task_id);
      tasks.isRunning = true;
      tellProgress(client, true);
      return {};
    },

    10150007: ({ task_id }, client) => {
      const tasks = tasksOf(client.player);
      // the answer was lost
      if (tasks.last === task_id) return { next_task_id: tasks.main };
      check(tasks.main === task_id && tasks.isRunning && isDone(client, task_id));
      const row = missionOf(client, task_id);
      give(client, awardOf(row));
      tasks.last = task_id;
      tasks.main = row.next_mis?.[0] ?? 0;
      return { next_task_id: tasks.main };
    },

    10150008: ({ task_id }, client) => {
      const { main, isRunning } = tasksOf(client.player);
      if (main === task_id && isRunning && missionOf(client, task_id).target1_type === Deed.talk) {
        happened(client, Deed.talk, 1, task_id);
      }
      return undefined;
    },
  },

  welcome(client) {
    const tasks = tasksOf(client.player);
    // the chain may have got longer since its end
    tasks.main ||= client.game.st.getMissonItem(tasks.last)?.next_mis?.[0] ?? 0;
    issue(client);
  },

  arrived(client) {
    tellProgress(client, true);
  },

  players: {
    hour: { tasks: before(21) },
    rich: { tasks: before(75) },
    end: { tasks: { main: 0, last: taskOf(130), isRunning: true } },
  },

  /** The last step of a rank issues the tasks for the next one; whatever counts is told at once. */
  afterChange(client) {
    if (!told.has(client)) return;
    const tasks = tasksOf(client.player);
    if (tasks.promotion !== 0 || !isRankFull(client)) tellProgress(client);
    else issue(client);
  },
} satisfies Feature;

/** Somebody whose next task is to win a stage. */
function before(stage: number) {
  return { main: taskOf(stage), last: taskOf(stage - 1), isRunning: true };
}

/** Whether the player works at a task, and has still to do what it asks for. */
export function isAtWork(client: Client, task: number): boolean {
  const { main, isRunning, promotion, promotionStatus } = tasksOf(client.player);
  const runs = (isRunning && main === task) || (promotionStatus === Status.running && promotion === task);
  return runs && !isDone(client, task);
}

function check(isAllowed: boolean): void {
  if (!isAllowed) throw new Refusal(ErrorCode.BAD_REQUEST);
}

/** Whether the leader stands on the last step of his rank, and there is another rank. */
function isRankFull({ player, game: { st } }: Client): boolean {
  const level = topLevel(player);
  return st.GetRoleRankExp(level) === 0 && st.GetRoleRankData(level + 1) !== undefined;
}

/** Names the tasks, with that for the promotion which the leader's level calls for. */
function issue(client: Client): void {
  const { player, game } = client;
  const tasks = tasksOf(player);
  const rank = game.st.GetRoleRankMilitRank(topLevel(player)) ?? 1;
  const duties = promotionTasks(rank);
  const isTheirs = duties.includes(tasks.promotion);
  if (!isRankFull(client)) Object.assign(tasks, { promotion: 0, promotionStatus: Status.none });
  else if (!isTheirs) Object.assign(tasks, { promotion: duties[0], promotionStatus: Status.offered });
  const main = { t_id: tasks.main, task_type: 1, status: Status.running, timer: 0 };
  client.push(10150001, {
    all_rank_tasks: [...(tasks.isRunning && tasks.main ? [main] : []), promotionOf(client)],
    last_complete_task_id: tasks.last,
  });
  if (told.has(client)) tellProgress(client, true);
}

function promotionOf(client: Client) {
  const { promotion, promotionStatus } = tasksOf(client.player);
  const isComplete = promotionStatus === Status.running && isDone(client, promotion);
  const status = isComplete ? Status.complete : promotionStatus;
  return { t_id: promotion, task_type: promotionType, status, timer: 0 };
}

/** Sends the progress of the running tasks, if it has changed or somebody needs it anew. */
function tellProgress(client: Client, isAsked = false): void {
  const { main, isRunning, promotion, promotionStatus } = tasksOf(client.player);
  const running = [
    ...(isRunning && main ? [main] : []),
    ...(promotionStatus === Status.running ? [promotion] : []),
  ];
  const task_doing = running.map((t_id) => ({
    t_id,
    pt_cur: [{ type: 1, cur_num: countOf(client, t_id) }],
  }));
  const text = JSON.stringify(task_doing);
  if (!isAsked && text === told.get(client)) return;
  told.set(client, text);
  if (task_doing.length > 0) client.push(10150005, { task_doing });
}
