import type { Payload, vorlane_pt } from '#messages';
import type { IT_mission } from '#tables';
import { count, times } from '../common/counts';
import { Deed, happened } from '../common/deeds';
import { followGoals } from '../common/goals';
import { awardOf, countOf, goalOf, isDone, missionOf } from '../common/missions';
import { isTaken, take } from '../common/offers';
import { meets } from '../common/standing';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

/** Tasks of his level that were open to each client after the last change. */
const known = new WeakMap<Client, readonly number[]>();

/** By which its raises are counted. */
export const raises = 'squad level';
const keyOf = (task: number) => `squad task ${task}`;

/** How far the player is with the tasks that he works at. */
const { arrived, afterChange, everySecond } = followGoals((client) =>
  (known.get(client) ?? openTasks(client))
    .filter((task) => !isTaken(client, keyOf(task), 'ever'))
    .map((task) => goalOf(missionOf(client, task))),
);

/** The level of the squad, which rises once all tasks of the present one are claimed. */
export default {
  opens: { 391302: [10160002, 10160003] },
  handlers: {
    10160001: (_, client) => standing(client),

    10160002: (_, client) => {
      const tasks = tasksOf(client);
      const claimed = tasks.filter((task) => isTaken(client, keyOf(task), 'ever')).length;
      if (claimed === tasks.length && tasks.length > 0) count(client, raises, 'ever');
      // whoever has just been raised asks again because he didn't hear of it
      else if (claimed > 0 || levelOf(client) === 1) throw new Refusal(ErrorCode.NOT_DUE);
      return standing(client);
    },

    10160003: ({ task_id }, client) => {
      const row = missionOf(client, task_id);
      const isOpen = tasksOf(client).includes(task_id) && isOffered(client, row);
      if (take(client, keyOf(task_id), 'ever', isOpen && isDone(client, task_id), awardOf(row))) {
        happened(client, Deed.claimSquadTask);
      }
      return {};
    },
  },

  arrived,
  everySecond,

  afterChange(client) {
    const before = known.get(client);
    const open = openTasks(client);
    const joined = before ? open.filter((task) => !before.includes(task)) : [];
    known.set(client, open);
    if (joined.length > 0) client.push(10160004, { task_cur: joined.map((task) => entryOf(client, task)) });
    afterChange(client);
  },
} satisfies Feature;

const levelOf = (client: Client): number => 1 + times(client, raises, 'ever');

const tasksOf = (client: Client): readonly number[] =>
  client.game.st.table.cfg_team.rows.get(String(levelOf(client)))?.team_mission ?? [];

/** Those whose conditions the player meets. */
const openTasks = (client: Client): number[] =>
  tasksOf(client).filter((task) => isOffered(client, missionOf(client, task)));

function standing(client: Client) {
  return { team_lv: levelOf(client), team_cur: tasksOf(client).map((task) => entryOf(client, task)) };
}

function entryOf(client: Client, task_id: number): Payload<vorlane_pt.Pt_TeamTaskCur> {
  return {
    task_id,
    pt_cur: [{ type: 1, cur_num: countOf(client, task_id) }],
    is_join: isOffered(client, missionOf(client, task_id)),
    get_award: isTaken(client, keyOf(task_id), 'ever'),
  };
}

/** Whether the player has what a task asks for before it begins. */
function isOffered(client: Client, { need_combat, need_level, need_mis = [] }: IT_mission): boolean {
  const { player } = client;
  return (
    (!need_combat || player.fighting >= need_combat) &&
    meets(player, need_level) &&
    need_mis.every((task) => isTaken(client, keyOf(task), 'ever'))
  );
}
