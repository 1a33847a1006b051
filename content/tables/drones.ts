import { HurtType } from '#src/Bus/Battle/ECS/Const/HurtType';
import { SkillTargetType } from '#src/Bus/Battle/ECS/Const/SkillTargetType';
import type { Rows, Written } from '#src/Its/tables';
import { buffs } from './kit/buffs';
import { flown, looks, onTargets, shot } from './kit/cast';
import { droneLevels, droneSteps, levelsOfStep, rankLevels, rankOf } from './kit/drones';
import { droneKits, largeRefitBoxes, mediumRefitBoxes, refitBoxes } from './kit/goods';
import { worth } from './kit/growth';
import { ladder } from './kit/ladder';
import { join } from './kit/series';
import { activeSkill, around, puts, skillIcon } from './kit/skills';

type Skill = Written<'cfg_skillV2'>;

interface Drone {
  readonly name: string;
  readonly detail: string;
  /** Picture in "uiRes/assassin/". */
  readonly icon: string;
  /** Its body in fights, and where that flies beside its master. */
  readonly model: string;
  readonly at: [right: number, up: number, ahead: number];
  readonly skill: Pick<Skill, 'name' | 'icon' | 'target_type' | 'skill_hurt_type'> & Partial<Skill>;
  /** What the skill does, before and after its share of the attack: at first, and for each of its levels. */
  readonly says: readonly [before: string, after: string];
  readonly share: readonly [first: number, each: number];
  readonly sights: Parameters<typeof flown>[1];
}

const drones: readonly Drone[] = [
  {
    name: '雨燕-3',
    detail: '飞得最低，转弯比风快。',
    icon: 'swift',
    model: 'UAV_prefab',
    at: [0.75, 1.35, -0.2],
    skill: {
      name: '贴地连射',
      icon: skillIcon('low_pass'),
      target_type: SkillTargetType.NearNEnemy,
      skill_hurt_type: [HurtType.Far, HurtType.Single, HurtType.Physics],
      harm_count: [5000, 5000],
      harm_time: [0, 140],
    },
    says: ['两支枪轮流开火，对最近的敌人造成攻击力', '的伤害。'],
    share: [12000, 3000],
    sights: [
      shot('fx_uav_round', 'gun', 300, 22, ['fx_uav_hit', 340]),
      shot('fx_uav_round', 'gun', 440, 22, ['fx_uav_hit', 340]),
    ],
  },
  {
    name: '伯劳-1',
    detail: '把东西挂在铁丝上。',
    icon: 'shrike',
    model: 'UAV_shrike',
    at: [-0.75, 1.35, -0.2],
    skill: {
      name: '钉在原地',
      icon: skillIcon('impaling'),
      target_type: SkillTargetType.LowHpNEnemy,
      skill_hurt_type: [HurtType.Far, HurtType.Single, HurtType.Physics],
      ...puts(buffs.slow),
    },
    says: ['一枪钉住伤得最重的敌人，使其变慢，并造成攻击力', '的伤害。'],
    share: [10000, 3000],
    sights: [shot('fx_uav_lance', 'gun', 300, 26, ['fx_uav_pierce', 380])],
  },
  {
    name: '夜鹭-4',
    detail: '只在天黑以后出门。',
    icon: 'heron',
    model: 'UAV_heron',
    at: [1.45, 1.6, 0.3],
    skill: {
      name: '低头一击',
      icon: skillIcon('night_fishing'),
      target_type: SkillTargetType.NearNEnemy,
      skill_hurt_type: [HurtType.Far, HurtType.Group, HurtType.Fire],
      ...around(2.5),
    },
    says: ['看准了才开一炮，对落点周围的敌人造成攻击力', '的伤害。'],
    share: [7000, 2000],
    sights: [shot('fx_uav_shell', 'gun', 300, 18, ['fx_uav_blast', 520]), onTargets('fx_uav_hit', 620, 340)],
  },
];

/** Ids of the skills and bodies that come with the drones. */
const skillOf = (index: number) => 1981 + index;
const bodyOf = (index: number) => 3011 + index;

/** The steps of a drone, from the one that lies in its kit. Its skill grows with its rank. */
function stepsOf(_: Drone, index: number) {
  const from = droneLevels[index] ?? 0;
  const every = levelsOfStep(from);
  const pieces = drones.length;
  const plan = { from: from - every, every, steps: droneSteps, parts: pieces, pieces, pays: refitBoxes };
  return ladder(
    'drones',
    { id: 100 * (index + 1), ...plan },
    ({ n, points, price }): Written<'cfg_uavstrength'> => ({
      uav_id: index + 1,
      lv: rankOf(n),
      rank: n && n - rankLevels * (rankOf(n) - 1),
      limit: price,
      attributes: n ? worth(points) : [],
    }),
  );
}

const percent = ([first, each]: Drone['share']) => `\`\${${first / 100}+{lv}*${each / 100}}\`%`;

export default {
  cfg_uav: Object.fromEntries(
    drones.map(({ name, detail, icon }, index): [number, Written<'cfg_uav'>] => [
      index + 1,
      {
        name,
        detail,
        icon: `uiRes/assassin/${icon}.png`,
        skill: skillOf(index),
        activate: [[droneKits[index] ?? 0, 1]],
        // the largest last: choosing by itself takes the last that fits
        ores: [
          [refitBoxes, 1],
          [mediumRefitBoxes, 5],
          [largeRefitBoxes, 20],
        ],
      },
    ]),
  ),

  cfg_uavstrength: join(drones.map(stepsOf)),

  cfg_mode: Object.fromEntries(
    drones.map(({ model, at }, index): [number, Written<'cfg_mode'>] => [
      bodyOf(index),
      { url: `${model}.lh`, xyz: at },
    ]),
  ),

  cfg_skillV2: Object.fromEntries(
    drones.map(({ skill, says, share, sights }, index): [number, Skill] => [
      skillOf(index),
      {
        ...activeSkill,
        // its master spends nothing on it, and never keeps it waiting
        priority: 20,
        cost: undefined,
        gain: undefined,
        gcd: 1,
        cd: 12,
        skill_distance: 8,
        skill_name: skill.name,
        desc: says[0] + percent(share) + says[1],
        hurt1_damage_attack_bonus: share[0],
        hurt1_damage_level: share[1],
        ...skill,
        skillEf: looks(flown(bodyOf(index), sights)),
      },
    ]),
  ),
} satisfies Rows;
