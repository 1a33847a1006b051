import type { Payload, vorlane_pt } from '#messages';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { ECopy } from '#src/Const/ECopy';
import type { IT_missionDaily } from '#tables';
import { Deed, happened, progress } from '../common/deeds';
import { entries } from '../common/entries';
import { followGoals, type OpenGoal } from '../common/goals';
import { goalOf } from '../common/missions';
import { isTaken, take } from '../common/offers';
import { isOpen } from '../common/opening';
import { rowOf } from '../common/rowOf';
import type { Client } from '../game/Client';
import type { Feature } from '../game/Feature';
import { once } from '../game/once';
import { ticketsInBox } from './hunt/tickets';
import { entriesLeft } from './neutral/entries';
import { bossesLeft } from './worldBoss';

/** What the tables say of a task. */
interface DailyTask {
  readonly row: IT_missionDaily;
  readonly goal: OpenGoal;
  /** Function that opens it; without one it is always open. */
  readonly func: number | undefined;
}

const functionId = 391002;

const takenTask = (id: number) => `daily task ${id}`;
const takenBox = (id: number) => `activity box ${id}`;

/** The tasks of a day, and the boxes that their activity points open. */
export default {
  opens: { [functionId]: [10080002, 10080003] },
  handlers: {
    10080001: (_, client) => ({
      task_msg: tasksOf(client.game.st).map((task) => entryOf(client, task)),
      total_active: pointsOf(client),
      award_msg: { award_ids: takenBoxes(client) },
    }),

    10080002: ({ daily_id }, client) => {
      const task = tasksOf(client.game.st).find(({ row }) => row.id === daily_id);
      const isDue = task !== undefined && isOpenTo(client, task) && isReached(client, task);
      if (take(client, takenTask(daily_id), 'day', isDue, { items: task?.row.award ?? [] })) {
        happened(client, Deed.claimDailyTask);
      }
      return { task_msg: task && entryOf(client, task), total_active: pointsOf(client) };
    },

    10080003: ({ award_id }, client) => {
      const { vitality, active_award: items = [] } = rowOf(client, 'cfg_missionDailyactive', award_id);
      take(client, takenBox(award_id), 'day', pointsOf(client) >= vitality, {
        items: [...items, ...ticketsInBox(client)],
      });
      return { award_msg: { award_ids: takenBoxes(client) } };
    },
  },

  ...followGoals((client) =>
    tasksOf(client.game.st)
      .filter((task) => !isTaken(client, takenTask(task.row.id), 'day') && isOpenTo(client, task))
      .map(({ goal }) => goal),
  ),
} satisfies Feature;

/** All tasks but those of functions that no level opens. */
const tasksOf = once((st: Lookups): readonly DailyTask[] =>
  [...st.table.cfg_missionDaily.rows.values()].flatMap((row) => {
    const mission = st.getMissonItem(row.mis_id);
    const func = st.getUIViewItem(mission?.guide_parameter?.[0]?.[0])?.func_id;
    const [, level = 1] = st.getFuncOpenLvLimit(func) ?? [];
    if (!mission || !st.GetRoleRankData(level)) return [];
    return [{ row, func, goal: { ...goalOf(mission), daily: true } }];
  }),
);

const isOpenTo = (client: Client, { func }: DailyTask): boolean =>
  isOpen(client, functionId) && (func === undefined || isOpen(client, func));

const isReached = (client: Client, { goal }: DailyTask): boolean => progress(client, goal) >= goal.needed;

function entryOf(client: Client, task: DailyTask): Payload<vorlane_pt.Pt_Daily_Task_Msg> {
  const { row, goal } = task;
  const is_join = isOpenTo(client, task);
  const vitality = isTaken(client, takenTask(row.id), 'day') ? row.award_limit : 0;
  return {
    daily_id: row.id,
    vitality,
    award_num: is_join && isReached(client, task) ? row.award_limit - vitality : 0,
    is_join,
    pt_cur: [{ type: 1, cur_num: Math.min(goal.needed, progress(client, goal)) }],
    cd_time: 0,
    ...entriesFor(client, goal),
  };
}

/** How often the player can still go in where a task is done, and how many of these entries he has bought. */
function entriesFor(client: Client, { of }: OpenGoal) {
  if (of === ECopy.WorldBoss) return { may_innum: bossesLeft(client), buy_num: 0 };
  // bought ones take the place of those that aren't back yet
  if (of === ECopy.NeutralBoss) return { may_innum: entriesLeft(client).surplus_num, buy_num: 0 };
  if (of === undefined || client.game.st.getCopyOneData(of)?.challenge_num === undefined) {
    return { may_innum: 0, buy_num: 0 };
  }
  const { buy_num, challenge_num: may_innum } = entries(client, of);
  return { may_innum, buy_num };
}

/** Activity points of today. */
const pointsOf = (client: Client): number =>
  tasksOf(client.game.st)
    .filter(({ row }) => isTaken(client, takenTask(row.id), 'day'))
    .reduce((sum, { row }) => sum + row.award_limit, 0);

const takenBoxes = (client: Client): number[] =>
  [...client.game.st.table.cfg_missionDailyactive.rows.values()]
    .map(({ id }) => id)
    .filter((id) => isTaken(client, takenBox(id), 'day'));
