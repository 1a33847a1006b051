import { type Goods, genesOf } from '#src/Its/Goods';
import type { IT_mission } from '#tables';
import type { Client } from '../game/Client';
import { Deed, progress } from './deeds';
import type { OpenGoal } from './goals';
import { rowOf } from './rowOf';

/** The row of a task, whatever line it belongs to; refuses one that doesn't exist. */
export const missionOf = (client: Client, task: number): IT_mission => rowOf(client, 'cfg_mission', task);

/** What a task counts. */
export function goalOf({
  id,
  target1_type: deed = 0,
  target1_type_parameter,
  progress_detection: [needed = 0],
}: IT_mission): OpenGoal {
  const of = deed === Deed.talk ? id : target1_type_parameter?.[0]?.[0];
  return { id, needed, deed, ...(of && { of }) };
}

/** How far a task has come, at most its goal. */
export function countOf(client: Client, task: number): number {
  const goal = goalOf(missionOf(client, task));
  return Math.min(goal.needed, progress(client, goal));
}

export function isDone(client: Client, task: number): boolean {
  return countOf(client, task) >= goalOf(missionOf(client, task)).needed;
}

/** What a task pays. */
export const awardOf = ({
  award_item = [],
  award_gold = [],
  award_exp = 0,
  award_gene,
}: IT_mission): Goods => ({
  items: [...award_item, ...award_gold],
  genes: genesOf(award_gene),
  experience: award_exp,
});
