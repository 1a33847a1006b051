import { AchievementCondition, Deed } from '#src/Its/Deed';
import type { Rows, Written } from '#src/Its/tables';
import { alloy, diamonds, manuals, samples } from './kit/goods';
import { levelOn, strength } from './kit/growth';
import { list } from './kit/list';
import { pack } from './kit/offers';
import { stageName } from './kit/road/stageName';
import { inWords, round } from './kit/round';
import { lastStageAt, stageId, stageNumber } from './kit/stages';
import talents from './talents';

/** Keen days on which the steps of a chain are due, and diamonds that each is worth. */
const dueOn = [1, 3, 7, 14, 30, 60];
const worth = 20;

const squad = 5;

/** Levels that a whole squad can learn. */
const allTalents =
  squad * Object.values(talents.cfg_talent).reduce((sum, { talent_points }) => sum + talent_points, 0);

/** A goal that goes on: what a keen player has done of it by a day, when he has reached a level. */
interface Chain {
  readonly deed: Deed;
  readonly by: (day: number, level: number) => number;
  readonly des: (count: string) => string;
  readonly material: number;
  /** Where it is pursued. */
  readonly target: number;
  /** The count is the id of the one thing to do. */
  readonly isCertain?: true;
}

/** Three of each category. */
const chains: readonly (readonly Chain[])[] = [
  [
    {
      deed: Deed.level,
      by: (_, level) => 5 * Math.floor(level / 5),
      des: (count) => `有角色升到${count}级`,
      material: samples,
      target: 390601,
    },
    {
      deed: Deed.power,
      by: (_, level) => 0.8 * squad * strength(level),
      des: (count) => `战力达到${count}`,
      material: alloy,
      target: 391012,
    },
    {
      deed: Deed.raiseTalent,
      by: (_, level) => Math.min(allTalents, 10 * (level - 17)),
      des: (count) => `天赋加点${count}次`,
      material: manuals,
      target: 400601,
    },
  ],
  [
    {
      deed: Deed.kill,
      by: (day) => 1800 * day,
      des: (count) => `击败${count}只怪物`,
      material: alloy,
      target: 390201,
    },
    {
      deed: Deed.winStage,
      by: (_, level) => stageId(lastStageAt(level)),
      des: (stage) => `攻占${stageName(stageNumber(Number(stage)))}`,
      material: samples,
      target: 390203,
      isCertain: true,
    },
    {
      deed: Deed.quickBattle,
      by: (day) => 2.5 * day,
      des: (count) => `速战训练${count}次`,
      material: manuals,
      target: 391401,
    },
  ],
  [
    {
      deed: Deed.wear,
      by: (day) => 120 + 75 * day,
      des: (count) => `穿戴${count}件装备`,
      material: alloy,
      target: 390401,
    },
    {
      deed: Deed.strengthen,
      by: (_, level) => 9 * squad * (level / 3),
      des: (count) => `强化${count}次装备`,
      material: alloy,
      target: 392001,
    },
    {
      deed: Deed.melt,
      by: (day) => 120 * day,
      des: (count) => `回收${count}件装备`,
      material: samples,
      target: 390501,
    },
  ],
  [
    {
      deed: Deed.signIn,
      by: (day) => day,
      des: (count) => `在阿满那里签到${count}天`,
      material: samples,
      target: 391001,
    },
    {
      deed: Deed.claimDailyTask,
      by: (day) => 6 * day,
      des: (count) => `替石磊做完${count}件日常`,
      material: manuals,
      target: 391002,
    },
    {
      deed: Deed.chat,
      by: (day) => 3 * day,
      des: (count) => `在频道里说${count}句话`,
      material: alloy,
      target: 390701,
    },
  ],
];

/** Rewards by what is in them; every second step pays diamonds. */
const rewards = [diamonds, alloy, samples, manuals];
const rewardOf = (item: number) => 101901 + rewards.indexOf(item);

function stepsOf(chain: Chain, type: number, place: number): [id: number, Written<'cfg_achievement'>][] {
  const { deed, by, des, material, target, isCertain } = chain;
  const first = 100 * type + 10 * place + 1;
  return dueOn.map((day, step) => {
    const due = by(day, levelOn(day));
    const count = isCertain ? due : round(due);
    return [
      first + step,
      {
        type,
        des: des(isCertain ? String(count) : inWords(count)),
        condition: isCertain ? AchievementCondition.stage : AchievementCondition.deed + deed,
        condition_para: count,
        ...(step > 0 && { pre_achieve: first + step - 1 }),
        award: rewardOf(step % 2 ? diamonds : material),
        target,
      },
    ];
  });
}

export default {
  cfg_achievement: Object.fromEntries(
    chains.flatMap((category, i) => category.flatMap((chain, j) => stepsOf(chain, i + 1, j + 1))),
  ),
  cfg_drop: Object.fromEntries(
    rewards.map((item) => [
      rewardOf(item),
      { show_item: list(item === diamonds ? [diamonds, worth] : pack(item, worth)) },
    ]),
  ),
} satisfies Rows;
