import { Deed } from '#src/Its/Deed';
import type { Rows, Written } from '#src/Its/tables';
import { alloy, diamonds, gold, samples } from './kit/goods';
import { coins, minute } from './kit/growth';
import { doneIn } from './kit/guidance';
import { list } from './kit/list';
import { pack } from './kit/offers';
import { recruitLevel } from './kit/promises';
import { stageName } from './kit/road/stageName';
import { round } from './kit/round';
import { series } from './kit/series';
import { squadNames } from './kit/squadNames';
import { doors, stageId } from './kit/stages';

/** A `TaskType`. */
const squadLine = 2;
const first = 320001;
const perLevel = 10;
/** Minutes of idle income that a task pays. */
const pay = 10;

type Task = Omit<Written<'cfg_mission'>, 'mis_line'>;

/** What a squad does anyway until the hero level at which its next promotion is due, and then the stage. */
function tasksOf(level: number): Task[] {
  const heroLevel = 10 * level;
  const heroes = level + 1;
  const worn = round(5 * heroes * level);
  const strengthened = round((4 * heroes * heroLevel) / 3);
  const stage = doors[level - 1] ?? 0;
  return [
    {
      mis_name: '穿戴装备',
      mis_goal: `累计穿戴${worn}件装备`,
      progress_detection: [worn],
      target1_type: Deed.wear,
      award_exp: pay * minute(heroLevel),
      award_item: list(pack(alloy, 5 * level)),
      ...doneIn(390401),
    },
    {
      mis_name: '强化装备',
      mis_goal: `累计强化${strengthened}次`,
      progress_detection: [strengthened],
      target1_type: Deed.strengthen,
      award_gold: [[gold, coins(pay, heroLevel)]],
      award_item: list(pack(alloy, 5 * level)),
      ...doneIn(392001),
    },
    {
      mis_name: '晋升军衔',
      mis_goal: `累计晋升${level}次`,
      progress_detection: [level],
      need_mis: [0, 1].map((place) => idOf(level, place)),
      target1_type: Deed.promote,
      award_gold: [[gold, coins(pay, heroLevel)]],
      award_item: list(pack(alloy, 5 * level)),
      ...doneIn(391301),
    },
    {
      mis_name: '接应队友',
      mis_goal: `攻占${stageName(stage)}`,
      progress_detection: [1],
      need_mis: [0, 1, 2].map((place) => idOf(level, place)),
      target1_type: Deed.winStage,
      target1_type_parameter: [[stageId(stage)]],
      award_gold: [[diamonds, 20]],
      award_item: list(pack(samples, 10 * level)),
      ...doneIn(390203),
    },
  ];
}

/** Nothing is left to do on the highest level. */
const levels = doors.map((_, i) => i + 1);
const idOf = (level: number, place: number) => first + perLevel * (level - 1) + place;

/** What a level means, in numbers. */
function privileges(level: number): string {
  const value = (text: string | number) => `[color='#ffc332']${text}[-]`;
  const door = doors[level - 2];
  return [
    door ? `攻占${value(stageName(door))}后，新队员归队` : '从一个人开始',
    level > 1 ? `新队员从全队最高等级的${value(`${100 * recruitLevel}%`)}练起` : '',
  ]
    .filter(Boolean)
    .join('\n');
}

export default {
  cfg_mission: Object.fromEntries(
    levels.flatMap((level) =>
      tasksOf(level).map((task, i) => [idOf(level, i), { mis_line: squadLine, ...task }]),
    ),
  ),
  cfg_team: series(1, squadNames.length, (level) => ({
    team_name: squadNames[level - 1] ?? '',
    team_mission: levels.includes(level) ? tasksOf(level).map((_, i) => idOf(level, i)) : [],
    role_number: level,
    team_dec: privileges(level),
  })),
} satisfies Rows;
