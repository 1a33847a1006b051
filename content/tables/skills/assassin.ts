/*
 * Gives one fighter his normal attack, his active skill and a passive one. The attack has two
 * looks, each a full cast with its own motion. The passive is set off by using a skill and puts a
 * buff on himself, so the backstab is followed by cover. Rows spread their template first, and
 * fields written after it win.
 */
import { HurtType } from '#src/Bus/Battle/ECS/Const/HurtType';
import { SkillTargetType } from '#src/Bus/Battle/ECS/Const/SkillTargetType';
import { TargetType } from '#src/Bus/Battle/ECS/Const/target-type';
import type { Rows } from '#src/Its/tables';
import { buffs } from '../kit/buffs';
import { cast, looks, onCaster, onTargets } from '../kit/cast';
import {
  activeSkill,
  normalAttack,
  passiveSkill,
  percent,
  puts,
  sets,
  skillIcon,
  skillWord,
} from '../kit/skills';

/**
 * Feeds both the damage and the sentence, so they can't drift apart. The two blows share it as
 * 4000 and 6000 parts of 10000, which makes 120% and 180% of attack.
 */
const stab = 30000;
/**
 * The text of 203 reads seconds and rate from the same buff that puts hands out, so tune it there
 * and not here.
 */
const { smoke } = buffs;

/** He ends what others have begun. */
export default {
  cfg_skillV2: {
    201: {
      ...normalAttack,
      name: '双刃斩',
      skill_distance: 0.8,
      hurt1_damage_attack_bonus: 11000,
      skill_hurt_type: [HurtType.Near, HurtType.Physics],
      skillEf: looks(
        cast('attack', onCaster('fx_blades_swing', 'mid', 210, 330), onTargets('fx_blades_hit', 290, 340)),
        cast(
          'attack2',
          onCaster('fx_blades_thrust', 'front', 230, 300),
          onTargets('fx_blades_hit', 290, 340),
        ),
      ),
    },
    202: {
      ...activeSkill,
      name: '背刺',
      icon: skillIcon('backstab'),
      desc: `绕到伤得最重的敌人身后补两刀，共造成攻击力${percent(stab)}的伤害。`,
      skill_name: '背刺',
      skill_sp: skillWord('backstab'),
      cd: 7,
      skill_distance: 0.8,
      target_type: SkillTargetType.LowHpNEnemy,
      skill_hurt_type: [HurtType.Near, HurtType.Single, HurtType.Physics],
      hurt1_damage_attack_bonus: stab,
      harm_count: [4000, 6000],
      harm_time: [0, 200],
      flash_to: [1, 60],
      flash_effect: ['fx_vanish', 'fx_appear', 'mid'],
      time_slow: [300, 100, 0.35, 300],
      skillEf: looks(cast('skill', onTargets('fx_backstab', 380, 520), onTargets('fx_blades_hit', 600, 340))),
    },
    203: {
      ...passiveSkill,
      name: '烟幕',
      icon: skillIcon('smoke'),
      desc: `出招之后丢下一枚烟幕弹，${smoke.seconds}秒内闪避提高${percent(smoke.rate)}。数到三才散，他从来数不到三。`,
      cd: 0,
      ...sets('Skill'),
      target_type: SkillTargetType.Self,
      ...puts(smoke, TargetType.Self),
    },
  },
} satisfies Rows;
