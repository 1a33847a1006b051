import type { Rows, Written } from '#src/Its/tables';
import { allDamage, allProtection, attackRate, defenseRate, hpRate } from './kit/attributes';
import { masterTape, tapes } from './kit/goods';
import { worth } from './kit/growth';
import { ladder } from './kit/ladder';
import { list } from './kit/list';
import { join } from './kit/series';
import { passiveSkill, skillIcon } from './kit/skills';

/** Points that a master tape has more than a tape. */
const worthOfMaster = 10;
/** What the levels give; the skills add the rest. */
const byLevels = 0.8;
/** What a skill level adds to its attribute, in 1/10000. */
const bySkill = 10;
/** Levels of a machine, one every second hero level. */
const levels = 22;
/** Levels that grant a skill, and which of the four: each first wakes with the next line of the recording. */
const granted = new Map(
  [0, 1, 0, 2, 1, 0, 3, 2, 1, 0, 3].map((skill, i) => [i === 0 ? 1 : 2 * i + 2, skill] as const),
);

interface Skill {
  readonly name: string;
  readonly icon: string;
  /** What the machine plays. */
  readonly line: string;
  readonly says: string;
  readonly raises: number;
}

interface Machine {
  readonly name: string;
  readonly picture: string;
  readonly skills: readonly Skill[];
}

/** What each of them has kept: the last call of the Ring, and somebody who counted until help came. */
const machines: readonly Machine[] = [
  {
    name: '回响核心',
    picture: 'echo',
    skills: list(
      {
        name: '预警',
        icon: 'warning',
        line: '穹环即将坠落。',
        says: '先听见，先低头，全队防御',
        raises: defenseRate,
      },
      {
        name: '列队',
        icon: 'boarding',
        line: '……前往最近的前哨……',
        says: '站成一排不走散，全队生命',
        raises: hpRate,
      },
      {
        name: '搀扶',
        icon: 'support',
        line: '……扶一下前面的人……',
        says: '有人扶着，全队伤害减免',
        raises: allProtection,
      },
      {
        name: '等候',
        icon: 'waiting',
        line: '……别急，还有位置……',
        says: '有人在等，全队攻击',
        raises: attackRate,
      },
    ),
  },
  {
    name: '心跳引擎',
    picture: 'heartbeat',
    skills: list(
      {
        name: '起搏',
        icon: 'restart',
        line: '你听，它还在跳。',
        says: '又响了一下，全队生命',
        raises: hpRate,
      },
      {
        name: '清醒',
        icon: 'awake',
        line: '别睡，跟着它数。',
        says: '睁着眼，全队防御',
        raises: defenseRate,
      },
      {
        name: '节拍',
        icon: 'beat',
        line: '数到一百，天就亮了。',
        says: '每一下都踩在点上，全队攻击',
        raises: attackRate,
      },
      {
        name: '接力',
        icon: 'relay',
        line: '九十九。最后一个，你来数。',
        says: '接着数下去，全队伤害加成',
        raises: allDamage,
      },
    ),
  },
];

/** Passive skills of the machines begin here. */
const skillId = (machine: number, skill: number) => 1931 + 4 * machine + skill;
const picture = (name: string) => `uiRes/SoulEquip/${name}.png`;

const skillRow = ({ name, icon, line, says, raises }: Skill): Written<'cfg_skillV2'> => ({
  ...passiveSkill,
  name,
  icon: skillIcon(icon),
  desc: `「${line}」${says}提升\`\${{lv}*${bySkill / 100}}\`%。`,
  cd: 0,
  permanent_attribute: [[raises, bySkill]],
});

/** The levels of a machine from the one in which it is silent; the ids leave a gap before the next machine's. */
function levelsOf(machine: number) {
  const taught = new Map<number, number>();
  return ladder(
    'souls',
    {
      id: 100 * (machine + 1),
      every: 2,
      steps: levels,
      parts: machines.length,
      pieces: machines.length,
      pays: tapes,
    },
    ({ n, points, price }): Written<'cfg_soulmachinestrengthen'> => {
      const skill = granted.get(n);
      const lv = (taught.get(skill ?? -1) ?? 0) + 1;
      if (skill !== undefined) taught.set(skill, lv);
      return {
        soulmachine_id: machine + 1,
        level: n,
        exp: price,
        attributes: worth(byLevels * points),
        ...(skill !== undefined && { skill_lv: [[skillId(machine, skill), lv]] }),
      };
    },
  );
}

export default {
  cfg_soulmachine: Object.fromEntries(
    machines.map(({ name, picture: of, skills }, i): [number, Written<'cfg_soulmachine'>] => [
      i + 1,
      {
        name,
        path: picture(of),
        img_bg: picture('bg'),
        img_bg2: picture('bg_on'),
        img_title: picture(`${of}_sign`),
        img_title2: picture(`${of}_sign_on`),
        skill: skills.map((_, skill) => skillId(i, skill)),
        materials: list([tapes, 1], [masterTape, worthOfMaster]),
      },
    ]),
  ),

  cfg_soulmachinestrengthen: join(machines.map((_, i) => levelsOf(i))),

  cfg_skillV2: Object.fromEntries(
    machines.flatMap(({ skills }, i) => skills.map((skill, j) => [skillId(i, j), skillRow(skill)] as const)),
  ),
} satisfies Rows;
