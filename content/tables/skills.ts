/*
 * Lists the skills of fighters and monsters together with one state outside battle. Most rows
 * spread a template first and their own fields after it, so what a row writes itself wins: 502
 * waits 700 where activeSkill says 400. The two templates form a cycle of energy, as a normal
 * attack gains 20 and an active skill costs 60, so three attacks pay for one skill. Rows 1901 and
 * 1902 use neither template and spell out their timing themselves, with zero for both cd and gcd.
 * The templates are checked as partial rows, and completeness is checked only where the whole
 * table meets Rows.
 */
import type { Rows, Written } from '#src/Its/tables';
import { cast, onCaster, onTargets, shot } from './kit/cast';
import { list } from './kit/list';

/**
 * Takes the bare picture name without folder or ending, so icon('backstab') gives
 * uiRes/skill/backstab.png. The name is a plain string, and a misspelt one still passes the type
 * check. Skill rows and the state row share this folder. Normal attacks set no icon.
 */
const icon = (name: string) => `uiRes/skill/${name}.png`;

/** Blow or shot without cost, by which a fighter gains energy. */
const normalAttack = {
  skill_type: 0,
  priority: 1,
  cd: 0,
  gcd: 1,
  gain: [0, 20],
  delay_time: 300,
  target_type: 2,
  hurt1_aims: 2,
  hurt1_damage_attack_bonus: 10000,
} satisfies Partial<Written<'cfg_skillV2'>>;

/** What a squad saves its energy for. */
const activeSkill = {
  skill_type: 1,
  priority: 10,
  gcd: 1.5,
  cost: [0, 60],
  delay_time: 400,
} satisfies Partial<Written<'cfg_skillV2'>>;

/**
 * Damage is written in 1/10000 of attack, so 18000 is the 180% in the text of 102. The texts are
 * typed by hand here, so change number and sentence together. The parts in harm_count add up to
 * 10000: 202 splits its 26000 into 10400 and 15600. Its second part comes 200 after the first, and
 * with a delay of 400 that makes 600, the very moment its second hit effect starts. Move one of
 * these times and the others have to follow, or the picture and the wound come apart. The state
 * row follows the same scale, with 5000 for 50%.
 */
export default {
  cfg_skillV2: {
    101: {
      ...normalAttack,
      name: '盾击',
      skill_distance: 1,
      skill_hurt_type: [2, 9],
      skillEf: cast(
        'attack',
        onCaster('fx_guard_swing', 'mid', 210, 300),
        onTargets('fx_guard_hit', 290, 420),
      ),
    },
    102: {
      ...activeSkill,
      name: '震地重击',
      icon: icon('shield_slam'),
      desc: '以盾撞地，对周围敌人造成攻击力180%的伤害。',
      cd: 8,
      skill_distance: 1,
      target_type: 2,
      hurt_range_type: 1,
      range_params: [3],
      skill_hurt_type: [2, 7, 9],
      hurt1_aims: 2,
      hurt1_damage_attack_bonus: 18000,
      skillEf: cast(
        'skill',
        onCaster('fx_quake_lift', 'gun', 0, 400),
        onCaster('fx_quake', 'origin', 400, 600),
      ),
    },
    201: {
      ...normalAttack,
      name: '双刃斩',
      skill_distance: 0.8,
      skill_hurt_type: [2, 9],
      skillEf: cast(
        'attack',
        onCaster('fx_blades_swing', 'mid', 210, 330),
        onTargets('fx_blades_hit', 290, 340),
      ),
    },
    202: {
      ...activeSkill,
      name: '背刺',
      icon: icon('backstab'),
      desc: '闪至生命最低的敌人身后，分两段造成攻击力260%的伤害。',
      cd: 7,
      skill_distance: 0.8,
      target_type: 4,
      skill_hurt_type: [2, 6, 9],
      hurt1_aims: 2,
      hurt1_damage_attack_bonus: 26000,
      harm_count: [4000, 6000],
      harm_time: [0, 200],
      flash_to: [1, 60],
      skillEf: cast('skill', onTargets('fx_backstab', 380, 520), onTargets('fx_blades_hit', 600, 340)),
      flash_effect: ['fx_vanish', 'fx_appear', 'mid'],
    },
    301: {
      ...normalAttack,
      name: '无人机突袭',
      skill_distance: 1.5,
      skill_hurt_type: [2, 9],
      skillEf: cast(
        'attack',
        onCaster('fx_drone_call', 'drone', 40, 260),
        shot('fx_drone_sting', 'drone', 280, 22, ['fx_drone_hit', 360]),
      ),
    },
    302: {
      ...activeSkill,
      name: '战地维修',
      icon: icon('repair_drone'),
      desc: '派出维修无人机，为生命最低的两名队友恢复攻击力200%的生命。',
      cd: 10,
      skill_distance: 8,
      target_type: 7,
      target_param: [2],
      skill_hurt_type: [11],
      hurt1_aims: 1,
      hurt1_damage_attack_bonus: 20000,
      skillEf: cast(
        'skill',
        onCaster('fx_repair_call', 'drone', 0, 400),
        onTargets('fx_repair', 420, 1300, 'origin'),
      ),
    },
    401: {
      ...normalAttack,
      name: '电弧拳',
      skill_distance: 1.2,
      skill_hurt_type: [2, 10],
      skillEf: cast('attack', onCaster('fx_coil_punch', 'gun', 260, 260), onTargets('fx_coil_hit', 290, 340)),
    },
    402: {
      ...activeSkill,
      name: '连锁闪电',
      icon: icon('chain_lightning'),
      desc: '电弧击中最近的四名敌人，各造成攻击力150%的伤害。',
      cd: 8,
      skill_distance: 4,
      target_type: 2,
      target_param: [4],
      skill_hurt_type: [7, 10],
      hurt1_aims: 2,
      hurt1_damage_attack_bonus: 15000,
      skillEf: cast(
        'skill',
        onCaster('fx_chain_load', 'gun', 0, 400),
        shot('fx_chain_flash', 'gun', 400, 30, ['fx_coil_hit', 340]),
        onTargets('fx_chain_hit', 480, 420),
      ),
    },
    501: {
      ...normalAttack,
      name: '点射',
      skill_distance: 7,
      skill_hurt_type: [1, 9],
      skillEf: cast(
        'attack',
        onCaster('fx_rifle_fire', 'gun', 270, 180),
        shot('fx_rifle_round', 'gun', 270, 32, ['fx_rifle_hit', 420]),
      ),
    },
    502: {
      ...activeSkill,
      name: '穿甲狙击',
      icon: icon('piercing_shot'),
      desc: '瞄准最远的敌人，造成攻击力300%的伤害。',
      cd: 9,
      delay_time: 700,
      skill_distance: 9,
      target_type: 3,
      skill_hurt_type: [1, 6, 9],
      hurt1_aims: 2,
      hurt1_damage_attack_bonus: 30000,
      shock: [0, 200, 2, 40],
      skillEf: cast(
        'skill',
        onCaster('fx_snipe_aim', 'gun', 250, 400),
        onCaster('fx_snipe_fire', 'gun', 660, 280),
        shot('fx_snipe_round', 'gun', 660, 45, ['fx_snipe_hit', 560]),
      ),
    },

    901: {
      ...normalAttack,
      name: '撕咬',
      skill_distance: 0.8,
      skill_hurt_type: [2, 9],
      skillEf: cast('attack', onTargets('fx_bite', 220, 300), onTargets('fx_bite_hit', 300, 320)),
    },
    902: {
      ...normalAttack,
      name: '辐射吐息',
      skill_distance: 5,
      skill_hurt_type: [1, 10],
      skillEf: cast(
        'skill',
        onCaster('fx_spit_load', 'skull', 0, 300),
        shot('fx_spit', 'skull', 300, 16, ['fx_spit_hit', 560]),
      ),
    },

    1901: {
      name: '过载装甲',
      icon: icon('overload'),
      desc: '装甲精炼过半后，受到的伤害降低。',
      skill_type: 2,
      priority: 1,
      cd: 0,
      gcd: 0,
      skill_distance: 0,
      target_type: 13,
      permanent_attribute: [[12062, 300]],
    },
    1902: {
      name: '同调',
      icon: icon('gene_sync'),
      desc: '基因同调，生命与攻击提升。',
      skill_type: 2,
      priority: 1,
      cd: 0,
      gcd: 0,
      skill_distance: 0,
      target_type: 13,
      permanent_attribute: list([12001, 200], [12003, 200]),
    },
  },

  cfg_stateNofight: {
    1: { state_name: '高效训练', icon: icon('training'), describe: '挂机经验提升50%', num: 5000 },
  },
} satisfies Rows;
