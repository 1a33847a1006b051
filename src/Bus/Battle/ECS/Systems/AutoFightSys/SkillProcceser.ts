/** Which skill a fighter casts, at whom, and what it does. */
export * as SkillProcceser from './skills';
