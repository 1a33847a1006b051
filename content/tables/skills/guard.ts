import { HurtType } from '#src/Bus/Battle/ECS/Const/HurtType';
import { SkillTargetType } from '#src/Bus/Battle/ECS/Const/SkillTargetType';
import { TargetType } from '#src/Bus/Battle/ECS/Const/target-type';
import type { Rows } from '#src/Its/tables';
import { buffs } from '../kit/buffs';
import { cast, looks, onCaster, onTargets } from '../kit/cast';
import {
  activeSkill,
  around,
  normalAttack,
  passiveSkill,
  percent,
  puts,
  sets,
  skillIcon,
  skillWord,
} from '../kit/skills';

const slam = 13000;
const half = 5000;
const pause = 20;
const { shield, taunt } = buffs;

/** He stands in front and draws the blows. */
export default {
  cfg_skillV2: {
    101: {
      ...normalAttack,
      name: '盾击',
      skill_distance: 1,
      skill_hurt_type: [HurtType.Near, HurtType.Physics],
      skillEf: looks(
        cast('attack', onCaster('fx_guard_swing', 'mid', 210, 300), onTargets('fx_guard_hit', 290, 420)),
        cast('attack2', onCaster('fx_maul_swing', 'mid', 210, 300), onTargets('fx_maul_hit', 290, 420)),
      ),
    },
    102: {
      ...activeSkill,
      name: '震地重击',
      icon: skillIcon('shield_slam'),
      desc: `一锤砸地，对附近的敌人造成攻击力${percent(slam)}的伤害，让它们${taunt.seconds}秒内只打他。`,
      skill_name: '震地重击',
      skill_sp: skillWord('shield_slam'),
      cd: 8,
      skill_distance: 1,
      target_type: SkillTargetType.NearNEnemy,
      ...around(3),
      skill_hurt_type: [HurtType.Near, HurtType.Group, HurtType.Physics],
      hurt1_damage_attack_bonus: slam,
      ...puts(taunt),
      shock: [400, 240, 0.3, 40],
      skillEf: looks(
        cast('skill', onCaster('fx_quake_lift', 'gun', 0, 400), onCaster('fx_quake', 'origin', 400, 600)),
      ),
    },
    103: {
      ...passiveSkill,
      name: '死守',
      icon: skillIcon('last_stand'),
      desc: `生命低于${percent(half)}时，盾上的旧电池还能亮一次，吸收相当于生命${percent(shield.rate)}的伤害，持续${shield.seconds}秒。每${pause}秒一次。`,
      cd: pause,
      ...sets('HpLow', half),
      target_type: SkillTargetType.Self,
      ...puts(shield, TargetType.Self),
    },
  },
} satisfies Rows;
