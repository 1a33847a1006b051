import { rayGrade } from '#src/Const/rayGrade';
import { topVipGrade } from '#src/Const/vip';
import type { Rows } from '#src/Its/tables';
import { goldBonus, shakes } from './kit/moneyTree';
import { bountyHelpers, doubledFor, entriesOnSale, opening, quickBattles, signInDays } from './kit/vip';

/** What a grade grants in one place; nothing when it grants nothing there. */
type Privilege = (grade: number) => string | undefined;

const gained = (text: string): string => `[t=color:$Green]${text}[/t]`;

/** A number, and by how much it has risen with the grade. */
function risen(of: (grade: number) => number, grade: number, unit: string): string {
  const now = of(grade);
  const before = of(Math.max(0, grade - 1));
  return now > before ? gained(`${now}${unit}（+${now - before}${unit}）`) : `${now}${unit}`;
}

/** Something that comes with a grade and stays. */
const since =
  (first: number, text: string): Privilege =>
  (grade) =>
    grade === first ? gained(text) : grade > first ? text : undefined;

const helpers = (grade: number): number => bountyHelpers.findLast(([from]) => from <= grade)?.[1] ?? 0;

const doubledDays = (grade: number): number =>
  Array.from({ length: signInDays }, (_, i) => doubledFor(i + 1)).filter(
    (needed) => needed && needed <= grade,
  ).length;

/** Where entries are sold, and where a fight may take several of them. */
const instances = '危楼、九杀、战力训练、侵袭、竞技';

const several: Privilege = (grade) => {
  if (grade < opening.double) return undefined;
  const text = `${instances}可${grade < opening.triple ? 2 : 3}倍挑战`;
  return grade === opening.double || grade === opening.triple ? gained(text) : text;
};

const privileges: readonly Privilege[] = [
  (grade) => `速战训练每日${risen(quickBattles, grade, '次')}`,
  (grade) => {
    const bonus = goldBonus(grade) ? `，金币多${risen(goldBonus, grade, '%')}` : '';
    return `摇钱树每日${risen(shakes, grade, '次')}${bonus}`;
  },
  (grade) => `${instances}每日各可加购${risen(entriesOnSale, grade, '次')}`,
  (grade) => (doubledDays(grade) ? `签到每轮${risen(doubledDays, grade, '天')}双倍奖励` : undefined),
  (grade) => `兵团悬赏最多${risen(helpers, grade, '人')}帮忙加速`,
  since(opening.stages, '关卡获胜后，自动挑战下一关'),
  since(opening.itemsAtOnce, 'VIP经验道具可以一键使用'),
  since(opening.inspires, '危楼、侵袭、战力训练、世界Boss和兵团首领可自动鼓舞'),
  since(opening.cards, '补给卡每天多一份老主顾专属物资'),
  several,
  since(rayGrade, '危楼每次挑战免费激活1次胜利之光'),
];

/** What a grade has more than the one before stands first. */
function linesOf(grade: number): string[] {
  const lines = privileges.flatMap((privilege) => privilege(grade) ?? []);
  const isNew = (line: string): boolean => line.includes('[t=');
  return [...lines.filter(isNew), ...lines.filter((line) => !isNew(line))];
}

/** What the counter says to a regular. */
const words = [
  '先签字，再领东西',
  '阿满记得你的名字',
  '阿满记得你的口味',
  '汤留到你来为止',
  '仓库钥匙你也有一把',
];

/** What each grade grants, in words; ids are its hundred and the number of the line. */
export default {
  cfg_vipprivilege: Object.fromEntries(
    Array.from({ length: topVipGrade + 1 }, (_, grade) =>
      linesOf(grade).map((describe, line) => [
        100 * grade + line,
        line > 0
          ? { describe }
          : {
              describe,
              title1: grade ? `老主顾${grade}级` : '新面孔',
              title2: words[Math.ceil(grade / 4)],
            },
      ]),
    ).flat(),
  ),
} satisfies Rows;
