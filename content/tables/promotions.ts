import { Deed } from '#src/Its/Deed';
import type { Rows } from '#src/Its/tables';
import { gold } from './kit/goods';
import { coins } from './kit/growth';
import { doneIn } from './kit/guidance';
import { promotionTasks } from './kit/promotion';

/** A `TaskType`. */
const promotionLine = 3;
/** Ranks that can be left; nobody is promoted from the last one. */
const ranks = 11;
const levelsOfRank = 10;
/** Minutes of idle gold that each task costs. */
const fee = 20;

/** What a rank asks for, all that was ever done counted; each rank wants as much again. */
const duties = [
  { name: '整理着装', each: 2, deed: Deed.wear, view: 390401, goal: (n: number) => `累计穿戴${n}件装备` },
  { name: '保养武器', each: 4, deed: Deed.strengthen, view: 392001, goal: (n: number) => `累计强化${n}次` },
  { name: '上缴旧货', each: 4, deed: Deed.melt, view: 390501, goal: (n: number) => `累计回收${n}件装备` },
];

export default {
  cfg_mission: Object.fromEntries(
    Array.from({ length: ranks }, (_, i) => i + 1).flatMap((rank) => {
      const tasks = promotionTasks(rank);
      return duties.map(({ name, each, deed, view, goal }, step) => {
        const next = tasks[step + 1];
        return [
          tasks[step],
          {
            mis_line: promotionLine,
            mis_name: name,
            mis_goal: goal(each * rank),
            progress_detection: [each * rank],
            need_gold: [[gold, coins(fee, levelsOfRank * rank)]] satisfies [number, number][],
            target1_type: deed,
            ...doneIn(view),
            ...(next && { next_mis: [next] }),
          },
        ];
      });
    }),
  ),
} satisfies Rows;
