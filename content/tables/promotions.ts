import { Deed } from '#src/Its/Deed';
import type { Rows } from '#src/Its/tables';

const promotionLine = 3;
/** Ranks that can be left; nobody is promoted from the last one. */
const ranks = 11;

/** What a rank asks for, all that was ever done counted; each rank wants as much again. */
const duties = [
  { mis_name: '整理着装', each: 2, deed: Deed.wear, goal: (n: number) => `累计穿戴${n}件装备` },
  { mis_name: '保养武器', each: 4, deed: Deed.strengthen, goal: (n: number) => `累计强化${n}次` },
  { mis_name: '上缴旧货', each: 4, deed: Deed.melt, goal: (n: number) => `累计回收${n}件装备` },
];

export default {
  cfg_mission: Object.fromEntries(
    Array.from({ length: ranks }, (_, i) => i + 1).flatMap((rank) =>
      duties.map(({ mis_name, each, deed, goal }, step) => [
        330001 + 10 * (rank - 1) + step,
        {
          mis_line: promotionLine,
          mis_name,
          mis_goal: goal(each * rank),
          progress_detection: [each * rank],
          target1_type: deed,
          ...(step + 1 < duties.length && { next_mis: [330002 + 10 * (rank - 1) + step] }),
        },
      ]),
    ),
  ),
} satisfies Rows;
