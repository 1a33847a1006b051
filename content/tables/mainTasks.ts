import { firstTask } from '#src/Const/firstTask';
import { Deed } from '#src/Its/Deed';
import type { Rows, Written } from '#src/Its/tables';
import { alloy, gold } from './kit/goods';
import { coins, minute } from './kit/growth';
import { doneIn, guides, ledBy, toldIn } from './kit/guidance';
import { list } from './kit/list';
import { dueAt, type Opening, openings, taskOf } from './kit/openings';
import { regions } from './kit/road/regions';
import { stageName } from './kit/road/stageName';
import { leaderLevel, stageId, stageLevel } from './kit/stages';
import { tales } from './kit/tales';

type Task = Omit<Written<'cfg_mission'>, 'mis_line' | 'next_mis'>;

const mainLine = 1;
/** Row of the box that waits at home; no other task gives it. */
const recruitBox = 30001;
/** Views in which enemies fall: the idle field, and the stage that comes next. */
const [field, nextStage] = [390201, 390203];

/** What idle fighting brings in so many minutes at a level. */
const idle = (minutes: number, level: number): Pick<Task, 'award_exp' | 'award_gold'> => ({
  award_exp: Math.round(minutes * minute(level)),
  award_gold: [[gold, coins(minutes, level)]],
});

/** Wins a stage; longer roads pay more. */
const stageTask = (n: number, mis_name = stageName(n)): Task => ({
  mis_name,
  mis_goal: `攻占${stageName(n)}`,
  progress_detection: [1],
  target1_type: Deed.winStage,
  target1_type_parameter: [[stageId(n)]],
  ...doneIn(nextStage),
  ...idle(Math.min(20, n + 2), stageLevel(n)),
});

const beginning: readonly Task[] = [
  {
    mis_name: '前哨报到',
    mis_goal: '击败6只怪物',
    progress_detection: [6],
    target1_type: Deed.kill,
    receive_type: 1,
    auto_complete: 1,
    ...doneIn(field),
    ...idle(3, 1),
  },
  stageTask(1, '夺回废车场'),
  {
    ...stageTask(2, '敲门的车'),
    // for the forge, which opens next
    award_item: list([alloy, 5]),
    ...ledBy(guides.wear, nextStage),
  },
  { ...stageTask(3, '热饭盆'), ...ledBy(guides.grow, nextStage) },
  {
    mis_name: '回家',
    mis_goal: '到大门口报到',
    progress_detection: [1],
    target1_type: Deed.talk,
    prompt: 1,
    award_item: list([recruitBox, 1]),
    ...toldIn(tales.wayHome),
    ...idle(5, 3),
  },
];

const openingTask = ({ id: _, level, deed, of, count, view, guide, ...words }: Opening): Task => ({
  ...words,
  ...(view && doneIn(view)),
  ...(guide && view && ledBy(guide, view)),
  progress_detection: [count],
  target1_type: deed,
  ...(of && { target1_type_parameter: [[of]] }),
  ...idle(3, level),
});

/** Stages, and the first steps of what opens on the way to them. */
const road = [
  ...regions
    .flatMap(({ lines }, i) => lines.map((_, j) => 10 * i + j + 1))
    .slice(3)
    .map((n) => ({
      id: taskOf(n),
      level: leaderLevel(n),
      task: { ...stageTask(n), ...(n === 4 && ledBy(guides.chest, nextStage)) },
    })),
  ...openings.map((opening) => ({ id: opening.id, level: dueAt(opening), task: openingTask(opening) })),
].sort((a, b) => a.level - b.level);

const chain = [...beginning.map((task, i) => ({ id: firstTask + i, task })), ...road];
// whoever stands further on has done all that have lower numbers
for (const [i, { id }] of chain.entries()) {
  if (id <= (chain[i - 1]?.id ?? 0)) throw new Error(`Task ${id} comes after one with a higher number.`);
}

export default {
  cfg_mission: Object.fromEntries(
    chain.map(({ id, task }, i) => {
      const next = chain[i + 1]?.id;
      return [id, { mis_line: mainLine, ...task, ...(next && { next_mis: [next] }) }];
    }),
  ),
} satisfies Rows;
