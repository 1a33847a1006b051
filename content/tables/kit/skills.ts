import { PassiveTriggerType } from '#src/Bus/Battle/ECS/Const/passive-trigger-type';
import { SkillRangeType } from '#src/Bus/Battle/ECS/Const/SkillRangeType';
import { SkillTargetType } from '#src/Bus/Battle/ECS/Const/SkillTargetType';
import { SkillType } from '#src/Bus/Battle/ECS/Const/skill-type';
import { TargetType } from '#src/Bus/Battle/ECS/Const/target-type';
import type { Written } from '#src/Its/tables';

type Skill = Partial<Written<'cfg_skillV2'>>;

/** Blow or shot without cost, by which a fighter gains energy. */
export const normalAttack = {
  skill_type: SkillType.Normal,
  priority: 1,
  cd: 0,
  gcd: 1,
  gain: [0, 20],
  delay_time: 300,
  target_type: SkillTargetType.NearNEnemy,
  hurt1_aims: TargetType.Enemy,
  hurt1_damage_attack_bonus: 10000,
} satisfies Skill;

/** What a fighter saves his energy for. */
export const activeSkill = {
  skill_type: SkillType.InitSkill,
  priority: 10,
  gcd: 1.5,
  cost: [0, 60],
  gain: [0, 10],
  delay_time: 400,
  hurt1_aims: TargetType.Enemy,
} satisfies Skill;

/** Goes off by itself, on whoever is there when it does. */
export const passiveSkill = {
  skill_type: SkillType.PassiveSkill,
  priority: 1,
  gcd: 0,
  skill_distance: 0,
  target_type: SkillTargetType.None,
} satisfies Skill;

/** What sets a passive skill off, from which value on, and with which chance in 1/10000. */
export const sets = (trigger: keyof typeof PassiveTriggerType, from?: number, trigger_pro = 10000) =>
  ({
    trigger_type: [[0, PassiveTriggerType[trigger]]],
    ...(from !== undefined && { trigger_param: [[from]] }),
    trigger_pro,
  }) satisfies Skill;

/** All within some units of the one who is struck. */
export const around = (radius: number) =>
  ({ hurt_range_type: SkillRangeType.Circle, range_params: [radius] }) satisfies Skill;

/** All who stand in a line that begins at the caster. */
export const along = (length: number, width: number) =>
  ({ hurt_range_type: SkillRangeType.Rect, range_params: [length, width] }) satisfies Skill;

/** The buff that comes with a hit, with its chance in 1/10000. */
export const puts = (
  { id }: { readonly id: number },
  state1_aims: TargetType = TargetType.Enemy,
  state1_rate = 10000,
) => ({ state1_id: id, state1_aims, state1_rate }) satisfies Skill;

export const skillIcon = (name: string) => `uiRes/skill/${name}.png`;
/** The name of a skill, as its caster's portrait shows it. */
export const skillWord = (name: string) => `uiRes/skill_hero_body/name_${name}.png`;

/** A rate as descriptions tell it. */
export const percent = (rate: number) => `${rate / 100}%`;
