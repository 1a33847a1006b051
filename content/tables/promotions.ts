import { Deed } from '#src/Its/Deed';
import type { Rows, Written } from '#src/Its/tables';
import { drillOf, drillRanks } from './kit/drills';
import { gold } from './kit/goods';
import { coins } from './kit/growth';
import { doneIn, setBy } from './kit/guidance';
import { levelsOfRank, promotionTasks, rankNames } from './kit/promotion';

/** A `TaskType`. */
const promotionLine = 3;
/** Ranks that can be left; nobody is promoted from the last one. */
const ranks = rankNames.length - 1;
/** Minutes of idle gold that each task costs. */
const fee = 20;

type Duty = Pick<
  Written<'cfg_mission'>,
  | 'mis_name'
  | 'mis_goal'
  | 'progress_detection'
  | 'target1_type'
  | 'target1_type_parameter'
  | 'guide_type'
  | 'guide_parameter'
  | 'mis_dialog'
>;

/** Something to do so many times, all that was ever done counted; each rank wants as much again. */
const chore = (mis_name: string, mis_goal: string, count: number, deed: Deed, view: number): Duty => ({
  mis_name,
  mis_goal,
  progress_detection: [count],
  target1_type: deed,
  ...doneIn(view),
});

const instructor = 44109;
const drill = (rank: number): Duty => ({
  mis_name: '实战考核',
  mis_goal: '打赢石磊的训练机',
  progress_detection: [1],
  target1_type: Deed.winTask,
  target1_type_parameter: [[drillOf(rank), drillOf(rank)]],
  ...setBy(instructor, '肩章不是发的，是打出来的！', '[P]跟谁打？', '老铁修的训练机。它们不留手！'),
});

/** What a rank asks for. */
const dutiesOf = (rank: number): readonly Duty[] => [
  chore('整理着装', `累计穿戴${2 * rank}件装备`, 2 * rank, Deed.wear, 390401),
  chore('保养武器', `累计强化${4 * rank}次`, 4 * rank, Deed.strengthen, 392001),
  drillRanks.includes(rank)
    ? drill(rank)
    : chore('上缴旧货', `累计回收${4 * rank}件装备`, 4 * rank, Deed.melt, 390501),
];

export default {
  cfg_mission: Object.fromEntries(
    Array.from({ length: ranks }, (_, i) => i + 1).flatMap((rank) => {
      const tasks = promotionTasks(rank);
      return dutiesOf(rank).map((duty, step): [number | undefined, Written<'cfg_mission'>] => {
        const next = tasks[step + 1];
        return [
          tasks[step],
          {
            mis_line: promotionLine,
            ...duty,
            need_gold: [[gold, coins(fee, levelsOfRank * rank)]],
            ...(next && { next_mis: [next] }),
          },
        ];
      });
    }),
  ),
} satisfies Rows;
