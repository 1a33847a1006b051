import { HurtType } from '#src/Bus/Battle/ECS/Const/HurtType';
import { TargetType } from '#src/Bus/Battle/ECS/Const/target-type';
import type { Rows } from '#src/Its/tables';
import { buffs } from '../kit/buffs';
import { cast, looks, onCaster, onTargets, shot } from '../kit/cast';
import { around, normalAttack, puts } from '../kit/skills';

/** Blows that come faster or slower than others weigh less or more, so that a second of each hurts alike. */
const every = (gcd: number, strength = 1) => ({
  ...normalAttack,
  gcd,
  hurt1_damage_attack_bonus: Math.round(10000 * gcd * strength),
});
/** Elites strike harder than their numbers say. */
const elite = 1.45;

const { poison, slow, burn } = buffs;
const blow = [HurtType.Near, HurtType.Physics];
const volley = [HurtType.Far, HurtType.Physics];

/** How each kind of monster strikes. */
export default {
  cfg_skillV2: {
    901: {
      ...every(1),
      name: '撕咬',
      skill_distance: 0.8,
      skill_hurt_type: blow,
      skillEf: looks(cast('attack', onTargets('fx_bite', 220, 300), onTargets('fx_bite_hit', 300, 320))),
    },
    902: {
      ...every(1.5),
      name: '辐射吐息',
      skill_distance: 4,
      skill_hurt_type: [HurtType.Far, HurtType.Magic],
      skillEf: looks(
        cast(
          'skill',
          onCaster('fx_spit_load', 'gun', 0, 300),
          shot('fx_spit', 'gun', 300, 16, ['fx_spit_hit', 560]),
        ),
      ),
    },
    903: {
      ...every(1.2),
      name: '抓挠',
      skill_distance: 0.8,
      skill_hurt_type: blow,
      skillEf: looks(cast('attack', onTargets('fx_claw', 240, 300), onTargets('fx_claw_hit', 300, 320))),
    },
    904: {
      ...every(1.6, 1.2 * elite),
      name: '重拳',
      skill_distance: 1,
      delay_time: 400,
      skill_hurt_type: blow,
      skillEf: looks(cast('attack', onTargets('fx_fist_hit', 390, 460))),
    },
    905: {
      ...every(1),
      name: '毒刺',
      skill_distance: 1.2,
      skill_hurt_type: [HurtType.Near, HurtType.Poison],
      hurt1_damage_attack_bonus: 9000,
      ...puts(poison, TargetType.Enemy, 3000),
      skillEf: looks(cast('attack', onTargets('fx_sting_hit', 290, 360))),
    },
    906: {
      ...every(1.2, elite),
      name: '三连射',
      skill_distance: 5,
      skill_hurt_type: volley,
      harm_count: [3000, 3000, 4000],
      harm_time: [0, 90, 90],
      skillEf: looks(
        cast(
          'attack',
          onCaster('fx_bolt_fire', 'gun', 270, 160),
          shot('fx_bolt', 'gun', 270, 26, ['fx_bolt_hit', 300]),
          shot('fx_bolt', 'arrow', 360, 26, ['fx_bolt_hit', 300]),
        ),
      ),
    },
    907: {
      ...every(1.4),
      name: '钳击',
      skill_distance: 0.9,
      skill_hurt_type: blow,
      skillEf: looks(cast('attack', onTargets('fx_pinch_hit', 290, 360))),
    },
    908: {
      ...every(0.7),
      name: '连咬',
      delay_time: 250,
      skill_distance: 0.6,
      skill_hurt_type: blow,
      skillEf: looks(cast('attack', onTargets('fx_bite_hit', 250, 320))),
    },
    909: {
      ...every(1.2),
      name: '警棍',
      skill_distance: 1,
      skill_hurt_type: blow,
      skillEf: looks(
        cast('attack', onCaster('fx_baton', 'mid', 210, 300), onTargets('fx_baton_hit', 290, 340)),
      ),
    },
    910: {
      ...every(1.6, 1.3 * elite),
      name: '推搡',
      skill_distance: 1,
      skill_hurt_type: blow,
      skillEf: looks(cast('attack', onTargets('fx_fist_hit', 290, 460))),
    },
    911: {
      ...every(1.4, 1.2),
      name: '泼水',
      skill_distance: 3.5,
      skill_hurt_type: [HurtType.Far, HurtType.Magic],
      ...puts(slow, TargetType.Enemy, 3000),
      skillEf: looks(cast('attack', shot('fx_water', 'gun', 280, 14, ['fx_water_hit', 420]))),
    },
    912: {
      ...every(1, elite),
      name: '点名射击',
      skill_distance: 6,
      skill_hurt_type: volley,
      skillEf: looks(
        cast(
          'attack',
          onCaster('fx_bolt_fire', 'gun', 270, 160),
          shot('fx_patrol_round', 'gun', 270, 30, ['fx_patrol_hit', 340]),
        ),
      ),
    },
    913: {
      ...every(1.4),
      name: '清扫',
      skill_distance: 0.8,
      hurt1_damage_attack_bonus: 9000,
      ...around(1.2),
      skill_hurt_type: [HurtType.Near, HurtType.Group, HurtType.Physics],
      skillEf: looks(
        cast('attack', onCaster('fx_sweep', 'mid', 200, 420), onTargets('fx_pinch_hit', 290, 360)),
      ),
    },
    914: {
      ...every(1.8),
      name: '夹臂',
      skill_distance: 1,
      skill_hurt_type: blow,
      skillEf: looks(cast('attack', onTargets('fx_pinch_hit', 290, 360), onTargets('fx_fist_hit', 300, 460))),
    },
    915: {
      ...every(1.2),
      name: '焊枪',
      skill_distance: 1.4,
      skill_hurt_type: [HurtType.Near, HurtType.Fire],
      hurt1_damage_attack_bonus: 10000,
      ...puts(burn, TargetType.Enemy, 1500),
      skillEf: looks(
        cast('attack', onCaster('fx_weld', 'gun', 240, 300), onTargets('fx_weld_hit', 290, 400)),
      ),
    },
    916: {
      ...every(1, elite),
      name: '关灯',
      skill_distance: 3,
      skill_hurt_type: [HurtType.Far, HurtType.Magic],
      skillEf: looks(
        cast(
          'attack',
          onCaster('fx_dark_call', 'drone', 40, 260),
          shot('fx_dark', 'drone', 280, 18, ['fx_dark_hit', 400]),
        ),
      ),
    },
  },
} satisfies Rows;
