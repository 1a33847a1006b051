/*
 * Builds two families of passive skills: the strikes that genes set off in battle, and the talents
 * that raise an attribute for good. Strikes differ in what triggers them and whom they hit, while
 * damage and pause are the same for all. Talents are listed by class, and their ids come from
 * class and slot through talentSkill. Both families end up in one table.
 */
import { HurtType } from '#src/Bus/Battle/ECS/Const/HurtType';
import { SkillTargetType } from '#src/Bus/Battle/ECS/Const/SkillTargetType';
import { TargetType } from '#src/Bus/Battle/ECS/Const/target-type';
import type { Rows, Written } from '#src/Its/tables';
import { allProtection, attackRate, defenseRate, dodge, hpRate, violent } from '../kit/attributes';
import { geneSkill, talentSkill } from '../kit/genes';
import { passiveSkill, sets, skillIcon } from '../kit/skills';

/**
 * Strikes take a partial one as `rest`, which is spread last and can replace any field.
 */
type Skill = Written<'cfg_skillV2'>;

/**
 * Share counts in percent while the row wants 1/10000, hence the 100 * share: a share of 20
 * becomes 2000.
 */
const { first, start, damage, share, pause } = geneSkill;
/**
 * Only `text` is filled in here. The backticks and the inner ${} stay in the string, so
 * formula('20*{star}') leaves an expression to be worked out once star and level are known.
 */
const formula = (text: string) => `\`\${${text}}\``;

/** What a gene does by itself now and then: it strikes whoever set it off, or else the enemies that `rest` names. */
const strike = (icon: string, name: string, when: string, rest: Partial<Skill>): Skill => ({
  ...passiveSkill,
  name,
  icon: `uiRes/gene/${icon}.png`,
  desc: `${when}，造成攻击力${formula(`${share}*{star}`)}%外加${formula(`${start}+${damage}*{lv}`)}点的伤害。每${pause}秒最多一次。`,
  cd: pause,
  skill_hurt_type: [HurtType.Physics],
  hurt1_aims: TargetType.Enemy,
  hurt1_true: start,
  hurt1_damage_attack_bonus: 0,
  hurt1_damage_level: 100 * share,
  ...rest,
});

/**
 * Spread after sets, so that its target wins. It is all that tells echo from devourer, as both
 * answer a hit.
 */
const weakest = { target_type: SkillTargetType.LowHpNEnemy };

/** In the order of the kinds. */
const strikes: readonly Skill[] = [
  strike('devourer', '撕咬', '命中后再咬一口', sets('Hit')),
  strike('hunter', '追猎', '暴击后追上去补一下', sets('Crit')),
  strike('prowler', '夜袭', '出招之后从暗处再来一下', sets('Skill')),
  strike('shell', '顶撞', '挨打时用壳顶回去', sets('BeHit')),
  strike('regrowth', '断尾', '生命低于50%时甩出刚长好的那截', sets('HpLow', 5000)),
  strike('howl', '齐嗥', '隔一会儿嗥一声，扑向伤得最重的敌人', { ...sets('XSecond'), ...weakest }),
  strike('mimic', '反咬', '被暴击时先装死，再反咬一口', sets('BeCrit')),
  strike('sleeper', '惊醒', '一下丢掉10%生命就会惊醒，扑向最弱的敌人', {
    ...sets('HurtValueOverXPer', 1000),
    ...weakest,
  }),
  strike('molt', '脱壳', '开打5秒后把旧壳甩向最弱的敌人', { ...sets('EnterFightXSecond', 5000), ...weakest }),
  strike('echo', '余响', '命中后回声找上最弱的敌人', { ...sets('Hit'), ...weakest }),
];

/** What the classes learn while their slots open, each worth a hundredth of something. */
const talents: readonly (readonly (readonly [
  name: string,
  icon: string,
  says: string,
  raises: number,
  effect: string,
])[])[] = [
  [
    ['扎根', 'rooted', '站住了就不挪。', hpRate, '生命提高1%'],
    ['厚茧', 'callus', '手上的茧比手套管用。', defenseRate, '防御提高1%'],
    ['替身', 'stand_in', '身后有人，疼也得站着。', allProtection, '受到的伤害降低1%'],
  ],
  [
    ['轻足', 'light_feet', '碎玻璃上走，没有声音。', dodge, '闪避提高1%'],
    ['快手', 'quick_hands', '数到三之前已经回来了。', attackRate, '攻击提高1%'],
    ['找缝', 'seam', '再厚的甲也有缝。', violent, '暴击提高1%'],
  ],
  [
    ['同频', 'in_tune', '无人机听得见她的心跳。', attackRate, '攻击提高1%'],
    ['冷静', 'calm', '流血的人，排队。', hpRate, '生命提高1%'],
    ['绝缘', 'insulated', '线头都包好了。', allProtection, '受到的伤害降低1%'],
  ],
  [
    ['静电', 'charged', '别跟他握手。', attackRate, '攻击提高1%'],
    ['接地', 'grounded', '电从脚底走，人没事。', defenseRate, '防御提高1%'],
    ['过冲', 'surge', '太响了？那就对了。', violent, '暴击提高1%'],
  ],
  [
    ['屏息', 'held_breath', '四百米，无风。', attackRate, '攻击提高1%'],
    ['鹰眼', 'keen_eye', '你们聊，她先看见。', violent, '暴击提高1%'],
    ['趴好', 'prone', '趴下了，子弹就从上面过。', dodge, '闪避提高1%'],
  ],
];

/**
 * Strike ids count on from `first`, so the order of the list decides which kind gets which skill.
 * Talents sit in slots 2, 4 and 6, from 2 * place + 2. The 0 stands in when talentSkill knows no
 * id, and several such rows would collapse into one. A raise of 100 is the 1% in each text.
 */
export default {
  cfg_skillV2: Object.fromEntries([
    ...strikes.map((skill, i): [number, Skill] => [first + i, skill]),
    ...talents.flatMap((skills, i) =>
      skills.map(([name, icon, says, raises, effect], place): [number, Skill] => [
        talentSkill(i + 1, 2 * place + 2) ?? 0,
        {
          ...passiveSkill,
          name,
          icon: skillIcon(icon),
          desc: `${says}${effect}。`,
          cd: 0,
          permanent_attribute: [[raises, 100]],
        },
      ]),
    ),
  ]),
} satisfies Rows;
