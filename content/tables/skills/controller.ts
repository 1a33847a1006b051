/*
 * Gives one fighter an attack that slows, a skill that heals two friends and a passive that may
 * silence whoever is hit. The healing row uses the same damage field as the blows; the cure type
 * and the friendly aim turn it into life. Numbers that the player reads are named once below and
 * used for both rule and text.
 */
import { HurtType } from '#src/Bus/Battle/ECS/Const/HurtType';
import { SkillTargetType } from '#src/Bus/Battle/ECS/Const/SkillTargetType';
import { TargetType } from '#src/Bus/Battle/ECS/Const/target-type';
import type { Rows } from '#src/Its/tables';
import { buffs } from '../kit/buffs';
import { cast, looks, onCaster, onTargets, shot } from '../kit/cast';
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
 * In 1/10000 of attack, so each of the two friends is healed for 300%.
 */
const repair = 30000;
/**
 * The chance on a hit: 3000 of 10000 is 30%.
 */
const jam = 3000;
/**
 * Seconds, used as cd and in the text, so the sentence keeps to the rule.
 */
const pause = 8;
const drag = 3000;
/**
 * Called without a target, puts falls back on its own default for silence, while slow names the
 * enemy.
 */
const { silence, slow } = buffs;

/** Her drone stings the enemy and mends her friends. */
export default {
  cfg_skillV2: {
    301: {
      ...normalAttack,
      name: '无人机突袭',
      skill_distance: 1.5,
      hurt1_damage_attack_bonus: 15000,
      ...puts(slow, TargetType.Enemy, drag),
      skill_hurt_type: [HurtType.Near, HurtType.Physics],
      skillEf: looks(
        cast(
          'attack',
          onCaster('fx_drone_call', 'drone', 40, 260),
          shot('fx_drone_sting', 'drone', 280, 22, ['fx_drone_hit', 360]),
        ),
        cast(
          'attack2',
          onCaster('fx_drone_call', 'drone', 40, 260),
          shot('fx_drone_saw', 'drone', 260, 18, ['fx_drone_cut', 360]),
        ),
      ),
    },
    302: {
      ...activeSkill,
      name: '战地维修',
      icon: skillIcon('repair_drone'),
      desc: `「你在流血，排队。」为伤得最重的两名队友恢复相当于攻击力${percent(repair)}的生命。`,
      skill_name: '战地维修',
      skill_sp: skillWord('repair_drone'),
      cd: 8,
      skill_distance: 8,
      target_type: SkillTargetType.LowHpNFriend,
      target_param: [2],
      skill_hurt_type: [HurtType.Cure],
      hurt1_aims: TargetType.Friend,
      hurt1_damage_attack_bonus: repair,
      skillEf: looks(
        cast(
          'skill',
          onCaster('fx_repair_call', 'drone', 0, 400),
          onTargets('fx_repair', 420, 1300, 'origin'),
        ),
      ),
    },
    303: {
      ...passiveSkill,
      name: '干扰',
      icon: skillIcon('jamming'),
      desc: `命中时有${percent(jam)}几率接管对方的频道，使其${silence.seconds}秒内只能普通攻击。每${pause}秒最多一次。`,
      cd: pause,
      ...sets('Hit', undefined, jam),
      ...puts(silence),
    },
  },
} satisfies Rows;
