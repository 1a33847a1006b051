import type { Rows, Written } from '#src/Its/tables';
import { attack, attackRate, defense, defenseRate, hp, hpRate } from './kit/attributes';
import { serum } from './kit/goods';
import { aDay, cost, opensAt, worthIn } from './kit/growth';
import { ladder } from './kit/ladder';
import { highestLevel } from './kit/promotion';
import { join } from './kit/series';
import { passiveSkill, skillIcon } from './kit/skills';

/** Steps of a rank. */
const stretch = 10;
/** Hero levels from one step to the next. */
const every = 2;
/** What the steps give; the skills add the rest. */
const bySteps = 0.8;
/** What a skill level adds to its attribute, in 1/10000. */
const bySkill = 20;

/** Kinds of bloodlines: with levels and ranks, or with ranks alone. */
const withLevels = 1;

interface Bloodline {
  /** Hero level at which its first step is due. */
  readonly from: number;
  readonly name: string;
  readonly icon: string;
  /** Who carried it first. */
  readonly tale: string;
  readonly raises: readonly number[];
  readonly skill: {
    readonly id: number;
    readonly name: string;
    readonly icon: string;
    readonly says: string;
    readonly rate: number;
  };
}

const bloodlines: readonly Bloodline[] = [
  {
    from: opensAt('blood'),
    name: '守夜血脉',
    icon: 'night_watch',
    tale: '第一个是守灯塔的人，三十年没睡过整觉。',
    raises: [hp, attack],
    skill: { id: 1921, name: '不眠', icon: 'sleepless', says: '总有人醒着，全队生命', rate: hpRate },
  },
  {
    from: 45,
    name: '铁骨血脉',
    icon: 'iron_bones',
    tale: '第一个是码头工。吊臂断的那天，他扛住了箱子。',
    raises: [hp, defense],
    skill: { id: 1922, name: '扛住', icon: 'carrying', says: '先别松手，全队防御', rate: defenseRate },
  },
  {
    from: 66,
    name: '逆风血脉',
    icon: 'headwind',
    tale: '第一个是送信的。风越大跑得越快，信一封没丢。',
    raises: [attack, defense],
    skill: { id: 1923, name: '顶风', icon: 'headwind', says: '低头往前走，全队攻击', rate: attackRate },
  },
];

/** The steps of a bloodline, from the one that still sleeps. Waking a later one costs what the others cost until then. */
function stepsOf({ from, raises }: Bloodline, index: number) {
  const blood_id = index + 1;
  const pieces = bloodlines.length;
  const waking = cost(aDay[serum] ?? 0, opensAt('blood'), from, pieces);
  const plan = { from: from - every, every, steps: Math.floor((highestLevel - from) / every) + 1 };
  return ladder(
    'blood',
    { id: 1000 * blood_id, ...plan, parts: pieces, pieces, pays: serum },
    ({ n, points, price }): Written<'cfg_bloodstrengthen'> => {
      const rank = Math.ceil(n / stretch);
      return {
        blood_id,
        rank,
        rare: rank + 1,
        cost: [[serum, n ? price : waking]],
        attributes: n ? raises.map((id) => worthIn(id, (bySteps * points) / raises.length)) : [],
        skill_lv: rank,
        ...(n && { lv: n - stretch * (rank - 1) }),
      };
    },
  );
}

export default {
  cfg_blood: Object.fromEntries(
    bloodlines.map(({ name, icon, tale, skill }, index): [number, Written<'cfg_blood'>] => [
      index + 1,
      {
        blood_type: withLevels,
        blood_name: name,
        blood_detail: tale,
        blood_icon: `uiRes/bloodLine/${icon}.png`,
        skill_id: skill.id,
      },
    ]),
  ),

  cfg_bloodstrengthen: join(bloodlines.map(stepsOf)),

  cfg_skillV2: Object.fromEntries(
    bloodlines.map(({ skill: { id, name, icon, says, rate } }): [number, Written<'cfg_skillV2'>] => [
      id,
      {
        ...passiveSkill,
        name,
        icon: skillIcon(icon),
        desc: `${says}提升\`\${{lv}*${bySkill / 100}}\`%。`,
        cd: 0,
        permanent_attribute: [[rate, bySkill]],
      },
    ]),
  ),
} satisfies Rows;
