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

const chain = 15000;
const shock = 6000;
const chance = 2500;
const pause = 6;
const { stun } = buffs;

/** His coils reach whoever stands close together. */
export default {
  cfg_skillV2: {
    401: {
      ...normalAttack,
      name: '电弧拳',
      skill_distance: 1.2,
      skill_hurt_type: [HurtType.Near, HurtType.Magic],
      skillEf: looks(
        cast('attack', onCaster('fx_coil_punch', 'gun', 260, 260), onTargets('fx_coil_hit', 290, 340)),
        cast('attack2', onCaster('fx_coil_hook', 'gun', 250, 280), onTargets('fx_coil_hit', 290, 340)),
      ),
    },
    402: {
      ...activeSkill,
      name: '连锁闪电',
      icon: skillIcon('chain_lightning'),
      desc: `「打雷了，收衣服！」电弧在最近的四名敌人之间跳动，各造成攻击力${percent(chain)}的伤害。`,
      skill_name: '连锁闪电',
      skill_sp: skillWord('chain_lightning'),
      cd: 8,
      skill_distance: 4,
      target_type: SkillTargetType.NearNEnemy,
      target_param: [4],
      skill_hurt_type: [HurtType.Group, HurtType.Magic],
      hurt1_damage_attack_bonus: chain,
      foggy: [380, 320, 10, 0.5],
      skillEf: looks(
        cast(
          'skill',
          onCaster('fx_chain_load', 'gun', 0, 400),
          shot('fx_chain_flash', 'gun', 400, 30, ['fx_coil_hit', 340]),
          onTargets('fx_chain_hit', 480, 420),
        ),
      ),
    },
    403: {
      ...passiveSkill,
      name: '漏电',
      icon: skillIcon('static'),
      desc: `谁打他，谁就可能触电：有${percent(chance)}几率反击，造成攻击力${percent(shock)}的伤害并眩晕${stun.seconds}秒。每${pause}秒最多一次。`,
      cd: pause,
      ...sets('BeHit', undefined, chance),
      skill_hurt_type: [HurtType.Magic],
      hurt1_aims: TargetType.Enemy,
      hurt1_damage_attack_bonus: shock,
      ...puts(stun),
    },
  },
} satisfies Rows;
