import { SkillTargetType } from '#src/Bus/Battle/ECS/Const/SkillTargetType';
import { TargetType } from '#src/Bus/Battle/ECS/Const/target-type';
import type { Rows } from '#src/Its/tables';
import { buffs } from '../kit/buffs';
import { cast, looks, onCaster, onTargets } from '../kit/cast';
import {
  activeSkill,
  hurt,
  normalAttack,
  passiveSkill,
  percent,
  puts,
  sets,
  skillIcon,
  skillWord,
} from '../kit/skills';

const stab = 26000;
const { momentum } = buffs;

/** He ends what others have begun. */
export default {
  cfg_skillV2: {
    201: {
      ...normalAttack,
      name: '双刃斩',
      skill_distance: 0.8,
      skill_hurt_type: [hurt.near, hurt.physics],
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
      skill_hurt_type: [hurt.near, hurt.single, hurt.physics],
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
      name: '手热',
      icon: skillIcon('momentum'),
      desc: `每击败一名敌人，攻击提升${percent(momentum.rate)}，最多${momentum.layers}层，持续${momentum.seconds}秒。他说数到三，从来不等。`,
      cd: 0,
      ...sets('Kill'),
      target_type: SkillTargetType.Self,
      ...puts(momentum, TargetType.Self),
    },
  },
} satisfies Rows;
