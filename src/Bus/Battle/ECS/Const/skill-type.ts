export const SkillType = {
  /** The blow for want of a better skill. */
  Normal: 0,
  /** Chosen by priority, cool-down and cost. */
  InitSkill: 1,
  /** Cast only by its triggers. */
  PassiveSkill: 2,
} as const;
export type SkillType = (typeof SkillType)[keyof typeof SkillType];
