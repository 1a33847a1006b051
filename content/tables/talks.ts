import { firstTask } from '#src/Const/firstTask';
import type { Rows, Written } from '#src/Its/tables';
import { bossOf, people } from '../stories/kit/people';
import { taskOf } from './kit/openings';
import { regions } from './kit/road/regions';
import { stageId } from './kit/stages';
import { taleOf } from './kit/tales';

type Talk = readonly [speaker: number, ...lines: string[]];

const kinds = { task: 1, stage: 2 } as const;
const moments = { before: 1, after: 2, victory: 3 } as const;

const { ya, xiaoZhou, laoTie, linWu, baiZhi, shenFeng, headquarters } = people;
const [inTheBoot, broadcast] = [44303, 44305];

/** The first steps, out on the road. */
const beforeTasks = new Map<number, Talk>([[firstTask, [ya, '新来的？先把外面那几只清掉。', '[P]交给我。']]]);

/** What the squad finds out when the boss of a chapter has fallen. */
const turns: readonly Talk[] = [
  [xiaoZhou, '信标自己亮了！它说：……前往最近的前哨……', '[P]谁在说？', '不知道。没等我问。'],
  [linWu, '磁带。三十年前录的。', '[P]里面哭的那个孩子呢？', '长大了。手给我。'],
  [ya, '信标灭了。它们……全躺下了。', '[P]你打的？', '没人打。灯灭了而已。'],
  [linWu, '没有信标，我们倒下的人起不来。', '[P]那就再点上。', '点了。它们也起来了。'],
  [baiZhi, '比对好了！我们的基因也是晶核给的。', '[P]跟它们一样？', '一样。难怪你这么精神。'],
  [laoTie, '那不是星星，是穹环的一块。', '[P]它在说话。', '在广播。让人去最近的前哨。'],
  [headquarters, '请返回。', '[P]它换词了？', '请返回。'],
  [shenFeng, '前哨从前是登机口。', '[P]大门的漆下面有个七。', '对。我们守着七号口。'],
  [xiaoZhou, '她就是总部的声音。我听过一千遍！', '[P]她为什么走？', '我问了。她让我早点睡。'],
  [laoTie, '那只眼睛是盏着陆灯。', '[P]它没想拦我们？', '没有。它在指路。'],
  [
    broadcast,
    '穹环即将坠落。请前往最近的前哨，排队登机。',
    '不要拥挤，不要丢下任何人。',
    'Vorlane会等到最后一位。',
    '[P]他们不是来打我们的。他们在排队。',
  ],
  [laoTie, '[P]这里是总部。', '修好了。', '[P]……什么修好了？', '炮艇。你听，它在响。'],
  [shenFeng, '航线通了，两头都通。', '[P]他说后面还有人。', '那就等到最后一位。'],
];

/** How the boss of each chapter goes on with his work, whoever has won; and how he ends his shift once he is beaten. */
const shifts: readonly (readonly [goesOn: string, ends: string])[] = [
  ['票还没查完。', '下班了。'],
  ['坐稳，还没到站。', '到站了。'],
  ['别松缆，水还没来。', '靠岸了。'],
  ['还差一户没抄。', '抄完了。'],
  ['这一排还没浇。', '浇完了。'],
  ['别动，还在读数。', '量完了。'],
  ['后面的，一辆一辆来。', '关道了。'],
  ['坐好，还没打铃。', '下课了。'],
  ['嘘。……还有一台在响。', '我早就下班了。'],
  ['请在原地等待引导。', '引导结束。'],
  ['请系好安全带。', '已经降落了。'],
  ['请稍候，正在调度。', '换班了。'],
  ['现在几点了？', '后面还有人。'],
];
const lastStage = (chapter: number) => 10 * (chapter + 1);

const beforeStages = new Map<number, Talk>(
  regions.flatMap(({ bosses }, i) =>
    Object.entries(bosses)
      .map(([section, [, says]]): [number, Talk] => {
        const stage = 10 * i + Number(section);
        return [stage, [bossOf(stage), says]];
      })
      // whoever has a story speaks in it
      .filter(([stage]) => !taleOf(stage)),
  ),
);
beforeStages.set(1, [ya, '[P]它们在排队？', '一直这样。没人问过。']);
/** They follow every end of a fight, a defeat too. */
const afterStages = new Map<number, Talk>([
  [2, [inTheBoot, '[P]里面有人？', '有。这门得从外面开。']],
  [3, [bossOf(3), '别挤，碗还没空。']],
  ...shifts.map(([goesOn], i): [number, Talk] => [lastStage(i), [bossOf(lastStage(i)), goesOn]]),
]);
const lastWords = new Map<number, Talk>([
  [3, [bossOf(3), '坐。……坐下！']],
  ...shifts.map(([, ends], i): [number, Talk] => [lastStage(i), [bossOf(lastStage(i)), ends]]),
]);

const afterTasks = new Map<number, Talk>([
  [taskOf(3), [ya, '[P]登机牌？三十年前的。', '个头大的身上都有。带回来。']],
  ...turns.map((turn, i): [number, Talk] => [taskOf(lastStage(i)), turn]),
]);

/**
 * Rows for the talks of one kind and moment; the number of what they belong to is part of theirs. The fighters of a
 * stage stand still meanwhile; behind the talks of tasks the idle fight goes on.
 */
const rows = (type: number, time_type: number, talks: ReadonlyMap<number, Talk>) =>
  [...talks].map(([n, [npc_id, ...lines]]): [number, Written<'cfg_no_npc_talk'>] => {
    const isStage = type === kinds.stage;
    const term = isStage ? stageId(n) : n;
    return [
      term * 10 + time_type,
      { type, term, time_type, npc_id, talk: lines.join(';'), time: 5, stop_type: isStage ? 1 : 0 },
    ];
  });

export default {
  cfg_no_npc_talk: Object.fromEntries([
    ...rows(kinds.task, moments.before, beforeTasks),
    ...rows(kinds.task, moments.after, afterTasks),
    ...rows(kinds.stage, moments.before, beforeStages),
    ...rows(kinds.stage, moments.after, afterStages),
    ...rows(kinds.stage, moments.victory, lastWords),
  ]),
} satisfies Rows;
