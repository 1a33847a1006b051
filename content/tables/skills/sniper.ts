import { HurtType } from '#src/Bus/Battle/ECS/Const/HurtType';
import { SkillTargetType } from '#src/Bus/Battle/ECS/Const/SkillTargetType';
import type { Rows } from '#src/Its/tables';
import { violent } from '../kit/attributes';
import { buffs } from '../kit/buffs';
import { cast, looks, onCaster, onTargets, shot } from '../kit/cast';
import {
  activeSkill,
  along,
  normalAttack,
  passiveSkill,
  percent,
  puts,
  sets,
  skillIcon,
  skillWord,
} from '../kit/skills';

const pierce = 20000;
const aimed = 5000;
const { burn } = buffs;

/** One shot from afar, through all who stand in its way. */
export default {
  cfg_skillV2: {
    501: {
      ...normalAttack,
      name: '点射',
      skill_distance: 5,
      skill_hurt_type: [HurtType.Far, HurtType.Physics],
      skillEf: looks(
        cast(
          'attack',
          onCaster('fx_rifle_fire', 'gun', 270, 180),
          shot('fx_rifle_round', 'gun', 270, 32, ['fx_rifle_hit', 420]),
        ),
        cast(
          'attack2',
          onCaster('fx_rifle_fire', 'gun', 190, 180),
          shot('fx_rifle_round', 'gun', 190, 32, ['fx_rifle_graze', 300]),
          onCaster('fx_rifle_fire', 'gun', 310, 180),
          shot('fx_rifle_round', 'gun', 310, 32, ['fx_rifle_hit', 420]),
        ),
      ),
    },
    502: {
      ...activeSkill,
      name: '穿甲狙击',
      icon: skillIcon('piercing_shot'),
      desc: `四百米，无风。子弹穿过一条直线上的所有敌人，造成攻击力${percent(pierce)}的伤害，暴击率提高${percent(aimed)}。`,
      skill_name: '穿甲狙击',
      skill_sp: skillWord('piercing_shot'),
      cd: 9,
      delay_time: 700,
      skill_distance: 7,
      target_type: SkillTargetType.FarNEnemy,
      ...along(12, 1),
      skill_hurt_type: [HurtType.Far, HurtType.Physics],
      hurt1_damage_attack_bonus: pierce,
      tmp_att: [[violent, aimed]],
      // the light comes back with the shot
      bsef_param: [680],
      skillEf: looks(
        cast(
          'skill',
          onCaster('fx_snipe_aim', 'gun', 250, 400),
          onCaster('fx_snipe_fire', 'gun', 660, 280),
          shot('fx_snipe_round', 'gun', 660, 45, ['fx_snipe_hit', 560]),
          onTargets('fx_rifle_hit', 740, 420),
        ),
      ),
    },
    503: {
      ...passiveSkill,
      name: '灼痕',
      icon: skillIcon('tracer'),
      desc: `暴击会点燃目标，${burn.seconds}秒内每秒造成攻击力${percent(burn.rate)}的伤害。弹头是老铁磨的，他说不保修。`,
      cd: 0,
      ...sets('Crit'),
      ...puts(burn),
    },
  },
} satisfies Rows;
