/*
 * Gives elites seven active skills and one passive. Each row starts from a template and then adds
 * what it needs: around or along for the area it covers, and puts for the state it leaves behind.
 * Order matters in these spreads, because a later field replaces an earlier one, as with the
 * longer delay_time of 932. Rows 936 and 938 only hand out a buff and name no damage at all. Where
 * a skill strikes in parts, the shares add up to 10000: the three shots of 934 turn 12000 into
 * 3600, 3600 and 4800.
 */
import { HurtType } from '#src/Bus/Battle/ECS/Const/HurtType';
import { SkillTargetType } from '#src/Bus/Battle/ECS/Const/SkillTargetType';
import { TargetType } from '#src/Bus/Battle/ECS/Const/target-type';
import type { Rows } from '#src/Its/tables';
import { buffs } from '../kit/buffs';
import { cast, looks, onCaster, onTargets, shot } from '../kit/cast';
import { activeSkill, along, around, passiveSkill, percent, puts, sets, skillIcon } from '../kit/skills';

/**
 * Stun, poison and silence are put without naming a target, so they rest on the default of puts;
 * alarm has to name friends and crust the caster himself, or they would follow that default too.
 * Most texts read seconds and rate from these same objects, which keeps them true when a buff is
 * tuned. Silence is shared with controller.ts, so a change to it reaches that fighter as well.
 */
const { stun, silence, alarm, poison, crust } = buffs;
/**
 * A share of life in 1/10000, so 5000 is 50%. It sets the threshold of 938 and is also printed in
 * its text.
 */
const half = 5000;
/**
 * Seconds between two uses of the shell. The text doesn't mention it, so the player reads only how
 * long the shell lasts. As long as crust.seconds is below 15, there is a gap in which the elite
 * can be hurt as usual.
 */
const pause = 15;

/** What elites do besides striking. */
export default {
  cfg_skillV2: {
    931: {
      ...activeSkill,
      name: '查验证件',
      icon: skillIcon('papers'),
      desc: `「证件。」拦下最近的敌人，使其眩晕${stun.seconds}秒。`,
      skill_name: '查验证件',
      cd: 10,
      skill_distance: 1,
      target_type: SkillTargetType.NearNEnemy,
      skill_hurt_type: [HurtType.Near, HurtType.Single, HurtType.Physics],
      hurt1_damage_attack_bonus: 12000,
      ...puts(stun),
      skillEf: looks(cast('skill', onTargets('fx_stamp', 380, 500))),
    },
    932: {
      ...activeSkill,
      name: '当心头顶',
      icon: skillIcon('crate'),
      desc: '扔出一箱三十年没人签收的货，砸中目标和旁边的人。',
      skill_name: '当心头顶',
      cd: 9,
      delay_time: 650,
      skill_distance: 5,
      target_type: SkillTargetType.FarNEnemy,
      ...around(1.6),
      skill_hurt_type: [HurtType.Far, HurtType.Group, HurtType.Physics],
      hurt1_damage_attack_bonus: 11000,
      skillEf: looks(cast('skill', shot('fx_crate', 'top', 380, 18, ['fx_crate_hit', 560]))),
    },
    933: {
      ...activeSkill,
      name: '送水到家',
      icon: skillIcon('water'),
      desc: '给伤得最重的两名同伴各送一桶水。水早就不能喝了，它们不在乎。',
      skill_name: '送水到家',
      cd: 10,
      skill_distance: 8,
      target_type: SkillTargetType.LowHpNFriend,
      target_param: [2],
      skill_hurt_type: [HurtType.Cure],
      hurt1_aims: TargetType.Friend,
      hurt1_damage_attack_bonus: 20000,
      skillEf: looks(cast('skill', onTargets('fx_refill', 400, 1200, 'origin'))),
    },
    934: {
      ...activeSkill,
      name: '压制射击',
      icon: skillIcon('suppress'),
      desc: '对一条直线上的所有敌人连开三枪。巡逻路线还是三十年前那条。',
      skill_name: '压制射击',
      cd: 9,
      skill_distance: 6,
      target_type: SkillTargetType.NearNEnemy,
      ...along(8, 1.2),
      skill_hurt_type: [HurtType.Far, HurtType.Group, HurtType.Physics],
      hurt1_damage_attack_bonus: 12000,
      harm_count: [3000, 3000, 4000],
      harm_time: [0, 120, 120],
      skillEf: looks(
        cast(
          'skill',
          onCaster('fx_volley', 'gun', 380, 420),
          onTargets('fx_patrol_hit', 400, 340),
          onTargets('fx_patrol_hit', 640, 340),
        ),
      ),
    },
    935: {
      ...activeSkill,
      name: '辐射爆发',
      icon: skillIcon('radiation'),
      desc: '砸开脚下的晶核，附近的敌人都会中毒。',
      skill_name: '辐射爆发',
      cd: 9,
      skill_distance: 1,
      target_type: SkillTargetType.NearNEnemy,
      ...around(2.5),
      skill_hurt_type: [HurtType.Near, HurtType.Group, HurtType.Poison],
      hurt1_damage_attack_bonus: 8000,
      ...puts(poison),
      skillEf: looks(cast('skill', onCaster('fx_outbreak', 'origin', 390, 600))),
    },
    936: {
      ...activeSkill,
      name: '拉响警报',
      icon: skillIcon('siren'),
      desc: `所有同伴攻击提升${percent(alarm.rate)}，持续${alarm.seconds}秒。附近的住户早就搬走了。`,
      skill_name: '拉响警报',
      cd: 12,
      skill_distance: 8,
      target_type: SkillTargetType.SelfCamp,
      ...puts(alarm, TargetType.Friend),
      skillEf: looks(cast('skill', onCaster('fx_siren', 'origin', 300, 600))),
    },
    937: {
      ...activeSkill,
      name: '熄灯',
      icon: skillIcon('lights_out'),
      desc: `「关了灯，大家都能睡。」附近的敌人${silence.seconds}秒内只能普通攻击。`,
      skill_name: '熄灯',
      cd: 10,
      skill_distance: 3,
      target_type: SkillTargetType.NearNEnemy,
      ...around(2.2),
      skill_hurt_type: [HurtType.Far, HurtType.Group, HurtType.Magic],
      hurt1_damage_attack_bonus: 8000,
      ...puts(silence),
      skillEf: looks(
        cast(
          'skill',
          onCaster('fx_dark_call', 'drone', 40, 260),
          onTargets('fx_lights_out', 400, 600, 'origin'),
        ),
      ),
    },
    938: {
      ...passiveSkill,
      name: '缩壳',
      icon: skillIcon('crust'),
      desc: `生命低于${percent(half)}时缩进壳里，防御提升${percent(crust.rate)}，持续${crust.seconds}秒。`,
      cd: pause,
      ...sets('HpLow', half),
      target_type: SkillTargetType.Self,
      ...puts(crust, TargetType.Self),
    },
  },
} satisfies Rows;
